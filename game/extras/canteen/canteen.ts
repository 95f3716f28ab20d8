/** What a canteen counts as meat and as vegetables, by the names of its trays. */
export const CargoMustHun = ['xiaoji', 'hongshaorou', 'xiazi', 'jitui'] as const;
export const CargoMustSu = ['xiaoqingcai', 'qingcai', 'xilanhua', 'huotui'] as const;
export const CargoMustPiece = [16, 0.5, 50, 25] as const;

const prices = {
  软糖: 1,
  饼干: 2,
  番茄酱: 10,
  果汁: 8,
  冰淇淋: 45,
  口香糖: 1.5,
  面包: 7,
  沐浴露: 15,
  牛奶: 4.5,
  泡面: 4,
  汽水: 8.5,
  雪糕: 3.5,
  清洁剂: 17,
  薯片: 6,
  洗发水: 15,
  牙膏: 12,
  牙刷: 5,
  盐焗鸡腿: 12,
} as const;

/** The goods of a shop, and the price of each at the same place. */
export const Cargo = Object.keys(prices) as readonly (keyof typeof prices)[];
export const CargoPiece: readonly number[] = Object.values(prices);

/** Events: of a picture that is cut and weighed, and of dishes that are served. */
export const EVENTQIEGAO92 = { sendQieGao: 'sendQieGao', outQieGao: 'outQieGao', showPic: 'showPic', hidePic: 'hidePic' } as const;
export const EVENTDACAISTATE = {
  daCai: 'daCai',
  isSuccess: 'isSuccess',
  showOrHideForbid: 'showOrHideForbid',
  showOrHideDou: 'showOrHideDou',
} as const;

/** For a game to keep its state in. */
export default class Canteen {
  currentState = 5;
}
