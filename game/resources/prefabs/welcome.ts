import { call, figure, node, part, picture, sequence, to, wait, HIGHEST_Z, type Action, type NodeSpec } from '../../../engine';
import { homeCat } from '../../../art/puppets/home-cat';
import { Backdrop } from '../../core/widgets/backdrop';
import { Lively } from '../../core/widgets/lively';
import { logo } from './logo';

/** What the player sees while the game loads: name and cat are where the home screen has them. */
export const welcome = (): NodeSpec[] => [
  picture('bg', { shows: 'loading', with: [part(Backdrop)] }),
  logo({ at: [0, 181], scale: 0.94 }),
  figure('cat', homeCat, { plays: 'idle', at: [0, -267], scale: 1.04 }),
];

const end: Action = (self) => call(() => self.destroy())(self);

/** The same once more, over the first screen that follows: the one turns into the other. */
export const farewell = (): NodeSpec =>
  node('farewell', { z: HIGHEST_Z, with: [part(Lively, { does: sequence(wait(0.1), to(0.4, { opacity: 0 }), end) })] }, welcome());
