import { node, part, picture, type Node, type NodeSpec, type Place } from '../../../engine';
import { Backdrop } from '../../core/widgets/backdrop';
import { comesOff } from '../../gameform/items/comes-off';
import { nearest } from '../../gameform/items/fits';
import { fade } from '../../gameform/level/moves';
import { levelScene } from '../../gameform/level/scene';
import { grip } from '../../gameform/tools/grips';
import { layer, ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { Hung } from './hung';
import { levelMap83 } from './map';
import { curtain, near, pot, sash, valance } from './sizes';

/** From the middle of the hole in the wall. */
const window = { left: [-110, 0], right: [110, 0], curtains: 268, drop: -34, valance: [0, 216], pot: [-66, -104] } as const;
const at = [-70, 14] as const;
const mirror = [-1, 1] as const;

/** A tap takes it down, or a tug. */
const PULL = 24;

/** What hangs there at first, under its dirt. */
const dusty = (
  name: string,
  shows: string,
  dirt: string,
  size: Place,
  at: Place,
  goes: 'left' | 'right' | 'up',
  mirrored = false,
): NodeSpec =>
  picture(name, { shows, at, size, scale: mirrored ? mirror : 1, with: [comesOff({ by: 'either', way: PULL, goes })] }, [
    picture(dirt, { size }),
  ]);

/** An empty place, and right after it what will be there. */
const place = (name: string, shows: string, at: Place, mirrored = false): NodeSpec[] => {
  const how = { at, scale: mirrored ? mirror : 1 };
  return [picture('empty', { ...how, shows }), picture(name, { ...how, hidden: true })];
};

interface Loose {
  at: Place;
  size: Place;
  id?: string;
  angle?: number;
  after?: readonly `#${string}`[];
}

/** Smaller than in its place, or the floor would have no room for all. */
const loose = (name: string, share: number, { after = [], size, ...lies }: Loose): NodeSpec =>
  picture(name, {
    ...lies,
    size,
    scale: share,
    with: [part(Hung, { swaps: true, fits: nearest(Math.min(...size)), after, then: fillGap })],
  });
const fillGap = (place: Node): void => fade(place.parent!.children[place.siblingIndex - 1]!, 0.2);

/** Beside the tools, however wide it is. */
const part83 = (name: string, shows: string, size: Place, more: readonly NodeSpec[]): NodeSpec =>
  node(name, { at: [250 - size[0] / 2, -14], size, hidden: true }, [picture(shows), ...more]);
/** Its puffs stay round: on what is higher than wide it lies on its side. */
const lather = ([width, height]: Place): NodeSpec => {
  const [unit, isHigh] = [1.6, height > width];
  const size = [width / unit, height / unit] as const;
  const lies = isHigh ? { size: [size[1], size[0]] as const, angle: 90 } : { size };
  return ticket('ticket8', { size, scale: unit, edge: 'foam' }, [picture('soap', lies)]);
};
const soiled = (dirt: string, size: Place): NodeSpec[] => [
  layer('ticket1', dirt, size),
  lather(size),
  picture('shade', { at: [0, -size[1] / 2], size: [size[0] + 60, 56], z: -1 }),
];

/** A window that nobody has looked out of for years. It is taken into the garden, washed, and hung up again. */
export const level83 = levelScene(
  83,
  levelMap83,
  { room: '#room', roleNode: '#room', gloom: '#gloom', sun: '#sun', places: '#places', ending: '#ending' },
  'wall',
  [
    node('room', { id: 'room', at }, [
      picture('gloom', { id: 'gloom', size: [2600, 1200], opacity: 44 }),
      layer('ticket1', 'wallDirt', [900, 540], { unit: 2, at: [0, -10] }),
      picture('sky'),
      picture('sun', { id: 'sun', at: [-100, -76], scale: 0.5 }),
      picture('hills'),
      picture('trim'),
      picture('sill', { at: [0, -190] }),
      node('places', { id: 'places', hidden: true }, [
        ...place('窗户', 'sashPlace', window.left),
        ...place('窗户', 'sashPlace', window.right, true),
        picture('empty', { shows: 'screenPlace', at: window.right }),
        picture('纱窗', { size: sash, at: window.right, hidden: true }),
        ...place('花盆', 'potPlace', window.pot),
        ...place('窗帘', 'curtainPlace', [-window.curtains, window.drop]),
        ...place('窗帘', 'curtainPlace', [window.curtains, window.drop], true),
        ...place('帘头', 'valancePlace', window.valance),
      ]),
      dusty('sashLeft', '窗户', 'sashDirt', sash, window.left, 'left'),
      dusty('sashRight', '窗户', 'sashDirt', sash, window.right, 'right', true),
      dusty('screen', '纱窗', 'screenDirt', sash, window.right, 'right'),
      picture('flower', { shows: 'wilted', at: window.pot, with: [comesOff({ by: 'either', way: PULL, goes: 'left' })] }),
      dusty('curtainLeft', '窗帘', 'curtainDirt', curtain, [-window.curtains, window.drop], 'left'),
      dusty('curtainRight', '窗帘', 'curtainDirt', curtain, [window.curtains, window.drop], 'right', true),
      dusty('valance', '帘头', 'valanceDirt', valance, window.valance, 'up'),
    ]),
    node('ending', { id: 'ending', hidden: true }, [
      picture('sunbeam', { at: [130, -70] }),
      picture('butterfly', { at: [-250, 150], angle: -14 }),
      picture('butterfly', { at: [96, 10], scale: 0.7, angle: 20 }),
    ]),
    watchingCat({ at: [-570, -260], scale: 0.5 }),
    part83('纱窗part', '纱窗', near.screen, soiled('screenDirt', near.screen)),
    part83('窗帘part', 'clothPart', near.cloth, [
      picture('rope', { at: [0, 190], size: [2600, 9], z: -1 }),
      layer('ticket1', 'clothDirt', near.cloth),
      layer('ticket4', 'clothWet', near.cloth, { wiped: false, edge: 'film' }),
      layer('ticket2', 'suds', near.cloth, { wiped: false, edge: 'foam' }),
      layer('ticket3', 'suds', near.cloth, { wiped: false, edge: 'foam', color: 0xffe3ee }),
    ]),
    part83('窗户part', 'windowPart', near.window, soiled('windowDirt', near.window)),
    node('washed', { hidden: true }, [
      loose('窗户', 0.52, { id: 'first', at: [350, -204], size: sash }),
      loose('窗户', 0.52, { id: 'second', at: [478, -204], size: sash }),
      loose('纱窗', 0.52, { at: [602, -204], size: sash, after: ['#first', '#second'] }),
      loose('花盆', 0.9, { at: [-420, -290], size: pot }),
      loose('窗帘', 0.45, { at: [-270, -312], size: curtain, angle: 90 }),
      loose('窗帘', 0.45, { at: [-34, -312], size: curtain, angle: 90 }),
      loose('帘头', 0.42, { at: [224, -340], size: valance }),
    ]),
    toolTray(
      [
        tool('吹风机_1', grip('hairDryer', 0.78)),
        tool('清洁液_2', grip('sprayBottle', 0.68)),
        tool('海绵擦_3', { size: [126, 126], held: [26, -26], tip: [-10, 10], tipSize: [80, 80] }),
        tool('高压水枪_4', grip('washerGun', 0.62)),
        tool('刷子_5', grip('scrubbingBrush', 0.78)),
        tool('洗衣液_6', { size: [98, 136], held: [0, -30], tip: [-12, 78] }),
        tool('抹布_7', { ...grip('cloth', 0.84), tipSize: [90, 70] }),
      ],
      { columns: 2, middle: 445, places: 6 },
    ),
  ],
  [picture('garden', { z: -1, with: [part(Backdrop)] })],
);
