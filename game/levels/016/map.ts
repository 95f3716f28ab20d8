import { backOut, call, sineInOut, to, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import { faceMap } from '../../gameform/care/face-map';
import { course } from './course';
import { tools } from './tools';

const NEAR = { x: 54, scale: 1 };
const WHOLE = { x: 0, scale: 0.7 };
const TRAY_WAY = 300;

export class levelMap16 extends faceMap {
  /** Asks for a closer look at the face. */
  lens!: Node;
  private _isClick = false;
  override readonly course = course;
  override readonly toolRows = tools;
  /** Cells and brush in the layers' own units. */
  protected override readonly ownRules = { cell: 20, brush: 20, used: [0.5, 0.5], turned: true } as const;

  override willShow(data?: EntityData): void {
    super.willShow(data);
    this.roleNode.events.on('touchstart', this.onClickRole, this);
  }

  override willHide(data?: EntityData): void {
    super.willHide(data);
    this.roleNode.events.off('touchstart', this.onClickRole, this);
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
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

  override onGameOver(isWin: boolean): void {
    if (isWin && !Lite.myGame.isLevelOver) this.roleNode.run(to(0.5, WHOLE, sineInOut));
    super.onGameOver(isWin);
  }

  /** Nobody rubs the nose any more: it is small again. */
  protected override onAllDone(): void {
    super.onAllDone();
    this.roleNode.need('nose').run(to(0.8, { scaleX: 0.68, scaleY: 0.84 }, backOut));
  }
}
