import { relative, sep } from 'node:path';
import type { Plugin } from 'vite';

/** Drawings and tools run while the game is built. In the game they would be dead weight, and they need Node. */
const buildOnly = /^(tools\/|art\/picture\.ts$|game\/.*\/pictures\.ts$)/;

/** Fails the production build when the game loads what only the build may run. */
export function keepBuildCodeOut(): Plugin {
  return {
    name: 'keep-build-code-out',
    apply: 'build',
    buildEnd(error) {
      if (error) return;
      for (const id of this.getModuleIds()) {
        const importer = this.getModuleInfo(id)?.importers[0];
        if (importer && buildOnly.test(inProject(id)))
          this.error(`${inProject(importer)} brings ${inProject(id)} into the game, which only the build may use`);
      }
    },
  };
}

const inProject = (path: string): string => relative('.', path).split(sep).join('/');
