import { figure, label, Layout, part, picture, type NodeOptions, type NodeSpec } from '../../../engine';
import { catWith } from '../../../art/puppets/home-cat';
import { closeCorner, dimLayer, pillButton, videoMark, windowBody, words, type ButtonColour } from './parts';

const SIZE = { width: 800, height: 470 };
const STAGE = { width: 256, height: 376 };
const MARGIN = 44;
export const cross = (name?: string): NodeSpec => closeCorner([SIZE.width, SIZE.height], name);

/** The middle of the free part beside the cat, and where lines and buttons stand there. */
export const SIDE = { x: (MARGIN + STAGE.width) / 2 - 8, width: SIZE.width - STAGE.width - 3 * MARGIN, text: 48, buttons: -138 };

/** How lines beside the cat are written. */
export const ASIDE = { size: 38, color: '#7a4a2a', maxWidth: SIDE.width };

interface CatWindow {
  /** Its name among the texts, where it doesn't change. */
  title: string | NodeSpec;
  /** What the cat has in its arms, and how it feels about it. */
  holds: string;
  plays?: 'offers' | 'hugs' | 'worries';
  /** Without a cross one of the answers closes it. */
  isClosable?: boolean;
  id?: string;
}

/** A window in which the cat acts out what it is about, a third of its width; the rest is said in `children`. */
export function catWindow(
  { title, holds, plays = 'offers', isClosable = true, id = 'view' }: CatWindow,
  children: readonly NodeSpec[],
): NodeSpec[] {
  const { width, height } = SIZE;
  const stage = picture('window-stage', { at: [(STAGE.width - width) / 2 + MARGIN, -6] }, [
    figure('cat', catWith(holds), { plays, at: [0, -STAGE.height / 2 + 34], scale: 0.9 }),
  ]);
  const heading = typeof title === 'string' ? words(title, { id: 'title', at: [0, 4] }) : title;
  return [dimLayer(), windowBody([width, height], heading, [stage, ...children, ...(isClosable ? [cross()] : [])], { id })];
}

/** A line beside the cat. */
export const says = (text: string, y = SIDE.text): NodeSpec => words(text, { at: [SIDE.x, y] });

/** The big answer: what it says stands in its middle, beside the sign of the video that it costs. */
export const answer = (name: string, children: readonly NodeSpec[], options: NodeOptions = {}, colour: ButtonColour = 'coral'): NodeSpec =>
  pillButton(
    name,
    colour,
    { id: name, at: [SIDE.x, SIDE.buttons], size: [360, 120], ...options, with: [part(Layout, { gap: 10, centred: true })] },
    children,
  );

const HALF = 212;
/** Places of two answers side by side. */
export const left = { at: [SIDE.x - HALF / 2, SIDE.buttons], size: [HALF, 120] } as const;
export const right = { at: [SIDE.x + HALF / 2, SIDE.buttons], size: [HALF, 120] } as const;

export const costsVideo = videoMark('imgVideo', { at: [0, 4], size: [66, 56] });

/** On a button: how many of the videos that it takes were watched. */
export const tally = (name: string, text: string): NodeSpec =>
  label(name, { id: name, text, fontSize: 28, color: 0xffffff, outline: 6, outlineColor: 0xc2463f, at: [0, 4] });
