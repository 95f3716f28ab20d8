import { first, others } from 'chinese-letters';
import { expect, it } from 'vitest';

/** How far a letter of 100 units reaches up from its line, and down. */
async function shapeOf(letter: string, file: string): Promise<[up: number, down: number]> {
  document.fonts.add(await new FontFace('cut', `url(${file})`).load());
  const pen = document.createElement('canvas').getContext('2d')!;
  pen.font = '100px cut';
  const { actualBoundingBoxAscent: up, actualBoundingBoxDescent: down } = pen.measureText(letter);
  document.fonts.clear();
  return [up, down];
}

it('each Chinese letter has kept its own shape', async () => {
  const [dashUp, dashDown] = await shapeOf('一', first);
  expect(dashUp + dashDown).toBeLessThan(20);
  const [boxUp, boxDown] = await shapeOf('貓', others);
  expect(boxUp + boxDown).toBeGreaterThan(80);
});
