import { pageState } from './back-button';
import { deployment } from './deployment';
import { ttHost } from './tt-host';

export const VIDEO_STATUS = { END: 'end', ERR: 'error', NOTEND: 'notFinished' } as const;
export type VideoStatus = (typeof VIDEO_STATUS)[keyof typeof VIDEO_STATUS];

/** What the player reads when a rewarded video gives no reward. */
export const VIDEO_MSG = { ERR: '视频加载失败，请稍后再试！', NOTEND: '看完视频才能获得奖励哦！' } as const;

const SHORT_VIBRATION_MS = 15;

/** The machine that the game runs on, as far as it differs from one host to the next. */
class Platform {
  isVideoPlaying = false;
  private readonly shown: (() => void)[] = [];

  get name(): 'web' | 'tt' {
    return ttHost ? 'tt' : 'web';
  }

  /** Nothing waits for it; a host without a login has nothing to do. */
  login(): void {
    ttHost?.login({});
  }

  /** A chance to load a rewarded video ahead. */
  prepareVideo(): void {}

  /** Asks for a rewarded video. The game puts its own call here; without one, every video counts as watched. */
  showVideo: (answer: (status: VideoStatus) => void) => void = (answer) => answer(VIDEO_STATUS.END);

  /** Whoever plays a video tells its end here. */
  videoEnded(): void {
    this.isVideoPlaying = false;
    // The host may have shown the game again while its video still counted as playing: what passed that over, such as
    // the music, gets a second chance.
    if (globalThis.document?.visibilityState !== 'hidden') for (const callback of this.shown) callback();
  }

  vibrateShort(): void {
    if (ttHost) ttHost.vibrateShort({});
    else globalThis.navigator?.vibrate?.(SHORT_VIBRATION_MS);
  }

  onHide(callback: () => void): void {
    if (ttHost) ttHost.onHide(callback);
    else onVisibility('hidden', callback);
  }

  onShow(callback: () => void): void {
    this.shown.push(callback);
    if (ttHost) ttHost.onShow(callback);
    else onVisibility('visible', callback);
  }

  /** Loads the game anew, as the server has it now: once for each reason. What is missing then too is missing on the server. */
  restart(reason: string): void {
    const { restartedFor = [], ...state } = pageState();
    if (restartedFor.includes(reason)) return;
    globalThis.history?.replaceState({ ...state, restartedFor: [...restartedFor, reason] }, '');
    globalThis.location?.reload();
  }

  /** The address of a file of switches for this build; null while no host serves one. */
  remoteConfigUrl(file: string): string | null {
    const { configHost, ttVersion } = deployment;
    return configHost.startsWith('https://') ? `${configHost}/kvto_config/${ttVersion}/${file}` : null;
  }
}

function onVisibility(state: DocumentVisibilityState, callback: () => void): void {
  const page = globalThis.document;
  page?.addEventListener('visibilitychange', () => {
    if (page.visibilityState === state) callback();
  });
}

export const platform = new Platform();
