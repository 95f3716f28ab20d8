import type { Node } from '../../../engine';
import { Lite } from '../../core/lite';
import type { Step } from '../../gameform/course/step';
import { follow, land } from '../../gameform/items/feedback';
import { pointOut } from '../../gameform/tools/guide';
import { WorkTool } from '../../gameform/tools/work-tool';
import type { levelItem58contain } from './jar';
import type { levelMap58 } from './map';

/** How near to the middle of a piece they grip it. */
const GRIP = 0.34;

/** Tweezers: they take one piece at a time, and let go of it over a jar. */
export class levelItem58Niezi extends WorkTool {
  private piece: Node | null = null;
  private takenFrom = { x: 0, y: 0, angle: 0 };
  private holder: Node | null = null;

  protected override work(step: Step): void {
    this.workedAt = this.workPoint;
    if (this.piece) this.fill(step, this.piece);
    else this.pinch(this.unfinished(step).find((piece) => this.meets(piece, [0, GRIP])));
  }

  /** The pieces, or the jars for the one that they hold. */
  protected override get goals(): readonly Node[] {
    const { piece } = this;
    return piece ? this.jars.filter((jar) => jar.takes(piece)).map(({ node }) => node) : super.goals;
  }

  override showWay(): void {
    for (const place of this.goals) pointOut(place);
  }

  /** A piece that has found no jar goes back to where it lay. */
  protected override rest(): void {
    const { piece, holder, takenFrom } = this;
    this.piece = null;
    if (piece) {
      land(piece, () => {
        piece.moveInto(holder!);
        Object.assign(piece, takenFrom, { zIndex: 0 });
      });
    }
    super.rest();
  }

  private pinch(piece: Node | undefined): void {
    if (!piece) return;
    Lite.audio?.playAudio('夹起来');
    const { x, y, angle } = piece;
    this.takenFrom = { x, y, angle };
    this.holder = piece.parent;
    this.piece = piece;
    follow(piece, () => {
      piece.moveInto(this.node);
      Object.assign(piece, { position: this.tip.position, zIndex: -1 });
    });
    this.showWay();
  }

  private fill(step: Step, piece: Node): void {
    const jar = this.jars.find(({ node }) => node.holds(this.workedAt));
    if (!jar) return;
    if (!jar.takes(piece)) {
      this.err();
      return;
    }
    this.piece = null;
    jar.add(piece);
    this.map.progress.finish(step, piece);
  }

  private get jars(): readonly levelItem58contain[] {
    return (this.levelMap as levelMap58).jars;
  }
}
