import { bigBowl, bowl, glazes, kettle, pot, stoves, surface, swirl, utensils, vessels } from '../../../../art/kitchen';
import { dice } from '../../../../art/dice';
import { emoji, resize, type Pictures } from '../../../../art/picture';
import { art } from '../../../../art/props';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { blob, down, gloss, gradient, lit, paint, relief, softShadow, type Point } from '../../../../art/style';
import { foot } from '../sizes';
import { sole } from './shoes';

const [width, height] = foot;
const roll = dice(2);
const bits = (count: number, a: number, b: number): string => many(range(count), (index) => {
  const [turn, far] = [roll(0, Math.PI * 2), Math.sqrt(roll())];
  const [x, y, r] = [Math.cos(turn) * a * far, Math.sin(turn) * b * far, roll(17, 30)];
  const points = range(5).map((corner): Point => [x + Math.cos(corner * 1.26 + index) * r, y + Math.sin(corner * 1.26 + index) * r * 0.72]);
  return `<g ${relief({ depth: 3 })}>${shape(blob(points), ['#5a9fd8', '#e8455e', '#f7b733', '#8fc8f0'][index % 4]!)}</g>`;
});
/** An edge around a foot, as thick as a finger. */
const ring = (hues: readonly [string, string, string], scale: number): string => `<g transform="translate(${width / 2 + 14} ${height / 2 + 14}) scale(${scale}) translate(${-width / 2} ` +
  `${-height / 2})">` +
  `<g ${relief({ depth: 5, light: '#ffffff 0.7', dark: '#3a2410 0.4' })}><path d="${sole}" fill="none" stroke="${gradient([...hues], { to: [1, 1] })}" stroke-width="17"/></g></g>`;
const framed = (markup: string) => paint(width + 28, height + 28, markup, 0.9);

