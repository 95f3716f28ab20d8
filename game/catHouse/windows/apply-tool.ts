import { CatToolsCfg } from '../../sheets/cat-cfg';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';

/** Takes one of the player's tools to the cat, once the window is out of the way. */
export function applyTool(id: number, close: () => void): void {
  Lite.data.subCatTools(id);
  Lite.data.addCatToolsTime(id, CatToolsCfg.get(id)!.time);
  close();
  events.send(FrameworkEvent.USE_CAT_TOOLS, id);
}
