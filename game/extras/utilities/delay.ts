import { scenes, wait, call } from '../../../engine';

const after = (seconds: number): Promise<void> => new Promise((done) => scenes.canvas!.run(wait(seconds), call(done)));

/** Waits that go by the game's time. */
export class Delay {
  /** True when the time has passed; without any, nothing at once. */
  static async delay(seconds: number): Promise<true | undefined> {
    if (seconds === 0) return undefined;
    await after(seconds);
    return true;
  }

  static async delayTo<Value>(seconds: number, value: Value): Promise<Value> {
    await after(seconds);
    return value;
  }

  static readonly delay1 = Delay.delay;

  static clearAll(): void {}
}
