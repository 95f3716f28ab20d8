import { Component, type Label, type Node } from '../../../engine';
import { platform } from '../../../host/platform';
import { SheetManager } from '../../sheets/sheet-manager';
import { Common } from '../common/common';
import { Lite } from '../lite';
import { NetMgr } from '../net/net-mgr';
import { BundleMgr } from '../resource/bundle-mgr';
import { Bundles } from '../resource/bundle-names';

/** The bar moves with time while the loads run, and only they can bring it to its end. */
const TIMED = [
  { seconds: 3, points: 80 },
  { seconds: 2, points: 15 },
];
const WEIGHTS = { prefabs: 5, scene: 20, home: 35, sheets: 40 };
/** The length of the bar when all has come. */
export const BAR = 550;
const RETRY_SECONDS = 2;

/** Loads what the home screen needs, shows how far it has come, and opens the scene "Main". */
export class LoadingBase extends Component {
  txtProgress!: Label;
  maskNode!: Node;
  txtVersion!: Label;
  progressBar!: Node;
  /** Shares from 0 to 1. */
  readonly real = { prefabs: 0, scene: 0, home: 0, sheets: 0 };
  openScene = false;
  loadTime = 0;

  override onLoad(): void {
    // After the framework's modules have started.
    this.scheduleOnce(() => {
      platform.login();
      this.maskNode.width = 0;
      this.loadRes();
      NetMgr.Instance.login();
    });
  }

  override update(dt: number): void {
    this.loadTime += dt;
    this.progressChange();
  }

  loadRes(): void {
    console.log('load cfg json ');
    SheetManager.loadDB('data/cfg.json', this.onSheets, () => this.tryAgain(() => this.loadRes()));
  }

  progressChange(): void {
    if (this.openScene) return;
    const shown = Math.max(this.timedPoints, this.realPoints);
    this.txtProgress.text = `${Common.numFixed(shown, 1)}%`;
    this.maskNode.width = (BAR * shown) / 100;
    if (shown >= 100) this.loadScene();
  }

  loadScene(): void {
    if (this.openScene) return;
    this.openScene = true;
    console.log('加载时间', this.loadTime);
    Lite.resource.loadScene('Main');
  }

  private readonly onSheets = (): void => {
    Lite.data.initUserLevel();
    Lite.data.isInitCatData();
    this.real.sheets = 1;
    this.loadPrefabs();
    this.loadHome();
    this.loadMain();
  };

  private loadPrefabs(): void {
    const progress = (percent: number) => (this.real.prefabs = percent / 100 || 0);
    Lite.resource.loadAssetDir('prefab/entity', 'prefab', progress, (error, prefabs) => {
      if (error) {
        this.tryAgain(() => this.loadPrefabs());
        return;
      }
      for (const prefab of prefabs ?? []) Lite.entity.addPrefab(prefab.name, prefab, true);
      this.real.prefabs = 1;
    });
  }

  /** There is no game without the home screen: a lost connection is waited out here. */
  private loadHome(): void {
    const done = () => {
      if (BundleMgr.isLoaded(Bundles.homeform)) this.real.home = 1;
      else this.tryAgain(() => this.loadHome());
    };
    BundleMgr.loadHomeBundle(done, (percent) => (this.real.home = Math.min(0.99, percent / 100)), false);
  }

  private loadMain(): void {
    const progress = (done: number, total: number) => (this.real.scene = done / total || 0);
    Lite.resource.preloadScene('Main', progress, () => (this.real.scene = 1));
  }

  private tryAgain(load: () => void): void {
    this.scheduleOnce(load, RETRY_SECONDS);
  }

  private get timedPoints(): number {
    let left = this.loadTime;
    let points = 0;
    for (const stage of TIMED) {
      points += (Math.min(left, stage.seconds) / stage.seconds) * stage.points;
      left = Math.max(0, left - stage.seconds);
    }
    return points;
  }

  private get realPoints(): number {
    const { prefabs, scene, home, sheets } = this.real;
    return prefabs * WEIGHTS.prefabs + scene * WEIGHTS.scene + home * WEIGHTS.home + sheets * WEIGHTS.sheets;
  }
}
