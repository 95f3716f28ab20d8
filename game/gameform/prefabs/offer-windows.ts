import { label, node, picture, prefab, the, Label, type NodeSpec } from '../../../engine';
import { closeButton, dimLayer, pillButton, videoMark, windowBody, words } from '../../core/windows/parts';
import { addTimeWindow } from '../windows/add-time-window';
import { respawnWindow } from '../windows/respawn-window';
import { shareWindow } from '../windows/share-window';
import { addLife, addTime } from '../windows/video-offer';

const SIZE = [640, 470] as const;
/** Beside what the button says. */
const MARK_PLACE = [-84, 4] as const;
const ASK_PLACE = [0, -62] as const;

interface Offer {
  title: string;
  ask: string;
  button: string;
  cat: string;
}

/** All offers look alike: the cat asks, one big button accepts, the cross declines. */
function offer(
  { title, ask, button, cat }: Offer,
  btnVideo = 'btnVideo',
  asks: readonly NodeSpec[] = [words(ask, { at: ASK_PLACE })],
): NodeSpec[] {
  const costsVideo = btnVideo === 'btnVideo';
  const sayings = [...(costsVideo ? [videoMark('imgVideo', { at: MARK_PLACE })] : []), words(button, { at: [costsVideo ? 34 : 0, 4] })];
  return [
    dimLayer(),
    windowBody(SIZE, words(title, { id: 'title', at: [0, 4] }), [
      picture(cat, { at: [0, 82], scale: 0.62 }),
      ...asks,
      pillButton(btnVideo, 'coral', { id: btnVideo, at: [0, -148] }, sayings),
      closeButton({ at: [SIZE[0] / 2 - 14, SIZE[1] / 2 - 14] }),
    ]),
  ];
}

/** Asks in words, or by a sign alone, as its caller wants. */
const generalOffer = (data: Offer, sign: string) =>
  offer(data, 'btnVideo', [
    node('lookvid', { at: ASK_PLACE }, [words(data.ask)]),
    picture('imagevid', { at: ASK_PLACE, shows: sign }),
    label('labNum', { id: 'num', text: '' }),
  ]);
const offerNodes = { view: '#view', title: '#title', labNum: the(Label, '#num'), btnClose: '#btnClose', btnVideo: '#btnVideo' } as const;

export const offerWindows = [
  prefab(
    'addTimeWindow',
    addTimeWindow,
    { btnClose: '#btnClose', btnVideo: '#btnVideo' },
    offer({ title: 'time-up', ask: 'ask-more-time', button: 'button-more-time', cat: 'cat-curious' }),
  ),
  prefab(
    'respawnWindow',
    respawnWindow,
    { btnClose: '#btnClose', btnVideo: '#btnVideo' },
    offer({ title: 'keep-going', ask: 'ask-revive', button: 'button-revive', cat: 'cat-sad' }),
  ),
  prefab(
    'addTime',
    addTime,
    offerNodes,
    generalOffer({ title: 'one-more', ask: 'ask-easier', button: 'button-easier', cat: 'cat-curious' }, 'icon-add-time'),
  ),
  prefab(
    'addLife',
    addLife,
    offerNodes,
    generalOffer({ title: 'one-life', ask: 'ask-life', button: 'button-life', cat: 'cat-curious' }, 'icon-replay'),
  ),
  prefab(
    'shareWindow',
    shareWindow,
    { view: '#view', btnClose: '#btnClose', btnShare: '#btnShare' },
    offer({ title: 'share-title', ask: 'ask-share', button: 'button-share', cat: 'cat-happy' }, 'btnShare'),
  ),
];
