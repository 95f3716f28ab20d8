interface LanguageRow {
  /** Of the pictures that carry text. */
  folder: string;
  /** What phones and the store call it. */
  codes: readonly string[];
}

/** The languages of the game. With a new row the compiler asks for all that has to be said in it. */
export const languages = {
  en: { folder: 'texture', codes: ['en'] },
  ft: { folder: 'texture_ft', codes: ['ft', 'zh'] },
} satisfies Record<string, LanguageRow>;

export type Language = keyof typeof languages;

export const allLanguages = Object.keys(languages) as Language[];

/** English for everybody whose language the game doesn't speak. */
export const languageOf = (code: unknown): Language =>
  allLanguages.find((language) => languages[language].codes.some((known) => known === code)) ?? 'en';
