import { label, picture, prefab, type NodeSpec } from '../../../engine';
import { answer, catWindow, left, right, SIDE } from '../../core/windows/cat-window';
import { digits } from '../../resources/fonts';
import { newLevelWindow } from '../windows/new-level-window';
import { reviewWindow } from '../windows/review-window';

const reply = (text: string, outlineColor: number): NodeSpec =>
  label('text', { text, fontSize: 34, color: 0xffffff, outline: 6, outlineColor, size: [150, 60], overflow: 'shrink', at: [0, 4] });

/** The player says yes or no. */
const question = (text: string, yes: string, no: string, ...reward: NodeSpec[]): NodeSpec[] => [
  label('text', { text, fontSize: 32, size: [SIDE.width + 12, 0], overflow: 'wrap', at: [SIDE.x, reward.length > 0 ? 84 : 44] }),
  ...reward,
  answer('btnClose', [reply(no, 0x978a80)], left, 'grey'),
  answer('btnVideo', [reply(yes, 0xc2463f)], right),
];

const refs = { view: '#view', btnClose: '#btnClose', btnVideo: '#btnVideo' } as const;
const reward = [
  picture('power', { at: [SIDE.x - 34, -22] }),
  label('reward', { text: 'X2', font: digits, fontSize: 60, at: [SIDE.x + 30, -22] }),
];

export const reviewWindowPrefab = prefab(
  'reviewWindow',
  reviewWindow,
  refs,
  catWindow(
    { title: 'title-review', holds: 'held-star', plays: 'hugs', isClosable: false },
    question('亲，五星好评给予免费体力哦', '评价', '放弃', ...reward),
  ),
);

export const newLevelWindowPrefab = prefab(
  'newLevelWindow',
  newLevelWindow,
  refs,
  catWindow(
    { title: 'title-welcome', holds: 'held-gift', isClosable: false },
    question('欢迎回来！我们为你推荐了一些有意思的关卡，快来玩玩吧！', '去看看', '关闭'),
  ),
);
