import { bezierTo, by, call, Node, Sprite, together } from '../../../engine';

/** What was cut or pulled off leaps up, turning, and falls out of sight; a negative way leads to the left. */
export function flyOff(part: Node, aside: number): void {
  const { x, y, angle, scaleX, scaleY } = part;
  const piece = new Node('piece');
  piece.addComponent(Sprite).frame = part.getComponent(Sprite)!.frame;
  Object.assign(piece, { x, y, angle, scaleX, scaleY });
  part.parent!.addChild(piece);
  const arc = [
    { x: x + aside * 0.5, y: y + 190 },
    { x: x + aside, y: y + 120 },
    { x: x + aside * 1.6, y: y - 420 },
  ];
  piece.run(
    together(bezierTo(0.9, arc), by(0.9, { angle: aside * -5 })),
    call(() => piece.destroy()),
  );
}
