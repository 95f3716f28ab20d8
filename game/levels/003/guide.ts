import { hide, repeat, sineInOut, Sprite, to, wait, type Node } from '../../../engine';
import { LevelGuide } from '../../gameform/level/level-guide';
import type { StorageMap } from '../../gameform/storage/storage-map';

/** The next thing glides to where it belongs. */
export class guide extends LevelGuide {
  /** While it is open there is only one thing to do. */
  panel!: Node;
  protected override readonly patience = 3.5;

  protected override isNeedless(): boolean {
    return this.panel.active;
  }

  protected override showNext({ showItemNode, hideItemNode }: StorageMap): void {
    const next = hideItemNode.children.find((slot) => !slot.lock);
    const thing = next && showItemNode.child(next.name);
    // A thing in the hand is nowhere to be found, and needs no help.
    if (!thing) return;
    const wrap = thing.child('泡泡纸');
    if (wrap?.active) wrap.run(repeat(3, to(0.09, { scale: 1.07 }), to(0.11, { scale: 0.98 })), to(0.1, { scale: 1 }));
    else this.glide(thing, next);
  }

  private glide(thing: Node, { x, y, angle }: Node): void {
    this.shade.getComponent(Sprite)!.frame = thing.getComponent(Sprite)!.frame;
    this.showShade(thing);
    this.shade.run(to(0.25, { opacity: 170 }), to(0.9, { x, y, angle }, sineInOut), wait(0.25), to(0.35, { opacity: 0 }), hide);
  }
}
