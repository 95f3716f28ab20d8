import { jsonAssets } from '../../../host/json-assets';
import { languages, type Language } from './languages';
import { translate, type Translations } from './translate';

/** Texts are written in simplified Chinese all over the game and translated when they are shown. */
export class LanguageMgr {
  static languageType: Language = 'en';
  private static table: Translations | null = null;
  /** Everything that was asked for in this language: labels ask again and again. */
  private static readonly strJson = new Map<string, string>();
  private static readonly listeners = new Set<() => void>();

  static get languageJSon(): Translations | null {
    return LanguageMgr.table;
  }
  static set languageJSon(table: Translations | null) {
    LanguageMgr.table = table;
    LanguageMgr.refresh();
  }

  static init(language?: Language): void {
    if (!language || language === LanguageMgr.languageType) return;
    LanguageMgr.languageType = language;
    LanguageMgr.refresh();
  }

  static getStr(text: string | null | undefined): string {
    if (text === null || text === undefined) return '';
    const known = LanguageMgr.strJson.get(text);
    if (known !== undefined) return known;
    if (!LanguageMgr.table) return text;
    const translated = translate(text, LanguageMgr.table, LanguageMgr.languageType) ?? text;
    LanguageMgr.strJson.set(text, translated);
    return translated;
  }

  /** Runs whenever texts on screen have to be translated again. The result ends it. */
  static onChange(listener: () => void): () => void {
    LanguageMgr.listeners.add(listener);
    return () => LanguageMgr.listeners.delete(listener);
  }

  static clearJson(): void {
    LanguageMgr.strJson.clear();
  }

  /** Of a path to pictures in Chinese, the one in the running language. */
  static getUrl(path: string): string {
    return path.replace('zh/', `${LanguageMgr.languageType}/`);
  }

  static load_json(name: string): Promise<unknown> {
    return jsonAssets.load(`config/${name}`);
  }

  /** All texts on screen are written again. */
  static refresh(): void {
    LanguageMgr.clearJson();
    for (const listener of LanguageMgr.listeners) listener();
  }
}

/** The folder of pictures that carry text, in the running language. */
export const textFolder = (): string => languages[LanguageMgr.languageType].folder;

(globalThis as { LanguageTranslation?: object }).LanguageTranslation = { LanguageMgr };
