import { expect, it } from 'vitest';
import type { Pictures } from '../../art/picture';
import type { BundleContent, NodeSpec, PartSpec, Prefab } from '../../engine';
import type { ToolRows } from '../gameform/tools/tools-by-name';
import { Scratch_ticket } from '../gameform/wipe/scratch-ticket';

/*
 * What a level names must be there when it is played: in its own bundle, or in those that are always loaded.
 */
interface Named {
  pictures: Set<string>;
  clips: Set<string>;
  entities: Set<string>;
}

const levels = import.meta.glob<{ default: BundleContent }>('./*/index.ts');
const pictures = import.meta.glob<{ default: Pictures }>(['./*/pictures.ts', '../{resources,gameform,homeform}/pictures.ts']);
const always = import.meta.glob<{ default: BundleContent }>('../{resources,gameform}/index.ts', { eager: true });
const tools = import.meta.glob<Record<string, { rows?: ToolRows }>>('./*/{scripts,tools}.ts');
const sources = import.meta.glob<string>(['./*/*.ts', '!./*/play.ts'], { query: '?raw', import: 'default', eager: true });

const drawn = async (path: string): Promise<string[]> => Object.keys((await pictures[path]?.())?.default ?? {});

async function offered(contents: readonly BundleContent[], pages: readonly string[]): Promise<Named> {
  const drawings = await Promise.all(pages.map(drawn));
  return {
    pictures: new Set(['white', ...drawings.flat(), ...contents.flatMap(({ texts }) => Object.keys(texts ?? {}))]),
    clips: new Set(contents.flatMap(({ sounds = [] }) => sounds.map(({ name }) => name))),
    entities: new Set(contents.flatMap(({ entities = [] }) => entities.map(({ name }) => name))),
  };
}

const nodesOf = (node: NodeSpec): NodeSpec[] => [node, ...node.children.flatMap(nodesOf)];
const partsOf = ({ options }: NodeSpec): readonly PartSpec[] => options.with ?? [];

/** Whatever a property holds: references to pictures, and the particles of an emission. */
function picturesIn(value: unknown): string[] {
  if (Array.isArray(value)) return value.flatMap(picturesIn);
  if (typeof value !== 'object' || value === null || !('picture' in value || 'shows' in value)) return [];
  const { picture, shows } = value as { picture?: string; shows?: string | string[] };
  return [picture ?? [], shows ?? []].flat();
}

function picturesOf({ root }: Prefab): string[] {
  return nodesOf(root).flatMap((node) => [
    ...(node.draws?.kind === 'picture' ? [node.draws.options.shows ?? node.name] : []),
    ...partsOf(node).flatMap(({ props }) => Object.values(props).flatMap(picturesIn)),
  ]);
}

const called = (folder: string, method: string): string[] =>
  Object.entries(sources).filter(([path]) => path.startsWith(folder)).flatMap(([, text]) => [...text.matchAll(new RegExp(`${method}\\('([^']+)'`, 'g'))].map(([, name]) => name!));

for (const [path, load] of Object.entries(levels)) {
  const folder = path.replace('index.ts', '');
  it(`level ${Number(folder.split('/')[1])} names nothing that is not there`, async () => {
    const { default: content } = await load();
    const there = await offered([content, ...Object.values(always).map((module) => module.default)], [`${folder}pictures.ts`, ...Object.keys(pictures).filter((page) => page.startsWith('../'))]);
    const classes = await Promise.all(Object.entries(tools).filter(([file]) => file.startsWith(folder)).map(([, module]) => module()));
    const rows = classes.flatMap((module) => Object.values(module)).flatMap((value) => Object.values(value?.rows ?? {}));
    const layers = new Set((content.entities ?? []).flatMap(({ root }) => nodesOf(root)).filter((node) => partsOf(node).some(({ of }) => of === Scratch_ticket)).map(({ name }) => name));

    const missing = {
      pictures: (content.entities ?? []).flatMap(picturesOf).filter((name) => !there.pictures.has(name)),
      clips: [...called(folder, 'playAudio'), ...rows.flatMap(({ clip }) => clip?.name ?? [])].filter((name) => !there.clips.has(name)),
      entities: [...called(folder, 'showEntity'), ...rows.flatMap(({ effect, foam }) => [effect?.name ?? [], foam?.name ?? []].flat())].filter((name) => !there.entities.has(name)),
      layers: rows.flatMap(({ works, along = {}, foam }) => [Object.values(works), Object.values(along), foam?.on ?? []].flat(2)).filter((name) => !layers.has(name)),
    };
    expect(missing).toEqual({ pictures: [], clips: [], entities: [], layers: [] });
  });
}
