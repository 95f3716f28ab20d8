export type TimerCallback = (dt: number) => void;

/** What a timer belongs to: it stands still while its owner does not run, and dies with it. */
export interface TimerOwner {
  readonly life: { running: boolean; destroyed: boolean };
}

interface Timer {
  owner: TimerOwner;
  callback: TimerCallback;
  interval: number;
  timesLeft: number;
  left: number;
  order: number;
  dropped: boolean;
}

/** Sums of 1/60 s never meet whole seconds exactly: what is this close is the same moment. */
const CLOSE = 1e-6;

class Timers {
  private list: Timer[] = [];
  private due: Timer[] = [];
  private lastOrder = 0;
  private lastBeforeFrame = 0;

  /** What is set from here on waits for the next frame, so that a timer never runs ahead of the action it was set with. */
  beginFrame(): void {
    this.lastBeforeFrame = this.lastOrder;
  }

  add(owner: TimerOwner, callback: TimerCallback, interval: number, times: number, delay: number): void {
    this.remove(owner, callback);
    if (owner.life.destroyed) return;
    this.list.push({ owner, callback, interval, timesLeft: times, left: delay, order: ++this.lastOrder, dropped: false });
  }

  remove(owner: TimerOwner, callback: TimerCallback): void {
    for (const timer of this.list) if (timer.owner === owner && timer.callback === callback) timer.dropped = true;
  }

  removeAll(owner: TimerOwner): void {
    for (const timer of this.list) if (timer.owner === owner) timer.dropped = true;
  }

  /** Runs what falls due in this frame, earliest first, equal times in the order in which they were set. */
  update(dt: number): void {
    const { due } = this;
    let kept = 0;
    for (const timer of this.list) {
      if (timer.dropped || timer.owner.life.destroyed) continue;
      this.list[kept++] = timer;
      if (!timer.owner.life.running || timer.order > this.lastBeforeFrame) continue;
      timer.left -= dt;
      if (timer.left <= CLOSE) due.push(timer);
    }
    this.list.length = kept;
    if (due.length === 0) return;
    due.sort((one, other) => (Math.abs(one.left - other.left) > CLOSE ? one.left - other.left : one.order - other.order));
    for (const timer of due) if (!timer.dropped && timer.owner.life.running) this.fire(timer, dt);
    due.length = 0;
  }

  private fire(timer: Timer, dt: number): void {
    timer.timesLeft -= 1;
    if (timer.timesLeft <= 0) timer.dropped = true;
    timer.left = Math.max(0, timer.left + timer.interval);
    try {
      timer.callback(dt);
    } catch (error) {
      console.error('timer failed', error);
    }
  }
}

export const timers = new Timers();
