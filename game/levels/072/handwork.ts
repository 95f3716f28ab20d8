import { backOut, by, sineInOut, to, wait, type Node, type Point } from '../../../engine';
import { Lite } from '../../core/lite';
import { flyOff } from '../../gameform/care/fly-off';
import { gleamOver, hop } from '../../gameform/items/feedback';
import { complete } from '../../gameform/tools/layer';
import type { levelMap72 } from './map';

/** What had grown into the toe. */
export function cutOff(piece: Node): void {
  Lite.audio?.playAudio('切指甲');
  flyOff(piece, piece.x < piece.parent!.children[0]!.x ? -80 : 80);
  piece.active = false;
}

/** Dirt that has sat under a nail for long. */
export function scrape(lump: Node): void {
  flyOff(lump, 70);
  lump.active = false;
}

/** It is out, and it is sorry. */
export function squeeze(map: levelMap72): void {
  const drop = map.roleNode.need('pusNode');
  map.scheduleOnce(() => {
    Lite.audio?.playAudio('挤清理液');
    drop.active = true;
    drop.scale = 0.2;
    drop.run(to(0.5, { scale: 1 }, backOut), by(1, { y: -30 }, sineInOut), wait(0.2));
  }, 0.5);
}

/** A painted nail shows itself. */
export const gleam = (paint: Node, from: Point): void =>
  complete(paint, from, () => {
    hop(paint, 10);
    gleamOver(paint.need('ticket_mask/painted'));
  });
