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
/** Milliseconds until the next try to sign in who has accepted messages. */
const RETRY = 30_000;
const log = Log.getLogger('backend');

/** The player's place at the maker's backend: signs in once, and subscribes to messages. It comes only where it is needed. */
export class Backend {
  platform: Platform | null = null;
  loginData: LoginRecord | null = null;
  openId: string | null = null;
  /** Messages that the player has accepted, and that the backend doesn't know of yet. */
  private accepted: Query[] = [];
  private again: ReturnType<typeof setTimeout> | undefined;

  /** The host gives a code for its player, and the backend knows whose that is. */
  login(): void {
    ttHost?.login({
      success: ({ code }) => {
        log.info('登录成功');
        const take = (answer: unknown): void => this.know(dataOf(answer)?.['openid']);
        Lite.HttpMgr.get(this.address('User/AppInfo', [...IDS, ['code', code]]), take, () => log.error('AppInfoErr'));
      },
    });
  }

  async init(): Promise<boolean> {
    log.info('网络管理器 初始化');
    this.loginData = await this.getLoginData();
    return this.loginData !== null;
  }

  async getLoginData(): Promise<LoginRecord | null> {
    const platform = new Platform(TamselConfig.platformUrl);
    this.platform = platform;
    log.info('获取token');
    platform.configure({ appId: Int64.fromNumber(TamselConfig.appId) });
    const record = await NetPlatformFactory.Create(() => this.openId).init(platform);
    if (record) log.info('loginData');
    else log.error('获取token失败');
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

  /** The host's templates that the player has accepted. */
  subscribe(templates: readonly string[], askedAt: number): void {
    const [reminder] = deployment.backend.subscribeTemplates;
    const untilPowerIsBack: Query = [
      ['expiration', askedAt + POWER_BACK],
      ['extraData', JSON.stringify({ 温馨提示: '体力值回复' })],
    ];
    for (const id of templates) this.accepted.push([['tplId', id], ...(id === reminder ? untilPowerIsBack : [])]);
    this.register();
  }

  /** False when the player has not subscribed to it. Whoever asks hears nothing where the backend doesn't say. */
  onQueryGameSubcribe(openId: string, templateId: string, callback: (subscriptions: readonly unknown[] | false) => void): void {
    const address = this.address('SubscribeNotification/QuerySubscribe', [...IDS, ['openId', openId], ['tplId', templateId]]);
    const fail = (): void => log.error('QuerySubscribe');
    const take = (answer: unknown): void => {
      const list = dataOf(answer);
      if (!Array.isArray(list)) return fail();
      log.info(list.length > 0 ? '已查询到有订阅内容' : '未订阅该模板');
      callback(list.length > 0 && list);
    };
    Lite.HttpMgr.get(address, take, fail);
  }

  /** A login may have been asked for twice: the first answer counts. */
  private know(openId: unknown): void {
    if (this.openId !== null) return;
    if (typeof openId !== 'string' || !openId) {
      log.error('AppInfoErr');
      return;
    }
    log.info('AppInfo');
    this.openId = openId;
    this.register();
    this.onInitWhiteName().catch((error) => log.error('获取token失败', error));
  }

  /** Whoever isn't known yet signs in anew until then: the host, the network or the backend may come back. */
  private readonly register = (): void => {
    const { openId } = this;
    clearTimeout(this.again);
    if (this.accepted.length === 0) return;
    if (openId === null) {
      this.login();
      this.again = setTimeout(this.register, RETRY);
      return;
    }
    for (const message of this.accepted.splice(0))
      Lite.HttpMgr.get(
        this.address('SubscribeNotification/Subscriber', [...IDS, ['openId', openId], ...message]),
        () => log.info('SubscribeNotification'),
        () => log.error('SubscribeNotification'),
      );
  };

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
