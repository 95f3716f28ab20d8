import { pick } from '../../art/sounds';

/** Every button of every screen clicks with it. */
export const btnClick = pick('btnClick')[0]!;
