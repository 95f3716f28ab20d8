import { readFileSync } from 'node:fs';
import type { Plugin } from 'vite';

/** What ships with the game has to name its makers. */
export const LICENCES = 'licences.md';

/** The libraries' own are gathered by Vite. Emoji are drawings by the time that the game is built, and typefaces no code. */
const EMOJI = `
## Fluent Emoji (MIT)

MIT License

Copyright (c) Microsoft Corporation.

Permission is hereby granted, free of charge, to any person obtaining a copy
of this software and associated documentation files (the "Software"), to deal
in the Software without restriction, including without limitation the rights
to use, copy, modify, merge, publish, distribute, sublicense, and/or sell
copies of the Software, and to permit persons to whom the Software is
furnished to do so, subject to the following conditions:

The above copyright notice and this permission notice shall be included in all
copies or substantial portions of the Software.

THE SOFTWARE IS PROVIDED "AS IS", WITHOUT WARRANTY OF ANY KIND, EXPRESS OR
IMPLIED, INCLUDING BUT NOT LIMITED TO THE WARRANTIES OF MERCHANTABILITY,
FITNESS FOR A PARTICULAR PURPOSE AND NONINFRINGEMENT. IN NO EVENT SHALL THE
AUTHORS OR COPYRIGHT HOLDERS BE LIABLE FOR ANY CLAIM, DAMAGES OR OTHER
LIABILITY, WHETHER IN AN ACTION OF CONTRACT, TORT OR OTHERWISE, ARISING FROM,
OUT OF OR IN CONNECTION WITH THE SOFTWARE OR THE USE OR OTHER DEALINGS IN THE
SOFTWARE.
`;

const TYPEFACES = ['@fontsource/fredoka', '@fontsource-variable/chiron-goround-tc'];
const licenceOf = (name: string): string => `\n## ${name} (OFL-1.1)\n\n${readFileSync(`node_modules/${name}/LICENSE`, 'utf8')}`;

export const drawnLicences = (): Plugin => ({
  name: 'drawn-licences',
  apply: 'build',
  generateBundle: {
    order: 'post',
    handler(_, files) {
      const list = files[LICENCES];
      if (list?.type === 'asset') list.source = [String(list.source), EMOJI, ...TYPEFACES.map(licenceOf)].join('');
    },
  },
});
