import { fetchJson } from '../../../host/http';
import { platform } from '../../../host/platform';
import { ttHost } from '../../../host/tt-host';
import { Lite } from '../../core/lite';

/** Keys of the remote file, and the switch of the game flow that each one sets. */
const SWITCHES = {
  isOpen: 'isOpenTTWwitch',
  isOpenType2: 'isOpenType2',
  isShowNextBtn: 'isShowNextBtn',
  isOpenAllLevelLock: 'isOpenAllLevelLock',
  isOpenLevelLockWindow: 'isOpenLevelLockWindow',
  isOpenRespawn: 'isOpenRespawn',
  isOpenMemoryClear: 'isOpenMemoryClear',
  isOpenLevel1NoVideo: 'isOpenLevel1NoVideo',
} as const;

/** Fetches the remote switches on the tt host. `done` runs only when they were set. */
export function fetchRemoteSwitches(done: () => void): void {
  const url = ttHost && platform.remoteConfigUrl('gmConfig.json');
  if (!url) return;
  fetchJson(url).then(
    (config) => {
      if (typeof config !== 'object' || config === null) return;
      applySwitches(config as Record<string, unknown>);
      done();
    },
    (error: unknown) => console.warn('no remote switches', error),
  );
}

/** A switch that the file leaves out is off. Only real flags and level ids are taken from it. */
export function applySwitches(config: Record<string, unknown>): void {
  for (const [key, field] of Object.entries(SWITCHES)) Lite.myGame[field] = config[key] === true;
  const closed = Array.isArray(config['closeLevelArr']) ? config['closeLevelArr'] : [];
  for (const level of closed) if (Number.isInteger(level)) Lite.data.setLevelIsOpen(level as number, false);
}
