import { backOut, call, sineInOut, to, wait, type MakeableClass, type Node } from '../../../engine';
import { Face } from '../../gameform/care/face';
import { trackMap } from '../../gameform/care/track-map';
import type { LossEnding, WinEnding } from '../../gameform/level/ending';
import { isLayer, startAfresh } from '../../gameform/tools/layer';
import type { levelToolItem } from '../../gameform/tools/level-tool-item';
import type { EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import { level16Item1, level16Item2, level16Item3, level16Item4 } from './tools';

const kinds: Record<string, MakeableClass<levelToolItem>> = {
  挤痘针_1: level16Item1,
  挤痘器_2: level16Item2,
  面签棒_3: level16Item3,
  毛巾_4: level16Item4,
};

/** Cells and brush of the layers, in their own units. */
const BRUSH: Record<string, number> = { ticket3: 50, ticket6: 40 };
const USUAL_BRUSH = 20;

const NEAR = { x: 54, scale: 1 };
const WHOLE = { x: 0, scale: 0.7 };
const TRAY_WAY = 300;

/** A nose is freed from its blackheads and a pimple healed, in whichever order. */
export class levelMap16 extends trackMap {
  /** Asks for a closer look at the face. */
  lens!: Node;
  override itemNumTotal = 8;
  override readonly tracks = [1, 2];
  private _isClick = false;

  protected override readonly effects = ['particle'];
  protected override readonly after = {
    1: () => (this.roleNode.child('ticket1')!.active = true),
    4: () => startAfresh(this.roleNode.child('ticket3')!, USUAL_BRUSH),
    5: () => this.roleNode.child('ticket3')!.run(to(1, { opacity: 0 })),
  };
  protected get win(): WinEnding {
    return { result: 3 };
  }
  protected get loss(): LossEnding {
    return { sweeps: [this.showItemNode], towards: 'left', margin: 300 };
  }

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
    const { roleNode, showItemNode } = this;
    for (const layer of roleNode.children.filter(isLayer)) startAfresh(layer, BRUSH[layer.name] ?? USUAL_BRUSH);
    roleNode.child('ticket1')!.active = false;
    const tool = {
      targetNodeArr: roleNode.children.filter(({ name }) => name === '大黑头'),
      roleNode,
      uuid: this.node.uuid,
      isPutOverCanMove: true,
    };
    for (const [name, kind] of Object.entries(kinds)) {
      const node = showItemNode.child(name)!;
      (node.getComponent(kind) ?? node.addComponent(kind)).setData(tool);
    }
    showItemNode.active = false;
    roleNode.x = 0;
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
    if (Lite.myGame.isLevelOver) return;
    if (isWin) {
      this.showItemNode.active = false;
      this.roleNode.run(to(0.5, WHOLE, sineInOut));
    }
    super.onGameOver(isWin);
  }

  protected override onAllDone(): void {
    this.decide();
    this.scheduleOnce(() => {
      this.onGameOver(true);
      this.onChangeRoleEys();
    }, 1);
  }

  /** She blinks twice, and smiles. */
  onChangeRoleEys(): void {
    const face = this.roleNode.getComponent(Face)!;
    face.smile();
    this.roleNode.run(
      call(() => face.lids.blink()),
      wait(1.3),
      call(() => face.lids.blink()),
    );
  }
}
