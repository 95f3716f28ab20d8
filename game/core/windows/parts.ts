import { frame, node, part, picture, Sprite, Stretch, type NodeOptions, type NodeSpec, type TextPicture } from '../../../engine';
import { allLanguages, languages, type Language } from '../language/languages';
import { ButtonEx } from '../widgets/button-ex';
import { InSight } from '../widgets/in-sight';
import { StopPropagation } from '../widgets/stop-propagation';
import { VideoIconMgr } from '../widgets/video-icon-mgr';
import { Words } from '../widgets/words';
import { dims, popsIn } from './pop';

/** How much of each side of a stretched picture keeps its shape. */
const INSETS = {
  button: [62, 60, 62, 60],
  panel: [52, 52, 52, 52],
  window: [80, 80, 80, 80],
  ribbon: [84, 40, 84, 40],
  speech: [92, 52, 52, 76],
} as const;

export type ButtonColour = 'coral' | 'gold' | 'teal' | 'grey';
type WordStyle = Omit<TextPicture, 'text'>;

const WHITE_WORDS: WordStyle = { size: 38, color: '#ffffff', rim: { color: '#b8483f', width: 3 } };

/** Writing in each language: goes into the bundle's `texts`, and `words(name)` shows it. */
export function bilingual(texts: Record<string, Record<Language, string>>, style: WordStyle = WHITE_WORDS): Record<string, TextPicture> {
  const pictures: Record<string, TextPicture> = {};
  for (const [name, versions] of Object.entries(texts)) {
    for (const language of allLanguages) pictures[`${languages[language].folder}/${name}`] = { ...style, text: versions[language] };
  }
  return pictures;
}

export function words(name: string, options: NodeOptions = {}): NodeSpec {
  return node(name, { ...options, with: [part(Sprite), part(Words, { text: name }), ...(options.with ?? [])] });
}

/** A round button with a sign. */
export function iconButton(name: string, icon: string, options: NodeOptions = {}, children: readonly NodeSpec[] = []): NodeSpec {
  const press = options.with?.some(({ of }) => of === ButtonEx) ? [] : [part(ButtonEx)];
  return picture(name, { ...options, shows: 'button-round', with: [...press, ...(options.with ?? [])] }, [
    picture(`icon-${icon}`),
    ...children,
  ]);
}

/** A wide button; what it says stands in `children`. */
export function pillButton(name: string, colour: ButtonColour, options: NodeOptions, children: readonly NodeSpec[]): NodeSpec {
  const press = options.with?.some(({ of }) => of === ButtonEx) ? [] : [part(ButtonEx)];
  return picture(
    name,
    { size: [320, 120], ...options, shows: `button-${colour}`, insets: INSETS.button, with: [...press, ...(options.with ?? [])] },
    children,
  );
}

export const closeButton = (options: NodeOptions, name = 'btnClose'): NodeSpec =>
  picture(name, { id: name, shows: 'button-close', ...options, with: [part(ButtonEx), ...(options.with ?? [])] });

/** On the upper right corner of a window in the middle of the screen. */
export const closeCorner = ([width, height]: readonly [number, number], name?: string): NodeSpec =>
  closeButton({ at: [width / 2 - 14, height / 2 - 14], with: [part(InSight)] }, name);

/** The sign of a rewarded video; callers find it by its name. */
export const videoMark = (name: string, options: NodeOptions = {}): NodeSpec =>
  picture(name, { ...options, shows: 'video-badge', with: [part(VideoIconMgr, { videoSp: frame('video-badge') })] });

/** Darkens the screen behind a window and keeps touches away from it. In a level, which narrow screens show smaller, it has to be larger. */
export const dimLayer = (scale = 1): NodeSpec =>
  picture('dim', { shows: 'white', color: 0x4a2618, size: [1334, 750], scale, with: [part(Stretch), part(StopPropagation), dims(148)] });

/** A window's body, its title on a ribbon. It grows in so many seconds. */
export function windowBody(
  size: readonly [number, number],
  title: NodeSpec | null,
  children: readonly NodeSpec[],
  options: NodeOptions = {},
  seconds?: number,
): NodeSpec {
  const header =
    title &&
    picture('title', { shows: 'ribbon', size: [Math.min(size[0], 460), 108], insets: INSETS.ribbon, at: [0, size[1] / 2 - 14] }, [title]);
  return picture(
    'view',
    { id: 'view', size, ...options, shows: 'window', insets: INSETS.window, with: [popsIn(seconds), ...(options.with ?? [])] },
    [...children, ...(header ? [header] : [])],
  );
}

export const panel = (
  name: string,
  size: readonly [number, number],
  options: NodeOptions = {},
  children: readonly NodeSpec[] = [],
): NodeSpec => picture(name, { ...options, size, shows: 'panel', insets: INSETS.panel }, children);

/** A few words on a ribbon. */
export const ribbon = (says: string, size: readonly [number, number]): NodeSpec =>
  picture('ribbon', { size, insets: INSETS.ribbon }, [words(says, { at: [0, 8] })]);

/** What somebody says stands on it. Its tail points to the lower left. */
export const speechPaper = (size: readonly [number, number], options: NodeOptions = {}): NodeSpec =>
  picture('paper', { ...options, size, shows: 'bubble-speech', insets: INSETS.speech });
