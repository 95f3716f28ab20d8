import { dice } from '../dice';
import type { Picture } from '../picture';
import { many, oval, range } from '../shapes';
import { lit, paint, relief } from '../style';

const roll = dice(12);
const curl = (): string => {
  const [x, y, r] = [roll(40, 90), roll(38, 78), roll(9, 24)].map(Math.round);
  return `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${Math.round(r! * 0.7)}" transform="rotate(${Math.round(roll(0, 180))} ${x} ${y})" fill="none" stroke="` +
    `${roll() > 0.5 ? '#f4f8fb' : '#7f93a6'}" stroke-width="3.4"/>`;
};

/** A ball of steel that scrapes off what is harder than dirt. */
export const steelWool: Picture = paint(130, 116, `<g ${relief({ depth: 5, light: '#ffffff 0.6', dark: '#3a4a5c 0.45' })}>${oval(65, 58, 58, 50, lit('#dbe5ed', '#a5b6c4', '#6d8094'))}</g>` +
  `${many(range(34), curl)}`, 1.1);
