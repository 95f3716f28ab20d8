import { part, Particles, prefab, type Emission, type Prefab } from '../../../engine';
import { levelEf } from './level-ef';

/** An effect of one kind of particles, shown by its name. */
export const particleEffect = (name: string, emits: Emission): Prefab =>
  prefab(name, levelEf, {}, [], { with: [part(Particles, { emits })] });