export const workshopPictures: Pictures = {
  ...stoves,
  pot: pot(), bigBowl: bigBowl('teal'), clear: surface(vessels.pot, ['#ffffff 0.5', '#c9e9f7 0.55', '#8fc8e2 0.7']),
  foam: paint(372, 130, many(range(40), () => {
    const [x, y, r] = [roll(30, 342), roll(26, 104), roll(5, 15)];
    return `<circle cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" r="${r.toFixed(1)}" fill="#ffffff" fill-opacity=".55" stroke="#ffffff" stroke-width="2.5"/>`;
  }), 0.8),
  mist: paint(90, 90, oval(45, 45, 44, 44, lit('#ffffff 0.6', '#ffffff 0.3', '#ffffff 0')), 0.5),
  grains: paint(260, 80, many(range(90), () => oval(roll(10, 250), roll(8, 72), 3.4, 2.8, '#ffffff')), 0.9),
  水壶: resize(kettle(), 0.48), 盐: emoji('salt', 120), 砖块: emoji('brick', 124),
  /** Pinned to the wall: what the old ones become. */
  plan: paint(360, 200, `<g ${softShadow({ y: 5, soft: 5 })}>${shape('M12 20L346 12L350 184L16 190Z', down('#fffdf4', '#f6ead0'))}</g>` +
    `${stroke('M152 100H196M180 84L197 100L180 116', 9, '#f2675c')}${oval(180, 18, 10, 10, lit('#ff9a8f', '#f2675c', '#b8392f'))}`, 0.8),
  shelf: paint(420, 40, `<g ${relief({ depth: 4, light: '#ffffff 0.6', dark: '#8a4a1e 0.3' })}>${bar(6, 6, 408, 24, 12, down('#f9d8ae', '#e8b684'))}</g>`, 0.8),
  table: paint(1900, 1320, `<rect width="1900" height="1320" fill="${down('#fbe6c8', '#efcda2')}"/>` +
    `${many(range(11), (index) => stroke(`M0 ${80 + index * 120}H1900`, 4, '#d9ac78', 'opacity=".4"'))}`, 0.25),
  board: paint(860, 580, `<g ${softShadow({ y: 7, soft: 7 })}><g ${relief({ depth: 7, light: '#fff3dc 0.7', dark: '#7a3b1e 0.4' })}>${bar(10, 10, 840, 556, 44, down('#eebd84', '#d99a5e'))}</g></g>` +
    `${many(range(11), (index) => stroke(`M40 ${50 + index * 48}C240 ${40 + index * 48} 520 ${66 + index * 48} 820 ${48 + index * 48}`, 4, '#b97a40', 'opacity=".35"'))}` +
      `${oval(800, 64, 20, 20, '#b97a40')}`, 0.6),
  cleaver: resize(utensils['cleaver']!, 1.25),
  scraps: paint(400, 170, `<g transform="translate(200 86)">${bits(34, 160, 46)}</g>`, 1),
  streaks: swirl('#ff8f9c', '#6fc4f5', '#f7b733'),
  铲子: resize(utensils['woodenSpoon']!, 0.72),
  dab: paint(70, 54, `<g ${relief({ depth: 4 })}>${shape('M8 30C6 12 30 4 42 8C62 10 66 30 56 42C40 52 12 50 8 30Z', lit('#d9b8f5', '#a57fd8', '#7a5ac0'))}</g>`, 1),
  gooBowl: bowl('teal'), gooIn: surface(vessels.bowl, ['#d9b8f5', '#a57fd8', '#7a5ac0']),
  bamboo: paint(130, 170, `<g ${relief({ depth: 5, light: '#ffffff 0.6', dark: '#3a4a10 0.4' })}>` +
    `${bar(16, 20, 98, 138, 14, gradient(['#8fae4a', '#d9e08a', '#a5c25a', '#7a963a'], { to: [1, 0] }))}</g>` +
    `${oval(65, 22, 49, 15, '#f3ecb8')}${oval(65, 23, 38, 10, '#8a8a4a')}${stroke('M17 96Q65 110 113 96', 7, '#7a963a')}${gloss(40, 70, 5, 26, { turn: 0 })}`, 1),
  can: paint(120, 150, `<g ${relief({ depth: 5 })}>${bar(12, 18, 96, 120, 12, gradient([...glazes.steel].reverse(), { to: [1, 0] }))}</g>${bar(12, 44, 96, 66, 0, '#f2675c')}` +
    `${oval(60, 77, 24, 20, '#fff6e0')}${shape('M44 77Q56 64 70 77Q56 90 44 77ZM68 77L80 68V86Z', '#5bb8f2')}${oval(60, 20, 48, 13, '#eef1f6')}${oval(60, 20, 38, 9, '#b4bccb')}`, 1),
  rim: framed(ring(['#d9e08a', '#a5c25a', '#7a963a'], 1)),
  tin: framed(`<g transform="translate(14 14)">${shape(sole, down('#eef1f6', '#c3cbd9'), `transform="translate(${width * 0.06} ${height * 0.05}) scale(.88 .9)"`)}</g>` +
    `${ring(['#ffffff', '#c3cbd9', '#8f9bb0'], 0.88)}`),
  sheet: framed(`<g transform="translate(14 14)"><path d="${sole}" fill="#b98a5a" opacity=".22"/><path d="` +
    `${sole}" fill="none" stroke="#8a5a2a" stroke-width="5" stroke-dasharray="16 12" opacity=".55"/></g>`),
  压鞋模具: paint(150, 220, `<g ${relief({ depth: 5, light: '#ffffff 0.6', dark: '#3a1018 0.4' })}>${bar(58, 8, 34, 84, 14, down('#e2a166', '#a9673c'))}</g>` +
    `<g transform="translate(31 82) scale(.52 .4)"><g ${relief({ depth: 9 })}>${shape(sole, lit('#ffffff', '#d5dbe4', '#8f9bb0'))}</g></g>`, 1),
  打磨机: art('grinder', 0.6),
};
