import { readdirSync, readFileSync } from 'node:fs';
import { beforeEach, expect, it, vi } from 'vitest';
import table from '../../resources/config/language.json';
import { LanguageMgr } from './language-mgr';

const { getStr } = LanguageMgr;

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  LanguageMgr.init('en');
  LanguageMgr.languageJSon = table;
});

it.each([
  ['敬请期待！！', 'Coming soon!'],
  ['催更+1，敬请期待！！', 'Reminder +1, stay tuned! !'],
  ['恭喜获得体力+2', 'Congrats on getting stamina +2'],
  ['资源加载中，请稍后...', 'Just a moment...'],
  ['震猫锤 生效中:04:59', 'Squeaky Hammer: 04:59'],
  ['x5分', 'x5s'],
  ['+0.074元', '+0.074 coins'],
  ['version 1.0.0', 'version 1.0.0'],
  ['没有人翻译过 x5', '没有人翻译过 x5'],
  [null, ''],
])('shows %s as %s', (text, shown) => {
  expect(getStr(text)).toBe(shown);
  expect(getStr(text)).toBe(shown);
});

it('answers in the new language after a switch and tells those who show texts', () => {
  const shown: string[] = [getStr('评价')];
  const end = LanguageMgr.onChange(() => shown.push(getStr('评价')));
  LanguageMgr.init('ft');
  LanguageMgr.init('ft');
  end();
  LanguageMgr.init('en');
  expect(shown).toEqual(['Rate', '評價']);
});

it('leaves a translated text alone, since code may hand one to a label that translates again', () => {
  for (const language of ['en', 'ft'] as const) {
    LanguageMgr.init(language);
    for (const key of Object.keys(table)) {
      const translated = getStr(key.replace('xx', '7'));
      expect(getStr(translated)).toBe(translated);
    }
  }
});

it('has every text in all five languages', () => {
  for (const [key, entry] of Object.entries(table)) {
    expect(entry).toEqual({ zh: key, en: expect.any(String), ft: expect.any(String), ja: expect.any(String), ko: expect.any(String) });
    expect(Object.values(entry)).not.toContain('');
  }
});

it('knows all that the code calls out', () => {
  const files = ['game', 'host'].flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((file) => `${folder}/${file}`),
  );
  // A library for other games has texts of its own, and what stands behind "ft:" is translated there.
  const ours = files.filter((file) => file.endsWith('.ts') && !/\.test\.ts$|^game\/extras/.test(file));
  const code = ours.map((file) => readFileSync(file, 'utf8').replace(/\bft: '[^']*'/g, '')).join('\n');
  const said = [...code.matchAll(/(['`])([^'`\n]*(?:！|\.\.\.)[^'`\n]*)\1/g)].map(([, , text]) => text!.replace(/\$\{[^}]*\}/g, '7'));
  expect(said.filter((text) => /\p{Script=Han}/u.test(getStr(text)))).toEqual([]);
});
