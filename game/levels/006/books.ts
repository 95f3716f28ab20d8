/** From left to right: how wide and high each is, and how it lies on the desk. */
export const books = [
  { width: 46, height: 176, lies: [372, -332], leans: 92 },
  { width: 38, height: 150, lies: [556, -198], leans: 96 },
  { width: 48, height: 164, lies: [548, -286], leans: 86 },
  { width: 40, height: 186, lies: [362, -244], leans: 84 },
  { width: 44, height: 146, lies: [366, -202], leans: 97 },
  { width: 42, height: 170, lies: [552, -240], leans: 93 },
  { width: 48, height: 156, lies: [364, -287], leans: 88 },
  { width: 38, height: 180, lies: [560, -332], leans: 90 },
] as const;
