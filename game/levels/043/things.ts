import type { LooseThing, Thing } from '../../gameform/storage/things';

export const bay = { width: 210, height: 158 };
/** The middle of the cabinet, and of its six bays. */
export const cabinet = [112, 78] as const;
export const bays = [0, 1].flatMap((row) =>
  [-1, 0, 1].map((column) => [cabinet[0] + column * bay.width, cabinet[1] + (0.5 - row) * bay.height] as const),
);

const kinds = ['runner', 'highTop', 'slipOn', 'skate'] as const;
export const hues = ['Red', 'Blue', 'Yellow'] as const;

/** Their names end in their prices. */
const prices = [1299, 899, 1099, 599, 999, 1199, 699, 1399, 799, 1499, 649, 849];

/** Every bay holds two kinds in one colour, so that the price tags say where to look. */
export const sneakers: readonly Thing[] = prices.map((price, index) => {
  const [x, y] = bays[Math.floor(index / 2)]!;
  const column = Math.floor(index / 2) % 3;
  const kind = kinds[(index % 2) + (index < 6 ? 0 : 2)]!;
  return { shows: `${kind}${hues[column]!}`, name: `鞋子${price}`, place: [x + (index % 2 ? 49 : -49), y - 12], lies: [0, 0] };
});

export const ladysShoes: readonly LooseThing[] = [
  { shows: 'heel', name: '女鞋子31', lies: [0, 0] },
  { shows: 'boot', name: '女鞋子32', lies: [0, 0] },
];
