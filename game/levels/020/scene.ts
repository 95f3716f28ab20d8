import { node, part, Particles, picture, type Emission } from '../../../engine';
import { levelScene } from '../../gameform/level/scene';
import { swipeSign } from '../../gameform/level/swipe-sign';
import { gladCat } from '../../gameform/storage/glad-cat';
import { looseThings, rubbish, slots } from '../../gameform/storage/things';
import { middle, onBike, placeOf } from './bike';
import { level20KnifeItem } from './items';
import { levelMap20 } from './map';
import { can, last, parts } from './things';

const parcel = [-494, -46] as const;
const [frameX, frameY] = placeOf('frame');

const fumes: Emission = {
  shows: 'dust',
  rate: 26,
  life: [0.5, 1],
  speed: [120, 260],
  angle: 176,
  spread: 16,
  size: [0.25, 0.6],
  scale: [0.5, 1.8],
  opacity: [0, 0.8, 0],
  tint: [0xffffff, 0xe8e0ea],
  space: 'world',
};

/** A workshop: the frame stands there, all parts lie around it, and two are still in their parcel. */
export const level20 = levelScene(
  20,
  levelMap20,
  {
    box: '#parcel',
    knife: '#knife',
    openBox: '#box2',
    bike: '#bike',
    role: '#cat',
    shade: '#groundShade',
    anim: '#anim',
    key: '#key',
    tank: '#tank',
    helmet: '#helmet',
    carriers: ['#fender', '#fork'],
  },
  'room',
  [
    picture('floor', { at: [0, -300], size: [2400, 460] }),
    picture('cloth', { at: [0, -264] }),
    picture('emptyPlaces', { shows: 'outline', at: middle }),
    node('bike', { id: 'bike', at: middle }, [
      picture('groundShade', { id: 'groundShade', at: [0, -160], z: -3 }),
      picture('frame', { at: [frameX - middle[0], frameY - middle[1]], z: -0.9985 }),
      node('anim', { id: 'anim', hidden: true, z: -2 }, [
        node('fumes', { at: onBike(60, 334), with: [part(Particles, { emits: fumes })] }),
        picture('glowing', { at: onBike(640, 160) }),
      ]),
    ]),
    picture('parcel', { id: 'parcel', at: parcel }, [
      picture('slit', { id: 'slit', shows: 'white', color: 0x7a4526, size: [0, 7], at: [0, 37], hidden: true }),
    ]),
    picture('box2', { id: 'box2', at: parcel, hidden: true }),
    gladCat({ id: 'cat', at: [326, -134], scale: 0.56 }),
    node('areaNode', { at: middle, size: [600, 420] }),
    looseThings([...parts, ...last, can]),
    rubbish([]),
    slots([...parts, ...last]),
    picture('knife', {
      id: 'knife',
      shows: 'cutter',
      at: [-276, -92],
      with: [part(level20KnifeItem, { box: '#parcel', slit: '#slit', arrows: '#cut' })],
    }),
    swipeSign('cut', [parcel[0], parcel[1] + 90], 'left'),
  ],
);
