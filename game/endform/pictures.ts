import { home } from '../../art/home';
import type { Pictures } from '../../art/picture';

const results = ['rays', 'banner', 'podium', 'rain-cloud', 'tipped-basket'];

/** What stands around the cat when a level is over. The cat itself and the buttons come with other bundles. */
export default Object.fromEntries(results.map((name) => [name, home[name]!])) satisfies Pictures;
