import { Layout, node, part, picture, prefab, ScrollView, Sprite, Stretch } from '../../../engine';
import { Backdrop } from '../../core/widgets/backdrop';
import { FitView } from '../../core/widgets/fit-view';
import { shakeNode } from '../../core/widgets/shake-node';
import { StopPropagation } from '../../core/widgets/stop-propagation';
import { panel } from '../../core/windows/parts';
import { FullWidth } from '../levels/full-width';
import { modelItem } from '../levels/model-item';
import { modelWindow } from '../levels/model-window';
import { listCorners } from './level-window';
import { lamp } from './room';

export const modelWindowPrefab = prefab(
  'modelWindow',
  modelWindow,
  {
    btnClose: '#btnClose',
    scroll: '#scroll',
    layout: '#items',
    btnCatHouse: '#btnCatHouse',
    imgCatDialog: '#imgCatDialog',
    btnAddPower: '#btnAddPower',
    lampNode: '#lampNode',
  },
  [
    picture('bg', { shows: 'texture/bigImg/levelBg1', with: [part(Backdrop)] }),
    lamp(),
    node('view', { id: 'view', with: [part(FitView)] }, [
      node(
        'scroll',
        { id: 'scroll', size: [1334, 420], with: [part(FullWidth), part(ScrollView, { content: '#items', direction: 'horizontal' })] },
        [
          node('layout', {
            id: 'items',
            size: [0, 340],
            anchor: [0, 0.5],
            with: [part(Layout, { gap: 24, padding: [48, 0, 48, 0], fits: true })],
          }),
        ],
      ),
    ]),
    ...listCorners(),
  ],
  { with: [part(Stretch), part(StopPropagation)] },
);

/** Hangs on its clip, and a little askew. */
export const modelItemPrefab = prefab(
  'modelItem',
  modelItem,
  { imgLogo: '#logo', imgName: '#name', newNode: '#new', jiaziNode: '#clip', animNode: '#gleam' },
  [
    node('jiaziNode', { id: 'clip', at: [0, 160] }, [
      panel('card', [260, 330], { at: [0, -156] }, [
        picture('imgLogo', { id: 'logo', shows: 'texture/modelSelect/imgLogo1', at: [0, 32] }),
        node('imgName', { id: 'name', at: [0, -102], with: [part(Sprite)] }),
        picture('new', { id: 'new', shows: 'new-mark', at: [104, 136], with: [part(shakeNode)] }),
        picture('animNode', { id: 'gleam', shows: 'sparkle', at: [70, 90] }),
      ]),
      picture('clip'),
    ]),
  ],
  { size: [260, 330] },
);
