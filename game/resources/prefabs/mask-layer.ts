import { part, picture, prefab, Stretch } from '../../../engine';
import { MaskEx } from '../../core/entity/mask-ex';
import { StopPropagation } from '../../core/widgets/stop-propagation';

/** Darkens a screen behind a window and keeps its touches away. */
export const maskLayer = prefab(
  'maskLayer',
  MaskEx,
  {},
  [picture('dark', { shows: 'white', color: 0x4a2618, opacity: 148, with: [part(Stretch)] })],
  {
    with: [part(Stretch), part(StopPropagation)],
  },
);
