import { label, picture, prefab, type NodeSpec } from '../../../engine';
import { dimLayer, pillButton, windowBody, words, type ButtonColour } from '../../core/windows/parts';
import { newLevelWindow } from '../windows/new-level-window';
import { reviewWindow } from '../windows/review-window';
import { catDoing } from './cat';

const SIZE = [700, 508] as const;
const WHITE = { color: 0xffffff, outline: 6, fontSize: 36 };

const answer = (name: string, colour: ButtonColour, text: string, x: number): NodeSpec =>
  pillButton(name, colour, { id: name, at: [x, -148], size: [290, 120] }, [
    label('text', { ...WHITE, text, outlineColor: colour === 'coral' ? 0xc2463f : 0x978a80, size: [220, 60], at: [0, 4] }),
  ]);

/** The cat asks, the player says yes or no. */
const question = (title: string, text: string, yes: string, no: string, ...more: NodeSpec[]): NodeSpec[] => [
  dimLayer(),
  windowBody(SIZE, words(title, { at: [0, 4] }), [
    catDoing('waving', { at: [-218, -66], scale: 0.56 }),
    label('text', { text, fontSize: 30, size: [396, 0], overflow: 'wrap', at: [106, more.length > 0 ? 74 : 34] }),
    ...more,
    answer('btnClose', 'grey', no, -150),
    answer('btnVideo', 'coral', yes, 150),
  ]),
];

const refs = { view: '#view', btnClose: '#btnClose', btnVideo: '#btnVideo' } as const;

const reward = [picture('power', { at: [66, -34] }), label('reward', { text: 'X2', fontSize: 40, at: [132, -34] })];

export const reviewWindowPrefab = prefab(
  'reviewWindow',
  reviewWindow,
  refs,
  question('title-review', '亲，五星好评给予免费体力哦', '评价', '放弃', ...reward),
);

export const newLevelWindowPrefab = prefab(
  'newLevelWindow',
  newLevelWindow,
  refs,
  question('title-welcome', '欢迎回来！我们为你推荐了一些有意思的关卡，快来玩玩吧！', '去看看', '关闭'),
);
