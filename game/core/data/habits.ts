import { clock } from '../../../engine/time/clock';
import { events } from '../event/events';
import { FrameworkEvent } from '../event/framework-event';
import { BelongingsData } from './belongings';
import { today } from './day-offer';

interface FirstVideo {
  isVideo: boolean;
}

/** Sign-ins, one-time rewards and what the player has set or agreed to. */
export abstract class HabitsData extends BelongingsData {
  initSignNum(): void {
    this.settings.write('SIGN_NUM', 1);
  }
  getSignNum(): number {
    return this.settings.integer('SIGN_NUM', 1);
  }
  addSignNum(): void {
    this.settings.write('SIGN_NUM', this.getSignNum() + 1);
    this.settings.write('SIGN_DATE', today());
  }
  getIsSign(): boolean {
    return this.settings.text('SIGN_DATE') === today();
  }
  setVideoSign(): void {
    this.settings.write('SIGN_VIDEO_DATE', today());
  }
  getIsVideoSign(): boolean {
    return this.settings.text('SIGN_VIDEO_DATE') === today();
  }
  getSignRounds(): number {
    return this.settings.integer('SIGN_ROUNDS', 1);
  }
  addSignRounds(): void {
    this.settings.write('SIGN_ROUNDS', this.getSignRounds() + 1);
  }
  getAgainSign(): boolean {
    return this.settings.flag('AGAIN_SIGN');
  }
  setAgainSign(isTaken: boolean): void {
    this.settings.write('AGAIN_SIGN', isTaken);
  }

  initFirstVideo(): void {
    this.settings.write('FIRST_VIDEO', { 0: { isVideo: false }, 1: { isVideo: false }, 2: { isVideo: false } });
  }
  getFirstVideo(): Record<string, FirstVideo> {
    return this.settings.record<FirstVideo>('FIRST_VIDEO', 'object');
  }
  setFirstVideo(index: number): void {
    const videos = this.getFirstVideo();
    videos[index] = { isVideo: true };
    this.settings.write('FIRST_VIDEO', videos);
  }

  /** The reward for following the game's account was given. */
  getHasFollowTT(): boolean {
    return this.settings.flag('HAS_FOLLOW_TT');
  }
  setHasFollowTT(isGiven: boolean): void {
    this.settings.write('HAS_FOLLOW_TT', isGiven);
  }

  getNewGuideStep(): number {
    return this.settings.integer('NEW_GUIDE_STEP');
  }
  setNewGuideStep(step: number): void {
    this.settings.write('NEW_GUIDE_STEP', step);
  }
  getIsAgreement(): boolean {
    return this.settings.flag('AGREEMENT');
  }
  setIsAgreement(isAccepted: boolean): void {
    this.settings.write('AGREEMENT', isAccepted);
  }
  getVibrateSetting(): boolean {
    return this.settings.flag('VIBRATE_SWITCH', true);
  }
  setVibrateSetting(isOn: boolean): void {
    this.settings.write('VIBRATE_SWITCH', isOn);
    events.send(FrameworkEvent.VIBRATESWITCH_CHANGED, isOn);
  }
  getIsNew(): boolean {
    return this.settings.flag('CURRENT_NEW_USER');
  }
  setIsNew(isNew: boolean): void {
    this.settings.write('CURRENT_NEW_USER', isNew);
  }
  /** The player's id on the host platform. */
  getOpenid(): string {
    return this.settings.text('OPEN_ID');
  }
  setOpenid(id: string): void {
    this.settings.write('OPEN_ID', id);
  }

  /** Since when the player is idle. */
  getGuaJiTime(): number {
    return this.settings.integer('GUA_JI_TIME', clock.now());
  }
  setGuaJiTime(): void {
    this.settings.write('GUA_JI_TIME', clock.now());
  }
  /** Milliseconds, cut to the whole second. */
  getCurTime(): number {
    return Math.floor(clock.now() / 1000) * 1000;
  }
}
