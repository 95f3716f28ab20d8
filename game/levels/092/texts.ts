import { bilingual } from '../../core/windows/parts';

export const GREETINGS = 3;
export const COMPLAINTS = 8;

export const said = bilingual(
  {
    'hello-0': { en: "Hello!\nI'm so hungry.", ft: '你好！\n我好餓喔。' },
    'hello-1': { en: 'Mmm, it smells\nlovely here!', ft: '嗯，\n好香喔！' },
    'hello-2': { en: 'Lunchtime,\nat last!', ft: '終於可以\n吃午餐了！' },
    'shaky-0': { en: 'Hey, that was\nthe best piece!', ft: '欸，那塊\n最好吃耶！' },
    'shaky-1': { en: 'Is your\nhand cold?', ft: '你的手\n會冷嗎？' },
    'shaky-2': { en: 'My plate is\nover here …', ft: '我的餐盤\n在這邊喔……' },
    'shaky-3': { en: 'Was that\nan earthquake?', ft: '剛剛有\n地震嗎？' },
    'shaky-4': { en: 'I saw that!', ft: '我都看到了！' },
    'shaky-5': { en: "The floor\nisn't hungry.", ft: '地板又不餓。' },
    'shaky-6': { en: "Please don't dance\nwith my lunch.", ft: '別抱著\n我的午餐跳舞。' },
    'shaky-7': { en: 'There goes\nmy dinner, too.', ft: '連我的晚餐\n也飛走了。' },
    'thanks-0': { en: 'What a plate!\nThank you!', ft: '好豐盛！\n謝謝你！' },
    'thanks-1': { en: 'Just what I wanted!', ft: '就是我要的！' },
    'thanks-2': { en: 'My favourite\ncanteen!', ft: '我最愛\n這間餐廳了！' },
    'enough-meat': { en: 'Enough meat,\nthanks …', ft: '肉夠多了……' },
    'enough-greens': { en: 'Enough greens,\nthanks …', ft: '青菜夠多了……' },
    'enough-rice': { en: 'Enough rice,\nthanks …', ft: '白飯夠多了……' },
    'not-mine': { en: "That isn't\nwhat I asked for …", ft: '這不是\n我點的菜……' },
    'too-late': { en: 'My lunch break\nis over …', ft: '我的午休\n結束了……' },
    'all-gone': { en: 'And what do\nI eat now?', ft: '那我現在\n要吃什麼？' },
  },
  { size: 30, color: '#7a4a2a', maxWidth: 300 },
);
