import { VIDEO_STATUS, type VideoStatus } from '../../../host/platform';
import { localStore } from '../../../host/store/local-store';
import { Native } from './native';

const WATCHED = '看视频次数';

/** The first videos of a player are told to the attribution service, each under its own name. */
const eventsOfFirstVideos = ['generate_lead', 'in_app_ad_click', 'in_app_ad_impr', 'join_group', 'launch_app'];

/** Every rewarded video of the game. A view that was broken off gets no answer. */
export function showRewardedVideo(answer: (status: VideoStatus) => void): void {
  Native.PlayVideo(() => {
    answer(VIDEO_STATUS.END);
    const watched = localStore.getNumber(WATCHED) + 1;
    const event = eventsOfFirstVideos[watched - 1];
    if (event) Native.TenjinTrackEvent(event);
    localStore.set(WATCHED, String(watched));
  });
}
