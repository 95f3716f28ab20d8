import { lengthOf } from '../../engine/sound/length';
import type { Recipe } from '../../engine/sound/recipe';
import { care } from './care';
import { cat } from './cat';
import { cleaning } from './cleaning';
import { jingles } from './jingles';
import { machines } from './machines';
import { things } from './things';
import { ui } from './ui';
import { water } from './water';

export const sounds = { ...ui, ...jingles, ...cat, ...cleaning, ...water, ...machines, ...care, ...things };
void lengthOf; export type R = Recipe;
