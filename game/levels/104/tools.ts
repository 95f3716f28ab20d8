import type { ToolRow, ToolRows } from '../../gameform/tools/tool-row';

/** Used up, they can still be taken, and have no business at the pot. */
const dish: ToolRow = {
  lasts: true,
  pours: { colour: 0xffffff, flow: 'pieces', tilt: 45, drop: 50, seconds: [0.3, 0.5, 0.2], clip: '倒物品' },
};
const oil = (colour: number): ToolRow => ({
  lasts: true,
  atRest: ['cap'],
  pours: { colour, tilt: 115, drop: 60, seconds: [0.4, 1.2, 0.3], clip: '倒溶液' },
});
const spoon: ToolRow = { grips: '挖' };

export const tools: ToolRows = {
  小刀: {},
  芝麻油_1: oil(0xd9953a),
  蓖麻油_2: oil(0xf0dc7a),
  藜芦_3: dish,
  干姜_4: dish,
  桃仁_5: dish,
  藏红花_6: dish,
  朱砂_7: dish,
  珍珠_8: dish,
  蓖麻油高_9: { lasts: true, pours: { colour: 0xd98f2e, tilt: 60, drop: 60, clip: '倒溶液' } },
  勺子_11: spoon,
  勺子_12: { clip: { name: '搅拌' } },
  勺子_13: spoon,
  // A heavy stone.
  玉玺_14: { staysPut: true, grips: '盖章' },
};
