import { localStore } from '../../../host/store/local-store';
import { LevelCfg } from '../../sheets/level-cfg';
import { starsFor } from '../../sheets/stars';
import { Lite } from '../lite';
import { Native } from '../native/native';

/** The first wins of a player are told to the attribution service, each under its own name. */
const EVENTS_OF_FIRST_WINS = ['achieve_level', 'add_to_wishlist', 'complete_tutorial', 'create_group', 'create_role'];
const WINS = '完成游戏次数';
const markOf = (level: number): string => `完成游戏关卡${Lite.data.getUserLevel()[level]?.order}`;

/** Also where a win brings no stars. */
export const wasWon = (level: number): boolean => localStore.get(markOf(level)) === 'true';

/** The stars, the next level and the count of wins: they are the player's before the ending has played. */
export function keepWin(level: number, secondsLeft: number): void {
  Native.TrackEvent(`${Lite.data.getLevelMsg(level)}_过关`);
  const wins = localStore.getNumber(WINS) + 1;
  const event = EVENTS_OF_FIRST_WINS[wins - 1];
  if (event) Native.TenjinTrackEvent(event);
  localStore.set(WINS, String(wins));
  localStore.set(markOf(level), 'true');
  Lite.data.openNextLevel(level);
  const { countdownTime, isShowCountdownTime } = LevelCfg.get(level)!;
  if (isShowCountdownTime) Lite.data.setLevelStar(level, starsFor(secondsLeft / countdownTime));
}
