import { Armature, change, later, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import type { ItemCount } from '../../core/event/payloads';
import { StorageMap, type ItemKind } from '../../gameform/storage/storage-map';
import { holds, level14Item } from './block';
import { FLOOR, HEIGHT } from './tower';

/** The cat lands on the top, and the tower bends under it: to one side, to the other, and less and less. */
const SWAY = { after: 0.62, seconds: 1.5, far: 74, beats: 2 };
const ROWS = 4;
const FAINT = 90;

/** Blocks are stacked into a tower. */
export class levelMap14 extends StorageMap {
  particle!: Node;
  /** What sits on the top in the end. */
  cat!: Node;

  override willShow(data?: EntityData): void {
    super.willShow(data);
    events.on(FrameworkEvent.LEVEL_14_DROP, this, () => this.cat.getComponent(Armature)!.play('sad'));
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.particle.active = false;
    this.showWhatHolds();
  }

  override onChangeItemNum(payload: ItemCount): void {
    super.onChangeItemNum(payload);
    this.showWhatHolds();
  }

  protected override kindOf(): ItemKind {
    return { item: level14Item };
  }

  /** Nobody rejoices before it holds. */
  protected override showTidy(): void {
    later(SWAY.after, () => this.isValid && this.sway());
    later(SWAY.after + SWAY.seconds, () => {
      if (!this.isValid) return;
      this.feel('glad');
      this.particle.active = true;
      super.showTidy();
    });
  }

  /** Places in the air are faint. */
  private showWhatHolds(): void {
    const seen = this.view.need('emptyPlaces').children;
    for (const [index, place] of this.hideItemNode.children.entries()) seen[index]!.opacity = holds(place) ? 255 : FAINT;
  }

  private sway(): void {
    this.view.need('emptyPlaces').active = false;
    const rests = [...this.showItemNode.children, this.cat].map((thing) => ({ thing, x: thing.x, y: thing.y }));
    const bend = (part: number): void => {
      const lean = Math.sin(part * Math.PI * 2 * SWAY.beats) * (1 - part) * SWAY.far;
      for (const { thing, x, y } of rests) {
        const up = (y - FLOOR) / (HEIGHT * ROWS);
        thing.x = x + lean * up ** 1.6;
        thing.angle = (-lean * up * 57) / (HEIGHT * ROWS);
      }
    };
    this.feel('scared');
    this.view.run(change(SWAY.seconds, 0, 1, bend));
  }

  private feel(mood: 'scared' | 'glad'): void {
    for (const block of this.showItemNode.children) block.getComponent(level14Item)!.show(mood);
  }
}
