import { call, easeIn, make, node, picture, sineOut, to, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { Bundles } from '../../core/resource/bundle-names';

type Cover = 'steam' | 'gleam' | 'curtain';

/** Above all that lies in a view. */
const FRONT = 90;
/** Wider than the longest phone, and higher than a view that is scaled down. */
const SHEET = [2400, 1400] as const;

/** Seconds until nothing is seen any more, and until all is seen again. */
const pace = { steam: { closes: 0.6, opens: 0.8 }, gleam: { closes: 0.16, opens: 0.5 } };

/** They rise and swell, and thin out after the rest. */
const clouds = Array.from({ length: 11 }, (_, index) =>
  picture('cloud', { shows: 'dust', at: [(index - 5) * 150, -460 - ((index * 7) % 5) * 60], scale: 2.4, angle: index * 50 }),
);

/**
 * One scene opens into the next: the change happens while steam, a gleam or a curtain hides everything. `view` is what
 * lies below it.
 */
export function openInto(behind: Cover, view: Node, change: () => void): void {
  if (behind === 'curtain') {
    Lite.ui.pushUIForm('transitionForm', { type: 1, cb: change }, null, Bundles.homeform);
    return;
  }
  const { closes, opens } = pace[behind];
  const sheet = picture('sheet', { shows: 'white', size: SHEET, opacity: 0 });
  const cover = make(node(behind, { z: FRONT }, behind === 'steam' ? [...clouds, sheet] : [sheet]));
  view.addChild(cover);
  for (const cloud of cover.children) {
    if (cloud.name === 'cloud')
      cloud.run(to(closes, { y: cloud.y + 500, scale: 7 }, sineOut), to(opens, { y: cloud.y + 800, scale: 8, opacity: 0 }));
  }
  cover.need('sheet').run(
    to(closes, { opacity: 255 }, easeIn(2)),
    call(change),
    to(opens, { opacity: 0 }, sineOut),
    call(() => cover.destroy()),
  );
}
