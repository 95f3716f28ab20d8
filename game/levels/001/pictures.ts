import { emoji, resize, silhouette, type Pictures } from '../../../art/picture';
import { tools } from '../../../art/tools';

const small = (name: string, scale = 0.62) => resize(tools[name]!, scale);

const cosmetics: Pictures = {
  mirror: emoji('mirror', 120),
  perfume: small('serum', 0.6),
  lotion: small('lotion', 0.64),
  foundation: small('foundation'),
  lipstick: small('lipstick', 0.66),
  mascara: small('mascara'),
  creamJar: small('creamJar', 0.7),
  blush: small('blush', 0.66),
  comb: small('comb'),
  brushBig: small('brushBig'),
  eyeshadow: small('eyeshadow', 0.66),
  ribbon: emoji('ribbon', 100),
};

const places = Object.fromEntries(Object.entries(cosmetics).map(([name, picture]) => [`${name}-slot`, silhouette(picture)]));

export default { ...cosmetics, ...places } satisfies Pictures;
