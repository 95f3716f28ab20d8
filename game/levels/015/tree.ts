import { Component, Particles, sineInOut, sineOut, to, type Node } from '../../../engine';

const PETALS = 34;

/** Whoever shakes it stands in a rain of petals. */
export class tree extends Component {
  canopy!: Node;
  petals!: Node;

  override onLoad(): void {
    this.node.events.on('touchstart', this.onClick, this);
  }

  override start(): void {
    this.onClick();
  }

  onClick(): void {
    const { canopy, petals } = this;
    canopy.stopActions();
    canopy.run(
      to(0.12, { angle: 2.5 }, sineOut),
      to(0.2, { angle: -2 }, sineInOut),
      to(0.2, { angle: 1 }, sineInOut),
      to(0.25, { angle: 0 }, sineInOut),
    );
    petals.getComponent(Particles)!.burst(PETALS);
  }
}
