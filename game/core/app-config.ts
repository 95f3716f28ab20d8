import { BaseModule } from './base-module';
import { Common } from './common/common';

/** Values that other parts of the app may leave for each other. */
export class AppConfig extends BaseModule {
  readonly whiteName = 'NoVideo';
  readonly whiteKeyData = 'true';
  site01: unknown[] = [];
  site02: unknown[] = [];
  site03: unknown[] = [];
  site04: unknown[] = [];

  addConfig(record: Record<string, unknown>): void {
    Object.assign(this, record);
  }

  getKey<T>(key: string, fallback: T): T {
    const value = (this as unknown as Record<string, unknown>)[key];
    return Common.isEmpty(value) ? fallback : (value as T);
  }

  track(): void {}
}
