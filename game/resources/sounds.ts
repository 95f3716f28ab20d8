import { soundClip } from '../../engine/sound/clip';
import { ui } from '../../art/sounds/ui';

/** Every button of every screen clicks with it. */
export const btnClick = soundClip('btnClick', ui.btnClick);
