import { defineConfig } from 'vite';
import packageJson from './package.json' with { type: 'json' };
import { keepBuildCodeOut } from './tools/build-code.js';
import { cutChineseLetters } from './tools/chinese-letters.js';
import { earlyFiles } from './tools/early-files.js';
import { fetchCodeFirst } from './tools/fetch-code-first.js';
import { leaveOutUnused } from './tools/leave-out.js';
import { drawnLicences, LICENCES } from './tools/licences.js';
import { onlyNamedSounds } from './tools/named-sounds.js';
import { playerConsole } from './tools/player-console.js';

export default defineConfig({
  // Relative addresses: any web server can hold the game, in any folder.
  base: './',
  publicDir: '.assets',
  plugins: [
    playerConsole(),
    cutChineseLetters(),
    earlyFiles(),
    fetchCodeFirst(),
    leaveOutUnused(),
    onlyNamedSounds(),
    keepBuildCodeOut(),
    drawnLicences(),
  ],
  build: {
    license: { fileName: LICENCES },
    // The start comes in one file on purpose.
    chunkSizeWarningLimit: 650,
    // The oldest browsers that have all the code relies on, as the README says: cheap phones keep theirs for years.
    target: ['safari15.4', 'chrome92', 'firefox90'],
    // What the start needs comes in one file, and the home screen in the next: each small one would wait for its turn on the line.
    rolldownOptions: {
      output: {
        codeSplitting: {
          groups: [
            { name: 'start', tags: ['$initial'], priority: 2 },
            { name: 'home', test: /[\\/]game[\\/](homeform|resources)[\\/]/, priority: 1 },
          ],
        },
      },
    },
  },
  server: { watch: { ignored: ['**/.cache/**', '**/dist/**', '**/shots/**'] } },
  // All of them up front: one found late makes the page, or a test that runs in it, load again.
  optimizeDeps: { include: [...Object.keys(packageJson.dependencies), 'pixi.js/unsafe-eval'] },
});
