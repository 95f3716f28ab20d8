import { frame, Mask, node, part, picture, type NodeSpec, type Place } from '../../../engine';
import { comesOff } from '../../gameform/items/comes-off';
import { levelScene } from '../../gameform/level/scene';
import { grip } from '../../gameform/tools/grips';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap136 } from './map';
import { heart, inside, mouse, nearSensor, nearWheel, sensor, wheel } from './sizes';

const at = [-120, -8] as const;
/** Of the shell, from near. */
const SKIN = 0xf4edff;
const hidden = true;

type Edge = 'foam' | 'film';
/** Dirt is wiped off, and all that has an edge of its own is spread first. */
const layerOf =
  (size: Place, place: Place = [0, 0]) =>
  (name: string, shows: string, edge?: Edge): NodeSpec =>
    ticket(name, { at: place, size, wiped: !edge, edge }, [picture(shows)]);
const onMouse = layerOf(mouse);
const inMouse = layerOf(inside, [0, heart]);
const onWheel = layerOf(nearWheel);
const onSensor = layerOf(nearSensor);

const pieces = (name: string, places: readonly (readonly [string, number, number, number])[], scale = 1): NodeSpec[] =>
  places.map(([shows, x, y, angle]) => picture(name, { shows, at: [x, y], angle, scale }));

/** It squeaks, which is no wonder with such ears. */
export const level136 = levelScene(136, levelMap136, { ribs: '#ribs', shell: '#shell', fluff: '#fluff', cries: '#cries' }, 'desk', [
  picture('mat', { at: [-110, -24] }),
  node('roleNode', { at, size: mouse }, [
    picture('tail', { at: [170, -250] }),
    picture('front'),
    picture('chassis'),
    inMouse('鼠标内脏1ticket', 'innerGrime'),
    inMouse('鼠标内脏ticket', 'innerDust'),
    inMouse('鼠内泡沫ticket', 'innerFoam', 'foam'),
    inMouse('鼠标刷子ticket', 'innerSuds', 'foam'),
    node(
      'list1',
      { at: [0, heart], size: inside },
      pieces(
        'crumb',
        [
          ['catLint', -70, 40, 0],
          ['crumb', 50, 60, 20],
          ['greyLint', 60, -50, 0],
          ['sesame', -50, -56, 30],
        ],
        0.5,
      ),
    ),
    picture('鼠标壳', { id: 'shell', shows: 'shell', with: [comesOff({ by: 'tap', goes: 'up' })] }),
    node('滚轮', { at: [0, 153], size: wheel }, [
      node('window', { size: wheel, with: [part(Mask, { kind: 'picture', picture: frame('wheelMask') })] }, [
        picture('ribs', { id: 'ribs' }),
      ]),
      picture('wheelShade'),
      node('fluff', { id: 'fluff' }, [
        picture('catLint', { at: [16, 34], scale: 0.3 }),
        picture('blueLint', { at: [-14, -36], scale: 0.26 }),
      ]),
    ]),
    onMouse('鼠标脏ticket', 'mouseDirt'),
    onMouse('洗洁剂ticket', 'mouseSpray', 'film'),
    node('cries', { id: 'cries', hidden }, [
      picture('left', { shows: 'cry', at: [-246, 224], angle: -24, scale: 1.3 }),
      picture('right', { shows: 'cry', at: [246, 224], angle: 24, scale: [-1.3, 1.3] }),
    ]),
  ]),
  node('underside', { at, size: mouse, hidden }, [
    picture('tail', { at: [-170, -250], scale: [-1, 1] }),
    picture('under'),
    node('光标', { at: [0, 30], size: sensor }),
    onMouse('背面脏ticket', 'underDirt'),
    onMouse('牙签ticket', 'seams'),
    onMouse('背面泡沫ticket', 'underFoam', 'foam'),
    onMouse('背面刷子ticket', 'underSuds', 'foam'),
  ]),
  node('滑轮', { at, size: nearWheel, hidden }, [
    picture('land', { color: SKIN }),
    picture('hill'),
    onWheel('滑轮刷ticket', 'hillDust'),
    node(
      'list',
      { size: nearWheel },
      pieces('lint', [
        ['catLint', -70, 170, 0],
        ['greyLint', 60, 80, 40],
        ['crumb', -60, -10, 10],
        ['blueLint', 70, -100, 70],
        ['sesame', -40, -190, 20],
      ]),
    ),
  ]),
  node('光标近', { at, size: nearSensor, hidden }, [
    picture('land', { color: SKIN }),
    picture('crater'),
    onSensor('光标酒精棉ticket', 'craterFilm'),
    onSensor('光标刷ticket', 'craterDust'),
    node(
      'list',
      { size: nearSensor },
      pieces('lint', [
        ['catLint', -90, 80, 0],
        ['blueLint', 96, 60, 40],
        ['sesame', 20, -110, 10],
        ['greyLint', -70, -90, 70],
      ]),
    ),
  ]),
  watchingCat({ at: [-580, -272], scale: 0.5 }),
  toolTray([
    tool('清洁勾', grip('hook', 0.84)),
    tool('小刷子', grip('brushSmall', 0.95)),
    tool('喷雾', grip('sprayBottle', 0.72)),
    tool('大刷子', { ...grip('brushBig', 0.8), tipSize: [70, 70] }),
    tool('牙刷', { ...grip('smallBrush', 0.82), tipSize: [60, 60] }),
    tool('针', grip('needle', 0.9)),
    tool('酒精棉', { shows: 'wipes', size: [150, 120], tip: [0, 0], scale: 0.84 }, [picture('pad', { at: [0, 44] })]),
  ]),
]);
