import { Component, type Node } from '../../../engine';
import { hush, loop } from '../../core/audio/loop';
import type { Words } from '../../core/widgets/words';
import type { Mood } from '../../gameform/care/moods';
import type { Speech } from '../../gameform/care/speech';
import { callOut } from '../../gameform/items/feedback';
import { reveal } from '../../gameform/level/moves';
import type { Watcher } from '../../gameform/tools/watching-cat';

type Seconds = 2 | 3;
interface Exchange {
  line: string;
  lasts: Seconds;
  she: Mood;
  reply: string;
  he: Mood;
}

/** He says some things twice before he says the one that matters. */
const exchanges: readonly Exchange[] = [
  { line: 'back-at-last', lasts: 3, she: 'delighted', reply: 'long-way', he: 'glad' },
  { line: 'what-food', lasts: 2, she: 'glad', reply: 'coconuts', he: 'proud' },
  { line: 'missed-what', lasts: 2, she: 'glad', reply: 'your-bread', he: 'shy' },
  { line: 'only-bread', lasts: 2, she: 'startled', reply: 'and-butter', he: 'worried' },
  { line: 'what-else', lasts: 2, she: 'shy', reply: 'your-bread', he: 'worried' },
  { line: 'said-that', lasts: 3, she: 'delighted', reply: 'and-butter', he: 'shy' },
  { line: 'what-else', lasts: 2, she: 'shy', reply: 'you', he: 'delighted' },
];

/** Until somebody answers, and until the next thing is said. */
const PAUSE = { first: 1.2, next: 0.5 };
/** One bubble is gone before the other one comes. */
const BREATH = 0.2;
/** Then the answer hops for whoever only listens. */
const PATIENCE = 4;
/** The beat under their voices: from the third question on, it is a heart. */
const beatOf = (index: number): string => (index < 2 ? '闲聊' : '心跳');

/** She asks, and the player answers for him, by a tap on what he could say. */
export class Conversation extends Component {
  she!: Speech;
  he!: Speech;
  reply!: Node;
  words!: Words;
  cat!: Watcher;
  private index = 0;
  private then = (): void => {};

  override onLoad(): void {
    this.reply.events.on('touchstart', this.answer, this);
  }

  begin(then: () => void): void {
    this.then = then;
    this.index = 0;
    this.scheduleOnce(this.ask, PAUSE.first);
  }

  private readonly ask = (): void => {
    const { line, lasts, she, reply } = exchanges[this.index]!;
    this.he.fallSilent();
    this.speak(this.she, line, lasts, she, () => {
      this.words.show(`say-${reply}`);
      reveal(this.reply, 0.2);
      this.schedule(this.callForAnswer, PATIENCE);
    });
  };

  private answer(): void {
    const { reply, he } = exchanges[this.index]!;
    this.unschedule(this.callForAnswer);
    this.reply.active = false;
    this.she.fallSilent();
    this.speak(this.he, reply, 2, he, () => {
      this.index += 1;
      if (this.index < exchanges.length) this.scheduleOnce(this.ask, PAUSE.next);
      else {
        this.he.fallSilent();
        this.then();
      }
    });
  }

  private readonly callForAnswer = (): void => callOut(this.reply);

  private speak(who: Speech, text: string, seconds: Seconds, mood: Mood, then: () => void): void {
    loop(this.node, beatOf(this.index));
    this.cat.lookAt(who.face.node);
    who.face.feel(mood);
    const over = (): void => {
      hush(this.node);
      then();
    };
    this.scheduleOnce(() => who.says(text, seconds, over), BREATH);
  }
}
