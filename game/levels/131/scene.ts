import { figure, node, part, Particles, picture, the, type Emission } from '../../../engine';
import { pillButton, words } from '../../core/windows/parts';
import { Words } from '../../core/widgets/words';
import { runningShaver } from '../../gameform/care/shaver';
import { blades } from '../../gameform/care/scissors';
import { face as person, speech } from '../../gameform/care/scene';
import { Speech } from '../../gameform/care/speech';
import { levelScene } from '../../gameform/level/scene';
import { single } from '../../gameform/steps/pair';
import { grip } from '../../gameform/tools/grips';
import { tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat, Watcher } from '../../gameform/tools/watching-cat';
import { Conversation } from './conversation';
import { face } from './face';
import { levelMap131 } from './map';

const talks = part(Conversation, {
  she: the(Speech, '#sheSays'),
  he: the(Speech, '#heSays'),
  reply: '#reply',
  words: the(Words, '#replyWords'),
  cat: the(Watcher, '#cat'),
});

const hearts: Emission = {
  shows: 'heart', rate: 5, life: [1.4, 2.2], speed: [90, 160], angle: 90, spread: 24, gravity: -40, area: [240, 30], size: [0.5, 1.1],
  scale: [0.2, 1, 1], opacity: [1, 1, 0], turn: [-16, 16],
}; // prettier-ignore

/** Below deck, on the way home; and then the pier. */
export const level131 = levelScene(
  131,
  levelMap131,
  { baker: '#baker', basket: '#basket', cat: '#cat', hearts: '#hearts', talk: the(Conversation, '#talk') },
  ['cabin', 'harbour'],
  [
    face([-150, -36], 0.82),
    person('baker', { id: 'baker', of: 'baker', at: [390, -86], scale: 0.66, hidden: true }, [
      picture('basket', { id: 'basket', at: [0, -400] }),
    ]),
    watchingCat({ id: 'cat', at: [-560, -240], scale: 0.5 }),
    node('hearts', { id: 'hearts', at: [0, 120], hidden: true, with: [part(Particles, { emits: hearts })] }),
    node('talk', { id: 'talk', with: [talks] }, [
      speech('sheSays', { face: '#baker', at: [262, -34], side: 'left' }),
      speech('heSays', { face: '#roleNode', at: [-262, -34], voice: 'lowVoice' }),
      pillButton('reply', 'coral', { id: 'reply', at: [0, -306], size: [560, 104], hidden: true }, [
        words('say-long-way', { id: 'replyWords', at: [0, 5] }),
      ]),
    ]),
    toolTray(
      [
        tool('剪刀', grip('scissors', 0.62), [figure('anim', blades, { plays: 'still', hidden: true })]),
        tool('推子', { shows: 'shaver', size: [147, 147], held: [34, 34], tip: [-52, -52], scale: 0.8 }, [
          figure('anim', runningShaver, { plays: 'zjd', hidden: true }),
        ]),
        tool('磨牙棒', { ...grip('smallBrush', 0.66), tipSize: [36, 36] }),
        tool('擦脸纸', { shows: 'packet', size: [108, 83], tip: [0, 0] }, [picture('tissue', { at: [0, 24] })]),
        tool('遮瑕膏', { shows: 'concealer', size: [120, 120], held: [32, -32], tip: [-44, 44], tipSize: [24, 24] }),
        tool('气垫', { shows: 'cushion', size: [120, 112], tip: [0, 0] }, [picture('puff', { at: [10, 20] })]),
        tool('眉笔', { ...grip('eyebrowPencil', 0.74), shows: 'browPencil' }),
        tool('胶带', { ...grip('tape', 0.68), shows: 'tapeRoll' }, [picture('strip', { at: [12, -40] })]),
        tool('口红', { shows: 'balmStick', size: [123, 123], held: [20, -34], tip: [-32, 40], tipSize: [26, 26] }),
        tool('衣服', { shows: 'folded', size: [130, 110], tip: [0, 0], tipSize: [100, 80], light: 1.16 }),
        single('帽子', 'cap', { size: [140, 80], small: 0.3 }),
      ],
      { columns: 3, width: 122, places: 9 },
    ),
  ],
);
