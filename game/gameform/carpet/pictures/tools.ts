import { emoji, type Pictures } from '../../../../art/picture';
import { art, props } from '../../../../art/props';
import { coral, flat, plum, rod, solid, steel, teal, tool } from '../../../../art/props/prop';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { down, gloss, gradient, lit, paint, relief, softShadow } from '../../../../art/style';

const yellow = rod('#fff0a0', '#ffc93f', '#e0902a');

const wateringCan = paint(230, 180,
  `<g ${softShadow()}><g ${relief({ depth: 5 })}>` +
    stroke('M150 62C196 20 226 60 206 112C200 128 190 134 178 136', 14, '#2a8f98') +
    shape('M104 104L44 50L36 62L96 140Z', down('#9fe6e0', '#3fb3b5', '#1f8590')) +
    shape('M20 34C26 24 40 24 50 32C58 40 56 52 48 58Z', down('#ffd27a', '#f2a53a')) +
    shape('M88 62H176L184 156C184 166 176 170 168 170H98C88 170 82 164 82 156Z', gradient(['#b4f0ea', '#4fc0c0', '#1f8f98'], { to: [0.8, 1] })) +
    bar(84, 52, 96, 20, 10, down('#c9f6f2', '#5cc6c6')) + `</g>` +
    many([[28, 40], [36, 34], [44, 40], [36, 47]], ([x, y]) => oval(x!, y!, 2.6, 2.6, '#a8641c')) + gloss(106, 104, 8, 28, { turn: 4 }) +
    shape('M132 96C142 110 148 118 148 126A16 16 0 0 1 116 126C116 118 122 110 132 96Z', '#ffffff', 'opacity=".85"') + '</g>');

/** A paint roller whose sleeve is a sponge full of foam. */
const foamRoller = tool(200, 224, { tip: [74, 44], turn: -28 },
  solid(stroke('M62 0H82V50H0V92', 10, '#a79fba'), 2),
  solid(bar(-17, 88, 34, 96, 15, coral), 5),
  solid(bar(-64, -28, 128, 56, 22, down('#ffffff', '#dff3ff', '#a9d7f2')), 6),
  flat(many(range(12), (index) => oval(-52 + (index % 6) * 21, index < 6 ? -9 : 11, 7, 6, '#9fd2ef', 'opacity=".55"')) + gloss(-20, -18, 34, 5, { turn: 0 })),
);

/** Lies with its head down: a hand turns it over. */
const scrubMachine = tool(210, 240, { tip: [85, 180], turn: 203 },
  solid(bar(-12, 40, 24, 116, 10, steel), 3),
  solid(bar(-44, 148, 88, 22, 11, plum), 4),
  solid(shape('M-44 20C-44 -10 44 -10 44 20L36 66C34 76 -34 76 -36 66Z', teal), 6),
  flat(bar(-16, 34, 32, 14, 7, '#ffd35e')),
);
/** Seen from above: it spins. */
const scrubHead = paint(150, 150,
  many(range(18), (index) => `<g transform="translate(75 75) rotate(${index * 20})">${bar(-5, -72, 10, 26, 5, index % 2 ? '#5bb8f2' : '#8fd3ff')}</g>`) +
    `<g ${relief({ depth: 4 })}>${oval(75, 75, 52, 52, lit('#fff6c2', '#ffdc6a', '#f2a93a'))}</g>` +
    many(range(3), (index) => `<g transform="translate(75 75) rotate(${index * 120})">${bar(-6, -42, 12, 26, 6, '#e08a2a')}</g>`) + oval(75, 75, 13, 13, '#fff6e0'));

const squeegee = tool(220, 230, { tip: [86, 44], turn: -24 },
  solid(bar(-12, 34, 24, 60, 6, steel), 3),
  solid(bar(-17, 88, 34, 92, 15, teal), 5),
  solid(bar(-84, 8, 168, 30, 12, yellow), 4),
  flat(bar(-82, -6, 164, 18, 6, '#3a2a50')),
);

const red = (markup: string) => markup.replaceAll('#3fb3b5', '#f2675c');

export const carpetTools: Pictures = {
  waterPistol: emoji('water-pistol', 200),
  suction: art('vacuumNozzle', 0.95),
  squeegee: squeegee.picture,
  washer: props['washerGun']!,
  wateringCan,
  scrubber: art('scrubbingBrush', 1.2),
  cleaner: props['sprayBottle']!,
  foamRoller: foamRoller.picture,
  scrubMachine: scrubMachine.picture,
  scrubHead,
  disinfectant: { ...props['sprayBottle']!, markup: red(props['sprayBottle']!.markup) },
};
