import { node, part, picture, type NodeSpec } from '../../../engine';
import { AreaCounter } from '../../gameform/items/area-counter';
import { shaokaoyanwu } from '../../gameform/prefabs/effects';
import { levelScene } from '../../gameform/level/scene';
import { takes } from '../../gameform/storage/cat-wins';
import { gladCat } from '../../gameform/storage/glad-cat';
import { emptyPlaces, looseThings, slots } from '../../gameform/storage/things';
import { levelMap45 } from './map';
import { plates, things, type Plate } from './plates';

const RACK_INSETS = [24, 24, 24, 24] as const;

const plate = ({ shows, at, size, garnish }: Plate, index: number): NodeSpec =>
  picture(
    `碟子${index + 1}`,
    { id: `plate${index + 1}`, shows, at, size, insets: size && RACK_INSETS, with: [part(AreaCounter)] },
    garnish.map(([name, x, y, angle]) => picture(name, { at: [x, y], angle })),
  );

const smoke = [-120, 0, 120].map((x) => ({ ...shaokaoyanwu, options: { ...shaokaoyanwu.options, at: [x, 0] as const } }));

/** A table in the garden. The food has been unpacked in front; behind it stand the plates, around the grill. */
export const level45 = levelScene(
  45,
  levelMap45,
  {
    detectNode: '#plates',
    bakewareBtn: '#knob',
    heatNode: '#embers',
    smokeNode: '#smoke',
    settingsNode: '#settings',
  },
  'garden',
  [
    gladCat({
      at: [-340, 216],
      scale: 0.5,
      with: [takes('#skewerSausage', { on: 'bust', at: [64, 128], angle: 62, scale: 1, plays: 'feasts' })],
    }),
    picture('table', { at: [0, 280], anchor: [0.5, 1], size: [2600, 800] }),
    picture('cloth', { at: [0, -242] }),
    node(
      'settings',
      { id: 'settings', at: [0, -240] },
      [-465, -155, 155, 465].map((x) => picture('setting', { at: [x, 0], hidden: true })),
    ),
    picture('grill', { at: [0, 107] }),
    picture('embers', { id: 'embers', at: [0, 147], hidden: true }),
    picture('grate', { at: [0, 147] }),
    node('detectNode', { id: 'plates' }, plates.map(plate)),
    picture('pawMark', { at: [-140, 4] }),
    picture('flameMark', { at: [66, 4] }),
    picture('bakewareBtn', { id: 'knob', shows: 'knob', at: [0, 4] }, [picture('halo', { hidden: true })]),
    emptyPlaces(things),
    node('areaNode', { at: [0, 84], size: [1320, 390] }),
    node('dropItemNode', { id: 'dropItemNode' }),
    looseThings(things),
    slots(things),
    node('smokeNode', { id: 'smoke', at: [0, 150], hidden: true }, smoke),
  ],
);
