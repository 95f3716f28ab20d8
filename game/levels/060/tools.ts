import { isNear } from '../../gameform/tools/contact';
import { toolsByName, type ToolRows } from '../../gameform/tools/tools-by-name';
import { WorkTool } from '../../gameform/tools/work-tool';
import type { Node } from '../../../engine';

/** Each state of the dress is painted over the one before. */
const rows: ToolRows = {
  洗衣粉: {
    works: { 0: '洗衣粉ticket' },
    held: 145,
    clip: { name: '毛巾擦' },
    effect: { name: 'xiyifen', at: [0, -46], angle: -145, onlyNear: true },
  },
  刷子: {
    works: { 1: '洗衣粉ticket', 4: '洗衣液ticket', 7: '香皂ticket' },
    held: 180,
    clip: { name: '清洁刷' },
    foam: { name: 'level60Bub', on: 'ticket8', type: { 4: 1, 7: 2 } },
  },
  花洒: {
    works: { 2: 'ticket2', 5: 'ticket3', 8: 'ticket4' },
    along: { 2: ['ticket8'], 5: ['ticket8'], 8: ['ticket8'] },
    reach: [-130, -180],
    clip: { name: '泡沫花洒', fromStart: true },
    effect: { name: 'level60Huasa', at: [50, 80], behind: true },
    feedsWater: true,
  },
  洗衣液: { works: { 3: '洗衣液ticket' }, held: 145, clip: { name: '洗衣液', staysOn: true }, atRest: ['logoNew'] },
  香皂: { works: { 6: '香皂ticket' }, clip: { name: '毛巾擦' } },
  漂白剂: {
    works: { 9: 'ticket5' },
    held: 145,
    reach: [-70, -80],
    clip: { name: '喷雾', fromStart: true, staysOn: true },
    effect: { name: 'ef_001', angle: -90, scale: 0.5, behind: true },
  },
  吹风机: {
    works: { 10: 'ticket6' },
    reach: [-120, 0],
    clip: { name: '烘干机', fromStart: true, staysOn: true },
    effect: { name: 'level60Chuifengji', at: [200, 0] },
  },
  烫斗: {
    works: { 11: 'ticket7' },
    clip: { name: '熨斗' },
    effect: { name: 'yundou_zhengqi', at: [-282, -133], behind: true, onlyNear: true },
  },
};

/** Foam rises where the dress is: narrow above its waist, wide below. */
abstract class WashTool extends WorkTool {
  protected override rubs(layer: Node, step: number): boolean {
    const tip = this.tip.worldPosition;
    const middle = layer.worldPosition;
    const spread = (step === 1 ? 20 : 50) - (tip.y > middle.y ? 50 : 0);
    return Math.abs(tip.x - middle.x) < this.tip.width / 2 + layer.width / 4 + 2 * spread && isNear(this.tip, layer, 1, 0.5);
  }
}

export const level60Item1 = toolsByName(rows, {}, WashTool);
