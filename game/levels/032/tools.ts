import type { ToolRows } from '../../gameform/tools/tool-row';
import { Package, Torch, Whisk } from './items';
import { names } from './recipe';

export const tools: ToolRows = {
  ...Object.fromEntries(names.map((name) => [name, { is: Package }])),
  搅拌棍: { is: Whisk },
  喷火枪: { is: Torch, heldAngle: 30, inHand: ['anim'], clip: { name: '喷火枪', fromStart: true, staysOn: true } },
};
