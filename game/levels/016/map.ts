import { backOut, by, call, easeIn, sineInOut, sineOut, to, wait, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import { faceMap } from '../../gameform/care/face-map';
import { appear } from '../../gameform/items/appear';
import type { WinEnding } from '../../gameform/level/ending';
import { course } from './course';
import { tools } from './tools';

const NEAR = { x: 54, scale: 1 };
const WHOLE = { x: 0, scale: 0.6 };
const TRAY_WAY = 300;

export class levelMap16 extends faceMap {
  /** Asks for a closer look at the face. */
  lens!: Node;
  /** A pimple that has lost its place. */
  lodger!: Node;
  private _isClick = false;
  override readonly course = course;
  override readonly toolRows = tools;
  /** Cells and brush in the layers' own units. No picture tells whether heat or a needle comes first. */
  protected override readonly ownRules = { cell: 20, brush: 20, used: [0.5, 0.5], turned: true, lit: true } as const;

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.roleNode.events.on('touchstart', this.onClickRole, this);
    this.layer('ticket1').active = false;
    this.showItemNode.active = false;
    this.roleNode.x = 0;
  }

  layer(name: string): Node {
    return this.roleNode.need(name);
  }

  /** A closer look, once; then the tools come. */
  onClickRole(): void {
    if (this._isClick) return;
    this._isClick = true;
    Lite.audio?.playAudio('拖动音效');
    this.lens.active = false;
    this.roleNode.run(
      to(1, NEAR, sineInOut),
      call(() => this.bringTools()),
    );
  }

  private bringTools(): void {
    // Lost meanwhile: they are being swept away.
    if (this.isSettled) return;
    const { showItemNode } = this;
    showItemNode.active = true;
    showItemNode.x = TRAY_WAY;
    showItemNode.run(to(0.4, { x: 0 }, backOut));
  }

  /** The nose is small again, and somebody has to look for another home. */
  protected override get win(): WinEnding {
    const { scene = [], ...usual } = super.win;
    return {
      ...usual,
      scene: [
        { moves: this.roleNode, to: WHOLE },
        { moves: this.roleNode.need('nose'), to: { scaleX: 0.68, scaleY: 0.84 } },
        { after: 0.6, does: () => this.moveOut() },
        ...scene,
      ],
      cat: { plays: 'waving' },
      result: 3.5,
    };
  }

  private moveOut(): void {
    const { lodger } = this;
    const hops = Array.from({ length: 9 }, () => [
      by(0.13, { y: 34, x: 36, angle: -6 }, sineOut),
      by(0.13, { y: -40, x: 36, angle: 6 }, easeIn(2)),
    ]);
    appear(lodger);
    lodger.run(wait(0.6), ...hops.flat());
  }
}
