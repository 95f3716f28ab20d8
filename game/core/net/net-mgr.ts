import { ttHost } from '../../../host/tt-host';

/** What the maker's backend knows of the player. */
export interface LoginData {
  userUid: number;
}

/** The client of the maker's backend, which serves players on the tt host only. */
export class NetMgr {
  private static instance: NetMgr | null = null;
  /** Empty until the login has completed. */
  loginData: LoginData | null = null;
  private loginCode = '';

  static get Instance(): NetMgr {
    return (NetMgr.instance ??= new NetMgr());
  }

  /** Nobody waits for it. */
  login(): void {
    ttHost?.login({
      success: ({ code }) => (this.loginCode = code),
      fail: (error) => console.warn('[backend] no login code', error.errMsg),
    });
  }

  /** Asks the player to subscribe to the game's messages, once logged in. */
  onGameSubscribe(): void {
    if (!this.loginCode) return;
    ttHost?.requestSubscribeMessage({ tmplIds: [], fail: (error) => console.warn('[backend] not subscribed', error.errMsg) });
  }
}
