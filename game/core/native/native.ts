import { later } from '../../../engine/time/later';
import { phoneApp } from '../../../host/phone-app';
import { platform } from '../../../host/platform';
import { localStore } from '../../../host/store/local-store';
import { LanguageMgr } from '../language/language-mgr';
import { languageOf } from '../language/languages';

type Handler = ((isDone?: true) => void) | null;
export type AppConfig = Record<string, unknown>;

/** Seconds that pass before the game hears of an answer. */
const DELAY = { video: 0.1, review: 0.2, config: 0 };

/** What the game reads when there is no phone app to ask. */
const configWithoutApp: AppConfig = { xiaofeigun_close: 1, daodan_close: 0, shousu_close: 1, tili_number: 5, tili_close: 0 };

/**
 * The game's only door to the phone app, which answers by calling the `on…` operations by name. An answer that nobody
 * waits for is dropped, and none runs game code inside the app's own call.
 */
export class Native {
  static readonly classPath = 'obrisk/JSBridge';
  static readonly signType = { int: 'I', float: 'F', boolean: 'Z', string: 'Ljava/lang/String;' } as const;

  static completedVideoHandler: Handler = null;
  static interuptVideoHandler: Handler = null;
  static errorVideoHandler: Handler = null;
  static interstitialShowFunc: Handler = null;
  static interstitialCloseFunc: Handler = null;
  static reviewCompleteHandler: Handler = null;
  static getConfigCompleteHandler: ((config: AppConfig) => void) | null = null;
  private static isLanguageAsked = false;

  static ShowBanner(): void {
    Native.call('ShowBanner');
  }
  static HideBanner(): void {
    Native.call('HideBanner');
  }
  static ShowInsertAd(): void {
    Native.call('ShowInsertAd');
  }
  static ShowInsertAdByInterval(): void {
    Native.call('ShowInsertAdByInterval');
  }
  static ShowInsertAdByGameTime(): void {
    Native.call('ShowInsertAdByGameTime');
  }
  /** `rx` and `ry` are shares of the screen, from its lower left corner. */
  static ShowIconAd(rx: number, ry: number, slot: 'home' | 'level' | 'game'): void {
    Native.call('ShowIconAd', JSON.stringify({ rx, ry, slot }));
  }
  static HideIconAd(): void {
    Native.call('HideIconAd');
  }
  static setInterstitialShowCallBack(callback: Handler): void {
    Native.interstitialShowFunc = callback;
  }
  static setInterstitialCloseCallBack(callback: Handler): void {
    Native.interstitialCloseFunc = callback;
  }

  static onShowBanner(): void {
    console.log('[ob] onShowBanner');
  }
  static onHideBanner(): void {
    console.log('[ob] onHideBanner');
  }
  static onInterstitialShow(): void {
    console.error('插屏展示');
    Native.interstitialShowFunc?.();
  }
  static onInterstitialClose(): void {
    console.error('插屏关闭');
    Native.interstitialCloseFunc?.();
  }

  /** Without a phone app, the video counts as watched at once. */
  static PlayVideo(onCompleted: Handler, onInterrupted: Handler = null, onError: Handler = null): void {
    Native.completedVideoHandler = onCompleted;
    Native.interuptVideoHandler = onInterrupted;
    Native.errorVideoHandler = onError;
    platform.isVideoPlaying = true;
    if (Native.call('PlayVideo')) return;
    platform.isVideoPlaying = false;
    Native.forgetVideo();
    onCompleted?.(true);
  }

  /** `valid` is true, 1 or "1" when the video was watched to its end. */
  static onVideoClose(valid: unknown): void {
    console.log('[ob] onVideoClose', valid);
    if (!platform.isVideoPlaying) return;
    const handler = Number(valid) === 1 ? Native.completedVideoHandler : Native.errorVideoHandler;
    Native.forgetVideo();
    platform.videoEnded();
    later(DELAY.video, () => handler?.());
  }

  private static forgetVideo(): void {
    Native.completedVideoHandler = null;
    Native.interuptVideoHandler = null;
    Native.errorVideoHandler = null;
  }

  static TrackEvent(name: string): void {
    Native.call('TrackEvent', name);
  }
  static TenjinTrackEvent(name: string): void {
    Native.call('TenjinTrackEvent', name);
  }

  static GetLanguage(): void {
    Native.isLanguageAsked = true;
    if (!Native.call('GetLanguage')) Native.onGetLanguage('en');
  }

  /** Also takes the player's stored choice, over which no answer of the app counts. */
  static onGetLanguage(code: unknown): void {
    console.log('[ob] onGetLanguage', code);
    const chosen = localStore.get('language');
    if (chosen ? code !== chosen : !Native.isLanguageAsked) return;
    Native.isLanguageAsked = false;
    LanguageMgr.init(languageOf(code));
  }

  static reviewApp(onDone: Handler): void {
    Native.reviewCompleteHandler = onDone;
    if (Native.call('ReviewApp')) return;
    Native.reviewCompleteHandler = null;
    onDone?.(true);
  }

  static onReviewSuccess(): void {
    console.log('[ob] onReviewSuccess');
    const handler = Native.reviewCompleteHandler;
    Native.reviewCompleteHandler = null;
    if (handler) later(DELAY.review, () => handler());
  }

  static getConfig(onConfig: (config: AppConfig) => void): void {
    Native.getConfigCompleteHandler = onConfig;
    if (!Native.call('getConfig')) Native.onGetConfig(configWithoutApp);
  }

  static onGetConfig(config: AppConfig | null): void {
    console.log('[ob] onGetConfig', config);
    const handler = Native.getConfigCompleteHandler;
    Native.getConfigCompleteHandler = null;
    if (handler) later(DELAY.config, () => handler(config ?? {}));
  }

  /** A browser has no phone app, and whoever looks at its console should know why nothing happens. */
  static log(method: string, error: unknown): void {
    if (platform.name === 'web') console.warn(`[ob] ${method}`, String(error));
  }

  /** False when there is no phone app to hear it. */
  private static call(method: string, text?: string): boolean {
    console.log(...(method.endsWith('TrackEvent') ? [`${method}:`, text] : [`[ob] ${method}`]));
    try {
      if (text === undefined) phoneApp.callStaticMethod(Native.classPath, method, '()V');
      else phoneApp.callStaticMethod(Native.classPath, method, `(${Native.signType.string})V`, text);
      return true;
    } catch (error) {
      Native.log(method, error);
      return false;
    }
  }
}

(globalThis as { ob?: object }).ob = { Native };
