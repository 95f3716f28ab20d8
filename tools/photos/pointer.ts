import { emoji, place, toSvg } from '../../art/picture';
import { paint, softShadow } from '../../art/style';

interface Point {
  x: number;
  y: number;
}

const HAND = 100;
/** Of the fingertip, within the hand. */
const TIP = { x: 36, y: 8 };
const ARROW = { start: 20, shortest: 108, width: 20 };

/** A blurred shape whose edge is made sharp again, further out. */
const rim =
  '<filter id="rim" x="-.3" y="-.3" width="1.6" height="1.6"><feGaussianBlur in="SourceAlpha" stdDeviation="3"/>' +
  '<feComponentTransfer result="wide"><feFuncA type="linear" slope="9" intercept="-.6"/></feComponentTransfer>' +
  '<feFlood flood-color="#fffdf8"/><feComposite in2="wide" operator="in" result="rim"/>' +
  '<feMerge><feMergeNode in="rim"/><feMergeNode in="SourceGraphic"/></feMerge></filter>';
const ring = '<circle r="15" fill="#fff" fill-opacity=".45" stroke="#fffdf8" stroke-width="4"/>';

/** A hand whose finger touches a point of a picture of that size, and an arrow to where it moves from there, or round that place. At `scale` 1 it is a hundred pixels large. */
export function pointer(
  { width, height }: { width: number; height: number },
  at: Point,
  to: Point | null,
  turns: boolean,
  scale: number,
): Buffer {
  const way = to && { x: (to.x - at.x) / scale, y: (to.y - at.y) / scale };
  const drawn = place(emoji('backhand-index-pointing-up-light', HAND), -TIP.x, -TIP.y);
  const markup =
    `${rim}<g transform="translate(${at.x} ${at.y}) scale(${scale})" ${softShadow({ y: 3, soft: 3, opacity: 0.4 })}>${way ? (turns ? roundArrow(way) : arrow(way)) : ring}` +
    `<g filter="url(#rim)"><g transform="${leaning(turns ? null : way, (height - at.y) / scale)}">${drawn}</g></g></g>`;
  return Buffer.from(toSvg(paint(width, height, markup)));
}

/** The hand lies beside the way that it goes, and comes from the side where there is no room below. */
function leaning(way: Point | null, room: number): string {
  const { x, y } = way ?? { x: 0, y: 0 };
  const length = Math.hypot(x, y) || 1;
  const turn = room < HAND * 0.8 || y / length > 0.7 ? -72 : -28;
  return `${x / length > 0.3 ? 'scale(-1 1) ' : ''}rotate(${turn})`;
}

function arrow({ x, y }: Point): string {
  const { start, shortest, width } = ARROW;
  const length = Math.max(shortest, Math.hypot(x, y));
  const [half, head] = [width / 2, width * 1.15];
  const shaft = length - head;
  const d = `M${start} ${-half * 0.4}L${shaft} ${-half}L${shaft} ${-head}L${length} 0L${shaft} ${head}L${shaft} ${half}L${start} ${half * 0.4}Z`;
  const drawn = (colour: string, rim: number) =>
    `<path d="${d}" fill="${colour}" stroke="${colour}" stroke-width="${rim}" stroke-linejoin="round"/>`;
  return `<g transform="rotate(${(Math.atan2(y, x) * 180) / Math.PI})">${drawn('#fffdf8', 14)}${drawn('#f2675c', 7)}</g>`;
}

/** Two thirds of the way round a middle. */
function roundArrow({ x, y }: Point): string {
  const radius = Math.hypot(x, y);
  const { width } = ARROW;
  const on = (degrees: number): Point => {
    const angle = Math.atan2(-y, -x) - (degrees * Math.PI) / 180;
    return { x: x + Math.cos(angle) * radius, y: y + Math.sin(angle) * radius };
  };
  const [start, end] = [on(20), on(235)];
  const turn = (Math.atan2(-y, -x) * 180) / Math.PI - 235 - 90;
  const head = `M0 ${-width * 1.15}L${width * 1.5} 0L0 ${width * 1.15}Z`;
  const drawn = (colour: string, rim: number) =>
    `<g stroke="${colour}" stroke-linejoin="round" stroke-linecap="round">` +
    `<path d="M${start.x} ${start.y}A${radius} ${radius} 0 1 0 ${end.x} ${end.y}" fill="none" stroke-width="${width * 0.6 + rim}"/>` +
    `<path d="${head}" transform="translate(${end.x} ${end.y}) rotate(${turn})" fill="${colour}" stroke-width="${rim}"/></g>`;
  return drawn('#fffdf8', 14) + drawn('#f2675c', 5);
}
