import { label, part, prefab } from '../../../engine';
import { Stretch } from '../../../engine/widgets/stretch';
import { TransitionBase } from '../../script/ui/transition-base';
import { StopPropagation } from '../../script/widgets/stop-propagation';

/** Lies over everything while a bundle loads that somebody waits for. */
export const loadingOverlay = prefab('transitionForm', TransitionBase, {}, [label('text', { text: '…', fontSize: 80 })], {
  with: [part(Stretch), part(StopPropagation)],
});
