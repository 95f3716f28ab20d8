import { soundClip, type SoundClip } from '../../engine/sound/clip';
import type { Recipe } from '../../engine/sound/recipe';
import { care } from './care';
import { cat } from './cat';
import { cleaning } from './cleaning';
import { cooking } from './cooking';
import { grooming } from './grooming';
import { jingles } from './jingles';
import { kitchen } from './kitchen';
import { machines } from './machines';
import { music } from './music';
import { things } from './things';
import { ui } from './ui';
import { water } from './water';

/** Every sound of the game, by the name it is played by. */
export const sounds = { ...music, ...ui, ...jingles, ...cat, ...cleaning, ...water, ...kitchen, ...cooking, ...machines, ...care, ...grooming, ...things };

export type SoundName = keyof typeof sounds;

/** The clips of one bundle. */
export function pick(...names: SoundName[]): SoundClip[] {
  return names.map((name) => soundClip(name, sounds[name] as Recipe));
}
