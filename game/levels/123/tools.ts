import { pointOut } from '../../gameform/tools/guide';
import type { ToolRows } from '../../gameform/tools/tool-row';
import { WorkTool } from '../../gameform/tools/work-tool';

/** A ring around each shoot would hide the bush. */
class Shears extends WorkTool {
  override showWay(): void {
    const bush = this.map.roleNode.child('茶树节点');
    // It can still be held while the next scene comes in.
    if (bush) pointOut(bush);
  }
}

export const tools: ToolRows = {
  tools剪刀: { is: Shears },
  tools竹蜻蜓: { clip: { name: '推' } },
  tools铲子: { clip: { name: '锅铲单节' } },
  tools碗: { pours: { colour: 0x54482c, flow: 'pieces', tilt: 55, drop: 70, seconds: [0.4, 0.8, 0.3], clip: '倒物品' } },
  tools石碾: {},
};
