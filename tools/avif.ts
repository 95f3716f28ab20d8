import { existsSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import sharp from 'sharp';
import { hash, writeWhole } from './pictures/files.js';
import { spreadColours } from './pictures/page.js';
import { halve } from './pictures/pixels.js';

/** The smallest picture of this kind, half transparent: a browser that can show it can show the others. */
export const PROBE =
  'AAAAHGZ0eXBhdmlmAAAAAG1pZjFhdmlmbWlhZgAAAXBtZXRhAAAAAAAAACFoZGxyAAAAAAAAAABwaWN0AAAAAAAAAAAAAAAAAAAAADRpbG9jAAAAAERAAAIAAQAAAAABlAABAAAAAAAAACQAAgAAAAABuAABAAAAAAAAABAAAAA4aWluZgAAAAAAAgAAABVpbmZlAgAAAAABAABhdjAxAAAAABVpbmZlAgAAAAACAABhdjAxAAAAAA5waXRtAAAAAAABAAAAr2lwcnAAAACKaXBjbwAAAAxhdjFDgSACAAAAABRpc3BlAAAAAAAAAAEAAAABAAAAEHBpeGkAAAAAAwgICAAAAAxhdjFDgQAcAAAAAA5waXhpAAAAAAEIAAAAOGF1eEMAAAAAdXJuOm1wZWc6bXBlZ0I6Y2ljcDpzeXN0ZW1zOmF1eGlsaWFyeTphbHBoYQAAAAAdaXBtYQAAAAAAAAACAAEDgQIDAAIEhAIFhgAAABppcmVmAAAAAAAAAA5hdXhsAAIAAQABAAAAPG1kYXQSAAoHOAAGkBDQaTIXGUJjBMAANAAAkEDJHGFLjRrWEFSx+yASAAoEGAAGFTIGGAAAAUAP';

const coding = { quality: 55, effort: 6, chromaSubsampling: '4:4:4' };
/** Pages are coded anew when the way it is done changes. */
const recipe = hash(readFileSync('tools/avif.ts'));

/**
 * The small version of a page of pictures, a third smaller than as WebP and no worse: it is made of the large one, which is
 * nearer to the drawings. It takes seconds, but only once: a page's name changes with what it shows.
 */
export async function toAvif(page: string): Promise<Buffer> {
  const made = join('.cache/avif', recipe, basename(page));
  if (!existsSync(made)) writeWhole(made, await encode(page));
  return readFileSync(made);
}

async function encode(page: string): Promise<Buffer> {
  const { data, info } = await sharp(page).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  const half = halve({ ...info, data: new Uint32Array(new Uint8Array(data).buffer) });
  spreadColours(half);
  const { width, height } = half;
  return sharp(Buffer.from(half.data.buffer), { raw: { width, height, channels: 4 } })
    .avif(coding)
    .toBuffer();
}
