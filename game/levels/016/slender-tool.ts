import { WorkTool } from '../../gameform/tools/work-tool';

/** On its way to the pimple it errs on the nose: it only shines when it may touch that as well. */
export class SlenderTool extends WorkTool {
  protected override get isNext(): boolean {
    const { map, node } = this;
    const first = map.dueHere.find((step) => !map.holdsUp(step));
    return super.isNext && (first?.tool === node.name || (first?.harmless?.includes(node.name) ?? false));
  }
}
