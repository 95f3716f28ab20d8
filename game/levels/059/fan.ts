import { by, frame, node, part, picture, toAndFro, type Node, type NodeSpec, type Place } from '../../../engine';
import { Lite } from '../../core/lite';
import { Lively } from '../../core/widgets/lively';
import { UIToggle } from '../../core/widgets/ui-toggle';
import { ticket } from '../../gameform/tools/scene';
import type { EdgeKind } from '../../gameform/wipe/edges';
import { cleaned, fitted, type Fitting } from '../../gameform/machine/fittings';
import { body, close, coat, head, keys, mounted } from './sizes';

/** Of what loosens rust; soap is white. */
const AMBER = 0xffd98a;

const turnIn = (screw: Node): void => {
  Lite.audio?.playAudio('螺丝刀');
  screw.run(by(0.3, { angle: -360 }));
};

/** Around what is turned out with a tap. */
const halo = picture('ring', {
  scale: 0.56,
  with: [part(Lively, { does: toAndFro(0.6, { scale: 0.7, opacity: 110 }, { scale: 0.56, opacity: 255 }) })],
});

interface Coat {
  at?: Place;
  size: Place;
  /** Layers are worked in units of their own: the larger those, the broader every brush. */
  unit: number;
}

/** Dirt, and in it what is sprayed on that: where the dirt is wiped off, the spray goes too. */
function dirt(
  name: string,
  shows: string,
  { at = [0, 0], size: [width, height], unit }: Coat,
  spray?: { name: string; shows: string; color?: number },
  edge?: EdgeKind,
) {
  const size = [width / unit, height / unit] as const;
  const inside = spray
    ? [ticket(spray.name, { size, edge: 'foam' }, [picture(spray.shows, { size, color: spray.color ?? 0xffffff })])]
    : [];
  return ticket(name, { at, size, scale: unit, wiped: true, edge }, [picture(shows, { size }), ...inside]);
}
const rust = (shows: string, foam: string, on: Coat): NodeSpec =>
  dirt('ticket1', shows, on, { name: 'ticket2', shows: foam, color: AMBER });
const grime = (shows: string, foam: string, on: Coat): NodeSpec => dirt('ticket4', shows, on, { name: 'ticket1', shows: foam });

const onDisc: Coat = { size: [close, close], unit: 1.95 };
const onBody: Coat = { ...coat, unit: 2.1 };
const size = [close, close] as const;

/** What comes before the player, one after the other. */
export const pieces: readonly NodeSpec[] = [
  node('风扇外壳_2', { size, hidden: true }, [
    picture('grille', { size }),
    rust('grilleRust', 'discFoam', onDisc),
    dirt('ticket3', 'cobwebs', onDisc, undefined, 'film'),
  ]),
  node('风扇叶_3', { size, hidden: true }, [
    picture('blades', { size }),
    grime('bladesGrime', 'bladesFoam', onDisc),
    rust('bladesRust', 'bladesFoam', onDisc),
  ]),
  node('风扇内壳_4', { size, hidden: true }, [picture('cage', { size }), rust('cageRust', 'discFoam', onDisc)]),
];

const onFan = [mounted, mounted] as const;
/** A tap or any pull will do. */
const pulled = { by: 'either', way: 28, goes: 'aside' } as const;
const covered = (...shows: readonly string[]): NodeSpec[] => shows.map((dirty) => picture(dirty, { size: onFan }));

const screws: readonly (readonly [at: Place, waits: Place])[] = [
  [
    [-150, 212],
    [38, -48],
  ],
  [
    [150, 212],
    [106, -48],
  ],
  [
    [0, -49],
    [72, -112],
  ],
];

/** From the back to the front, as they are put on. */
const fittings: readonly Fitting[] = [
  { name: '风扇内壳', shows: 'cage', at: head, size: onFan, off: pulled, dirt: covered('cageRust'), waits: [-72, 76], small: 0.37 },
  {
    name: '扇叶',
    shows: 'blades',
    at: head,
    size: onFan,
    off: pulled,
    dirt: covered('bladesGrime', 'bladesRust'),
    waits: [72, 76],
    small: 0.37,
    after: ['风扇内壳'],
    holds: [picture('whirl', { size: onFan, hidden: true })],
  },
  {
    name: '风扇外壳',
    shows: 'grille',
    at: head,
    size: onFan,
    off: pulled,
    dirt: covered('grilleRust', 'cobwebs'),
    waits: [-72, -78],
    small: 0.37,
    after: ['扇叶'],
  },
  ...screws.map(([at, waits]): Fitting => ({
    name: '螺丝',
    shows: 'screw',
    at,
    off: { by: 'tap', goes: 'turns', clip: '螺丝刀' },
    dirt: [picture('rustyScrew'), halo],
    waits,
    after: ['风扇外壳'],
    then: turnIn,
  })),
];

const keyFrames = ['keyLit', 'keyPressed', 'keyDark'].map((name) => frame(name));

export const fan: NodeSpec = node('电风扇_1', { id: 'body', size: body }, [
  picture('fan'),
  node(
    'keys',
    { id: 'keys' },
    keys.x.map((x, index) =>
      picture(`按钮_${index}`, { shows: 'keyDark', at: [x, keys.y], with: [part(UIToggle, { Frams: keyFrames })] }, [
        picture(`speed${index}`, { at: [0, 6] }),
      ]),
    ),
  ),
  grime('bodyGrime', 'bodyFoam', onBody),
  rust('bodyRust', 'bodyFoam', onBody),
  ...fitted(fittings),
]);

export const cleanParts: NodeSpec = cleaned('cleanParts', fittings, {
  shows: 'panel',
  at: [-332, 74],
  size: [310, 332],
  insets: [52, 52, 52, 52],
});
