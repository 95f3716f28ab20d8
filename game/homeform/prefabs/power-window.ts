import { label, node, picture, prefab, the, Label } from '../../../engine';
import { digits } from '../../resources/fonts';
import { closeButton, dimLayer, pillButton, videoMark, windowBody, words } from '../../core/windows/parts';
import { powerWindow } from '../windows/power-window';
import { tally } from './offer';

const SIZE = [660, 508] as const;

const titles = node('titles', { id: 'title', at: [0, 4] }, [
  node('power1', {}, [words('title-power-one')]),
  node('power2', {}, [words('title-power-endless')]),
]);

/** One window for two offers: what belongs to the single one is called 1, to the endless one 2. */
export const powerWindowPrefab = prefab(
  'powerWindow',
  powerWindow,
  { view: '#view', title: '#title', labNum: the(Label, '#labNum'), btnClose: '#btnClose', btnVideo: '#btnVideo' },
  [
    dimLayer(),
    windowBody(SIZE, titles, [
      picture('glow', { scale: 2.4, at: [0, 52], color: 0xffe27a }),
      picture('power1', { shows: 'power-one', at: [0, 56] }),
      picture('power2', { shows: 'power-endless', at: [-20, 56] }),
      label('labNum', { id: 'labNum', text: 'X999', font: digits, fontSize: 46, anchor: [0, 0.5], at: [104, 36] }),
      node('des1', { at: [0, -52] }, [words('ask-power-one')]),
      node('des2', { at: [0, -52] }, [words('ask-power-endless')]),
      pillButton('btnVideo', 'coral', { id: 'btnVideo', at: [0, -144], size: [360, 120] }, [
        videoMark('video', { at: [-116, 4], scale: 0.8 }),
        words('button-watch', { at: [0, 4] }),
        tally('labVideoNum', '（0/3）'),
      ]),
      closeButton({ at: [SIZE[0] / 2 - 14, SIZE[1] / 2 - 14] }),
    ]),
  ],
);
