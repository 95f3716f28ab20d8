import { easeIn, forever, node, part, picture, prefab, sineOut, Stretch, to, wait, type NodeSpec } from '../../../engine';
import { TransitionBase } from '../../core/ui/transition-base';
import { Lively } from '../../core/widgets/lively';
import { StopPropagation } from '../../core/widgets/stop-propagation';

const PAWS = 3;
const HOP = { late: 0.16, seconds: 0.26, height: 34 };

/** The paws hop one after the other. */
function paw(index: number): NodeSpec {
  const rest = (PAWS - index) * HOP.late;
  const hop = forever(
    wait(index * HOP.late),
    to(HOP.seconds, { y: HOP.height }, sineOut),
    to(HOP.seconds, { y: 0 }, easeIn(2)),
    wait(rest),
  );
  return picture('progress-cap', { at: [(index - 1) * 86, 0], with: [part(Lively, { does: hop })] });
}

/** Lies over everything while a bundle loads that somebody waits for. */
export const loadingOverlay = prefab(
  'transitionForm',
  TransitionBase,
  {},
  [
    picture('dark', { shows: 'white', color: 0x4a2618, opacity: 90, with: [part(Stretch)] }),
    node(
      'paws',
      {},
      Array.from({ length: PAWS }, (_, index) => paw(index)),
    ),
  ],
  { with: [part(Stretch), part(StopPropagation)] },
);
