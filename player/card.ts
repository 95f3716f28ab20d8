import { Armature, boxAround, DESIGN, Label, Sprite, type Box, type Node } from '../engine';
import { Lite } from '../game/core/lite';
import { Words } from '../game/core/widgets/words';
import { partAround } from './part-of-screen';
import { CARD } from './card-size';
import { look, type Thing } from './eyes';
import { boxFromAbove, levelPicture } from './moments';

const MARGIN = 24;
/** Nearer than this a card is a riddle. */
const NEAREST = 560;

/** The picture of a level's card: a data URL, and what the card shows of it. */
export interface CardPicture {
  picture: string;
  part: Box;
}

let listener: ((card: CardPicture) => void) | null = null;

/** Somebody wants to know which moment a play has chosen. */
export const onCard = (wanted: typeof listener): void => void (listener = wanted);

/**
 * Says in a play: the level's card shows this moment, of these things from near. Without it, a card shows the level as its play
 * ends, and all of the cat.
 */
export function card(...things: readonly Thing[]): void {
  listener?.(cardPicture(things.map(look)));
}

/** Without a word: one picture serves every language. */
export function cardPicture(things: readonly Node[] = []): CardPicture {
  const level = Lite.myGame.currentLevelMap!.node;
  const gleams = Lite.entity.getAllEntity('ef_ganjing').map(({ node }) => node);
  const picture = levelPicture([...wordsIn(level), ...gleams]);
  return { picture, part: things.length > 0 ? near(things) : whole(allBelow(level).filter(isCat)) };
}

const near = (things: readonly Node[]): Box =>
  partAround(boxFromAbove(boxAround(things.map((thing) => thing.worldBox))), CARD.width / CARD.height, NEAREST, MARGIN);

/** As high as the screen, and in its middle, unless a cat sits beside that. */
function whole(cats: readonly Node[]): Box {
  const width = (DESIGN.height * CARD.width) / CARD.height;
  const middle = (DESIGN.width - width) / 2;
  const seen = cats.flatMap(allBelow).filter((node) => node.getComponent(Sprite)?.frame);
  const body = seen.length > 0 ? boxAround(seen.map((part) => part.worldBox)) : { x: middle, width: 0 };
  const last = Math.min(body.x - MARGIN, DESIGN.width - width);
  const first = Math.max(body.x + body.width + MARGIN - width, 0);
  return { x: Math.max(0, Math.min(Math.max(middle, first), last)), y: 0, width, height: DESIGN.height };
}

/** Every cat has these bones, whatever it does and wears. */
const isCat = (node: Node): boolean => Boolean(node.getComponent(Armature)?.puppet?.bones.whiskersLeft);

const allBelow = (node: Node): Node[] => (node.active && node.opacity > 0 ? [node, ...node.children.flatMap(allBelow)] : []);

/** With the ribbon or the bubble that is there for nothing else. */
function wordsIn(node: Node): Node[] {
  const { parent } = node;
  const isWords = node.getComponent(Words) !== null || /\p{L}/u.test(node.getComponent(Label)?.text ?? '');
  const own = isWords ? [parent?.children.length === 1 && parent.getComponent(Sprite) ? parent : node] : [];
  return [...own, ...node.children.flatMap(wordsIn)];
}
