import { expect, it } from 'vitest';
import type { Pictures } from '../../art/picture';
import type { BundleContent, NodeSpec } from '../../engine';
import type { ToolRow } from '../gameform/tools/tool-row';
import type { ToolRows } from '../gameform/tools/tools-by-name';
import { Scratch_ticket } from '../gameform/wipe/scratch-ticket';

/*
 * What a level names must be there when it is played: in its own bundle, or in those that are always loaded.
 */
type Content = { default: BundleContent };
const levels = import.meta.glob<Content>('./*/index.ts');
const common = import.meta.glob<Content>('../{resources,gameform}/index.ts', { eager: true });
const drawings = import.meta.glob<{ default: Pictures }>(['./*/pictures.ts', '../{resources,gameform,homeform}/pictures.ts']);
const tools = import.meta.glob<Record<string, { rows?: ToolRows }>>('./*/tools.ts');
const sources = import.meta.glob<string>(['./*/*.ts', '!./*/play.ts'], { query: '?raw', import: 'default', eager: true });

const nodesOf = (node: NodeSpec): NodeSpec[] => [node, ...node.children.flatMap(nodesOf)];

/** Whatever a property holds: references to pictures, and the particles of an emission. */
function picturesIn(value: unknown): string[] {
  if (Array.isArray(value)) return value.flatMap(picturesIn);
  if (typeof value !== 'object' || value === null) return [];
  const { picture = [], shows = [] } = value as { picture?: string; shows?: string | string[] };
  return [picture, shows].flat().filter((name) => typeof name === 'string');
}

function picturesOf({ name, draws, options }: NodeSpec): string[] {
  const own = draws?.kind === 'picture' ? [draws.options.shows ?? name] : [];
  return [...own, ...(options.with ?? []).flatMap(({ props }) => Object.values(props).flatMap(picturesIn))];
}

/** The texts that a level's code gives to a method. */
function given(folder: string, method: string): string[] {
  const code = Object.entries(sources)
    .filter(([path]) => path.startsWith(folder))
    .map(([, text]) => text);
  return [...code.join('\n').matchAll(new RegExp(`\\.${method}\\('([^']+)'`, 'g'))].map(([, name]) => name!);
}

const layersOf = ({ works, along = {}, foam }: ToolRow): string[] => [Object.values(works), Object.values(along), foam?.on ?? []].flat(2);

for (const [path, load] of Object.entries(levels)) {
  const folder = path.replace('index.ts', '');
  it(`level ${Number(folder.split('/')[1])} names nothing that is not there`, async () => {
    const { default: level } = await load();
    const contents = [level, ...Object.values(common).map((module) => module.default)];
    const pages = Object.entries(drawings).filter(([file]) => file.startsWith('..') || file.startsWith(folder));
    const pictures = await Promise.all(pages.map(async ([, draw]) => Object.keys((await draw()).default)));
    const nodes = (level.entities ?? []).flatMap(({ root }) => nodesOf(root));
    const rows = Object.values((await tools[`${folder}tools.ts`]?.()) ?? {}).flatMap((kind) => Object.values(kind?.rows ?? {}));

    const there = {
      pictures: ['white', ...pictures.flat(), ...contents.flatMap(({ texts = {} }) => Object.keys(texts))],
      clips: contents.flatMap(({ sounds = [] }) => sounds.map(({ name }) => name)),
      entities: contents.flatMap(({ entities = [] }) => entities.map(({ name }) => name)),
      layers: nodes.filter(({ options }) => options.with?.some(({ of }) => of === Scratch_ticket)).map(({ name }) => name),
    };
    const named = {
      pictures: nodes.flatMap(picturesOf),
      clips: [...given(folder, 'playAudio'), ...rows.flatMap(({ clip }) => clip?.name ?? [])],
      entities: [...given(folder, 'showEntity'), ...rows.flatMap(({ effect, foam }) => [effect?.name ?? [], foam?.name ?? []].flat())],
      layers: rows.flatMap(layersOf),
    };
    for (const kind of ['pictures', 'clips', 'entities', 'layers'] as const) {
      expect(
        named[kind].filter((name) => !there[kind].includes(name)),
        kind,
      ).toEqual([]);
    }
  });
}
