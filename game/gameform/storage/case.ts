import { node, picture, type NodeOptions, type NodeSpec, type Place } from '../../../engine';

export interface Slot {
  name: string;
  shows: string;
  at: Place;
  angle?: number;
  mirrored?: boolean;
}

/** A case with an empty place for each thing (`places()` draws those), and what will lie there: a step says `onto: name`, and `swaps`. */
export function caseFor(name: string, shows: string, options: NodeOptions, slots: readonly Slot[]): NodeSpec {
  const each = (suffix: string, hidden: boolean): NodeSpec[] =>
    slots.map((slot) =>
      picture(slot.name, {
        at: slot.at,
        angle: slot.angle,
        shows: slot.shows + suffix,
        hidden,
        scale: slot.mirrored ? [-1, 1] : 1,
      }),
    );
  return node(shows, options, [picture(shows), ...each('-slot', false), node(name, {}, each('', true))]);
}
