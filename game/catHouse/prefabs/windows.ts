import { label, node, part, picture, prefab, the, Label, Sprite, type NodeSpec } from '../../../engine';
import { ButtonEx } from '../../core/widgets/button-ex';
import { closeButton, dimLayer, pillButton, videoMark, windowBody, words } from '../../core/windows/parts';
import { catAddWindow } from '../windows/cat-add-window';
import { catBlindBox } from '../windows/cat-blind-box';
import { catStone } from '../windows/cat-stone';
import { catUseTools } from '../windows/cat-use-tools';
import { catUseToolsEnd } from '../windows/cat-use-tools-end';

const SIZE = [660, 540] as const;
const CORNER = [SIZE[0] / 2 - 14, SIZE[1] / 2 - 14] as const;
const BUTTON_Y = -170;

const shine = (y: number): NodeSpec => picture('shine', { shows: 'glow', scale: 3, at: [0, y], color: 0xffe27a });
const title = (name: string): NodeSpec => words(name, { at: [0, 4] });
const videoButton = (text: readonly NodeSpec[], width = 360): NodeSpec =>
  pillButton('btnVideo', 'coral', { id: 'btnVideo', at: [0, BUTTON_Y], size: [width, 120] }, [
    videoMark('video', { at: [-width / 2 + 64, 4], scale: 0.8 }),
    ...text,
  ]);
const WHITE = { color: 0xffffff, outline: 6, outlineColor: 0xc2463f };

export const addWindow = prefab(
  'catAddWindow',
  catAddWindow,
  {
    view: '#view',
    btnClose: '#btnClose',
    btnVideo: '#btnVideo',
    labAddMoodNum: the(Label, '#gain'),
    imgTitle: '#name',
    imgLogo: '#logo',
  },
  [
    dimLayer(),
    windowBody(SIZE, node('imgTitle', { id: 'name', at: [0, 4], with: [part(Sprite)] }), [
      shine(62),
      node('imgLogo', { id: 'logo', at: [0, 66], with: [part(Sprite)] }),
      picture('heart', { at: [196, 130], scale: 1.5 }, []),
      label('labAddMoodNum', { id: 'gain', text: '+30', fontSize: 36, ...WHITE, at: [196, 134] }),
      words('makes-happy', { at: [0, -76] }),
      videoButton([words('button-get', { at: [32, 4] })]),
      closeButton({ at: CORNER }),
    ]),
  ],
);

export const mysteryWindow = prefab(
  'catBlindBox',
  catBlindBox,
  {
    view: '#view',
    title1: '#title1',
    title2: '#title2',
    imgVideo1: '#open',
    imgVideo2: '#again',
    labDes: the(Label, '#des'),
    imgLogo: '#logo',
    btnVideo: '#btnVideo',
    btnClose: '#btnClose',
  },
  [
    dimLayer(),
    windowBody(SIZE, node('titles', { at: [0, 4] }, [words('title-mystery', { id: 'title1' }), words('title-won', { id: 'title2' })]), [
      shine(60),
      node('prize', { at: [0, 66] }, [picture('imgLogo', { id: 'logo', shows: 'texture/blindBox1' })]),
      label('labDes', { id: 'des', text: '打开神秘礼盒获得喵喵神器！', fontSize: 30, size: [520, 0], overflow: 'wrap', at: [0, -78] }),
      videoButton([words('button-open', { id: 'open', at: [32, 4] }), words('button-again', { id: 'again', at: [32, 4] })]),
      closeButton({ at: CORNER }),
    ]),
  ],
);

const turn = (name: 'btnLeft' | 'btnRight', shows: string, x: number): NodeSpec =>
  picture(name, { id: name, shows, at: [x, 66], with: [part(ButtonEx)] });

export const roomsWindow = prefab(
  'catStone',
  catStone,
  {
    view: '#view',
    btnLeft: '#btnLeft',
    btnRight: '#btnRight',
    labDes: the(Label, '#des'),
    imgLogo: '#logo',
    btnUse: '#btnUse',
    btnVideo: '#btnVideo',
    labVideoNum: the(Label, '#count'),
    btnClose: '#btnClose',
    chosen: '#chosen',
  },
  [
    dimLayer(),
    windowBody([760, 560], title('title-rooms'), [
      picture('imgLogo', { id: 'logo', shows: 'bg/stoneBg1', at: [0, 66] }),
      label('labDes', { id: 'des', text: '玻璃小屋', fontSize: 34, at: [0, -86] }),
      words('chosen', { id: 'chosen', at: [0, -166] }),
      pillButton('btnUse', 'teal', { id: 'btnUse', at: [0, -174], size: [300, 120] }, [words('button-move', { at: [0, 4] })]),
      pillButton('btnVideo', 'coral', { id: 'btnVideo', at: [0, -174], size: [360, 120] }, [
        videoMark('video', { at: [-116, 4], scale: 0.8 }),
        words('button-watch', { at: [-4, 4] }),
        label('labVideoNum', { id: 'count', text: '0/2', fontSize: 32, ...WHITE, at: [112, 4] }),
      ]),
      turn('btnLeft', 'button-left', -290),
      turn('btnRight', 'button-right', 290),
      closeButton({ at: [366, 266] }),
    ]),
  ],
);

const toolDetails = [
  shine(84),
  picture('imgLogo', { id: 'logo', shows: 'texture/catTools1', at: [0, 96] }),
  label('labDes', { id: 'des', text: '可以给喵咪修剪毛发，猫咪非常喜欢!', fontSize: 28, size: [540, 0], overflow: 'wrap', at: [0, -36] }),
  label('labAddTime', { id: 'time', text: '乖巧时间+300s', fontSize: 32, color: 0xf2675c, at: [0, -96] }),
];

export const useWindow = prefab(
  'catUseTools',
  catUseTools,
  {
    view: '#view',
    btnClose: '#btnClose',
    btnClose1: '#btnClose1',
    btnUse: '#btnUse',
    imgLogo: '#logo',
    labDes: the(Label, '#des'),
    labAddTime: the(Label, '#time'),
  },
  [
    dimLayer(),
    windowBody(SIZE, title('title-tool'), [
      ...toolDetails,
      pillButton('btnClose1', 'grey', { id: 'btnClose1', at: [-146, BUTTON_Y], size: [270, 120] }, [words('button-later', { at: [0, 4] })]),
      pillButton('btnUse', 'coral', { id: 'btnUse', at: [146, BUTTON_Y], size: [270, 120] }, [words('button-use', { at: [0, 4] })]),
      closeButton({ at: CORNER }),
    ]),
  ],
);

export const useMoreWindow = prefab(
  'catUseToolsEnd',
  catUseToolsEnd,
  {
    view: '#view',
    btnClose: '#btnClose',
    btnUse: '#btnUse',
    imgLogo: '#logo',
    labName: the(Label, '#name'),
    labDes: the(Label, '#des'),
    labAddTime: the(Label, '#time'),
  },
  [
    dimLayer(),
    windowBody(
      SIZE,
      label('labName', { id: 'name', text: '震猫锤', fontSize: 36, ...WHITE, size: [330, 60], overflow: 'shrink', at: [0, 4] }),
      [
        ...toolDetails,
        pillButton('btnUse', 'coral', { id: 'btnUse', at: [0, BUTTON_Y], size: [360, 120] }, [words('button-more', { at: [0, 4] })]),
        closeButton({ at: CORNER }),
      ],
    ),
  ],
);
