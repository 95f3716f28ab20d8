import type { TouchEvent } from '../../../engine';
import { callOut } from '../../gameform/items/feedback';
import type { ToolRow, ToolRows } from '../../gameform/tools/tool-row';
import { WorkTool } from '../../gameform/tools/work-tool';
import { dishes } from './cooking';
import type { levelMap106 } from './map';

/** Nobody fries an egg that isn't beaten: until then the whisk calls. */
class EggBowl extends WorkTool<levelMap106> {
  override onTouchStart(event: TouchEvent): void {
    const { isBeaten, showItemNode } = this.map;
    if (isBeaten) super.onTouchStart(event);
    else {
      // Another finger may hold it.
      const whisk = showItemNode.child('打蛋');
      if (whisk) callOut(whisk);
    }
  }
}

/** Whoever lets the egg go as soon as it is in the strainer sees where it belongs. */
class Strainer extends WorkTool<levelMap106> {
  override onHoming(): void {
    super.onHoming();
    if (this.levelMap && this.due.length > 0) callOut(this.map.roleNode.need('盘子'));
  }
}

const dish: ToolRow = { pours: { colour: 0xffffff, flow: 'pieces', tilt: 45, drop: 50, seconds: [0.3, 0.5, 0.2] } };

export const tools: ToolRows = {
  打蛋: {},
  油瓶: { pours: { colour: 0xf7c53a, tilt: 115, drop: 60, seconds: [0.4, 1.4, 0.3], clip: '倒入' } },
  蛋液碗: { is: EggBowl, pours: { colour: 0xffcf4a, tilt: 60, drop: 60, clip: '倒入' } },
  滤网: { is: Strainer },
  // They lie there dry, and are tried first of all.
  米粉盘: { ...dish, misuse: 'never' },
  汤碗: { pours: { colour: 0xf0a466, tilt: 60, drop: 60, clip: '物品吸附音效' } },
  ...Object.fromEntries(dishes.map((name) => [name, dish])),
};
