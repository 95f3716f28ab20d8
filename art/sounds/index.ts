import { soundClip, type SoundClip } from '../../engine/sound/clip';
import type { Recipe } from '../../engine/sound/recipe';
import { care } from './care';
import { cat } from './cat';
import { cleaning } from './cleaning';
import { cooking } from './cooking';
import { fire } from './fire';
import { gadgets } from './gadgets';
import { grooming } from './grooming';
import { handwork } from './handwork';
import { jingles } from './jingles';
import { kitchen } from './kitchen';
import { machines } from './machines';
import { materials } from './materials';
import { music } from './music';
import { nature } from './nature';
import { pouring } from './pouring';
import { signals } from './signals';
import { songs } from './songs';
import { things } from './things';
import { ui } from './ui';
import { voices } from './voices';
import { water } from './water';

/** Every sound of the game, by the name it is played by. */
export const sounds = {
  ...music, ...ui, ...jingles, ...cat, ...cleaning, ...water, ...kitchen, ...cooking, ...machines, ...care, ...grooming, ...things,
  ...pouring, ...fire, ...materials, ...handwork, ...gadgets, ...nature, ...voices, ...signals, ...songs,
};

export type SoundName = keyof typeof sounds;

/**
 * The clips of a bundle. One that means something else by a name says so: '刮胡 as 刮'. Write them out here, one after the
 * other: the build puts their recipes in the place of this call, and leaves all others out of the game.
 */
export function pick(...names: (SoundName | `${SoundName} as ${string}`)[]): SoundClip[] {
  return names.map((wanted) => {
    const [name, calledBy = name] = wanted.split(' as ') as [SoundName, string?];
    return soundClip(calledBy, sounds[name] as Recipe);
  });
}
