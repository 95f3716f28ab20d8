import { node, picture, type NodeSpec } from '../../../engine';
import { ticket } from '../../gameform/tools/scene';

const size = [480, 500] as const;

/** Dull from dirt until it is bleached. */
const DULL = 0xe8dfc4;

/** Creases in wet cloth. */
const SOFTENED = 140;

interface State {
  /** What lies on the cloth, from the bottom. */
  under: readonly string[];
  isDull?: boolean;
}

/** From muddy to ironed. */
const states: readonly State[] = [
  { under: ['creases', 'sauces', 'stains', 'mud'], isDull: true },
  { under: ['creases', 'sauces', 'stains', 'wet'], isDull: true },
  { under: ['creases', 'sauces', 'wet'], isDull: true },
  { under: ['creases', 'wet'], isDull: true },
  { under: ['creases', 'wet'] },
  { under: ['creases'] },
  { under: [] },
];

const look = ({ under, isDull }: State): NodeSpec[] => [
  picture('dress', { color: isDull ? DULL : 0xffffff }),
  ...under.map((name) => picture(name, { opacity: name === 'creases' && under.includes('wet') ? SOFTENED : 255 })),
];

/** On its washing board: seven states, each painted in over the one before, and what washes them. */
export const dress = (at: readonly [number, number]): NodeSpec =>
  node('roleNode', { id: 'roleNode', at, size }, [
    picture('board'),
    picture('water', { id: 'water', shows: 'texture/污水1', at: [0, -200], hidden: true }),
    ...states.map((state, index) =>
      ticket(`ticket${index + 1}`, { size, wiped: index === 0, edge: index === 0 ? 'mud' : 'clean' }, look(state)),
    ),
    // Under the soaps: what the brush has missed must not hide in the foam.
    ticket('ticket8', { size, wiped: true }, []),
    ticket('洗衣粉ticket', { size }, [picture('powder')]),
    ticket('洗衣液ticket', { size }, [picture('gel')]),
    ticket('香皂ticket', { size }, [picture('soapy')]),
  ]);
