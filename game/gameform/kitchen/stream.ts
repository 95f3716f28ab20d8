import { Component, forever, frames, HIGHEST_Z, make, node, part, Sprite, to, type Node } from '../../../engine';

/** How something comes out of its package, and what that looks like. */
export type Flow = 'liquid' | 'powder' | 'paste' | 'pieces';

const LENGTH = 100;

/** What runs out of a package or a tap, down into a bowl or a cup. */
export class Stream extends Component {
  begin(flow: Flow, colour: number, mouth: Node, bowl: Node): void {
    // What slides out of a bowl is seen in it, and then in the pot.
    if (flow === 'pieces') return;
    const { node } = this;
    const from = node.parent!.toLocal(mouth.worldPosition);
    const { y } = node.parent!.toLocal(bowl.worldPosition);
    this.getComponent(Sprite)!.frame = frames.get(`flow-${flow}`, '');
    Object.assign(node, { active: true, position: from, color: colour, scaleY: 0, opacity: 255 });
    node.run(to(0.15, { scaleY: Math.max(0, from.y - y) / LENGTH }));
    if (flow !== 'paste') node.run(forever(to(0.1, { opacity: 180 }), to(0.1, { opacity: 255 })));
  }

  stop(): void {
    this.node.stopActions();
    this.node.active = false;
  }
}

/** What flows in a level, drawn over what it comes from. */
export function streamIn(view: Node): Stream {
  const known = view.child('stream');
  if (known) return known.getComponent(Stream)!;
  const stream = make(node('stream', { anchor: [0.5, 1], z: HIGHEST_Z, hidden: true, with: [part(Sprite), part(Stream)] }));
  view.addChild(stream);
  return stream.getComponent(Stream)!;
}
