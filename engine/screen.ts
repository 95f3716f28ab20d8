/** Height in design units: always filled. The width follows the window. */
export const DESIGN = { width: 1334, height: 750 } as const;

type Listener = () => void;

/** The visible window in design units. */
class Screen {
  width: number = DESIGN.width;
  readonly height: number = DESIGN.height;
  private readonly listeners = new Set<Listener>();

  /** Below 1 on windows narrower than the design: content that must be seen whole is scaled by it. */
  get narrowness(): number {
    return Math.min(1, this.width / DESIGN.width);
  }

  setRatio(ratio: number): void {
    const width = DESIGN.height * ratio;
    if (Math.abs(width - this.width) < 0.01) return;
    this.width = width;
    for (const listener of [...this.listeners]) listener();
  }

  onResize(listener: Listener): () => void {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }
}

export const screen = new Screen();
