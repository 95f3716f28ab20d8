import { readdirSync, readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import type { Pictures } from '../../art/picture';
import type { BundleContent } from '../../engine';
import { Progress } from '../gameform/course/progress';
import { verbsOf, type Course } from '../gameform/course/step';
import { namesCalledIn, namesIn, namesListedIn, namesWrittenIn, picturesShownIn, type Names } from '../../tests/names';
import { CHINESE, chineseLetters } from '../../tools/letters/chinese';
import { allAreWanted, isWanted } from '../../tests/wanted-levels';

/*
 * What a screen or a level names must be there when it is shown: in its own bundle, or in those that are always loaded.
 */
const levelOf = (path: string): number | null => Number(/^(?:\.|game\/levels)\/(\d+)\//.exec(path)?.[1]) || null;

async function load<File>(files: Record<string, () => Promise<File>>): Promise<[path: string, file: File][]> {
  const wanted = Object.entries(files).filter(([path]) => isWanted(levelOf(path) ?? 0) || !levelOf(path));
  return Promise.all(wanted.map(async ([path, read]) => [path, await read()] as const as [string, File]));
}

const contents = await load(
  import.meta.glob<BundleContent>(['./*/index.ts', '../*/index.ts', '../resources/loading.ts'], { import: 'default' }),
);
const drawings = await load(import.meta.glob<Pictures>('../**/pictures.ts', { import: 'default' }));
const lists = await load(
  import.meta.glob<{ tools?: object }>(['./*/{course,tools}.ts', '../gameform/**/{course,tools}.ts', '!**/pictures/**']),
);

/** Read as it is: the tests' own imports would take seconds for so many files. */
const codeIn = (folder: string): [path: string, code: string][] =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((path) => path.endsWith('.ts'))
    .map((path) => [`${folder}/${path}`, readFileSync(`${folder}/${path}`, 'utf8')]);
const isDrawing = (path: string): boolean => /^art|\/pictures(\/|\.ts$)/.test(path);
const gameCode = codeIn('game');
/** A library for other games names what those bring. */
const sources = gameCode.filter(([path]) => !isDrawing(path) && !/(play|texts|\.test)\.ts$|^game\/extras/.test(path));

/** Coins rain where nobody has called for them yet, and what flows is made by the code that pours it. */
const NOT_YET = ['coin', 'homeCoin', 'stream', 'sheet'];

/** The files of these levels; null stands for all that lies outside of levels. */
const filesOf = <File>(files: readonly [string, File][], ...levels: (number | null)[]): File[] =>
  files.filter(([path]) => levels.includes(levelOf(path))).map(([, file]) => file);
const namesOf = (...levels: (number | null)[]): Names => namesIn(filesOf(contents, ...levels), filesOf(drawings, ...levels));

function expectAll(named: Partial<Names>, there: Names): void {
  for (const [kind, names] of Object.entries(named) as [keyof Names, string[]][]) {
    const missing = names.filter((name) => !there[kind].includes(name) && !NOT_YET.includes(name));
    expect.soft([...new Set(missing)], kind).toEqual([]);
  }
}

function expectListed(list: { tools?: object }, there: Names): void {
  for (const named of [{ nodes: Object.keys(list.tools ?? {}) }, ...namesListedIn(list)]) expectAll(named, there);
}

it('no text is left empty, in no language', () => {
  for (const [file, { texts = {} }] of contents) {
    const empty = Object.keys(texts).filter((name) => !texts[name]!.text.trim());
    expect.soft(empty, file).toEqual([]);
  }
});

it('all Chinese texts are written with the letters of the game', () => {
  const { first, others } = chineseLetters();
  const there = new Set([...first, ...others]);
  for (const [file, { texts = {} }] of contents) {
    const written = Object.values(texts).flatMap(({ text }) => text.match(CHINESE) ?? []);
    expect
      .soft(
        written.filter((letter) => !there.has(letter)),
        `${file}: texts stand behind "ft:"`,
      )
      .toEqual([]);
  }
});

/** Letters that only simplified Chinese has. */
const SIMPLIFIED =
  '爱备贝笔币毕边变标宾参惨层产长尝车彻尘衬称迟处触从达带单担胆当导灯敌递点电东动独断对夺儿尔发飞风妇盖赶给沟构购顾关观广归龟国过汉号壶华画怀坏欢环还会获击机鸡积际继价艰见荐将讲奖酱胶' +
  '阶节洁结仅紧进惊经镜旧举剧据惧开壳块亏来兰栏蓝篮烂劳乐类离礼丽厉励连联恋练粮两疗邻临灵龙楼录陆虑乱罗妈马买卖满猫门们梦灭脑闹鸟宁农盘赔喷凭苹扑齐气迁签钱抢桥亲轻庆穷权劝确让热认软洒' +
  '伞扫涩晒伤声胜师时识实势适树帅双谁顺说丝虽随岁孙损态叹汤体条铁听厅头图团袜弯湾顽网为伟卫稳问闻窝无雾习戏虾鲜显现线响乡详项协写谢兴须选学寻训压鸭亚严颜验阳养样药爷页业医艺亿忆义议异' +
  '阴银饮应营赢优邮犹鱼与语园员圆远约跃运杂赞脏则责择贼战张涨账胀这针诊阵争证织职执纸钟种众昼猪烛嘱专砖转装壮状浊资总纵组钻';

it('traditional texts have no simplified letter', () => {
  const { first, others } = chineseLetters();
  expect([...first, ...others].filter((letter) => SIMPLIFIED.includes(letter))).toEqual([]);
});

const levels = contents.flatMap(([path]) => levelOf(path) ?? []);

it('drawings, which the formatter leaves alone, have lines that fit on a screen', () => {
  for (const [file, code] of [...codeIn('art'), ...gameCode]) {
    if (!isDrawing(file)) continue;
    const long = code.split('\n').flatMap(({ length }, index) => (length > 200 ? `line ${index + 1} has ${length} characters` : []));
    expect.soft(long, file).toEqual([]);
  }
});

it.runIf(allAreWanted)('screens and what levels share name nothing that is not there', () => {
  expectAll({ pictures: picturesShownIn(filesOf(contents, null)) }, namesOf(null));
  // What levels share works on what each of them brings along.
  const there = namesOf(null, ...levels);
  for (const code of filesOf(sources, null)) expectAll(namesCalledIn(code), there);
  for (const list of filesOf(lists, null)) expectListed(list, there);
});

it.each(levels)('level %i asks for one thing at a time', (level) => {
  for (const { course = [] } of filesOf(lists, level) as { course?: Course }[])
    for (const step of new Progress(course, () => 1).steps) expect.soft(verbsOf(step).length, JSON.stringify(step)).toBeLessThan(2);
});

it.each(levels)('level %i names nothing that is not there', (level) => {
  const there = namesOf(null, level);
  expectAll({ pictures: picturesShownIn(filesOf(contents, level)) }, there);
  for (const list of filesOf(lists, level)) expectListed(list, there);
  const known = Object.values(there).flat();
  // Its beginning or end will do: "闭眼左" and "闭眼右" are found by what they have in common.
  const isThere = (word: string) => known.some((name) => name.startsWith(word) || name.endsWith(word));
  const isKnown = (word: string) => isThere(word) || word.split('/').every(isThere);
  for (const code of filesOf(sources, level)) {
    // Fields of nodes are shared by all levels; a level's own lie on its components.
    expect.soft(code).not.toContain('interface NodeValues');
    expectAll(namesCalledIn(code), there);
    expect.soft(namesWrittenIn(code).filter((word) => !isKnown(word))).toEqual([]);
  }
});
