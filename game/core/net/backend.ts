import { Int64 } from '../../../host/backend/core/int64';
import { httpClient } from '../../../host/backend/core/http-client';
import { Log } from '../../../host/backend/core/log';
import { NetPlatformFactory } from '../../../host/backend/login/net-platform-factory';
import { Platform, type LoginRecord } from '../../../host/backend/login/platform';
import { TamselConfig } from '../../../host/backend/login/tamsel-config';
import { deployment } from '../../../host/deployment';
import { ttHost } from '../../../host/tt-host';
import { Lite } from '../lite';

type Query = readonly (readonly [string, string | number])[];

/** Until power that is used up has come back. */
const POWER_BACK = 5 * 60 * 1000;
const log = Log.getLogger('backend');

/** The player's place at the maker's backend: signs in once, and subscribes to messages. It comes only where it is needed. */
export class Backend {
  platform: Platform | null = null;
  loginData: LoginRecord | null = null;
  openId: string | null = null;
  /** Accepted before it is known who the player is. */
  private waiting: (() => void)[] = [];

  /** With the code that the host gives for its player. */
  login(code: string): void {
    const address = this.address('User/AppInfo', [...IDS, ['code', code]]);
    const fail = (): void => {
      this.waiting = [];
      log.error('AppInfoErr');
    };
    const take = (answer: unknown): void => {
      const openId = dataOf(answer)?.['openid'];
      if (typeof openId !== 'string' || !openId) {
        fail();
        return;
      }
      this.openId = openId;
      for (const subscribe of this.waiting.splice(0)) subscribe();
      this.onInitWhiteName().catch((error) => log.error('获取token失败', error));
    };
    Lite.HttpMgr.get(address, take, fail);
  }

  async init(): Promise<boolean> {
    this.loginData = await this.getLoginData();
    return this.loginData !== null;
  }

  async getLoginData(): Promise<LoginRecord | null> {
    const platform = new Platform(TamselConfig.platformUrl);
    this.platform = platform;
    platform.configure({ appId: Int64.fromNumber(TamselConfig.appId) });
    const record = await NetPlatformFactory.Create(() => this.openId).init(platform);
    if (!record) log.error('获取token失败');
    return record;
  }

  /** Some players see no videos. */
  async onInitWhiteName(): Promise<void> {
    if (!(await this.init())) return;
    const { whiteName, whiteKeyData } = Lite.config;
    const params = { userId: String(this.loginData!['userUid']), keyId: whiteName };
    const { response } = await httpClient.post(`${TamselConfig.platformUrl}/User/GetCfgData`, { responseType: 'json', params });
    if (dataOf(response)?.['keyData'] === whiteKeyData) Lite.myGame.WHITE_NAME_NO_VIDEO = true;
  }

  /** Those that the player accepts are registered. */
  onGameSubscribe(): void {
    const { subscribeTemplates } = deployment.backend;
    if (!subscribeTemplates.some(Boolean)) return;
    const expiration = Date.now() + POWER_BACK;
    const reminder: Query = [
      ['expiration', expiration],
      ['extraData', JSON.stringify({ 温馨提示: '体力值回复' })],
    ];
    const register = (answer: Readonly<Record<string, string>>): void => {
      for (const [index, id] of subscribeTemplates.entries()) {
        if (answer[id] === 'accept') this.onceKnown(() => this.subscribe(id, index === 0 ? reminder : []));
      }
    };
    ttHost?.requestSubscribeMessage({ tmplIds: subscribeTemplates, success: register, fail: () => log.error('SubscribeNotification') });
  }

  /** Null when the player has not subscribed to it. */
  onQueryGameSubcribe(openId: string, templateId: string, callback: (subscriptions: readonly unknown[] | false) => void): void {
    const address = this.address('SubscribeNotification/QuerySubscribe', [...IDS, ['openId', openId], ['tplId', templateId]]);
    const take = (answer: unknown): void => {
      const data = (answer as { data?: unknown } | null)?.data;
      const list: readonly unknown[] = Array.isArray(data) ? data : [];
      log.info(list.length > 0 ? '已查询到有订阅内容' : '未订阅该模板');
      callback(list.length > 0 && list);
    };
    Lite.HttpMgr.get(address, take, () => log.error('QuerySubscribe'));
  }

  private onceKnown(subscribe: () => void): void {
    if (this.openId === null) this.waiting.push(subscribe);
    else subscribe();
  }

  private subscribe(tplId: string, more: Query): void {
    const address = this.address('SubscribeNotification/Subscriber', [...IDS, ['openId', this.openId!], ['tplId', tplId], ...more]);
    Lite.HttpMgr.get(
      address,
      () => log.info('SubscribeNotification'),
      () => log.error('SubscribeNotification'),
    );
  }

  private address(path: string, query: Query): string {
    const values = query.map(([key, value]) => `${key}=${encodeURIComponent(value)}`);
    return `${TamselConfig.platformUrl}/${path}?${values.join('&')}`;
  }
}

const IDS: Query = [
  ['appId', TamselConfig.appId],
  ['platformAppId', TamselConfig.gameAppID],
];

function dataOf(answer: unknown): LoginRecord | null {
  const data = (answer as { data?: unknown } | null)?.data;
  return typeof data === 'object' && data ? (data as LoginRecord) : null;
}
