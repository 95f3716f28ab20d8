import type { SettingsStore } from '../../../host/store/settings-store';
import { generateUUID } from '../common/values';
import { HabitsData } from './habits';
import { FIRST_POWER } from './power';

/** The player's data, and the only one who writes it. */
export class GameDataCenter extends HabitsData {
  constructor(settings?: SettingsStore) {
    super(settings);
    this.initNewData();
  }

  /** Any text that was ever written here tells that the data exists. */
  getToken(): string {
    return this.settings.text('token');
  }
  setToken(token: string): void {
    this.settings.write('token', token);
  }

  /** What a player begins with. */
  initNewData(): void {
    if (this.getToken() !== '') return;
    this.settings.write('COIN', 500);
    this.settings.write('USER_SKIN', { 10001: { coinNum: 1000 } });
    this.settings.write('POWER', FIRST_POWER);
    this.settings.write('PET_CARRY', { 1: { petSkinId: 0 } });
    this.setToken(generateUUID());
    this.setGuaJiTime();
    this.initSignNum();
    this.initFirstVideo();
    this.settings.write('LOCK_NEW_VIP', true);
  }
}
