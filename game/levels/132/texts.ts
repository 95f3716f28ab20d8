import { bilingual } from '../../core/windows/parts';

export const texts = bilingual({
  'say-tent': { en: 'The tent fell asleep', ft: '帳篷先睡了' },
  'say-lake': { en: 'We caught a boot', ft: '釣到一隻靴子' },
  'say-summit': { en: 'Best day ever', ft: '超棒的一天' },
});
