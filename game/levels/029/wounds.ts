/** Where it has hurt itself: from between its feet, and how a plaster lies there. */
export const wounds = [
  { at: [-58, 404], leans: 24 },
  { at: [26, 182], leans: -12 },
  { at: [-80, 70], leans: 48 },
] as const;

/** The nodes of a kind, one for each wound. */
export const each = (kind: string): string[] => wounds.map((_, index) => `${kind}${index + 1}`);
