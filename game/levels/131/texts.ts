import { bilingual } from '../../core/windows/parts';

const said = { size: 40, color: '#7a4a2a', maxWidth: 420 };

const lines = {
  'back-at-last': { en: "You're back!\nAfter two years!", ft: '你終於回來了！\n兩年了耶！' },
  'what-food': { en: 'What did you eat\non that island?', ft: '你在島上\n都吃什麼啊？' },
  'missed-what': { en: 'What did you\nmiss most?', ft: '那你最想念什麼？' },
  'only-bread': { en: 'Just my bread?', ft: '只有麵包喔？' },
  'what-else': { en: 'And what else?', ft: '還有呢？' },
  'said-that': { en: "That's what you\nsaid before!", ft: '這個你\n剛剛講過了啦！' },
};
const replies = {
  'long-way': { en: 'I took the long way', ft: '我繞了點遠路' },
  coconuts: { en: 'Coconuts. With coconut', ft: '椰子，配椰子' },
  'your-bread': { en: 'Um… your bread', ft: '呃……妳的麵包' },
  'and-butter': { en: '…and the butter', ft: '……還有奶油' },
  you: { en: 'You. Every single day', ft: '妳。我每天都在想妳' },
};
/** What he could say, on the button. */
const offered = Object.fromEntries(Object.entries(replies).map(([name, versions]) => [`say-${name}`, versions]));

export const texts = { ...bilingual({ ...lines, ...replies }, said), ...bilingual(offered) };
