import type { BaseModule } from '../base-module';
import { Lite } from '../lite';

/** Runs down the time of the cat tools in use, one after the other. */
export class CatToolClock {
  private running: number | null = null;

  constructor(private readonly owner: BaseModule) {}

  /** Goes on with the first tool that has time left. */
  next(): void {
    const times = Lite.data.getCatToolsTime();
    const ids = Object.keys(times).map(Number).sort((one, other) => one - other);
    this.running = ids.find((id) => times[id]! > 0) ?? null;
    if (this.running !== null) this.owner.schedule(this.tick, 1);
  }

  private readonly tick = (): void => {
    if (this.running !== null && (Lite.data.getCatToolsTimeById(this.running) ?? 0) > 0) {
      Lite.data.subCatToolsTime(this.running);
      return;
    }
    this.owner.unschedule(this.tick);
    this.next();
  };
}
