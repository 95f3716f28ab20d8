import type { ToolRows } from '../../gameform/tools/tool-row';

export const tools: ToolRows = {
  清洁剂_3: {
    heldAngle: -45,
    clip: { name: '清洁剂' },
    effect: { name: 'ef_001' },
    foam: { name: 'bubbleNode', on: 'wall5', room: 46 },
  },
  海绵擦_4: { heldAngle: -45, clip: { name: '抹布', fromStart: true, staysOn: true } },
};
