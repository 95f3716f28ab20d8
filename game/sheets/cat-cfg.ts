import { CatActionCfgBase, CatBuildingCfgBase, CatMoodCfgBase, CatStoneCfgBase, CatToolsCfgBase } from './sheets';

/** A theme of the cat house. */
export class CatStoneCfg extends CatStoneCfgBase {
  declare readonly ID: number;
  declare readonly name: string;
  /** Rewarded videos that unlock it. */
  declare readonly videoNum: number;
  declare readonly des: string;
}

/** Something that the cat does. */
export class CatActionCfg extends CatActionCfgBase {
  declare readonly ID: number;
  declare readonly name: string;
  /** The piece of furniture that it takes. */
  declare readonly bindBuildID: number | null;
  /** The animation. */
  declare readonly dragonName: string;
}

/** A piece of furniture. */
export class CatBuildingCfg extends CatBuildingCfgBase {
  declare readonly ID: number;
  declare readonly name: string;
  /** The slot that it fills. */
  declare readonly posID: number;
  declare readonly addMoodNum: number;
  /** What the cat says while it is missing, and when nothing is. */
  declare readonly lackDialog: readonly string[];
  declare readonly allHaveDialog: readonly string[];
}

export class CatMoodCfg extends CatMoodCfgBase {
  declare readonly ID: number;
  declare readonly name: string;
  /** Lowest and highest, both included. */
  declare readonly mood: readonly [number, number];
  /** Sequences: the seconds of each action, by its id. */
  declare readonly action: readonly Readonly<Record<string, number>>[];
}

export class CatToolsCfg extends CatToolsCfgBase {
  declare readonly ID: number;
  declare readonly name: string;
  declare readonly des: string;
  /** Seconds that its effect lasts. */
  declare readonly time: number;
  /** What the cat says when it is used. */
  declare readonly dialog: readonly string[];
}
