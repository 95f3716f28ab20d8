import { handler, label, part, picture, prefab, Slider, the, Label, type NodeSpec } from '../../../engine';
import { catWindow, SIDE } from '../../core/windows/cat-window';
import { words } from '../../core/windows/parts';
import { musicSetting } from '../windows/music-setting';

const TRACK = 288;
const LEFT = SIDE.x - SIDE.width / 2;

/** Its sign and name stand above the track, both from its left end on. */
const slider = (name: 'music' | 'sound', icon: string, y: number): NodeSpec[] => {
  const slides = part(Slider, { handle: `#${name}Knob`, moved: handler('#root', musicSetting, `${name}SliderCall`) });
  return [
    picture(`icon-${icon}`, { at: [LEFT + 32, y], scale: 0.9 }),
    words(name, { anchor: [0, 0.5], at: [LEFT + 80, y + 32] }),
    picture(
      `${name}Slide`,
      {
        id: `${name}Slide`,
        shows: 'slider-track',
        size: [TRACK, 26],
        insets: [12, 12, 12, 12],
        at: [LEFT + 84 + TRACK / 2, y - 18],
        with: [slides],
      },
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
  catWindow({ title: 'title-settings', holds: 'held-radio', plays: 'hugs' }, [
    ...slider('music', 'music-on', 58),
    ...slider('sound', 'sound-on', -70),
    label('labID', { id: 'labID', fontSize: 24, bold: false, at: [SIDE.x, -164] }),
  ]),
);
