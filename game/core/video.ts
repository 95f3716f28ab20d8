import { platform, VIDEO_MSG, VIDEO_STATUS } from '../../host/platform';
import { Lite } from './lite';

/** Plays a rewarded video. Only a view to the end earns the reward; otherwise the player is told why not. */
export function watchVideo(reward: () => void): void {
  platform.showVideo((status) => {
    if (status === VIDEO_STATUS.END) reward();
    else Lite.ui.showToast(status === VIDEO_STATUS.ERR ? VIDEO_MSG.ERR : VIDEO_MSG.NOTEND);
  });
}
