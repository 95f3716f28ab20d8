import { resolve } from 'node:path';
import type { Plugin } from 'vite';
import { pick } from '../art/sounds';

type Wanted = Parameters<typeof pick>;

const IMPORT = /import \{ pick \} from '[^']*art\/sounds';/;
const CALL = /\bpick\(((?:\s*'[^']+',?)*)\s*\)/g;

/** Puts recipes in place of their names, so that a player loads those that the bundles name and no others. */
export function onlyNamedSounds(): Plugin {
  return {
    name: 'only-named-sounds',
    apply: 'build',
    enforce: 'pre',
    transform(code, id) {
      if (!IMPORT.test(code)) return null;
      const written = code.replace(IMPORT, '').replace(CALL, (_call, list: string) => {
        const names = [...list.matchAll(/'([^']+)'/g)].map(([, name]) => name!) as Wanted;
        const clips = pick(...names).map(({ name, recipe }) => `soundClip(${JSON.stringify(name)}, ${JSON.stringify(recipe)})`);
        return `[${clips.join(', ')}]`;
      });
      if (/\bpick\(/.test(written)) this.error(`${id} picks sounds that are not written out as texts`);
      const source = JSON.stringify(resolve('engine/sound/clip.ts'));
      return { code: `import { soundClip } from ${source};\n${written}`, map: null };
    },
  };
}
