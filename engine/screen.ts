/** Height in design units: always filled. The width follows the window. */
export const DESIGN = { width: 1334, height: 750 } as const;

type Listener = () => void;

export interface Edges {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

/** The visible window in design units. */
class Screen {
  width: number = DESIGN.width;
  readonly height: number = DESIGN.height;
  /** What notches, round corners and the system's bars cover at each edge. */
  safe: Readonly<Edges> = { left: 0, right: 0, top: 0, bottom: 0 };
  private readonly listeners = new Set<Listener>();

  /** Below 1 on windows narrower than the design: content that must be seen whole is scaled by it. */
  get narrowness(): number {
    return Math.min(1, this.width / DESIGN.width);
  }

  setRatio(ratio: number, safe: Readonly<Edges> = this.safe): void {
    const width = DESIGN.height * ratio;
    const sameEdges = (Object.keys(safe) as (keyof Edges)[]).every((edge) => safe[edge] === this.safe[edge]);
    if (Math.abs(width - this.width) < 0.01 && sameEdges) return;
    this.width = width;
    this.safe = safe;
    for (const listener of [...this.listeners]) listener();
  }

  onResize(listener: Listener): () => void {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }
}

export const screen = new Screen();
