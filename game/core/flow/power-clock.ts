import { clock } from '../../../engine';
import type { BaseModule } from '../base-module';
import { events } from '../event/events';
import { FrameworkEvent } from '../event/framework-event';
import { Lite } from '../lite';

const SECONDS_PER_POINT = 600;
/** Falling to this many points starts a fresh wait for the next one. */
const RESTART_AT = 2;

/** Gives back a point of power every ten minutes, also for the time the game was closed. */
export class PowerClock {
  /** Seconds until the next point. */
  recovePowerTime = SECONDS_PER_POINT;

  constructor(private readonly owner: BaseModule) {}

  start(): void {
    this.recovePowerTime = Lite.data.getPowerCTime() || SECONDS_PER_POINT;
    this.onRecovePower();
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
    this.recovePowerTime -= 1;
    events.send(FrameworkEvent.POWER_COUNTDOWN, this.recovePowerTime);
    if (this.recovePowerTime % 60 === 0) {
      Lite.data.setPowerTime();
      Lite.data.setPowerCTime(this.recovePowerTime);
    }
    if (this.recovePowerTime > 0) return;
    Lite.data.addPower(1);
    this.recovePowerTime = SECONDS_PER_POINT;
  };
}
