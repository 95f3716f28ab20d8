import { clock } from '../../../engine/time/clock';
import type { SettingsStore } from '../../../host/store/settings-store';
import { formatTime } from '../common/time-texts';

export function today(): string {
  return formatTime(clock.date());
}

/** False for the empty text and for a damaged entry: nothing ends with a day that never was. */
export function isDay(text: string): boolean {
  return /^\d{4}\/\d\d\/\d\d$/.test(text);
}

interface DayOfferOptions {
  /** Where the videos and the day are stored. */
  count: string;
  day: string;
  onCount: () => void;
  /** Runs when the day is found to be over. */
  onEnd: () => void;
}

/** Something that a number of rewarded videos opens for the rest of a day. Videos short of it keep counting. */
export class DayOffer {
  constructor(
    private readonly settings: SettingsStore,
    private readonly options: DayOfferOptions,
  ) {}

  get videos(): number {
    return this.settings.integer(this.options.count);
  }

  set videos(count: number) {
    this.settings.write(this.options.count, count);
    this.options.onCount();
  }

  begin(): void {
    this.settings.write(this.options.day, today());
  }

  /** Also ends a day that has passed. */
  isOn(): boolean {
    const day = this.settings.text(this.options.day);
    if (!isDay(day)) return false;
    if (day === today()) return true;
    // Before the end is told: whoever hears of it may ask again.
    this.settings.write(this.options.day, '');
    this.options.onEnd();
    return false;
  }
}
