import { platform } from '../../../host/platform';
import { localStore } from '../../../host/store/local-store';
import { Lite } from '../lite';
import { UIForms } from '../ui/ui-forms';

const LAST_REASON = 'renewedFor';

/**
 * Starts the page anew when something can come in no other way. All that the player has won is stored, but a level in play
 * would be lost: that one is played to its end first. What is still missing in the new page is missing on the server.
 */
export function renewPage(reason: string): void {
  if (Lite.ui?.hasUIForm(UIForms.GameForm) || localStore.get(LAST_REASON) === reason) return;
  localStore.set(LAST_REASON, reason);
  platform.restart();
}
