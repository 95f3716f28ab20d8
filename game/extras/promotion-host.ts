/** Where a banner lies. */
export interface Banner {
  isRaised: boolean;
  across: 'center' | 'right';
  up: 'bottom';
  /** One that was loaded ahead. */
  preloaded?: number;
  clicked?(wasClicked: boolean): void;
}

/**
 * What these forms need of the host's advertising and of a player's data that this game doesn't keep. A next game, and
 * the tests, put their own here; until then nothing is shown and nothing is paid.
 */
export class PromotionHost {
  readonly isQQ: boolean = false;

  preloadBanner(index: number): number {
    return index;
  }
  showBanner(_banner: Banner): void {}
  hideBanner(): void {}
  showAppBox(_done: () => void): void {}
  hideAppBox(): void {}
  /** Flags of `AD_POSITION`. */
  showAdForm(_flags: number, _closed: () => void): void {}
  hideAdForm(): void {}
  /** The player leaves for another game. The answer stops listening. */
  onNavigate(_gone: () => void): () => void {
    return () => {};
  }
  stopRecorder(): void {}
  track(_point: string, _name: string): void {}
  remoteSettings(done: (settings: Readonly<Record<string, unknown>>) => void): void {
    done({});
  }

  /** Coins of the level just played. */
  readonly gameCoin: number = 0;
  levelRow(_id: number): { coin: number; shareCoin: number } {
    return { coin: 0, shareCoin: 0 };
  }
  getMistouchTag(): number {
    return 0;
  }
  setUserLevel(_level: number, _value: number): void {}
  addVideoSp(): void {}
  addTrying(_skin: number): void {}

  readonly prizeBoxes: readonly object[] = [];
  clearPrizeKey(): void {}
  clearPrizeBox(): void {}
  addPrizeKey(_count: number): void {}
  getPrizeKey(): number {
    return 0;
  }
  getPrizeBox(): Readonly<Record<string, unknown>> {
    return {};
  }
}

export let promotionHost = new PromotionHost();
export function setPromotionHost(host: PromotionHost): void {
  promotionHost = host;
}
