import { platform } from '../../../host/platform';
import { Lite } from '../lite';
import { UIForms } from '../ui/ui-forms';

/**
 * Starts the page anew when something can come in no other way. All that the player has won is stored, but a level in play
 * would be lost: that one is played to its end first.
 */
export function renewPage(reason: string): void {
  const isInLevel = Lite.ui?.hasUIForm(UIForms.GameForm) && Lite.myGame.isPlaying;
  if (!isInLevel) platform.restart(reason);
}
