import { settings as storedSettings, type SettingsStore } from '../../../host/store/settings-store';

/** What the player data has to know of the running game. */
export interface Flow {
  readonly currentLevelId: number;
  readonly isOpenType2: boolean;
  /** Many levels of the sheet are still to come. */
  isBuilt(level: number): boolean;
}

/**
 * The root of the player data. Each file beside this one adds one concern to it; `GameDataCenter` is the sum.
 * All values live in the settings store, which keeps in memory what it has read.
 */
export abstract class PlayerData {
  /** Replaced once the game flow exists. */
  flow: Flow = { currentLevelId: 1, isOpenType2: false, isBuilt: () => true };

  constructor(protected readonly settings: SettingsStore = storedSettings) {}
}
