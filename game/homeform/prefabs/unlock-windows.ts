import { prefab, the, Label } from '../../../engine';
import { openLockAllLevelWindow } from '../windows/open-lock-all-level-window';
import { videoLockLevelWindow } from '../windows/video-lock-level-window';
import { videoOffer } from './offer';

export const openAllWindow = prefab(
  'openLockAllLevelWindow',
  openLockAllLevelWindow,
  { view: '#view', btnClose: '#btnClose', btnVideo: '#btnVideo', labVideoNum: the(Label, '#labVideoNum') },
  videoOffer({ title: 'title-open-all', ask: 'ask-open-all', button: 'button-watch', cat: 'happy', count: '（0/3）' }),
);

export const unlockLevelWindow = prefab(
  'videoLockLevelWindow',
  videoLockLevelWindow,
  { view: '#view', btnClose: '#btnClose', btnVideo: '#btnVideo' },
  videoOffer({ title: 'title-unlock', ask: 'ask-unlock-level', button: 'button-unlock', cat: 'waving' }),
);
