import type { Node } from '../../../engine';

type Handler = () => void;
export type Bindings = readonly (readonly [button: Node, does: Handler, type?: 'touchstart' | 'touchend'])[];

/** Buttons of a form: the answer lets go of them again. */
export function bind(owner: object, bindings: Bindings): Handler {
  for (const [button, does, type = 'touchend'] of bindings) button.events.on(type, does, owner);
  return () => {
    for (const [button, does, type = 'touchend'] of bindings) button.events.off(type, does, owner);
  };
}
