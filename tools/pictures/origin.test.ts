import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';

let folder: string;
const write = (file: string, content: string): void => writeFileSync(join(folder, file), content);
/** As the next build sees it: within one, files don't change. */
const origin = async (): Promise<string> => {
  vi.resetModules();
  return (await import('./origin')).originOf(folder);
};

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'origin-'));
  mkdirSync(join(folder, 'photos/cards'), { recursive: true });
  write('pictures.ts', `import type { Size } from './sizes';\nimport {\n  shape,\n} from './shapes';\n`);
  write('shapes.ts', `export * from './colours';`);
  for (const file of ['colours.ts', 'sizes.ts', 'photos/cards/1.webp']) write(file, '');
});
afterEach(() => rmSync(folder, { recursive: true }));

it.each([
  ['pictures.ts', true],
  ['colours.ts', true],
  ['photos/cards/1.webp', true],
  ['sizes.ts', false],
])('a change of %s counts: %s', async (file, changes) => {
  const before = await origin();
  expect(await origin()).toBe(before);
  write(file, '// New.');
  expect((await origin()) !== before).toBe(changes);
});
