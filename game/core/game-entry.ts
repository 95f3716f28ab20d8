import { clock, Label, scenes } from '../../engine';
import { jsonAssets } from '../../host/json-assets';
import { platform } from '../../host/platform';
import { localStore } from '../../host/store/local-store';
import { AppConfig } from './app-config';
import type { AudioModule } from './audio/audio-module';
import { BaseModule } from './base-module';
import { MoveUtil } from './common/move-util';
import { GameDataCenter } from './data/game-data-center';
import type { EntityModule } from './entity/entity-module';
import type { GameState } from './flow/game-state';
import { bringChinese } from './language/chinese-letters';
import { LanguageMgr } from './language/language-mgr';
import type { Translations } from './language/translate';
import { publishLite } from './lite';
import { Native } from './native/native';
import { showRewardedVideo } from './native/rewarded-video';
import { HttpRequest } from './net/http-request';
import { ResourceModule } from './resource/resource-module';
import type { UIModule } from './ui/ui-module';

const RETRY_SECONDS = 2;

/** The app root: everyone reaches the framework through it, as `Lite`. It outlives the scene that it starts in. */
export class gameEntry extends BaseModule {
  /** The modules below set themselves when they start. */
  myGame!: GameState;
  ui!: UIModule;
  entity!: EntityModule;
  /** Only once the scene "Main" is up. */
  audio: AudioModule | null = null;

  data!: GameDataCenter;
  readonly config = new AppConfig();
  readonly resource = new ResourceModule();
  readonly moveUtil = new MoveUtil();
  readonly HttpMgr = new HttpRequest();

  override start(): void {
    this.data = new GameDataCenter();
    publishLite(this);
    scenes.keep(this.node);
    this.noteFirstStart();
    this.startLanguage();
    platform.showVideo = showRewardedVideo;
    jsonAssets.load = (path) => this.readJson(path);
    this.load_json('config/language');
  }

  override update(dt: number): void {
    this.moveUtil.onUpdate(dt);
  }

  /** Until its table is in, every text stays as it was written: a lost connection must not decide that for the whole run. */
  load_json(path: string): void {
    this.readJson(path).then(
      (table) => (LanguageMgr.languageJSon = table as Translations),
      (error: unknown) => {
        console.warn('no translations', error);
        this.scheduleOnce(() => this.load_json(path), RETRY_SECONDS);
      },
    );
  }

  /** What opens some time after it would wait too long when the phone's clock was ahead then. */
  private noteFirstStart(): void {
    const key = '首次启动时间';
    if (!localStore.get(key) || localStore.getNumber(key) > clock.now()) localStore.set(key, String(clock.now()));
  }

  private readJson(path: string): Promise<unknown> {
    return new Promise((resolve, reject) => {
      this.resource.loadAsset(path, 'json', (error, json) => (error ? reject(error as Error) : resolve(json)));
    });
  }

  private startLanguage(): void {
    Label.translate = LanguageMgr.getStr;
    LanguageMgr.onChange(() => Label.refreshAll());
    LanguageMgr.onChange(bringChinese);
    const stored = localStore.get('language');
    if (stored) Native.onGetLanguage(stored);
    else Native.GetLanguage();
  }
}
