import { label, node, prefab, the, Label, type NodeSpec } from '../../../engine';
import { answer, catWindow, costsVideo, says } from '../../core/windows/cat-window';
import { words } from '../../core/windows/parts';
import { addTimeWindow } from '../windows/add-time-window';
import { respawnWindow } from '../windows/respawn-window';
import { shareWindow } from '../windows/share-window';
import { addLife, addTime } from '../windows/video-offer';

const accept = (button: string): NodeSpec => answer('btnVideo', [costsVideo, words(button, { at: [0, 4] })]);

/** Two offers in one window: its caller shows the first by a mark. */
const generalOffer = (marked: readonly NodeSpec[], plain: readonly NodeSpec[]): NodeSpec[] => [
  node('imagevid', {}, marked),
  node('lookvid', {}, plain),
  label('labNum', { id: 'num', text: '' }),
];
const moreTime = (seconds: 30 | 60): NodeSpec[] => [says(`ask-${seconds}-s`, 94), says(`plus-${seconds}-s`, -8)];
const offerNodes = { view: '#view', title: '#title', labNum: the(Label, '#num'), btnClose: '#btnClose', btnVideo: '#btnVideo' } as const;

export const offerWindows = [
  prefab(
    'addTimeWindow',
    addTimeWindow,
    { view: '#view', btnClose: '#btnClose', btnVideo: '#btnVideo' },
    catWindow({ title: 'time-up', holds: 'held-clock', plays: 'worries' }, [says('ask-more-time'), accept('button-more-time')]),
  ),
  prefab(
    'respawnWindow',
    respawnWindow,
    { view: '#view', btnClose: '#btnClose', btnVideo: '#btnVideo' },
    catWindow({ title: 'keep-going', holds: 'held-heart' }, [says('ask-revive'), accept('button-revive')]),
  ),
  prefab(
    'addTime',
    addTime,
    offerNodes,
    catWindow({ title: 'time-up', holds: 'held-clock' }, [...generalOffer(moreTime(30), moreTime(60)), accept('button-more')]),
  ),
  prefab(
    'addLife',
    addLife,
    offerNodes,
    catWindow({ title: 'one-life', holds: 'held-heart' }, [...generalOffer([says('ask-life')], [says('ask-life')]), accept('button-life')]),
  ),
  prefab(
    'shareWindow',
    shareWindow,
    { view: '#view', btnClose: '#btnClose', btnShare: '#btnShare' },
    catWindow({ title: 'share-title', holds: 'held-camera', plays: 'hugs' }, [
      says('ask-share'),
      answer('btnShare', [words('button-share', { at: [0, 4] })]),
    ]),
  ),
];
