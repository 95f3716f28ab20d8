import { localStore } from '../../store/local-store';
import { Log } from '../core/log';
import type { LoginRecord, Platform } from './platform';
import { TamselConfig } from './tamsel-config';

const USER_KEY = 'curUserId';

/** Turns who the host says the player is into a login at the backend. */
export class BaseNetPlatform {
  protected readonly log = Log.getLogger('backend');

  constructor(private readonly openId: () => string | null) {}

  /** Null when nobody knows who plays, or the backend refuses whoever it is. */
  async init(platform: Platform): Promise<LoginRecord | null> {
    const userId = this.openId();
    if (!userId) return null;
    // Who plays now, whoever played here before.
    localStore.set(USER_KEY, userId);
    const { errorCode, data } = await platform.user.deviceLogin(userId, 'h5', { appId: TamselConfig.appId });
    const { code = 'Success' } = errorCode;
    if (code !== 'Success' || !data?.['userUid']) {
      this.log.error('deviceLogin Error', code);
      return null;
    }
    this.log.info('deviceLogin done');
    return data;
  }
}
