import { prefab, the, Label } from '../../../engine';
import { answer, catWindow, costsVideo, says, tally } from '../../core/windows/cat-window';
import { words } from '../../core/windows/parts';
import { openLockAllLevelWindow } from '../windows/open-lock-all-level-window';
import { videoLockLevelWindow } from '../windows/video-lock-level-window';

export const openAllWindow = prefab(
  'openLockAllLevelWindow',
  openLockAllLevelWindow,
  { view: '#view', btnClose: '#btnClose', btnVideo: '#btnVideo', labVideoNum: the(Label, '#labVideoNum') },
  catWindow({ title: 'title-open-all', holds: 'held-key', plays: 'hugs' }, [
    says('ask-open-all'),
    answer('btnVideo', [costsVideo, words('button-watch', { at: [0, 4] }), tally('labVideoNum', '（0/3）')]),
  ]),
);

export const unlockLevelWindow = prefab(
  'videoLockLevelWindow',
  videoLockLevelWindow,
  { view: '#view', btnClose: '#btnClose', btnVideo: '#btnVideo' },
  catWindow({ title: 'title-unlock', holds: 'held-key' }, [
    says('ask-unlock-level'),
    answer('btnVideo', [costsVideo, words('button-unlock', { at: [0, 4] })]),
  ]),
);
