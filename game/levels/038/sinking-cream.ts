import { Component, call, forever, sineInOut, sineOut, to, together, wait, type Node } from '../../../engine';

/** Seconds: one veil begins after the other, sinks, and dissolves. */
const VEIL = { every: 0.9, sinks: 2.2, dissolves: 1.4 };
const HAZE = { seconds: 5, opacity: 220 };

/** Cream sinks into the tea, veil after veil, until that is pale. */
export class SinkingCream extends Component {
  /** What has dissolved. */
  haze!: Node;

  sink(): void {
    const { node, haze } = this;
    node.active = true;
    Object.assign(haze, { active: true, opacity: 0 });
    haze.run(to(HAZE.seconds, { opacity: HAZE.opacity }));
    node.children.forEach((veil, index) => this.let(veil, index * VEIL.every));
  }

  private let(veil: Node, after: number): void {
    const { scaleX } = veil;
    const begin = call(() => Object.assign(veil, { scaleX, scaleY: 0.05, opacity: 255 }));
    veil.run(
      wait(after),
      forever(
        begin,
        together(to(VEIL.sinks, { scaleY: 0.96 }, sineOut), to(VEIL.sinks, { scaleX: scaleX * 0.84 }, sineInOut)),
        to(VEIL.dissolves, { scaleX: scaleX * 0.94, scaleY: 1.04, opacity: 0 }, sineInOut),
      ),
    );
  }
}
