/** A level's card in pixels: as large as a sharp phone's level list shows it. */
export const CARD = { width: 528, height: 362 };
