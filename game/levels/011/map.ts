import { by, call, screen, to, wait, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { Carried } from '../../gameform/carpet/carried';
import { carpetMap } from '../../gameform/carpet/carpet-map';
import { hop } from '../../gameform/items/feedback';
import { course } from './course';

const CALL_SECONDS = 1.5;

export class levelMap11 extends carpetMap {
  override readonly course = course;

  /** The front is clean. Whoever throws the carpet up off the screen sees its back. */
  onShowCatMater(): void {
    const { roleNode } = this;
    const carried = roleNode.ensure(Carried);
    carried.takes = () => this.isThrown() && this.onDrop();
    carried.begin();
    this.schedule(this.callOut, CALL_SECONDS, Infinity, 0.4);
  }

  override onGameOver(isWin: boolean): void {
    if (isWin) this.roleNode.need('bg').active = false;
    super.onGameOver(isWin);
  }

  private isThrown(): boolean {
    const { roleNode } = this;
    return roleNode.worldPosition.y + (roleNode.height / 2) * Lite.myGame.view_scale >= screen.height;
  }

  private onDrop(): true {
    const { roleNode } = this;
    this.unschedule(this.callOut);
    const turn = () => {
      roleNode.need('bg').active = true;
      for (const dirt of ['ticket1', 'ticket3']) this.layers.soil(roleNode.need(dirt));
      roleNode.position = { x: roleNode.x, y: screen.height };
    };
    roleNode.run(
      by(0.25, { y: screen.height }),
      call(turn),
      wait(0.6),
      to(0.8, this.home),
      call(() => this.onChangeItemNum({ isAdd: true, uuid: this.node.uuid, node: roleNode as Node })),
    );
    return true;
  }

  private readonly home = { x: -130, y: -52 };
  private readonly callOut = (): void => hop(this.roleNode, 26);
}
