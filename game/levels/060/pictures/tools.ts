import { place, resize, type Picture, type Pictures } from '../../../../art/picture';
import { inside, paint } from '../../../../art/style';
import { art, props } from '../../../../art/props';
import { bar, many, range, shape } from '../../../../art/shapes';
import { solid, sky, tool, wood } from '../../../../art/props/prop';

/** Bristles to the left, a long handle down: the hand stays off the cloth. */
const brush = tool(190, 190, { tip: [104, 40], turn: 45 },
  solid(bar(36, 30, 22, 130, 10, wood), 4),
  solid(bar(32, -46, 30, 92, 12, wood), 4),
  solid(many(range(7), (index) => shape(`M34 ${-42 + index * 12}L0 ${-46 + index * 13}Q-4 ${-40 + index * 13} 0 ${-34 + index * 13}L34 ${-32 + index * 12}Z`, sky)), 2),
).picture;

/** The bottle's cap lies on it only at rest. */
const NECK = 47;
const detergent = props['detergent']!;
const bottle = paint(detergent.width, detergent.height, inside(`M0 ${NECK}H200V300H0Z`, place(detergent, 0, 0)) + bar(32, NECK - 12, 42, 20, 5, '#8f74dc') + bar(37, NECK - 12, 32, 7, 3.5, '#5a3fae'));
const cap: Picture = paint(detergent.width, NECK + 2, inside(`M0 0H200V${NECK + 2}H0Z`, place(detergent, 0, 0)));

export const toolPictures: Pictures = {
  洗衣粉: art('soapPowder', 0.72),
  刷子: resize(brush, 0.85),
  花洒: art('shower', 0.78),
  洗衣液无盖: resize(bottle, 0.74),
  cap: resize(cap, 0.74),
  香皂: art('soap', 0.72),
  漂白剂: art('bleach', 0.74),
  吹风机: art('hairDryer', 0.78),
  烫斗: art('steamIron', 0.72),
};
