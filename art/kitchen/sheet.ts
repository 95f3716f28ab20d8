import type { Pictures } from '../picture';
import { bambooTray, basket, bigBowl, bottle, bowl, fires, glazes, kettle, milk, ovens, pan, pot, pusher, saucer, steamer, stoves, surface, utensils, vat, vessels, wok } from '.';

/** To look at: `npm run sheet -- art/kitchen/sheet.ts`. */
export default {
  pot: pot(), clayPot: pot('clay'), wok: wok(), pan: pan(), bowl: bowl(), bandBowl: bowl('white', '#5cc3bd'), tealBowl: bowl('teal'), bigBowl: bigBowl('white', '#f58a72'), saucer: saucer(),
    vat: vat(), steamer: steamer(),
  soup: surface(vessels.pot, ['#fff0c9', '#f5c98a', '#d99a56']), oil: surface(vessels.bowl, glazes.bamboo), oilBottle: bottle({ holds: '#f7c53a' }),
    soy: bottle({ holds: '#6b3a24', cap: '#3a9a8a' }), kettle: kettle(), milk, ...stoves, ...ovens, ...fires, ...utensils, basket, bambooTray, pusher,
} satisfies Pictures;
