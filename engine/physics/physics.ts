import { everyFrame } from '../frame';
import type { Point } from '../scene/matrix';
import type { PhysicsBody } from './physics-body';
import type { Simulation } from './simulation';

/** Seconds. Piles stand still only when all steps are equally long. */
const STEP = 1 / 60;

/** Moves all bodies. The library behind it is loaded with the first level that has one. */
class Physics {
  private readonly bodies: PhysicsBody[] = [];
  private simulation: Simulation | null = null;
  private loading: Promise<void> | null = null;
  private pull: Point = { x: 0, y: -1000 };
  private owed = 0;

  constructor() {
    everyFrame((dt) => this.update(dt));
  }

  /** Units per second, gained each second. */
  get gravity(): Point {
    return this.pull;
  }
  set gravity(gravity: Point) {
    this.pull = gravity;
    for (const body of this.bodies) body.solid?.wake();
  }

  /** A level may wait for it while it loads; bodies that come earlier stand still until then. */
  load(): Promise<void> {
    this.loading ??= import('./simulation').then(
      ({ Simulation }) => void (this.simulation = new Simulation()),
      (error) => {
        this.loading = null;
        throw error;
      },
    );
    return this.loading;
  }

  add(body: PhysicsBody): void {
    this.bodies.push(body);
    body.solid?.setActive(true);
    if (!this.simulation) this.load().catch((error) => console.error('[physics] not loaded', error));
  }

  remove(body: PhysicsBody): void {
    this.bodies.splice(this.bodies.indexOf(body), 1);
    body.solid?.setActive(false);
  }

  private update(dt: number): void {
    if (!this.simulation || this.bodies.length === 0) return;
    this.owed += dt;
    // To the nearest step: on a 60 Hz screen each frame gets exactly one, however its time trembles.
    const steps = Math.round(this.owed / STEP);
    this.owed -= steps * STEP;
    if (steps > 0) this.simulation.run(this.bodies, this.pull, STEP, steps);
  }
}

export const physics = new Physics();
