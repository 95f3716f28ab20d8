/** Puts the finished game into dist/: a folder that any web server can serve. */
import { drawPictures, run } from './steps';

process.exitCode = (await run(drawPictures)) || (await run('vite build'));
