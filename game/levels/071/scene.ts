import { node, part, picture, type NodeOptions, type NodeSpec, type Place } from '../../../engine';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { levelScene } from '../../gameform/level/scene';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { UpperHalf } from './half';
import { levelMap71 } from './map';
import { hole, holeSize, middle, pieces, red, white, type Piece } from './places';

const layer = (name: string, shows: string, at: Place, size: Place): NodeSpec => ticket(name, { at, size, edge: 'film' }, [picture(shows)]);

/** What is put where it belongs. */
const loose = (name: string, shows: string, at: Place, options: NodeOptions): NodeSpec =>
  picture(name, { shows, at, ...options, with: [part(levelPutItem)] });

/** It closes over what must be in first. */
const upperHalf = (name: string, shows: string, at: Place, over: `#${string}`): NodeSpec =>
  picture(name, { shows, at, with: [part(UpperHalf, { after: [over] })] });

/** The lower half of a radish, what can lie in it and close it, and three coats along the cut. */
const radish = (
  id: 'red' | 'white',
  cut: Place,
  first: number,
  places: readonly [name: string, shows: string, piece: Piece][],
): NodeSpec => {
  const seam = pieces[`${id}Seam`];
  const at = middle(cut, pieces[`${id}Cup`]);
  const here: Place = [cut[0] - at[0], cut[1] - at[1]];
  const coat = (name: string, shows: string) => layer(name, `${id}${shows}`, middle(here, seam), [seam[2], seam[3]]);
  return picture(id, { shows: `${id}Cup`, at }, [
    node(
      id === 'red' ? 'inRed' : 'inWhite',
      {},
      places.map(([name, shows, piece]) => picture(name, { shows, at: middle(here, piece), hidden: true })),
    ),
    coat(`胶水ticket${first}`, 'Glue'),
    coat(`磨砂纸ticket${first + 1}`, 'Sanded'),
    coat(`毛笔ticket${first + 2}`, 'Paint'),
  ]);
};

const hidden = true;
const pots = [
  ['颜料11', 222],
  ['颜料3', 96],
  ['颜料6', -30],
] as const;

/** A roll of notes, two radishes, and a door with a hole that nobody must hear of. */
export const level71 = levelScene(
  71,
  levelMap71,
  { redRadish: '#redRadish', whiteRadish: '#whiteRadish', pots: '#pots', plan: '#plan', secret: '#secret' },
  'livingRoom',
  [
    picture('door', { at: [hole[0], hole[1] - 47] }),
    picture('paper', { at: [-80, -316] }),
    // One above the other: on its way from a pot to its work the brush passes no other colour.
    node(
      'shelf',
      { id: 'pots', at: [246, 0] },
      pots.flatMap(([pot, y]) => [picture('bracket', { at: [0, y - 52] }), picture(pot, { at: [0, y] })]),
    ),
    watchingCat({ at: [-588, -272], scale: 0.5 }),
    picture('plan', { id: 'plan', shows: 'secret', at: [-452, -22], scale: 0.9 }),
    node('roleNode', { size: [1334, 750] }, [
      picture('hole', { at: hole }),
      node('inDoor', {}, [picture('白萝卜', { shows: 'whiteWhole', at: [hole[0], hole[1] - 3], scale: 0.94, hidden })]),
      picture('depth', { at: hole }),
      layer('瓜子ticket7', 'seeds', hole, holeSize),
      layer('胶水ticket8', 'holeGlue', hole, holeSize),
      layer('刮刀ticket9', 'scraped', hole, holeSize),
      layer('铲子ticket10', 'putty', hole, holeSize),
      layer('毛笔ticket11', 'doorPaint', hole, holeSize),
      layer('铅笔ticket12', 'doorGrain', hole, holeSize),
      radish('white', white, 4, [
        ['红萝卜', 'redInside', pieces.redInside],
        ['白萝卜上', 'whiteClosed', pieces.whiteWhole],
      ]),
      radish('red', red, 1, [
        ['钱', 'moneyInside', pieces.moneyInside],
        ['红萝卜上', 'redClosed', pieces.redWhole],
      ]),
    ]),
    // What is let go over the tray lies on it, not under it.
    toolTray(
      [
        tool('胶水', { size: [97, 136], held: [13, 36], tip: [-23, -60] }),
        tool('磨砂纸', { size: [126, 108], held: [22, 13], tip: [-9, -13], tipSize: [90, 60] }),
        tool('毛笔', { size: [128, 128], held: [24, -24], tip: [-50, 50], tipSize: [50, 50] }, [
          node(
            'load',
            { hidden },
            pots.map(([pot]) => picture(pot, { shows: `dipped${pot}` })),
          ),
        ]),
        // No wider: its light would not show.
        tool('瓜子', { size: [97, 104], held: [14, -7], tip: [0, 44] }),
        tool('刮刀', { size: [129, 129], held: [38, -38], tip: [-36, 36], tipSize: [70, 70] }),
        tool('铲子', { size: [128, 128], held: [37, -37], tip: [-39, 39], tipSize: [60, 60] }),
        tool('铅笔', { size: [128, 128], held: [37, -37], tip: [-52, 52], tipSize: [50, 50] }),
      ],
      { columns: 2, width: 124 },
    ),
    node('forDoor', {}, [loose('白萝卜', 'whiteWhole', middle(white, pieces.whiteWhole), { id: 'whiteRadish', hidden })]),
    node('forWhite', {}, [
      loose('红萝卜', 'redWhole', middle(red, pieces.redWhole), { id: 'redRadish', hidden }),
      upperHalf('白萝卜上', 'whiteCap', middle([274, -292], pieces.whiteCap), '#redRadish'),
    ]),
    node('forRed', {}, [
      upperHalf('红萝卜上', 'redCap', middle([-346, -286], pieces.redCap), '#money'),
      // In front: a finger on the notes must not take the cap beside them.
      loose('钱', 'money', [-462, -306], { id: 'money' }),
    ]),
    picture('secret', { id: 'secret', at: [466, 130], scale: 1.25, z: 70, hidden }),
  ],
);
