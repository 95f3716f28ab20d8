/** What a component shows of itself to the frame. */
interface Worker {
  readonly life: { running: boolean; started: boolean };
  readonly node: { name: string };
  start(): void;
  update(dt: number): void;
  lateUpdate(dt: number): void;
}

/**
 * Calls `start` and `update` of running components. Only classes with an `update` of their own stay on the list, so
 * a scene of a hundred still things costs nothing.
 */
class FrameWork {
  private waiting: Worker[] = [];
  private updating: Worker[] = [];
  private followers: Worker[] = [];
  private base: Pick<Worker, 'update' | 'lateUpdate'> | null = null;

  /** The class whose hooks do nothing. */
  setBase(base: Pick<Worker, 'update' | 'lateUpdate'>): void {
    this.base = base;
  }

  add(worker: Worker): void {
    if (!worker.life.started && !this.waiting.includes(worker)) this.waiting.push(worker);
    if (worker.update !== this.base?.update && !this.updating.includes(worker)) this.updating.push(worker);
    if (worker.lateUpdate !== this.base?.lateUpdate && !this.followers.includes(worker)) this.followers.push(worker);
  }

  update(dt: number): void {
    this.startAll();
    this.walk(this.updating, 'update', dt);
  }

  lateUpdate(dt: number): void {
    this.walk(this.followers, 'lateUpdate', dt);
  }

  private startAll(): void {
    while (this.waiting.length > 0) {
      const batch = this.waiting;
      this.waiting = [];
      for (const worker of batch) {
        if (!worker.life.running || worker.life.started) continue;
        worker.life.started = true;
        guard(worker, () => worker.start());
      }
    }
  }

  private walk(list: Worker[], hook: 'update' | 'lateUpdate', dt: number): void {
    let asleep = 0;
    // By index and up to the length at the start: what a hook adds has its turn in the next frame.
    for (let index = 0, end = list.length; index < end; index++) {
      const worker = list[index]!;
      if (!worker.life.running) asleep += 1;
      else if (worker.life.started) {
        try {
          worker[hook](dt);
        } catch (error) {
          console.error(`${hook} on "${worker.node.name}" failed`, error);
        }
      }
    }
    if (asleep > 0) keep(list, (worker) => worker.life.running);
  }
}

function keep<T>(list: T[], wanted: (item: T) => boolean): void {
  let kept = 0;
  for (const item of list) if (wanted(item)) list[kept++] = item;
  list.length = kept;
}

function guard(worker: Worker, action: () => void): void {
  try {
    action();
  } catch (error) {
    console.error(`start on "${worker.node.name}" failed`, error);
  }
}

export const frameWork = new FrameWork();
