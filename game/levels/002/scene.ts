import { figure, frames, Label, label, picture, the, type PictureFont } from '../../../engine';
import { light } from '../../../art/puppets';
import { levelScene } from '../../gameform/level/scene';
import { takes } from '../../gameform/storage/cat-wins';
import { gladCat } from '../../gameform/storage/glad-cat';
import { mess } from '../../gameform/storage/things';
import { levelMap2 } from './map';
import { things } from './things';

const lamps: PictureFont = (sign) => frames.get(`clock${sign}`, 'l2');

const clock = picture('clock', { at: [310, 292] }, [
  label('labCountdown', { id: 'labCountdown', at: [0, -12], font: lamps, fontSize: 44 }, [
    picture('引号', { shows: 'colon' }),
    label('labOver', { text: '收纳成功！', size: [200, 50], fontSize: 36, color: 0x9dffe0 }),
  ]),
]);

/** A desk from above: everything has its compartment in the drawer insert. */
export const level2 = levelScene(
  2,
  levelMap2,
  {
    labCountdown: the(Label, '#labCountdown'),
  },
  'room',
  [
    picture('lamp', { at: [-340, 296] }),
    clock,
    gladCat({
      at: [-176, 172],
      scale: 0.42,
      with: [takes('#headphones', { on: 'head', at: [0, 84], scale: 1.75, plays: 'waving' })],
    }),
    picture('insert', { at: [0, -26] }),
    picture('areaTipsNode', { shows: 'tips', at: [0, -15], hidden: true }),
    ...mess(things, { at: [0, -20], size: [740, 460] }),
    figure('lightAnim', light, { at: [-268, 262] }),
  ],
);
