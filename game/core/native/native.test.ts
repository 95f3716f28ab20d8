import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { advance } from '../../../engine/frame';
import { platform } from '../../../host/platform';
import { localStore } from '../../../host/store/local-store';
import { LanguageMgr } from '../language/language-mgr';
import { Native } from './native';
import { showRewardedVideo } from './rewarded-video';

const calls: string[][] = [];

function enterPhoneApp(): void {
  vi.stubGlobal('phoneApp', { callStaticMethod: (...call: string[]) => calls.push(call) });
}

beforeEach(() => {
  calls.length = 0;
  for (const method of ['log', 'warn'] as const) vi.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => vi.unstubAllGlobals());

it('names the operation and its arguments to the phone app', () => {
  enterPhoneApp();
  Native.HideIconAd();
  Native.ShowIconAd(0.05, 0.8, 'game');
  expect(calls).toEqual([
    ['obrisk/JSBridge', 'HideIconAd', '()V'],
    ['obrisk/JSBridge', 'ShowIconAd', '(Ljava/lang/String;)V', '{"rx":0.05,"ry":0.8,"slot":"game"}'],
  ]);
});

it('goes on without a phone app as if everything had worked', () => {
  const heard: unknown[] = [];
  Native.PlayVideo((valid) => heard.push(valid));
  Native.reviewApp((isDone) => heard.push(isDone));
  Native.getConfig((config) => heard.push(config));
  advance(0);
  expect(heard).toEqual([true, true, expect.not.objectContaining({ closetishi: expect.anything() })]);
  expect(platform.isVideoPlaying).toBe(false);
});

it('rewards a video once, a moment after the app has closed it', () => {
  enterPhoneApp();
  const done = vi.fn();
  const goOn = vi.fn();
  platform.onShow(goOn);
  Native.onVideoClose(true);
  Native.PlayVideo(done);
  expect(platform.isVideoPlaying).toBe(true);
  Native.onVideoClose('1');
  Native.onVideoClose(true);
  expect(done).not.toHaveBeenCalled();
  // The music, for one, has waited for that.
  expect(goOn).toHaveBeenCalledOnce();
  advance(0.1);
  expect(done).toHaveBeenCalledOnce();

  Native.PlayVideo(done);
  Native.onVideoClose(false);
  advance(0.1);
  expect(done).toHaveBeenCalledOnce();
});

it('tells the attribution service of the first five videos', () => {
  localStore.set('看视频次数', 'damaged');
  const track = vi.spyOn(Native, 'TenjinTrackEvent');
  for (let video = 1; video <= 6; video++) showRewardedVideo(() => {});
  expect(track.mock.calls.flat()).toEqual(['generate_lead', 'in_app_ad_click', 'in_app_ad_impr', 'join_group', 'launch_app']);
  expect(localStore.get('看视频次数')).toBe('6');
});

it('takes the language of the device only when asked, and never over the choice of the player', () => {
  enterPhoneApp();
  const answer = (code: string) => {
    Native.onGetLanguage(code);
    return LanguageMgr.languageType;
  };
  expect(answer('zh')).toBe('en');
  Native.GetLanguage();
  expect(answer('zh')).toBe('ft');
  Native.GetLanguage();
  localStore.set('language', 'en');
  expect(answer('en')).toBe('en');
  expect(answer('zh')).toBe('en');
});
