import { writeFileSync } from 'node:fs';
import { encode } from './encode';
import { tables } from './tables';

const file = new URL('../../game/resources/data/cfg.json', import.meta.url);

writeFileSync(file, `${JSON.stringify(encode(tables))}\n`);
