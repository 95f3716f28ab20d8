import { defineConfig } from 'vite';
import packageJson from './package.json' with { type: 'json' };
import { pictureWatch } from './tools/pictures/watch.js';

export default defineConfig({
  // Relative addresses: any web server can hold the game, in any folder.
  base: './',
  publicDir: '.assets',
  plugins: [pictureWatch()],
  server: { host: true, port: 5173 },
  build: { target: 'es2022', chunkSizeWarningLimit: 1000 },
  // All of them up front: one found late makes the page, or a test that runs in it, load again.
  optimizeDeps: { include: Object.keys(packageJson.dependencies) },
});
