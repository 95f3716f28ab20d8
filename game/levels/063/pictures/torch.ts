import { resize, type Picture } from '../../../../art/picture';
import { glow, lit } from '../../../../art/style';
import { coral, flat, plum, solid, steel, tool } from '../../../../art/props/prop';
import { bar, many, oval, shape, stroke } from '../../../../art/shapes';

/** Solders with a blue light. */
export const torch: Picture = resize(
  tool(196, 196, { tip: [34, 34], turn: -45 },
    flat(oval(0, 0, 32, 32, glow('#bff0ff 0.95', '#5bb8f2 0.6', '#5bb8f2 0')) + oval(0, 2, 8, 13, lit('#ffffff', '#9fe6ff', '#3b9ff0'))),
    solid(shape('M-7 12H7L13 62H-13Z', steel), 3),
    solid(bar(-19, 58, 38, 30, 9, coral), 3),
    solid(bar(-23, 84, 46, 108, 18, plum), 5),
    flat(many([112, 126, 140], (y) => stroke(`M-12 ${y}H12`, 5, '#c9b6e2', 'opacity=".6"')) + oval(0, 100, 5, 5, '#7fe6ff')),
  ).picture,
  0.6,
);
