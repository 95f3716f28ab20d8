import { node, part, picture, prefab } from '../../../engine';
import { closeButton, dimLayer, windowBody, words } from '../../core/windows/parts';
import { ButtonEx } from '../../core/widgets/button-ex';
import { tipsNode } from '../windows/tips-node';

/** The hint pictures are photographs in the shape of the screen. */
const PICTURE = [880, 495] as const;
const SIZE = [960, 590] as const;

export const hintWindow = prefab(
  'tipsNode',
  tipsNode,
  { imgTips: '#picture', viewNode: '#view', btnClose: '#btnClose', btnLeft: '#left', btnRight: '#right' },
  [
    dimLayer(),
    windowBody(SIZE, words('hint-title', { at: [0, 4] }), [
      node('frame', { at: [0, -6] }, [picture('imgTips', { id: 'picture', shows: 'glow', size: PICTURE })]),
      picture('btnLeft', { id: 'left', shows: 'button-left', at: [-SIZE[0] / 2 - 30, 0], with: [part(ButtonEx)] }),
      picture('btnRight', { id: 'right', shows: 'button-right', at: [SIZE[0] / 2 + 30, 0], with: [part(ButtonEx)] }),
      closeButton({ at: [SIZE[0] / 2 - 10, SIZE[1] / 2 - 10] }),
    ]),
  ],
);
