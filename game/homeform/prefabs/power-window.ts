import { label, node, picture, prefab, the, Label } from '../../../engine';
import { digits } from '../../resources/fonts';
import { answer, catWindow, costsVideo, says, SIDE, tally } from '../../core/windows/cat-window';
import { words } from '../../core/windows/parts';
import { powerWindow } from '../windows/power-window';

const REWARD_Y = -18;

const titles = node('titles', { id: 'title', at: [0, 4] }, [
  node('power1', {}, [words('title-power-one')]),
  node('power2', {}, [words('title-power-endless')]),
]);

/** One window for two offers: what belongs to the single one is called 1, to the endless one 2. */
export const powerWindowPrefab = prefab(
  'powerWindow',
  powerWindow,
  { view: '#view', title: '#title', labNum: the(Label, '#labNum'), btnClose: '#btnClose', btnVideo: '#btnVideo' },
  catWindow({ title: titles, holds: 'held-bolt', plays: 'hugs' }, [
    picture('power1', { shows: 'power', at: [SIDE.x - 44, REWARD_Y] }),
    picture('power2', { shows: 'power-endless', at: [SIDE.x - 92, REWARD_Y] }),
    label('labNum', { id: 'labNum', text: 'X999', font: digits, fontSize: 60, anchor: [0, 0.5], at: [SIDE.x - 8, REWARD_Y] }),
    node('des1', {}, [says('ask-power-one', 94)]),
    node('des2', {}, [says('ask-power-endless', 94)]),
    answer('btnVideo', [costsVideo, words('button-watch', { at: [0, 4] }), tally('labVideoNum', '（0/3）')]),
  ]),
);
