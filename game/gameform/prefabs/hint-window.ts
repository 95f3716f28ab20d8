import { node, part, picture, prefab } from '../../../engine';
import { closeButton, dimLayer, windowBody, words } from '../../core/windows/parts';
import { ButtonEx } from '../../core/widgets/button-ex';
import { FitView } from '../../core/widgets/fit-view';
import { tipsNode } from '../windows/tips-node';

/** The hint pictures have the shape of the screen, and the window leaves them as much of it as it can. */
const PICTURE = [1040, 585] as const;
const SIZE = [1132, 672] as const;
const side = SIZE[0] / 2 + 26;

export const hintWindow = prefab(
  'tipsNode',
  tipsNode,
  { imgTips: '#picture', viewNode: '#view', btnClose: '#btnClose', btnLeft: '#left', btnRight: '#right' },
  [
    dimLayer(),
    node('fit', { with: [part(FitView)] }, [
      windowBody(
        SIZE,
        words('hint-title', { at: [0, 4] }),
        [
          picture('imgTips', { id: 'picture', shows: 'glow', size: PICTURE, at: [0, -8] }),
          picture('btnLeft', { id: 'left', shows: 'button-left', at: [-side, 0], with: [part(ButtonEx)] }),
          picture('btnRight', { id: 'right', shows: 'button-right', at: [side, 0], with: [part(ButtonEx)] }),
          closeButton({ at: [SIZE[0] / 2 - 10, SIZE[1] / 2 - 10] }),
        ],
        { at: [0, -20] },
        0.1,
      ),
    ]),
  ],
);
