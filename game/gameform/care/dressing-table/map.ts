import { backIn, backOut, by, call, hide, sineInOut, to, wait, type Node } from '../../../../engine';
import { Face } from '../face';
import { fallOut } from '../fall-out';
import { levelItemDoop } from '../../steps/item-doop';
import { levelStepMap } from '../../steps/step-map';
import { throwOff } from '../../tools/tool-change';
import { course } from './course';
import { tools } from './tools';

const TRAY = {
  alone: { tray: { x: 502, y: 20, width: 312, height: 312 }, place: { x: 502 } },
  withPalette: { tray: { x: 468, y: 20, width: 380, height: 330 }, place: { x: 382 } },
};

/** A face is made up, and then the headband comes off. */
export abstract class dressingTableMap extends levelStepMap {
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly drops = ['神仙水滴', '粉底液滴'];

  get face(): Face {
    return this.roleNode.getComponent(Face)!;
  }

  /** What has been put on her eyes is seen when they are closed, too. */
  wearWhenShut(name: string): void {
    this.roleNode.need(`eyesShut/${name}`).active = true;
  }

  protected override lay(step: number): void {
    super.lay(step);
    if (step > 0) this.fitTray(this.progress.steps[step]!.tool!);
  }

  /** One tool needs less room than five, but for its palette. */
  private fitTray(tool: string): void {
    const { showItemNode, boxNode } = this;
    const { tray, place } = boxNode.children.some(({ active }) => active) ? TRAY.withPalette : TRAY.alone;
    const [many, boxes, one] = ['many', 'boxes', 'one'].map((name) => showItemNode.child(name)!) as [Node, Node, Node];
    if (many.active) throwOff(many, false);
    many.active = false;
    boxes.active = true;
    for (const box of boxes.children) box.active = box.name === tool;
    one.active = !boxes.children.some(({ active }) => active);
    one.run(to(0.3, place, backOut));
    showItemNode.child('tray')!.run(to(0.3, tray, backOut));
  }

  /** The headband may be taken off. */
  loosen(): void {
    const { roleNode, node, showItemNode } = this;
    showItemNode.run(by(0.5, { x: 420 }, backIn), hide);
    const band = roleNode.child('发箍')!;
    band.ensure(levelItemDoop).setData({
      targetNodeArr: [],
      uuid: node.uuid,
    });
  }

  /** The styled hair falls, and she likes what she sees. */
  unveil(): void {
    for (const hair of this.named('头发')) hair.active = false;
    for (const hair of this.named('化妆头发')) fallOut(hair);
    const blink = call(() => this.face.lids.blink());
    this.roleNode.run(blink, wait(0.8), blink);
    this.roleNode.run(wait(0.3), by(0.8, { x: 130 }, sineInOut));
  }
}
