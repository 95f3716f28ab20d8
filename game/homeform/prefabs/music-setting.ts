import { handler, label, part, picture, prefab, the, Label, type NodeSpec } from '../../../engine';
import { Slider } from '../../../engine/widgets/slider';
import { closeButton, dimLayer, windowBody, words } from '../../core/windows/parts';
import { musicSetting } from '../windows/music-setting';

const SIZE = [660, 420] as const;
const TRACK = 288;

const slider = (name: 'music' | 'sound', y: number): NodeSpec[] => {
  const slides = part(Slider, { handle: `#${name}Knob`, moved: handler('#root', musicSetting, `${name}SliderCall`) });
  return [
    words(name, { at: [-210, y] }),
    picture(
      `${name}Slide`,
      { id: `${name}Slide`, shows: 'slider-track', size: [TRACK, 26], insets: [12, 12, 12, 12], at: [70, y], with: [slides] },
      [
        picture('mask', { shows: 'progress-fill', size: [TRACK, 26], insets: [13, 13, 13, 13], anchor: [0, 0.5], at: [-TRACK / 2, 0] }),
        picture('slider-knob', { id: `${name}Knob` }),
      ],
    ),
  ];
};

export const musicSettingPrefab = prefab(
  'musicSetting',
  musicSetting,
  {
    view: '#view',
    btnClose: '#btnClose',
    musicSlide: the(Slider, '#musicSlide'),
    soundSlide: the(Slider, '#soundSlide'),
    labID: the(Label, '#labID'),
  },
  [
    dimLayer(),
    windowBody(SIZE, words('title-settings', { at: [0, 4] }), [
      ...slider('music', 30),
      ...slider('sound', -70),
      label('labID', { id: 'labID', fontSize: 24, bold: false, at: [0, -150] }),
      closeButton({ at: [SIZE[0] / 2 - 14, SIZE[1] / 2 - 14] }),
    ]),
  ],
);
