/** What a cat carries home: a picture, the colour that its tile has a breath of, and how far it is dyed. */
interface Kind {
  icon: string;
  tint: number;
  turn?: number;
}

export const kinds: readonly Kind[] = [
  { icon: 'fish', tint: 0xe3f3ff },
  { icon: 'yarn', tint: 0xffe4f2, turn: 115 },
  { icon: 'cheese-wedge', tint: 0xfff6cf },
  { icon: 'four-leaf-clover', tint: 0xe2f7e4 },
  { icon: 'lady-beetle', tint: 0xffe6e4 },
  { icon: 'umbrella', tint: 0xeee6fb },
  { icon: 'mouse-face', tint: 0xf4f0f6 },
  { icon: 'teddy-bear', tint: 0xffeedd },
  { icon: 'glass-of-milk', tint: 0xe6f8fa },
  { icon: 'butterfly', tint: 0xffebd6 },
  { icon: 'doughnut', tint: 0xf8e8e2 },
  { icon: 'carrot', tint: 0xffefd9 },
];
