import { label, node, part, picture, prefab, the, Label, type Prefab } from '../../../engine';
import { digits } from '../../resources/fonts';
import { ButtonEx } from '../../core/widgets/button-ex';
import { panel } from '../../core/windows/parts';
import { catToolsItem } from '../house/cat-tools-item';
import { useCatToolsItem } from '../house/use-cat-tools-item';

const pressed = part(ButtonEx, { clickScale: 0.9 });

export const toolEntry: Prefab = prefab(
  'catToolsItem',
  catToolsItem,
  { imgSelect: '#select', imgLogo: '#logo', labName: the(Label, '#name'), labNum: the(Label, '#num') },
  [
    picture('imgSelect', { id: 'select', shows: 'glow', color: 0xffd24a, scale: 1.2, at: [0, 18], hidden: true }),
    picture('imgLogo', { id: 'logo', shows: 'texture/catTools1', scale: 0.62, at: [-8, 22] }),
    label('labNum', { id: 'num', text: 'x1', fontSize: 32, color: 0xf2675c, outline: 6, at: [56, 0] }),
    label('labName', { id: 'name', text: '震猫锤', fontSize: 24, size: [184, 32], overflow: 'shrink', at: [0, -58] }),
  ],
  { size: [200, 164], with: [pressed] },
);

export const runningTool: Prefab = prefab(
  'useCatToolsItem',
  useCatToolsItem,
  { imgLogo: '#logo', labTime: the(Label, '#time') },
  [
    panel('plate', [170, 100], {}, [
      node('left', { at: [-50, 2], scale: 0.34 }, [picture('imgLogo', { id: 'logo', shows: 'texture/catTools1' })]),
      label('labTime', { id: 'time', text: '05:00', font: digits, fontSize: 32, at: [24, 0] }),
    ]),
  ],
  { size: [170, 100], with: [pressed] },
);
