/** Serves the game to everyone in the network; the page loads again when something changes. */
import { createServer } from 'vite';
import { watchPictures } from './pictures/watch';
import { drawPictures, run } from './steps';

await run(drawPictures);
const server = await createServer({ plugins: [watchPictures()], server: { host: true } });
await server.listen();
server.printUrls();
