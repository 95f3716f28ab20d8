import { sound, type SoundClip } from '../../../engine';
import { settings } from '../../../host/store/settings-store';
import { BaseModule } from '../base-module';
import { Lite } from '../lite';
import { Bundles, levelBundle } from '../resource/bundle-names';
import { UIForms } from '../ui/ui-forms';
import { ButtonEx } from '../widgets/button-ex';
import { Clips } from './clips';

type OnEnd = ((id: number | null) => void) | null;

/** Plays every sound of the game by clip name, and keeps the player's sound settings. */
export class AudioModule extends BaseModule {
  /** The clips of every bundle that was loaded; it outlives the module. */
  private static readonly localCache = new Clips();

  gameMusic: SoundClip | null = null;
  btnSound: SoundClip | null = null;
  menuMusic: SoundClip | null = null;
  win: SoundClip | null = null;
  fail: SoundClip | null = null;
  private mMusicId: number | undefined;
  private readonly flags = { isMute: false, isMuteMusic: false, isMuteSound: false };

  static addAudio(clip: SoundClip, bundle: string): void {
    AudioModule.localCache.add(clip, bundle);
  }

  /** On load, not at the start: the home screen opens before the first frame, and wants its music. */
  override onLoad(): void {
    Lite.audio = this;
    ButtonEx.click = () => this.playClickEffect();
    this.getSave();
  }

  get MusicId(): number | undefined {
    return this.mMusicId;
  }

  /** The id to stop it by. While muted, `onEnd` answers at once, so that nobody waits for a sound that never plays. */
  playAudio(name: string, loop = false, onEnd: OnEnd = null): number | undefined {
    if (this.isMute) {
      onEnd?.(null);
      return undefined;
    }
    const clip = this.clip(name);
    return clip && this.playSound(clip, loop, onEnd);
  }

  playSound(clip: SoundClip | null, loop = false, onEnd: OnEnd = null): number | undefined {
    return this.isMute || !clip ? undefined : sound.playEffect(clip, { loop, onEnd });
  }

  /** Things that are put away climb a scale, and so do stars; what is heard at this moment was the last of them. */
  endScale(): void {
    sound.endTurns();
  }

  stopSound(id: number | null | undefined): void {
    if (id != null) sound.stopEffect(id);
  }

  playAudioMusic(name: string, loop = true): void {
    if (this.isMute) return;
    this.stopMusic();
    this.playMusic(this.clip(name) ?? null, loop);
  }

  playMusic(clip: SoundClip | null, loop = true): number | undefined {
    if (this.isMute || !clip) return undefined;
    this.stopMusic();
    return sound.playMusic(clip, loop);
  }

  stopMusic(): void {
    sound.stopMusic();
    this.mMusicId = undefined;
  }

  pauseMusic(): void {
    console.log('----暂停背景音乐----');
    sound.pauseMusic();
  }

  resumeMusic(): void {
    console.log('----恢复背景音乐----');
    sound.resumeMusic();
  }

  playClickEffect(): void {
    this.playSound(this.btnSound);
  }

  playGameMusic(): void {
    if (!this.gameMusic) return;
    if (this.mMusicId === undefined || sound.musicState === 'stopped') this.mMusicId = this.playMusic(this.gameMusic);
    else sound.resumeMusic();
  }

  playMainMusic(): void {
    this.mMusicId = this.playMusic(this.menuMusic);
  }

  playWin(): void {
    this.playSound(this.win);
  }

  playFail(): void {
    this.playSound(this.fail);
  }

  playRespawnEffect(done?: () => void): void {
    done?.();
  }

  stopAll(): void {}

  get volumeMusic(): number {
    return sound.musicVolume;
  }
  set volumeMusic(volume: number) {
    sound.musicVolume = volume;
    settings.write('volumeMusic', volume);
  }

  get volumeSound(): number {
    return sound.effectVolume;
  }
  set volumeSound(volume: number) {
    sound.effectVolume = volume;
    settings.write('volumeSound', volume);
  }

  get isMute(): boolean {
    return this.flags.isMute;
  }
  set isMute(value: boolean) {
    this.flags.isMute = value;
    this.save();
  }

  get isMuteMusic(): boolean {
    return this.flags.isMuteMusic;
  }
  set isMuteMusic(value: boolean) {
    this.flags.isMuteMusic = value;
    this.save();
  }

  get isMuteSound(): boolean {
    return this.flags.isMuteSound;
  }
  set isMuteSound(value: boolean) {
    this.flags.isMuteSound = value;
    this.save();
  }

  save(): void {
    for (const [key, value] of Object.entries(this.flags)) settings.write(key, value);
  }

  getSave(): void {
    this.isMute = settings.flag('isMute', false);
    this.isMuteMusic = settings.flag('isMuteMusic', true);
    this.isMuteSound = settings.flag('isMuteSound', true);
    this.volumeMusic = storedVolume('volumeMusic');
    this.volumeSound = storedVolume('volumeSound');
  }

  /** Home and levels have the same music by name, each in an arrangement of its own. */
  private clip(name: string): SoundClip | undefined {
    const screen = Lite.ui?.hasUIForm(UIForms.GameForm) ? Bundles.gameform : Bundles.homeform;
    return AudioModule.localCache.find(name, [levelBundle(Lite.myGame.currentLevelId), screen]);
  }
}

/** A damaged entry must not hurt the player's ears. */
function storedVolume(key: string): number {
  const volume = settings.number(key, 1);
  return volume >= 0 && volume <= 1 ? volume : 1;
}
