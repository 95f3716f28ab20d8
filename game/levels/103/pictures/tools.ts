import type { Pictures } from '../../../../art/picture';
import { dyed } from '../../../../art/picture';
import { props } from '../../../../art/props';
import { rod, solid, tool } from '../../../../art/props/prop';
import { lit } from '../../../../art/style';
import { bar, many, oval, range } from '../../../../art/shapes';

const rubber = lit('#ff9d8e', '#e8625f', '#b8404c');

/** Squeezed, it blows through its nozzle. */
const blower = tool(180, 180, { tip: [22, 22], turn: -45 },
  solid(bar(-7, 0, 14, 60, 6, rod('#ffffff', '#d5cfe0', '#8f86a3')), 3),
  solid(bar(-14, 48, 28, 22, 8, '#5b4574'), 3),
  solid(oval(0, 122, 44, 60, rubber) + many(range(4), (index) => bar(-30, 96 + index * 16, 60, 5, 2.5, '#a83a48', 'opacity=".45"')), 6)).picture;

export const toolPictures: Pictures = { 气球: blower, 抹布1: dyed(props['cloth']!, 170) };
