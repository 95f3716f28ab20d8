import { node, part, picture, Stretch } from '../../../engine';
import { StopPropagation } from '../../core/widgets/stop-propagation';

/** In the very corner of every screen: it lies beside the view. Rubbish says `bin: '#bin'`. */
export const cornerBin = node('corner', { anchor: [1, 0], with: [part(Stretch)] }, [
  picture('bin', { id: 'bin', at: [-42, 72], with: [part(StopPropagation)] }, [node('mouth', { at: [0, 66] })]),
]);
