import { node, part, picture, type NodeSpec, type Place } from '../../../engine';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { levelScene } from '../../gameform/level/scene';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap71 } from './map';
import { hole, holeSize, middle, pieces, red, white, type Piece } from './places';

const layer = (name: string, shows: string, at: Place, size: Place): NodeSpec => ticket(name, { at, size, edge: 'film' }, [picture(shows)]);

/** A piece that is put where it belongs: `after` what must be there first. */
const loose = (name: string, shows: string, at: Place, after: `#${string}`[] = [], options = {}): NodeSpec =>
  picture(name, { shows, at, ...options, with: [part(levelPutItem, { goesHome: true, after })] });

/** The lower half of a radish, what can lie in it and close it, and three coats along the cut. */
const radish = (id: string, at: Place, seam: Piece, first: number, places: readonly NodeSpec[]): NodeSpec => {
  const band = [seam[2], seam[3]] as const;
  return node(id, {}, [
    picture('cup', { shows: `${id}Cup`, at: middle(at, pieces[`${id}Cup` as 'redCup']) }),
    node(id === 'red' ? 'inRed' : 'inWhite', {}, places),
    layer(`胶水ticket${first}`, `${id}Glue`, middle(at, seam), band),
    layer(`磨砂纸ticket${first + 1}`, `${id}Sanded`, middle(at, seam), band),
    layer(`毛笔ticket${first + 2}`, `${id}Paint`, middle(at, seam), band),
  ]);
};

const hidden = true;
const pots = ['颜料3', '颜料6', '颜料11'] as const;

/** A roll of notes, two radishes, and a door with a hole that nobody must hear of. */
export const level71 = levelScene(
  71,
  levelMap71,
  { redRadish: '#redRadish', whiteRadish: '#whiteRadish', pots: '#pots', secret: '#secret' },
  'livingRoom',
  [
    picture('door', { at: [hole[0], hole[1] - 47] }),
    picture('paper', { at: [-80, -316] }),
    picture(
      'shelf',
      { id: 'pots', at: [236, 32] },
      pots.map((pot, index) => picture(pot, { at: [(index - 1) * 76, 52], scale: 0.86 })),
    ),
    watchingCat({ at: [-600, -272], scale: 0.5 }),
    node('roleNode', { size: [1334, 750] }, [
      picture('hole', { at: hole }),
      node('inDoor', {}, [picture('白萝卜', { shows: 'whiteWhole', at: [hole[0], hole[1] + 6], scale: 0.96, hidden })]),
      picture('depth', { at: hole }),
      layer('瓜子ticket7', 'seeds', hole, holeSize),
      layer('胶水ticket8', 'holeGlue', hole, holeSize),
      layer('刮刀ticket9', 'scraped', hole, holeSize),
      layer('铲子ticket10', 'putty', hole, holeSize),
      layer('毛笔ticket11', 'doorPaint', hole, holeSize),
      layer('铅笔ticket12', 'doorGrain', hole, holeSize),
      radish('white', white, pieces.whiteSeam, 4, [
        picture('红萝卜', { shows: 'redInside', at: middle(white, pieces.redInside), hidden }),
        picture('白萝卜上', { shows: 'whiteClosed', at: middle(white, pieces.whiteWhole), hidden }),
      ]),
      radish('red', red, pieces.redSeam, 1, [
        picture('钱', { shows: 'moneyInside', at: middle(red, pieces.moneyInside), hidden }),
        picture('红萝卜上', { shows: 'redClosed', at: middle(red, pieces.redWhole), hidden }),
      ]),
    ]),
    node('forDoor', {}, [loose('白萝卜', 'whiteWhole', middle(white, pieces.whiteWhole), [], { id: 'whiteRadish', hidden })]),
    node('forWhite', {}, [
      loose('红萝卜', 'redWhole', middle(red, pieces.redWhole), [], { id: 'redRadish', hidden }),
      loose('白萝卜上', 'whiteCap', middle([274, -292], pieces.whiteCap), ['#redRadish']),
    ]),
    node('forRed', {}, [
      loose('钱', 'money', [-462, -306], [], { id: 'money' }),
      loose('红萝卜上', 'redCap', middle([-346, -286], pieces.redCap), ['#money']),
    ]),
    picture('secret', { id: 'secret', at: [466, 130], scale: 1.25, z: 70, hidden }),
    toolTray(
      [
        tool('胶水', { size: [108, 151], held: [14, 40], tip: [-26, -66] }),
        tool('磨砂纸', { size: [140, 120], held: [24, 14], tip: [-10, -14], tipSize: [90, 60] }),
        tool('毛笔', { size: [146, 146], held: [12, -12], tip: [-56, 56], tipSize: [50, 50] }, [
          node(
            'load',
            { at: [-54, 54], hidden },
            [
              ['颜料3', 'red'],
              ['颜料6', 'white'],
              ['颜料11', 'brown'],
            ].map(([pot, shows]) => picture(pot!, { shows: shows! })),
          ),
        ]),
        tool('瓜子', { size: [140, 150], held: [20, -10], tip: [0, 64] }),
        tool('刮刀', { size: [144, 144], held: [42, -42], tip: [-40, 40], tipSize: [70, 70] }),
        tool('铲子', { size: [144, 144], held: [42, -42], tip: [-44, 44], tipSize: [60, 60] }),
        tool('铅笔', { size: [144, 144], held: [42, -42], tip: [-58, 58], tipSize: [50, 50] }),
      ],
      { columns: 2, places: 6 },
    ),
  ],
);
