import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { TamselConfig } from '../../../host/backend/login/tamsel-config';
import { deployment } from '../../../host/deployment';
import { localStore } from '../../../host/store/local-store';
import { setTtHost, type TtHost } from '../../../host/tt-host';
import { AppConfig } from '../app-config';
import type { gameEntry } from '../game-entry';
import { Lite, publishLite } from '../lite';
import { HttpRequest } from './http-request';
import { NetMgr } from './net-mgr';

/** Its code is loaded first. */
const PATIENCE = { timeout: 30_000 };
const { backend } = deployment;
const withoutBackend = { ...backend };
const before = Lite;
let answers: Record<string, unknown>;
let asked: string[];
let accepted: Record<string, string>;
/** So many times the host won't say who plays. */
let refusals: number;

beforeEach(() => {
  Object.assign(backend, { platformUrl: 'https://backend.test', subscribeTemplates: ['t1', 't2', 't3'] });
  TamselConfig.platformUrl = backend.platformUrl;
  publishLite({ HttpMgr: new HttpRequest(), config: new AppConfig(), myGame: { WHITE_NAME_NO_VIDEO: false } } as gameEntry);
  [asked, accepted, refusals] = [[], { t1: 'accept', t2: 'reject', t3: 'accept' }, 0];
  answers = {
    'User/AppInfo': { data: { openid: 'B&b' } },
    'User/DeviceLogin': { data: { userUid: '77' } },
    'User/GetCfgData': { data: { keyData: 'true' } },
  };
  vi.stubGlobal('fetch', async (url: string, { body }: { body?: string | null } = {}) => {
    const path = url.replace('https://backend.test/', '');
    asked.push(path + (body ?? ''));
    return Response.json(answers[path.split('?')[0]!] ?? null);
  });
  setTtHost({
    login: ({ success }) => refusals-- > 0 || success?.({ code: 'c1' }),
    requestSubscribeMessage: ({ success }) => success?.(accepted),
  } as Partial<TtHost> as TtHost);
});

afterEach(() => {
  setTtHost(undefined);
  vi.unstubAllGlobals();
  vi.useRealTimers();
  Object.assign(backend, withoutBackend);
  publishLite(before);
});

const signIn = async (): Promise<NetMgr> => {
  const net = new NetMgr();
  net.login();
  await vi.waitFor(() => expect(asked.length).toBeGreaterThan(0), PATIENCE);
  await new Promise((go) => setTimeout(go, 20));
  return net;
};

it('signs in who plays now, and registers the messages that the player accepts', async () => {
  localStore.set('curUserId', 'A');
  const net = await signIn();
  await vi.waitFor(() => expect(Lite.myGame.WHITE_NAME_NO_VIDEO).toBe(true), PATIENCE);
  expect(net.loginData?.['userUid']).toBe('77');
  expect(localStore.get('curUserId')).toBe('B&b');
  expect(asked).toEqual([
    'User/AppInfo?appId=2&platformAppId=&code=c1',
    'User/DeviceLogin?appId=2{"userId":"B&b","channel":"h5","appId":2}',
    'User/GetCfgData?userId=77&keyId=NoVideo',
  ]);
  asked = [];
  net.onGameSubscribe();
  await vi.waitFor(() => expect(asked).toHaveLength(2));
  const player = 'SubscribeNotification/Subscriber?appId=2&platformAppId=&openId=B%26b&tplId=';
  const notice = encodeURIComponent('{"温馨提示":"体力值回复"}');
  const [reminder, ...others] = asked;
  expect(reminder!.replace(/\d{13}/, 'TIME')).toBe(`${player}t1&expiration=TIME&extraData=${notice}`);
  expect(others).toEqual([`${player}t3`]);
});

it('registers what the player has accepted as soon as it is known who that is', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const { 'User/AppInfo': known } = answers;
  [refusals, answers['User/AppInfo']] = [1, null];
  const net = new NetMgr();
  net.login();
  net.onGameSubscribe();
  await vi.waitFor(() => expect(asked).toHaveLength(1), PATIENCE);
  answers['User/AppInfo'] = known;
  vi.advanceTimersByTime(30_000);
  const registered = (): unknown[] => asked.flatMap((one) => /Subscriber.*tplId=(\w+)/.exec(one)?.[1] ?? []);
  await vi.waitFor(() => expect(registered()).toEqual(['t1', 't3']));
});

it.each([
  ['no app info', { 'User/AppInfo': null }],
  ['an answer of another kind', { 'User/DeviceLogin': ['x'] }],
  ['a refusal', { 'User/DeviceLogin': { errorCode: { code: 'Banned' }, data: { userUid: 5 } } }],
  ['an answer for nobody', { 'User/DeviceLogin': { errorCode: { code: 'Success' }, data: {} } }],
])('plays on without a login after %s', async (_, wrong) => {
  Object.assign(answers, wrong);
  const net = await signIn();
  expect(net.loginData).toBeNull();
  expect(Lite.myGame.WHITE_NAME_NO_VIDEO).toBe(false);
});

it.each([
  ['the subscriptions', { data: [{ id: 1 }] }, [[{ id: 1 }]]],
  ['that there are none', { data: [] }, [false]],
  ['nothing where the backend does not say', { data: null }, []],
])('tells who asks %s', async (_, answer, expected) => {
  answers['SubscribeNotification/QuerySubscribe'] = answer;
  const told: unknown[] = [];
  new NetMgr().onQueryGameSubcribe('B&b', 't1', (list) => told.push(list));
  await vi.waitFor(() => expect(asked).toEqual(['SubscribeNotification/QuerySubscribe?appId=2&platformAppId=&openId=B%26b&tplId=t1']));
  await new Promise((go) => setTimeout(go, 5));
  expect(told).toEqual(expected);
});

it('asks nobody where there is no backend', async () => {
  backend.platformUrl = '';
  const net = new NetMgr();
  net.login();
  net.onGameSubscribe();
  await new Promise((go) => setTimeout(go, 20));
  expect(asked).toEqual([]);
});
