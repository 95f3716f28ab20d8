import type { BaseModule } from '../base-module';
import { Lite } from '../lite';

/** Runs down the time of the cat tools in use, one after the other. */
export class CatToolClock {
  private mUseCatToolsTimeId: number | null = null;

  constructor(private readonly owner: BaseModule) {}

  /** Goes on with the first tool that has time left. */
  onUseCatTools(): void {
    const times = Lite.data.getCatToolsTime();
    const ids = Object.keys(times)
      .map(Number)
      .sort((one, other) => one - other);
    this.mUseCatToolsTimeId = ids.find((id) => times[id]! > 0) ?? null;
    if (this.mUseCatToolsTimeId !== null) this.owner.schedule(this.useCatToolsTime, 1);
  }

  private readonly useCatToolsTime = (): void => {
    if (this.mUseCatToolsTimeId !== null && (Lite.data.getCatToolsTimeById(this.mUseCatToolsTimeId) ?? 0) > 0) {
      Lite.data.subCatToolsTime(this.mUseCatToolsTimeId);
      return;
    }
    this.owner.unschedule(this.useCatToolsTime);
    this.onUseCatTools();
  };
}
