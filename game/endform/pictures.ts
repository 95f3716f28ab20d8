import { heldThings } from '../../art/held';
import { home } from '../../art/home';
import { emoji, place, type Pictures } from '../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../art/shapes';
import { blur, down, glow, inside, paint, softShadow } from '../../art/style';

const results = ['rays', 'banner', 'podium', 'lamp-shade', 'lamp-cord'];

// A rainy evening, seen from inside

const view = { width: 400, height: 330 };
const pane = 'M40 0H360A40 40 0 0 1 400 40V330H0V40A40 40 0 0 1 40 0Z';
const houses = many([[-20, 190, 96], [70, 226, 84], [150, 168, 92], [236, 214, 80], [312, 182, 110]] as const, ([x, y, width]) =>
  bar(x, y, width, 200, 8, '#35506a') + shape(`M${x - 8} ${y + 6}L${x + width / 2} ${y - 34}L${x + width + 8} ${y + 6}Z`, '#2d455d'),
);
const lights = many([[96, 262], [178, 212], [206, 250], [262, 250], [344, 220], [20, 236]] as const, ([x, y]) =>
  oval(x + 8, y + 10, 26, 28, glow('#ffd98a 0.5', '#ffd98a 0')) + bar(x, y, 16, 20, 3, '#ffdc92'));
const streaks = many(range(34), (index) => {
  const [x, y] = [(index * 149) % 400, (index * 97) % 300];
  return stroke(`M${x} ${y}l-6 ${22 + (index % 4) * 6}`, 2.5, '#cfe4f2', 'opacity=".35"');
});
const beads = many(range(22), (index) => oval((index * 113 + 20) % 390, (index * 71 + 12) % 310, 3 + (index % 3), 4 + (index % 3), '#d9ecf7', 'opacity=".5"'));
const outside = bar(0, 0, 400, 330, 0, down('#3c5670', '#5f7f98', '#86a0b0')) + `<g ${blur(1.2)}>${houses}${lights}</g>${streaks}${beads}`;
const frame = 'fill="none" stroke-linejoin="round"';
const rainyWindow =
  inside(pane, outside) +
  `<g ${softShadow({ y: 4, soft: 5, opacity: 0.3 })}><path d="M200 8V322M8 150H392" ${frame} stroke="#c9bfb4" stroke-width="11"/><path d="${pane}" ${frame} stroke="#d8cec2" stroke-width="22"/></g>` +
  bar(-34, 326, 468, 28, 14, down('#e6dccf', '#b9ac9e'), softShadow({ y: 6, soft: 5 })) +
  place(emoji('potted-plant', 76), 322, 254);

/** What stands around the cat when a level is over. The cat itself and the buttons come with other bundles. */
export default {
  ...Object.fromEntries(results.map((name) => [name, home[name]!])),
  'rainy-window': paint(view.width + 100, view.height + 60, `<g transform="translate(50 20)">${rainyWindow}</g>`),
  blanket: heldThings.blanket!,
} satisfies Pictures;
