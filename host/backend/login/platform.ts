import { httpClient, type HttpAnswer } from '../core/http-client';
import { Exception } from '../core/exception';

/** What the backend gives who has signed in. The game reads the player's id in it; the rest renews it. */
export type LoginRecord = Readonly<Record<string, unknown>>;

export interface ServiceAnswer {
  errorCode: { code?: unknown };
  data: LoginRecord | null;
}

const RENEWAL = 60 * 60 * 1000;

const isRecord = (value: unknown): value is LoginRecord => typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Signs players in at the backend. "User/DeviceLogin" and "User/RenewLogin", and that both take JSON sent as plain text, are
 * our own assumption: compare them with the real server before its address is entered.
 */
class User {
  private renewing: ReturnType<typeof setInterval> | undefined;

  constructor(private readonly platform: Platform) {}

  async deviceLogin(userId: string, channel: string, { appId }: { appId: number }): Promise<ServiceAnswer> {
    return this.ask('User/DeviceLogin', { userId, channel, appId });
  }

  accessLoginService(servicePath: string, parameters: Readonly<Record<string, unknown>>): Promise<ServiceAnswer> {
    return this.ask(servicePath, parameters);
  }

  /** A login ends after a while: it is asked for anew before that. */
  autoRenewLoginData(record: LoginRecord): void {
    clearInterval(this.renewing);
    const renew = (): void =>
      void this.ask('User/RenewLogin', record).then(
        ({ data }) => Object.assign(record, data),
        () => {},
      );
    this.renewing = setInterval(renew, RENEWAL);
  }

  private async ask(path: string, parameters: Readonly<Record<string, unknown>>): Promise<ServiceAnswer> {
    const { url, appId } = this.platform;
    const body = JSON.stringify(parameters);
    const answer: HttpAnswer = await httpClient.post(`${url}/${path}`, { responseType: 'json', body, params: { appId: String(appId) } });
    if (answer.status !== 200) throw new Exception(`status=${answer.status},message=${answer.statusText}`);
    const { errorCode, data } = isRecord(answer.response) ? answer.response : {};
    return { errorCode: isRecord(errorCode) ? errorCode : {}, data: isRecord(data) ? data : null };
  }
}

/** The backend at one address. */
export class Platform {
  readonly user = new User(this);
  appId = 0n;

  constructor(readonly url: string) {}

  configure({ appId }: { appId: bigint }): void {
    this.appId = appId;
  }
}
