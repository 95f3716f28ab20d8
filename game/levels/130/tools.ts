import type { Step } from '../../gameform/course/step';
import { rubs } from '../../gameform/tools/motions';
import type { ToolRows } from '../../gameform/tools/tool-row';
import { WorkTool } from '../../gameform/tools/work-tool';
import type { levelMap130 } from './map';

/** Each time that it is let go over the ball, it leaves a strip there. */
class TapeRoll extends WorkTool<levelMap130> {
  protected override work(): void {}

  protected override judge(step: Step): void {
    if (!this.unfinished(step).some((ball) => this.meets(ball, this.rules.used))) return;
    this.map.layStrip();
    this.report(step);
  }
}

export const tools: ToolRows = {
  铲子: { heldAngle: -30, grips: '铲' },
  高压水枪: { clip: { name: '高压水枪', fromStart: true }, effect: { name: 'level130Shui' }, feedsWater: true },
  漂白剂: {
    clip: { name: '喷雾', fromStart: true },
    effect: { name: 'ef_001', at: [70, 0], scale: 0.6 },
    foam: { name: 'level130Bub', on: 'ticket8' },
  },
  刷子: { clip: { name: '清洁刷' }, moves: rubs },
  水龙头: { reach: [-70, -120], clip: { name: '泡沫花洒', fromStart: true }, effect: { name: 'level130Huasa' } },
  吹风机: {
    reach: [-110, 0],
    clip: { name: '烘干机', fromStart: true, staysOn: true },
    effect: { name: 'level130Chuifengji', at: [180, 0] },
  },
  打气筒: {},
  喷枪: { clip: { name: '喷雾', fromStart: true }, effect: { name: 'penwu_130', at: [70, 0], scale: 0.6 } },
  胶带: { is: TapeRoll },
  // A pen that is moved has drawn something.
  笔: { clip: { name: '铅笔涂' }, misuse: 'moved' },
};
