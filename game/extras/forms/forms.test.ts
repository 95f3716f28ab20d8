import { beforeEach, expect, it, vi } from 'vitest';
import { Armature, Node, ProgressBar, scenes, seedRandom, Sprite, type Component, type MakeableClass } from '../../../engine';
import { platform, VIDEO_STATUS, type VideoStatus } from '../../../host/platform';
import { AppConfig } from '../../core/app-config';
import type { gameEntry } from '../../core/game-entry';
import { publishLite } from '../../core/lite';
import { Native } from '../../core/native/native';
import { BundleMgr } from '../../core/resource/bundle-mgr';
import { mistouchBase } from '../ads/mistouch-base';
import { PromotionHost, setPromotionHost, type Banner } from '../promotion-host';
import { frames } from '../../../tests/frames';
import { boxBase } from './box-base';
import { endBase } from './end-base';
import { gameBase } from './game-base';

let coins: number;
let told: string[];
let banner: Banner | null;
let video: VideoStatus;
let keys: number;

class Host extends PromotionHost {
  override readonly gameCoin = 10;
  override showBanner(shown: Banner): void {
    banner = shown;
  }
  override hideBanner(): void {
    banner = null;
  }
  override addPrizeKey(count: number): void {
    keys += count;
  }
  override clearPrizeKey(): void {
    keys = 0;
  }
  override getPrizeKey(): number {
    return keys;
  }
}

/** A form whose parts are nodes that have whatever a part can be. */
function formOf<Form extends Component>(type: MakeableClass<Form>, parts: readonly string[], kind?: MakeableClass<Component>): Form {
  const form = new Node('form').addComponent(type);
  form.node.setSize(100, 100);
  for (const name of parts) {
    const child = new Node(name);
    form.node.addChild(child);
    Object.assign(form, { [name]: kind ? child.addComponent(kind) : child });
  }
  scenes.root.addChild(form.node);
  return form;
}

const tap = (node: Node): void => ['touchstart', 'touchend'].forEach((type) => node.events.emit(type, { stopPropagation() {} } as never));

beforeEach(() => {
  seedRandom(1);
  scenes.root.destroyChildren();
  [coins, told, banner, keys, video] = [0, [], null, 0, VIDEO_STATUS.END];
  vi.spyOn(Native, 'TrackEvent').mockReturnValue();
  vi.spyOn(BundleMgr, 'loadHomeBundle').mockImplementation((done) => done?.(true));
  vi.spyOn(BundleMgr, 'loadBoxBundle').mockReturnValue();
  vi.spyOn(platform, 'showVideo').mockImplementation((answer) => answer(video));
  const ui = {
    hideUIForm: (name: string) => told.push(`hides ${name}`),
    pushUIForm: (name: string) => told.push(`shows ${name}`),
    showToast: () => told.push('says why'),
  };
  const entity = { showEntity: () => null };
  const data = { addCoin: (count: number) => (coins += count) };
  publishLite({ config: new AppConfig(), ui, entity, data, myGame: { currentLevelId: 0 } } as unknown as gameEntry);
  setPromotionHost(new Host());
});

it('is won by quick taps, or by whoever follows the banner, and pays once', () => {
  const panels = ['btnJump', 'logo', 'btnContainer', 'winContainer', 'btnWinAgain', 'btnWinClose', 'btnWinClose2', 'hand'];
  const form = formOf(mistouchBase, panels);
  Object.assign(form, { txtReward: { text: '' }, clickProgress: new Node('').addComponent(ProgressBar) });
  // It plays nothing when the form is won.
  form.node.addComponent(Armature);
  const begin = (): void => {
    form.willShow({ callback: () => told.push('closes') });
    form.onShow();
  };
  begin();
  for (let taps = 0; taps < 6; taps++) tap(form.btnJump);
  expect([form.isWin, banner?.across]).toEqual([false, 'right']);
  frames(60);
  expect(form.mCurrentNum).toBeCloseTo(2, 0);
  banner!.clicked!(false);
  expect(form.isWin).toBe(false);
  banner!.clicked!(true);
  expect([form.isWin, form.winContainer.active, banner]).toEqual([true, true, null]);
  tap(form.btnWinClose2);
  tap(form.btnWinClose2);
  expect([coins, told]).toEqual([200, ['hides mistouchForm', 'closes']]);
});

it('tells the game how a level has ended', () => {
  const form = formOf(gameBase, ['btnPause', 'btnReplay']);
  vi.spyOn(form, 'onGameOver').mockImplementation((result) => told.push(`won: ${result?.isWin}`));
  form.willShow({ level: 4 });
  form.failGame();
  tap(form.btnReplay);
  expect(told).toEqual(['won: false', 'won: true']);
});

it('leads home with the coins of the level, three times as many after a video, however often it is tapped', () => {
  const buttons = ['winContainer', 'failContainer', 'btnWinNext', 'btnWinHome', 'btnFailNext', 'btnFailHome'];
  const form = formOf(endBase, buttons);
  for (const name of ['txtWinCoin', 'txtVideoWinCoin', 'txtFailCoin', 'txtVideoFailCoin']) {
    Object.assign(form, { [name]: { text: '' } });
  }
  form.willShow({ isWin: true, level: 3 });
  expect([form.winContainer.active, form.failContainer.active]).toEqual([true, false]);
  video = VIDEO_STATUS.NOTEND;
  tap(form.btnWinNext);
  expect([coins, told]).toEqual([0, ['says why']]);
  video = VIDEO_STATUS.END;
  tap(form.btnWinNext);
  tap(form.btnWinHome);
  expect([coins, told.at(-1)]).toEqual([30, 'shows homeForm']);
});

it('begins with three keys, and shows the way out to who wants no more', () => {
  const form = formOf(boxBase, ['boxContainer', 'noKeyContainer', 'keysContainer', 'checkContainer', 'btnReceive', 'btnClose']);
  const icons = [1, 2, 3, 4].map((name) => new Node(String(name)).addComponent(Sprite));
  const row = new Node('row');
  for (const icon of icons) row.addChild(icon.node);
  form.keysContainer.addChild(row);
  Object.assign(form, { checked: new Node('').addComponent(Sprite), unchecked: new Node('').addComponent(Sprite) });
  form.willShow({ callback: () => told.push('closes') });
  expect([keys, form.noKeyContainer.active, form.btnClose.active]).toEqual([3, false, false]);
  tap(form.unchecked.node);
  expect([form.btnReceive.active, form.btnClose.active]).toEqual([false, true]);
  tap(form.btnClose);
  expect(told).toEqual(['hides boxForm', 'closes']);
});
