import { ttHost } from '../../../host/tt-host';
import { Lite } from '../lite';
import type { GameState } from './game-state';

const FOLLOW_REWARD = 3;

/** Following the game's account, favourites and the desktop shortcut: only the tt host has them. */
export class TtAccount {
  constructor(private readonly flow: GameState) {}

  follow(): void {
    if (!ttHost || !this.flow.isOpenTTWwitch || this.flow.isHasFollowTT) return;
    ttHost.openAwemeUserProfile({
      success: () => {
        this.flow.isHasFollowTT = true;
        if (Lite.data.getHasFollowTT()) return;
        Lite.data.addPower(FOLLOW_REWARD, true);
        Lite.data.setHasFollowTT(true);
      },
    });
  }

  favourite(answer: (isFavorited: boolean) => void): void {
    ttHost?.showFavoriteGuide({
      type: 'customize',
      success: ({ isFavorited }) => answer(isFavorited),
      fail: () => console.log('自定义弹窗展示失败'),
    });
  }

  addShortcut(): void {
    ttHost?.addShortcut({
      success: () => Lite.ui.showToast('添加桌面成功'),
      fail: () => Lite.ui.showToast('添加桌面失败'),
    });
  }
}
