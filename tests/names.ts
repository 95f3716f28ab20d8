import type { Pictures } from '../art/picture';
import type { BundleContent, NodeSpec, Prefab } from '../engine';

/** What code and scenes call by name. The type check knows nothing of these names, so tests compare them. */
export type Names = Record<'pictures' | 'clips' | 'entities' | 'forms' | 'nodes', readonly string[]>;

const nodesOf = (node: NodeSpec): NodeSpec[] => [node, ...node.children.flatMap(nodesOf)];
export const prefabsOf = ({ entities = [], forms = [], prefabs = {} }: BundleContent): Prefab[] => [
  ...entities,
  ...forms,
  ...Object.values(prefabs).flat(),
];
const allNodesOf = (contents: readonly BundleContent[]): NodeSpec[] => contents.flatMap(prefabsOf).flatMap(({ root }) => nodesOf(root));

/** All that bundles bring. */
export function namesIn(contents: readonly BundleContent[], drawings: readonly Pictures[]): Names {
  const prefabs = contents.flatMap(prefabsOf).map(({ name }) => name);
  return {
    pictures: ['white', ...drawings.flatMap(Object.keys), ...contents.flatMap(({ texts = {} }) => Object.keys(texts))],
    clips: contents.flatMap(({ sounds = [] }) => sounds.map(({ name }) => name)),
    entities: prefabs,
    forms: prefabs,
    nodes: allNodesOf(contents).map(({ name }) => name),
  };
}

/** Whatever a property holds: references to pictures, and the particles of an emission. */
function picturesIn(value: unknown): string[] {
  if (Array.isArray(value)) return value.flatMap(picturesIn);
  if (typeof value !== 'object' || value === null) return [];
  const { picture = [], shows = [] } = value as { picture?: string; shows?: string | string[] };
  return [picture, shows].flat().filter((name) => typeof name === 'string');
}

/** The pictures that the scenes of bundles show. */
export const picturesShownIn = (contents: readonly BundleContent[]): string[] =>
  allNodesOf(contents).flatMap(({ name, draws, options }) => [
    ...(draws?.kind === 'picture' ? [draws.options.shows ?? name] : []),
    ...(options.with ?? []).flatMap(({ props }) => Object.values(props).flatMap(picturesIn)),
  ]);

const CALLS: Readonly<Record<keyof Names, RegExp>> = {
  pictures: /\bframes\.get\(([^,()`]*)/g,
  clips: /\b(?:(?:playAudio|playAudioMusic|lookIn)\(|(?:loop|playOn)\([^,]*,)([^,()`]*)/g,
  entities: /\b(?:showEntity|hideAllEntity|getAllEntity)(?:<\w+>)?\(([^,()`]*)/g,
  forms: /\b(?:pushUIForm|hideUIForm|destroyUIForm|getUIForm|hasUIForm)(?:<\w+>)?\(([^,()`]*)/g,
  nodes: /\.(?:child|need|find|named)\(([^()`]*)/g,
};

const quotedIn = (code: string): string[] => [...code.matchAll(/'([^'\n]+)'/g)].map(([, text]) => text!);

/** The names that a file's code gives to the methods which look something up, also by way of a constant. */
export function namesCalledIn(file: string): Names {
  const constants = [...file.matchAll(/\bconst (\w+) = ('[^'\n]+')/g)];
  const code = constants.reduce((text, [, name, value]) => text.replace(new RegExp(`\\b${name}\\b`, 'g'), value!), file);
  const given = (calls: RegExp) => [...code.matchAll(calls)].flatMap(([, argument]) => quotedIn(argument!));
  return {
    pictures: given(CALLS.pictures),
    clips: given(CALLS.clips),
    entities: given(CALLS.entities),
    forms: given(CALLS.forms),
    nodes: given(CALLS.nodes).flatMap((path) => path.split('/')),
  };
}

const KINDS: Readonly<Record<string, keyof Names>> = {
  clip: 'clips',
  sound: 'clips',
  grips: 'clips',
  effect: 'entities',
  foam: 'entities',
  sheds: 'entities',
  shows: 'pictures',
};

/** What a level's lists of steps and tools name, in whatever column: nodes, but for sounds, effects and events. */
export function namesListedIn(value: unknown, column = ''): Partial<Names>[] {
  if (typeof value === 'string') {
    if (['event', 'ends', 'misuse', 'done', 'flow', 'through', 'goesHome', 'heldUntil'].includes(column)) return [];
    const kind = KINDS[column] ?? 'nodes';
    return [{ [kind]: kind === 'nodes' ? value.split('/').filter((name) => name !== '..') : [value] }];
  }
  if (Array.isArray(value)) return value.flatMap((one) => namesListedIn(one, column));
  if (typeof value !== 'object' || value === null) return [];
  return Object.entries(value).flatMap(([key, one]) => namesListedIn(one, key === 'name' ? column : key));
}

/** Most things, layers, sounds and effects are called like this: they are found in any table, whatever its columns are. */
const LOOKS_LIKE_A_NAME = /^[\w/]*(?:\p{Script=Han}|ticket|level\d|ef_)[\w/\p{Script=Han}]*$/u;

export function namesWrittenIn(file: string): string[] {
  // What stands behind "ft:" is read by players.
  const code = file
    .replace(/^import [^;]*;$/gm, '')
    .replace(/\/\*[\s\S]*?\*\/|\/\/.*$/gm, '')
    .replace(/\bft: '[^']*'/g, '');
  const keys = [...code.matchAll(/([\w\p{Script=Han}]+):/gu)].map(([, key]) => key!);
  return [...quotedIn(code), ...keys].flatMap((path) => path.split('/')).filter((word) => LOOKS_LIKE_A_NAME.test(word));
}
