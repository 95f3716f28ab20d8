import { backIn, backOut, by, call, hide, sineInOut, to, wait, type Node } from '../../../engine';
import { levelItemDoop } from '../../gameform/steps/item-doop';
import { levelStepMap } from '../../gameform/steps/step-map';
import { startAfresh } from '../../gameform/tools/layer';
import { expressionOf, type Expression } from './expression';
import { steps } from './steps';
import { level76Item1, level76ItemPut } from './tools';

const TRAY = {
  alone: { tray: { x: 502, y: 20, width: 312, height: 312 }, place: { x: 502 } },
  withPalette: { tray: { x: 468, y: 20, width: 380, height: 330 }, place: { x: 550 } },
};

/** How wide the dew falls that the spray leaves. */
const MIST = 170;
/** The part of its length from which the styled hair falls. */
const SHORT = 0.7;

/** The headband. */
export class level76ItemDoop extends levelItemDoop {}

/** A face is made up: fourteen steps, and then the headband comes off. */
export class levelMap76 extends levelStepMap {
  protected override readonly steps = steps;
  protected override readonly putItem = level76ItemPut;
  protected override readonly layerTool = level76Item1;
  protected override readonly togetherUntil = 6;
  protected override readonly drops = ['神仙水滴', '粉底液滴'];
  protected override readonly effects = ['ef_001'];

  protected override readonly entering = {
    1: () => this.face.onCloseEys(),
    2: () => {
      this.face.onOpenEys();
      this.fade('泛红', '神仙水ticket', '神仙水滴');
      this.reveal('脸');
    },
    3: () => this.fade('眼袋', '眼膜'),
    4: () => {
      this.face.onCloseEys();
      for (const dew of this.parts('dew')) startAfresh(dew, 80, MIST);
    },
    5: () => {
      this.face.onOpenEys();
      this.fade('dew');
    },
    7: () => this.face.onCloseEys(),
    8: () => {
      this.face.onOpenEys();
      for (const drop of this.parts('粉底液滴')) drop.active = false;
    },
    9: () => this.fade('browsThin'),
    14: () => this.loosen(),
  };
  protected override readonly after = { 1: () => this.unveil() };

  override onStepChange(report: { putName: string }): void {
    if (this.step === 5) this.face.blink();
    super.onStepChange(report);
  }

  protected override onSetTicket(): void {
    super.onSetTicket();
    if (this.step >= this.togetherUntil) this.fitTray();
  }

  private get face(): Expression {
    return expressionOf(this.roleNode);
  }

  /** One tool needs less room than five, but for its palette. */
  private fitTray(): void {
    const { showItemNode, boxNode, mToolsArr, step } = this;
    const { tray, place } = boxNode.children.some(({ active }) => active) ? TRAY.withPalette : TRAY.alone;
    const [many, boxes, one] = ['many', 'boxes', 'one'].map((name) => showItemNode.child(name)!) as [Node, Node, Node];
    many.active = false;
    boxes.active = true;
    for (const box of boxes.children) box.active = box.name === mToolsArr[step];
    one.active = !boxes.children.some(({ active }) => active);
    one.run(to(0.3, place, backOut));
    showItemNode.child('tray')!.run(to(0.3, tray, backOut));
  }

  private fade(...names: readonly string[]): void {
    for (const part of this.parts(...names)) part.run(to(1, { opacity: 0 }), hide);
  }

  private reveal(name: string): void {
    for (const part of this.parts(name)) {
      part.opacity = 0;
      part.active = true;
      part.run(to(1, { opacity: 255 }));
    }
  }

  /** The headband may be taken off. */
  private loosen(): void {
    const { roleNode, node, showItemNode } = this;
    showItemNode.run(by(0.5, { x: 420 }, backIn), hide);
    const band = roleNode.child('发箍')!;
    (band.getComponent(level76ItemDoop) ?? band.addComponent(level76ItemDoop)).setData({
      targetNodeArr: [],
      uuid: node.uuid,
      isPutOverCanMove: true,
    });
  }

  /** The styled hair falls, and she likes what she sees. */
  private unveil(): void {
    for (const hair of this.parts('头发')) hair.active = false;
    for (const hair of this.parts('化妆头发')) {
      const { y, height } = hair;
      hair.active = true;
      hair.scaleY = SHORT;
      hair.y = y + ((1 - SHORT) / 2) * height;
      hair.run(to(0.5, { scaleY: 1, y }, backOut));
    }
    const blink = call(() => this.face.blink());
    this.roleNode.run(blink, wait(0.8), blink);
    this.roleNode.run(wait(0.3), by(0.8, { x: 130 }, sineInOut));
  }
}
