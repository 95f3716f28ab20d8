import { down, inside, lit, relief } from '../style';
import { oval, shape, stroke } from '../shapes';
import { lipColours, skinOf, type Look } from './look';

const soft = relief({ depth: 3, light: '#ffffff 0.5', dark: '#a8483c 0.3' });
const dark = '#8f2f36';
const tongue = '#f98d8c';

export type Mouth = 'calm' | 'glad' | 'laugh' | 'oh' | 'talk' | 'sing' | 'sad' | 'worried';

/** Their pictures' names, and what somebody does with it there. */
export const mouths: readonly (readonly [name: string, does: Mouth])[] = [
  ['mouth', 'calm'],
  ['mouthGlad', 'glad'],
  ['mouthLaugh', 'laugh'],
  ['mouthOh', 'oh'],
  ['mouthTalk', 'talk'],
  ['mouthSing', 'sing'],
  ['mouthSad', 'sad'],
  ['mouthWorried', 'worried'],
];

const upper = 'M-50 150C-36 144 -20 139 -10 139C-4 139 -3 142 0 142C3 142 4 139 10 139C20 139 36 144 50 150C34 162 -34 162 -50 150Z';
const lower = 'M-50 150C-34 164 34 164 50 150C42 176 22 188 0 188C-22 188 -42 176 -50 150Z';

export function mouth(look: Look, does: Mouth): string {
  const painted = lipColours[look.lips ?? 'pink'];
  const [up, low, shine] = painted ?? [skinOf(look).lips, skinOf(look).lips, skinOf(look).lips];
  const { line } = skinOf(look);
  const part = '#a8443f';
  const gloss = painted ? oval(-8, 173, 18, 4.5, '#ffffff', 'opacity=".6"') + oval(20, 169, 5, 3, '#ffffff', 'opacity=".5"') : '';
  const dimples = (x: number, y: number): string => stroke(`M${-x} ${y - 6}C${-x - 7} ${y - 2} ${-x - 7} ${y + 6} ${-x - 2} ${y + 10}M${x} ${y - 6}` +
    `C${x + 7} ${y - 2} ${x + 7} ${y + 6} ${x + 2} ${y + 10}`, 4, line, 'opacity=".4"');
  const open = (hole: string, lips: string, inner: string): string =>
    `<g ${soft}>${painted ? shape(lips, lit(up, low)) : shape(lips, `${low}`, 'opacity=".55"')}</g>${shape(hole, down('#6e1f28', dark))}${inside(hole, inner)}`;
  const teeth = (d: string): string => shape(d, down('#ffffff', '#f4ecea'));
  switch (does) {
    case 'calm':
      return painted
        ? `<g ${soft}>${shape(upper, up)}${shape(lower, down(low, shine))}</g>${stroke('M-56 148C-34 162 34 162 56 148', 4, part)}${gloss}`
        : stroke('M-48 152C-28 166 28 166 48 152', 7, part) + stroke('M-20 182C-8 187 8 187 20 182', 5, line, 'opacity=".4"');
    case 'glad':
      return painted
        ? `<g ${soft}>${shape('M-56 146C-40 146 -20 142 -10 142C-4 142 -3 145 0 145C3 145 4 142 10 142C20 142 40 146 56 146C36 166 -36 166 -56 146Z', up)}` +
          `${shape('M-56 146C-34 170 34 170 56 146C46 180 24 192 0 192C-24 192 -46 180 -56 146Z', down(low, shine))}</g>${stroke('M-66 140' +
            'C-40 170 40 170 66 140', 4.5, part)}${gloss}${dimples(68, 140)}`
        : stroke('M-60 144C-34 174 34 174 60 144', 7.5, part) + dimples(64, 144) + stroke('M-18 186C-8 190 8 190 18 186', 5, line, 'opacity=".4"');
    case 'laugh': {
      const hole = 'M-60 140C-30 150 30 150 60 140C66 138 70 142 68 148C60 184 34 202 0 202C-34 202 -60 184 -68 148C-70 142 -66 138 -60 140Z';
      return open(hole, 'M-66 134C-30 140 -12 138 0 142C12 138 30 140 66 134C76 132 80 140 78 148C68 192 38 212 0 212C-38 212 -68 192 -78 148C-80 140 -76 132 -66 134Z',
        oval(0, 204, 36, 22, tongue) + teeth('M-80 130C-30 150 30 150 80 130L64 158C34 168 -34 168 -64 158Z'));
    }
    case 'talk': {
      const hole = 'M-40 152C-20 146 20 146 40 152C42 174 24 186 0 186C-24 186 -42 174 -40 152Z';
      return open(hole, 'M-50 150C-36 142 -20 137 -10 137C-4 137 -3 140 0 140C3 140 4 137 10 137C20 137 36 142 50 150C50 182 26 196 0 196C-26 196 -50 182 -50 150Z',
        oval(0, 190, 24, 16, tongue) + teeth('M-50 140H50V156C20 160 -20 160 -50 156Z'));
    }
    case 'oh':
      return open('M0 146C14 146 20 156 20 167C20 180 12 188 0 188C-12 188 -20 180 -20 167C-20 156 -14 146 0 146Z',
        'M0 137C22 137 31 151 31 167C31 186 18 198 0 198C-18 198 -31 186 -31 167C-31 151 -22 137 0 137Z', oval(0, 190, 14, 12, tongue));
    case 'sing':
      return open('M0 128C28 128 38 146 38 166C38 192 22 206 0 206C-22 206 -38 192 -38 166C-38 146 -28 128 0 128Z',
        'M0 118C38 118 50 142 50 166C50 200 30 216 0 216C-30 216 -50 200 -50 166C-50 142 -38 118 0 118Z',
        oval(0, 204, 30, 24, tongue) + teeth('M-44 120H44V138C16 146 -16 146 -44 138Z'));
    case 'sad':
      return painted
        ? `<g ${soft}>${shape('M-44 168C-32 150 -18 143 -9 143C-4 143 -3 145 0 145C3 145 4 143 9 143C18 143 32 150 44 168C26 158 -26 158 -44 168Z', up)}` +
          `${shape('M-44 168C-26 156 26 156 44 168C36 186 18 190 0 190C-18 190 -36 186 -44 168Z', down(low, shine))}</g>${stroke('M-50 172C-28 154 28 154 50 172', 4, part)}`
        : stroke('M-46 172C-26 154 26 154 46 172', 7, part) + stroke('M-18 188C-8 184 8 184 18 188', 5, line, 'opacity=".4"');
    case 'worried':
      return stroke('M-40 166C-30 153 -19 155 -9 163C0 170 11 170 20 161C28 153 36 155 42 165', painted ? 8 : 7, painted ? up : part);
  }
}
