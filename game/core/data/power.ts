import { clock } from '../../../engine/time/clock';
import { events } from '../event/events';
import { FrameworkEvent } from '../event/framework-event';
import { DayOffer } from './day-offer';
import { PlayerData } from './player-data';

/** The tile-matching level costs no power. */
const FREE_LEVEL = 96;
/** What a player begins with, and has again when the stored value is beyond reading. */
export const FIRST_POWER = 8;
/** Rewards fill up to here, regeneration only to `maxPower`. */
const MOST_POWER = 999;

/** Power, which every level costs, and the day on which it does not run out. */
export abstract class PowerData extends PlayerData {
  readonly maxPower = 3;

  private readonly infinitePower = new DayOffer(this.settings, {
    count: 'InfinitePowerVideoNum',
    day: 'InfinitePowerVideoTime',
    onCount: () => events.send(FrameworkEvent.InfinitePowerVideoNumChange),
    onEnd: () => this.initInfinitePowerVideoNum(),
  });

  getPower(): number {
    return Math.min(Math.max(0, this.settings.integer('POWER', FIRST_POWER)), MOST_POWER);
  }

  setPower(power: number): void {
    this.settings.write('POWER', power);
    events.send(FrameworkEvent.POWER_CHANGE, power);
  }

  /** Never refuses: whoever spends looks first. */
  subPower(points: number): void {
    if (this.flow.currentLevelId !== FREE_LEVEL) this.setPower(this.getPower() - points);
  }

  /** Regeneration, or with `overflow` a reward. Regeneration brings a higher power down to `maxPower`. */
  addPower(points: number, overflow = false): void {
    if (!overflow && this.getInfinitePowerVideoTime()) return;
    this.setPower(Math.min(this.getPower() + points, overflow ? MOST_POWER : this.maxPower));
  }

  /** When the regeneration was last written down, and how many seconds the next point took then. */
  getPowerTime(): number {
    return this.settings.integer('POWER_TIME', clock.now());
  }
  setPowerTime(): void {
    this.settings.write('POWER_TIME', clock.now());
  }
  getPowerCTime(): number {
    return this.settings.integer('POWER_C_TIME');
  }
  setPowerCTime(seconds: number): void {
    this.settings.write('POWER_C_TIME', seconds);
  }

  getInfinitePowerVideoNum(): number {
    return this.infinitePower.videos;
  }
  addInfinitePowerVideoNum(): void {
    this.infinitePower.videos += 1;
  }
  initInfinitePowerVideoNum(): void {
    this.infinitePower.videos = 0;
    if (this.getPower() > this.maxPower) this.setPower(this.maxPower);
  }
  /** Whether today is a day of infinite power. */
  getInfinitePowerVideoTime(): boolean {
    return this.infinitePower.isOn();
  }
  setInfinitePowerVideoTime(): void {
    this.infinitePower.begin();
  }
}
