import { Component, node, part, the, type Node, type NodeSpec, type Place } from '../../../engine';
import { Face } from '../care/face';
import type { Mood } from '../care/moods';
import { face, speech } from '../care/scene';
import { Speech, type Voice } from '../care/speech';
import { enter, leave } from '../level/moves';

const WALK = 0.7;

/** People who come one after the other. Each says what it would like, waits, and says what it thinks of it. */
export class Customers extends Component {
  people: Node[] = [];
  voices: readonly Voice[] = [];
  speech!: Speech;
  /** What they would like can be read until they have it. */
  stays = false;
  private served = -1;
  private isHere = false;

  get current(): Node {
    return this.people[Math.max(0, this.served)]!;
  }

  /** Whoever stands at the counter leaves, with a full plate or without. */
  goes(): void {
    if (!this.isHere) return;
    this.isHere = false;
    this.speech.fallSilent();
    leave(this.current, 'left', { seconds: WALK });
  }

  /** The next one comes to the counter and says this. */
  next(text: string, then = (): void => {}): void {
    // Nobody walks through whoever is still leaving.
    const after = this.isHere ? WALK / 2 : 0;
    this.goes();
    this.served += 1;
    this.isHere = true;
    this.current.getComponent(Face)!.feel('glad');
    enter(this.current, 'left', { seconds: WALK, after });
    this.scheduleOnce(() => {
      this.says(text, 'glad', this.stays);
      then();
    }, after + WALK);
  }

  says(text: string, mood: Mood, stays = false): void {
    const { speech, served, voices } = this;
    speech.face = this.current.getComponent(Face)!;
    speech.face.feel(mood);
    speech.voice = voices[served] ?? 'middleVoice';
    speech.says(text, 3, () => stays || speech.fallSilent());
  }
}

interface Guest {
  /** Whose pictures they are. */
  of: string;
  voice: Voice;
}

/**
 * The people, who stand behind the counter and so come before that in the scene, and what they say, which comes last.
 * `mouth` is where the bubble begins, seen from their heads.
 */
export const customers = (
  guests: readonly Guest[],
  { at, scale, mouth: [x, y], stays = false }: { at: Place; scale: number; mouth: Place; stays?: boolean },
): [people: NodeSpec, said: NodeSpec] => [
  node(
    'customers',
    {
      id: 'customers',
      with: [
        part(Customers, {
          people: guests.map(({ of }) => `#${of}` as const),
          voices: guests.map(({ voice }) => voice),
          speech: the(Speech, '#said'),
          stays,
        }),
      ],
    },
    guests.map(({ of }) => face(of, { id: of, of, at, scale, hidden: true })),
  ),
  speech('said', { face: `#${guests[0]!.of}`, at: [at[0] + x, at[1] + y] }),
];
