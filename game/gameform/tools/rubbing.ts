import type { Node, Point } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import type { Step } from '../course/step';
import { reveal } from '../level/moves';
import { Lather } from './foam';
import { isOnThing, wipe, wipedShare } from './layer';
import type { WorkTool } from './work-tool';

/** How a tool paints and wipes, and what goes with it: foam, water that gets dirty, what flies off. */
export class Rubbing {
  private readonly lather = new Lather();
  /** Steps that have told so. */
  private readonly enough = new Set<Step>();
  /** Something has changed under the tool since it was last asked. */
  private isFruitful = false;

  constructor(private readonly tool: WorkTool) {}

  /** The tool is lifted anew. */
  begin(): void {
    this.lather.begin();
  }

  hasEnough(step: Step): boolean {
    return this.enough.has(step);
  }

  /** Whether it has got on since the last time: one can rub for long where everything is clean. */
  hasGotOn(): boolean {
    const { isFruitful } = this;
    this.isFruitful = false;
    return isFruitful;
  }

  rub(step: Step): void {
    const { tool } = this;
    const { parts } = tool.map;
    const { foam, feedsWater } = tool.row;
    const layers = parts.of(step);
    if (foam && tool.isTimely()) {
      const { within = (point: Point) => layers.some((layer) => layer.holds(point) && isOnThing(layer, point)) } = foam;
      for (const layer of parts.named(step, foam.on))
        this.lather.rub(layer, tool.workedAt, foam, step.foam, (point) => within(point, layer));
    }
    if (feedsWater && layers[0]) events.send(FrameworkEvent.SHOW_LEVEL11_WATER, { progerss: wipedShare(layers[0]) });
    const worked = tool.unfinished(step).filter((layer) => tool.reaches(layer));
    const isNew = worked.map((layer) => wipe(layer, tool.workedAt)).includes(true);
    if (isNew) this.shed();
    if (isNew && tool.row.stain) this.soil(tool.row.stain);
    this.isFruitful ||= isNew;
    if (!this.enough.has(step) && worked.length > 0) this.tellEnough(step);
  }

  /** Work counts when the tool is let go: until then nobody has to guess whether there is enough of it. */
  private tellEnough(step: Step): void {
    const { tool } = this;
    // What has not been measured yet would hold up the finger: then only the cells tell.
    const isEnough = (layer: Node): boolean => (layer.coverage ? tool.isDone(step, layer) : wipedShare(layer) >= (step.cells ?? Infinity));
    if (!tool.unfinished(step).every(isEnough)) return;
    this.enough.add(step);
    tool.twinkle(tool.workedAt);
  }

  private soil(name: string): void {
    const stain = this.tool.node.need('look').need(name);
    if (!stain.active) reveal(stain, 0.3);
  }

  private shed(): void {
    const { row, map, workedAt } = this.tool;
    if (!row.sheds) return;
    const { name, type, at: [dx, dy] = [0, 0] } = row.sheds;
    const { x, y } = map.roleNode.toLocal(workedAt);
    Lite.entity.showEntity(name, map.roleNode, { type, x: x + dx, y: y + dy });
  }
}
