import { expect, it } from 'vitest';
import { part, Sprite, type Node, type Place } from '../../../engine';
import { box, drag, openLevel, pass } from '../../gameform/storage/little-level';
import type { StorageMap } from '../../gameform/storage/storage-map';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Door, isOpen, level7ClickBox } from './click-box';
import { kindOf } from './kinds';

const at = { swapBox1: [-300, 0], swapBox2: [-100, 0], specialBox: [100, 0], clothing1: [300, 0] } as const;
const floor = -250;

const lidded = (name: string, place: Place) => {
  const spec = box(name, place);
  return { ...spec, options: { ...spec.options, with: [part(Sprite, { sizeMode: 'custom' }), part(level7ClickBox)] } };
};

/** A wardrobe whose panel is the stage itself. */
function open(...names: string[]): { map: StorageMap; thing: (name: string) => Node } {
  const things = names.map((name, index) => (name.includes('Box') ? lidded : box)(name, [index * 200, floor]));
  const map = openLevel({
    things,
    places: [...Object.entries(at).map(([name, place]) => box(name, place)), box('specialBook', [900, 900])],
    kinds: (level) => {
      const { hideItemNode, showItemNode, view } = level;
      return Object.fromEntries(
        names.map((name) => [name, kindOf(name, { hideItemNode, showItemNode, earrings: view, moveBoxNode: view })]),
      );
    },
  });
  return { map, thing: (name) => map.showItemNode.child(name)! };
}

function slidePanel(map: StorageMap, opens: boolean): void {
  map.view.ensure(Door).isOpen = opens;
  events.send(FrameworkEvent.MOVEBOXNODE_STATUS_CHANGE, opens);
}

const tap = (thing: Node): void => drag(thing, [thing.x, thing.y]);

it('counts a box only in its own place and closed, and lets it block another until then', () => {
  const { map, thing } = open('swapBox1', 'swapBox2');
  drag(thing('swapBox1'), at.swapBox2);
  tap(thing('swapBox1'));
  drag(thing('swapBox2'), at.swapBox2);
  expect([map.itemNumCur, thing('swapBox2').position]).toEqual([0, { x: 200, y: floor }]);

  drag(thing('swapBox1'), at.swapBox1);
  expect(map.itemNumCur).toBe(1);
  tap(thing('swapBox1'));
  expect(map.itemNumCur).toBe(0);
});

it('keeps the box behind the panel, and counts it once', () => {
  const { map, thing } = open('specialBox');
  const special = thing('specialBox');
  drag(special, at.specialBox);
  expect(special.y).toBe(floor);

  slidePanel(map, true);
  drag(special, at.specialBox);
  tap(special);
  slidePanel(map, false);
  expect([map.itemNumCur, special.active]).toEqual([1, false]);
  slidePanel(map, true);
  expect([map.itemNumCur, special.active]).toEqual([1, true]);

  drag(special, [0, 250]);
  expect([map.itemNumCur, special.position]).toEqual([0, { x: 0, y: floor }]);
});

it('closes the box over its book, and only then counts both', () => {
  const { map, thing } = open('specialBook', 'specialBox');
  const [book, special] = [thing('specialBook'), thing('specialBox')];
  slidePanel(map, true);
  drag(special, at.specialBox);
  tap(special);
  drag(book, at.specialBox);
  expect([map.itemNumCur, book.active]).toEqual([1, true]);

  tap(special);
  drag(book, at.specialBox);
  expect([map.itemNumCur, book.active, isOpen(special)]).toEqual([2, false, false]);
});

it.each([
  [49, 0],
  [51, floor],
])('hangs a garment up whose collar is %i units from its hanger at y %i', (off, y) => {
  const { thing } = open('clothing1');
  drag(thing('clothing1'), [at.clothing1[0] + 20, -off]);
  pass(0.1);
  expect(thing('clothing1').y).toBe(y);
});
