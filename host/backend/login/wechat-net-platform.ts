import { BaseNetPlatform } from './net-platform';
import type { LoginRecord, Platform } from './platform';

interface LoginCode {
  code: string;
}
interface WechatHost {
  login(request: { success(answer: LoginCode): void; fail(error?: { errMsg?: string }): void }): void;
}

const RETRY = 1000;

/** Signs in with the code that the WeChat host gives. */
export class WechatNetPlatform extends BaseNetPlatform {
  constructor(private readonly host: WechatHost = (globalThis as unknown as { wx: WechatHost }).wx) {
    super(() => null);
  }

  override async init(platform: Platform): Promise<LoginRecord | null> {
    const { code } = await this.onPlatformLogin();
    this.log.info('onPlatformLogin done');
    const { errorCode, data } = await platform.user.accessLoginService('WeChat/JSVerifyLogin', { appId: 1, wechatCode: code });
    this.log.info('JSVerifyLogin done');
    if (errorCode.code !== 'Success' || !data) {
      this.log.error('JSVerifyLogin Error');
      return null;
    }
    platform.user.autoRenewLoginData(data);
    return data;
  }

  /** Asks until the host answers. */
  onPlatformLogin(callback?: (answer: LoginCode) => void): Promise<LoginCode> {
    return new Promise((done) => {
      const ask = (): void =>
        this.host.login({
          success: (answer) => {
            callback?.(answer);
            done(answer);
          },
          fail: (error) => {
            this.log.error('获取code失败:', error?.errMsg);
            setTimeout(ask, RETRY);
          },
        });
      ask();
    });
  }
}
