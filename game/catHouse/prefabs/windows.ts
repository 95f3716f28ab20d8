import { label, node, part, picture, prefab, the, Label, Layout, Sprite, type NodeSpec } from '../../../engine';
import { ButtonEx } from '../../core/widgets/button-ex';
import { answer, catWindow, costsVideo, left, right, SIDE, tally } from '../../core/windows/cat-window';
import { closeCorner, dimLayer, pillButton, windowBody, words, type ButtonColour } from '../../core/windows/parts';
import { catAddWindow } from '../windows/cat-add-window';
import { catBlindBox } from '../windows/cat-blind-box';
import { catStone } from '../windows/cat-stone';
import { catUseTools } from '../windows/cat-use-tools';
import { catUseToolsEnd } from '../windows/cat-use-tools-end';

const WHITE = { color: 0xffffff, outline: 6, outlineColor: 0xc2463f };
const onButton = (text: string): NodeSpec => words(text, { id: text, at: [0, 4] });

export const addWindow = prefab(
  'catAddWindow',
  catAddWindow,
  { btnClose: '#btnClose', btnVideo: '#btnVideo', labAddMoodNum: the(Label, '#gain'), imgTitle: '#title', imgLogo: '#logo' },
  catWindow({ title: node('imgTitle', { id: 'title', at: [0, 4], with: [part(Sprite)] }), holds: 'held-heart', plays: 'hugs' }, [
    picture('glow', { scale: 2.4, at: [SIDE.x, 44], color: 0xffe27a }),
    node('imgLogo', { id: 'logo', at: [SIDE.x, 44], with: [part(Sprite)] }),
    picture('heart', { at: [SIDE.x + 160, 118], scale: 1.3 }),
    label('labAddMoodNum', { id: 'gain', text: '+30', fontSize: 34, ...WHITE, at: [SIDE.x + 160, 122] }),
    answer('btnVideo', [costsVideo, onButton('button-get')]),
  ]),
);

/** What belongs to the closed box is called 1, to the tool that was in it 2. */
export const mysteryWindow = prefab(
  'catBlindBox',
  catBlindBox,
  {
    title1: '#title-mystery',
    title2: '#title-won',
    imgVideo1: '#button-open',
    imgVideo2: '#button-again',
    labDes: the(Label, '#des'),
    labUse: the(Label, '#use'),
    btnVideo: '#btnVideo',
    btnClose: '#btnClose',
  },
  catWindow({ title: node('titles', {}, [onButton('title-mystery'), onButton('title-won')]), holds: 'texture/blindBox1' }, [
    label('labDes', {
      id: 'des',
      text: '打开神秘礼盒获得喵喵神器！',
      fontSize: 40,
      size: [SIDE.width, 0],
      overflow: 'wrap',
      at: [SIDE.x, SIDE.text],
    }),
    label('labUse', {
      id: 'use',
      text: '可以给喵咪修剪毛发，猫咪非常喜欢!',
      fontSize: 26,
      size: [SIDE.width, 0],
      overflow: 'wrap',
      at: [SIDE.x, -14],
    }),
    answer('btnVideo', [costsVideo, onButton('button-open'), onButton('button-again')]),
  ]),
);

const SIZE = [800, 560] as const;
const turn = (name: 'btnLeft' | 'btnRight', shows: string, x: number): NodeSpec =>
  picture(name, { id: name, shows, at: [x, 66], with: [part(ButtonEx)] });
const below = (name: string, colour: ButtonColour, width: number, children: readonly NodeSpec[]): NodeSpec =>
  pillButton(name, colour, { id: name, at: [0, -178], size: [width, 120], with: [part(Layout, { gap: 10, centred: true })] }, children);

export const roomsWindow = prefab(
  'catStone',
  catStone,
  {
    btnLeft: '#btnLeft',
    btnRight: '#btnRight',
    labDes: the(Label, '#des'),
    imgLogo: '#logo',
    btnUse: '#btnUse',
    btnVideo: '#btnVideo',
    labVideoNum: the(Label, '#labVideoNum'),
    btnClose: '#btnClose',
    chosen: '#chosen',
  },
  [
    dimLayer(),
    windowBody(SIZE, words('title-rooms', { at: [0, 4] }), [
      picture('imgLogo', { id: 'logo', shows: 'bg/stoneBg1', at: [0, 66] }),
      label('labDes', { id: 'des', text: '玻璃小屋', fontSize: 36, at: [0, -86] }),
      words('chosen', { id: 'chosen', at: [0, -168] }),
      below('btnUse', 'teal', 300, [onButton('button-move')]),
      below('btnVideo', 'coral', 360, [costsVideo, onButton('button-watch'), tally('labVideoNum', '0/2')]),
      turn('btnLeft', 'button-left', -300),
      turn('btnRight', 'button-right', 300),
      closeCorner(SIZE),
    ]),
  ],
);

const details = [
  label('labDes', {
    id: 'des',
    text: '可以给喵咪修剪毛发，猫咪非常喜欢!',
    fontSize: 28,
    size: [SIDE.width, 0],
    overflow: 'wrap',
    at: [SIDE.x, 78],
  }),
  label('labAddTime', {
    id: 'time',
    text: '乖巧时间+300s',
    fontSize: 34,
    color: 0xe0554c,
    size: [SIDE.width, 44],
    overflow: 'shrink',
    at: [SIDE.x, -38],
  }),
];

export const useWindow = prefab(
  'catUseTools',
  catUseTools,
  { btnClose: '#btnClose', btnClose1: '#btnClose1', btnUse: '#btnUse', labDes: the(Label, '#des'), labAddTime: the(Label, '#time') },
  catWindow({ title: 'title-tool', holds: 'texture/catTools1' }, [
    ...details,
    answer('btnClose1', [onButton('button-no')], left, 'grey'),
    answer('btnUse', [onButton('button-use')], right),
  ]),
);

export const useMoreWindow = prefab(
  'catUseToolsEnd',
  catUseToolsEnd,
  {
    btnClose: '#btnClose',
    btnUse: '#btnUse',
    labName: the(Label, '#name'),
    labDes: the(Label, '#des'),
    labAddTime: the(Label, '#time'),
  },
  catWindow(
    {
      title: label('labName', { id: 'name', text: '震猫锤', fontSize: 36, ...WHITE, size: [330, 60], overflow: 'shrink', at: [0, 4] }),
      holds: 'texture/catTools1',
      plays: 'hugs',
    },
    [...details, answer('btnUse', [onButton('button-more')])],
  ),
);
