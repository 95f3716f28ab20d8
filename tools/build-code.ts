import { relative, sep } from 'node:path';
import type { Plugin } from 'vite';

/** Drawings and tools run while the game is built, plays and tests when it is tested. In the game they would be dead weight. */
const buildOnly = /^(tools\/|player\/|tests\/|art\/picture\.ts$|game\/.*\/(pictures|play|put-away|little-[^/]*|.*\.test)\.ts$)/;

/** Fails the production build when the game loads what only the build may run. */
export function keepBuildCodeOut(): Plugin {
  return {
    name: 'keep-build-code-out',
    apply: (_, { command, mode }) => command === 'build' && mode !== 'play',
    buildEnd(error) {
      if (error) return;
      for (const id of this.getModuleIds()) {
        const importer = this.getModuleInfo(id)?.importers[0];
        if (importer && buildOnly.test(inProject(id)))
          this.error(`${inProject(importer)} brings ${inProject(id)} into the game, which only the build and the tests may use`);
      }
    },
  };
}

const inProject = (path: string): string => relative('.', path).split(sep).join('/');
