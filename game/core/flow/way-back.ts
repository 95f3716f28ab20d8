import { Lite } from '../lite';
import { UIForms } from '../ui/ui-forms';
import { WindowEntity } from '../windows/window-entity';

/** From the one that lies over the others down. */
const SCREENS = [UIForms.catHouse, UIForms.EndForm, UIForms.GameForm, UIForms.HomeForm];

/** The browser's "back" does what the button of the topmost window or screen does. False where that has none. */
export function goBack(): boolean {
  const { ui, entity } = Lite;
  if (ui.hasUIForm('transitionForm')) return true;
  const screen = SCREENS.map((name) => ui.getUIForm(name)).find((form) => form !== null);
  const windows = screen ? entity.getAllBelow(screen.node).filter((one) => one instanceof WindowEntity && one.node.awake) : [];
  const window = windows.at(-1) as WindowEntity | undefined;
  if (!window) return screen?.goBack() ?? false;
  window.goBack();
  return true;
}
