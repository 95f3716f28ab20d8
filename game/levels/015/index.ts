import { sounds } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { soundClip } from '../../../engine/sound/clip';
import { level15Item } from './items';
import { levelMap15 } from './map';
import { level15 } from './scene';
import { tree } from './tree';

export default {
  entities: [level15],
  scripts: { levelMap15, level15Item, tree },
  sounds: [soundClip('倒茶', sounds.倒茶入杯)],
} satisfies BundleContent;
