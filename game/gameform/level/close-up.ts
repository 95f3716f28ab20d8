import { call, sineInOut, to, together, type Node } from '../../../engine';

const SECONDS = 0.6;
/** How much larger a part can become on the way. */
const MOST = 8;

/**
 * The view goes near to a part of a thing: the thing grows out of the picture about it, and what one sees there opens in its
 * place. The answer brings the whole back.
 */
export function goNear(whole: Node, part: Node, near: Node): () => void {
  const rest = { x: whole.x, y: whole.y, scale: whole.scale };
  const open = { x: near.x, y: near.y, scale: near.scale };
  const from = near.parent!.toLocal(part.worldPosition);
  const growth = Math.min(MOST, Math.max(1.5, near.worldBox.width / part.worldBox.width));
  const shut = { ...from, scale: open.scale / growth };
  const gone = { x: open.x - (from.x - rest.x) * growth, y: open.y - (from.y - rest.y) * growth, scale: rest.scale * growth };

  const change = (comes: Node, to1: typeof rest, goes: Node, to2: typeof rest, back: typeof rest): void => {
    Object.assign(comes, { active: true, opacity: 0 });
    comes.run(together(to(SECONDS, to1, sineInOut), to(SECONDS * 0.7, { opacity: 255 })));
    goes.run(
      together(to(SECONDS, to2, sineInOut), to(SECONDS, { opacity: 0 })),
      call(() => Object.assign(goes, { active: false, opacity: 255, ...back })),
    );
  };
  Object.assign(near, shut);
  change(near, open, whole, gone, gone);
  return () => change(whole, rest, near, shut, open);
}
