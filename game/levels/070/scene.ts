import { node, part, picture, the } from '../../../engine';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { Pourer } from '../../gameform/items/pourer';
import { levelScene } from '../../gameform/level/scene';
import { Watcher, watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap70 } from './map';
import { Snack } from './snack';
import { BOX, CELL, shapes, snacks, spanOf } from './snacks';
import { Tray } from './tray';
import { Utensil } from './utensil';

const { columns, rows, at } = BOX;

const cells = Array.from({ length: columns * rows }, (_, index) => {
  const [column, row] = [index % columns, Math.floor(index / columns)];
  return picture(`cell${column}${row}`, {
    shows: 'cell',
    at: [(column - (columns - 1) / 2) * CELL, ((rows - 1) / 2 - row) * CELL],
    size: [CELL, CELL],
  });
});

export const level70 = levelScene(
  70,
  levelMap70,
  {
    cat: the(Watcher, '#cat'),
    box: '#lunchBox',
    tray: the(Tray, '#left'),
    ham: the(Utensil, '#ham'),
    suannai: the(Utensil, '#suannai'),
    toast: the(Snack, '#tusiCombo'),
    phone: the(Snack, '#chuiPhone'),
    biscuit: the(levelPutItem, '#biscuit'),
    bites: '#bites',
  },
  'picnic',
  [
    picture('lunchBox', { id: 'lunchBox', at }),
    node('left', { id: 'left', at, size: [columns * CELL, rows * CELL], with: [part(Tray)] }, cells),
    watchingCat({ id: 'cat', at: [562, -336], scale: 0.5 }),
    node('showItemNode', {}, [
      ...snacks.map(({ name, shows, lies, turns = false }) => {
        const [wide, high] = spanOf(shapes[shows]);
        const topping =
          name === 'tusiCombo' ? [picture('dan', { hidden: true }), picture('chuiBing', { shows: 'crumbs', hidden: true })] : [];
        return picture(
          name,
          {
            id: name,
            shows,
            at: lies,
            size: [wide * CELL, high * CELL],
            with: [part(Snack, { cells: shapes[shows], tray: the(Tray, '#left'), turns, clicks: name !== 'tusiCombo' })],
          },
          topping,
        );
      }),
      picture('biscuit', { id: 'biscuit', at: [-386, 160], with: [part(levelPutItem)] }),
      picture('suannai', {
        id: 'suannai',
        at: [-556, -28],
        with: [
          part(Utensil),
          part(Pourer, {
            spout: { x: -36, y: 62 },
            tilt: 74,
            inks: [
              { line: 0xf3e6f2, width: 20 },
              { line: 0xffffff, width: 12 },
            ],
          }),
        ],
      }),
      picture('ham', { id: 'ham', shows: 'hammer', at: [430, -110], with: [part(Utensil, { fullTurn: 180 })] }, [
        picture('hammerHead', { at: [-30, 46], hidden: true }),
      ]),
    ]),
    node('bites', { id: 'bites', hidden: true }, [picture('bite', { at: [-24, 0] }), picture('bite', { at: [26, 14], angle: 30 })]),
  ],
);
