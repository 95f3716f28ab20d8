import { events } from '../event/events';
import { FrameworkEvent } from '../event/framework-event';
import { CatHouseData } from './cat-house';

const FIRST_SKIN = 10001;

export interface Skin {
  coinNum?: number;
  videoNum?: number;
}

/** Coins, diamonds and skins. */
export abstract class BelongingsData extends CatHouseData {
  getCoin(): number {
    return this.settings.integer('COIN');
  }
  setCoin(coins: number): void {
    this.settings.write('COIN', coins);
    events.send(FrameworkEvent.COIN_CHANGED, coins);
  }
  addCoin(coins: number): void {
    this.setCoin(this.getCoin() + coins);
  }
  subCoin(coins: number): void {
    this.setCoin(this.getCoin() - coins);
  }
  saveCoin(): void {
    this.settings.write('COIN', this.getCoin());
  }

  getDiamond(): number {
    return this.settings.integer('DIAMOND');
  }
  addDiamond(diamonds: number): void {
    events.send(FrameworkEvent.DIAMOND_CHANGED, this.settings.add('DIAMOND', diamonds));
  }

  getCurrentSkinId(): number {
    return this.settings.integer('CURRENT_SKIN', FIRST_SKIN);
  }
  setCurrentSkinId(id: number): number {
    this.settings.write('CURRENT_SKIN', id);
    events.send(FrameworkEvent.SKIN_CHANGE, id);
    return id;
  }
  getUserSkin(): Record<string, Skin> {
    return this.settings.record<Skin>('USER_SKIN', 'object');
  }
  getUserSkinById(id: number): Skin | undefined {
    return this.getUserSkin()[id];
  }
  addUserSkinVideo(id: number): Record<string, Skin> {
    const skins = this.getUserSkin();
    skins[id] = { ...skins[id], videoNum: (skins[id]?.videoNum ?? 0) + 1 };
    events.send(FrameworkEvent.SKIN_UNLOCK, id);
    this.settings.write('USER_SKIN', skins);
    return skins;
  }
  addUserSkinCoin(): void {}
}
