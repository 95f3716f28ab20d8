import { clock } from '../../../engine';
import type { BaseModule } from '../base-module';
import { events } from '../event/events';
import { FrameworkEvent } from '../event/framework-event';
import { Lite } from '../lite';

const SECONDS_PER_POINT = 600;
/** Falling to this many points starts a fresh wait for the next one. */
const RESTART_AT = 2;
/** Time stands still while the phone shows another app or sleeps. Slow phones stumble for less than this. */
const AWAY_SECONDS = 10;

/** Gives back a point of power every ten minutes, also for the time the game was closed or out of sight. */
export class PowerClock {
  /** Seconds until the next point. */
  recovePowerTime = SECONDS_PER_POINT;
  private lastTick = 0;

  constructor(private readonly owner: BaseModule) {}

  start(): void {
    this.recovePowerTime = Math.min(Lite.data.getPowerCTime() || SECONDS_PER_POINT, SECONDS_PER_POINT);
    this.onRecovePower();
    this.lastTick = clock.now();
    this.owner.schedule(this.onShowCountDown, 1);
  }

  onPowerChange(): void {
    if (Lite.data.getPower() === RESTART_AT) this.recovePowerTime = SECONDS_PER_POINT;
  }

  private onRecovePower(): void {
    const points = Math.floor((clock.now() - Lite.data.getPowerTime()) / 1000 / SECONDS_PER_POINT);
    Lite.data.setPowerTime();
    if (points > 0) Lite.data.addPower(points);
  }

  private readonly onShowCountDown = (): void => {
    const passed = Math.floor((clock.now() - this.lastTick) / 1000);
    const wasAway = passed >= AWAY_SECONDS;
    this.lastTick = clock.now();
    this.recovePowerTime -= wasAway ? passed : 1;
    events.send(FrameworkEvent.POWER_COUNTDOWN, Math.max(0, this.recovePowerTime));
    if (this.recovePowerTime <= 0) this.givePoints();
    if (!wasAway && this.recovePowerTime % 60 !== 0) return;
    Lite.data.setPowerTime();
    // A whole wait is kept as 0.
    Lite.data.setPowerCTime(this.recovePowerTime % SECONDS_PER_POINT);
  };

  private givePoints(): void {
    const points = Math.floor(-this.recovePowerTime / SECONDS_PER_POINT) + 1;
    this.recovePowerTime += points * SECONDS_PER_POINT;
    Lite.data.addPower(points);
  }
}
