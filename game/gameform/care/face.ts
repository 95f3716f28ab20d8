import { Component, frames, random, Sprite, to, type Node } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Gaze } from './gaze';
import type { Lids } from './lids';
import { lookOf, type Mood } from './moods';

const GLAD_SECONDS = 1.4;
const STARTLED_SECONDS = 0.8;
const BLINK_EVERY = 4.5;
/** After every other blink somebody looks about for a moment. */
const GLANCE = { share: 0.5, seconds: 0.9 };
const MOVE_SECONDS = 0.15;
/** Lips that are painted, layer upon layer, stay what they are and only stretch. */
const STRETCHED: Record<string, { scaleX: number; scaleY: number }> = {
  mouthGlad: { scaleX: 1.12, scaleY: 1.06 },
  mouthLaugh: { scaleX: 1.18, scaleY: 1.1 },
  mouthOh: { scaleX: 0.8, scaleY: 1.12 },
};
const SYLLABLE = 0.11;
const SYLLABLES = ['mouthTalk', 'mouthOh', 'mouthTalk', 'mouth'];

/** A face that is cared for: it shows how that feels. */
export class Face extends Component {
  lids!: Lids;
  mouth!: Node;
  /** How it feels when nothing happens. */
  feels: Mood = 'calm';
  /** The person's name, when the scene has several. */
  of = '';
  bundle = '';
  private browHeight = 0;
  private syllable = 0;

  override onLoad(): void {
    this.browHeight = this.brows[0]?.y ?? 0;
  }

  override onEnable(): void {
    events.on(FrameworkEvent.SHOW_CAT_EMO, this, (isHappy) =>
      this.look(isHappy ? 'glad' : 'startled', isHappy ? GLAD_SECONDS : STARTLED_SECONDS),
    );
    this.schedule(this.blink, BLINK_EVERY);
    if (this.feels !== 'calm') this.relax();
  }

  override onDisable(): void {
    events.offAll(this);
  }

  /** From now on. */
  feel(mood: Mood): void {
    this.feels = mood;
    this.relax();
  }

  /** For a moment. */
  look(mood: Mood, seconds: number): void {
    this.wear(mood);
    this.scheduleOnce(this.relax, seconds);
  }

  /** With closed eyes, and a smile. */
  enjoy(seconds: number): void {
    this.closeEyes();
    this.look('glad', seconds);
    this.scheduleOnce(() => this.openEyes(), seconds);
  }

  /** Until it smiles, or has to open them. */
  closeEyes(): void {
    this.unschedule(this.blink);
    this.lids.close();
  }

  /** Until they are closed: nobody could take off what sits on them while it blinks. */
  keepEyesOpen(): void {
    this.unschedule(this.blink);
  }

  openEyes(): void {
    this.lids.blink();
    this.schedule(this.blink, BLINK_EVERY);
  }

  /** From now on, whatever happens. */
  smile(): void {
    this.unscheduleAll();
    events.offAll(this);
    this.wear('delighted');
  }

  /** The mouth moves until it is told to `hush`. */
  talk(): void {
    this.unschedule(this.relax);
    this.schedule(this.speakOn, SYLLABLE);
  }

  hush(): void {
    this.unschedule(this.speakOn);
    this.relax();
  }

  private get brows(): readonly Node[] {
    return this.node.find('brows')?.children ?? [];
  }

  private wear(mood: Mood): void {
    const { mouth, lift = 0, hang = 0, heavy = false, flushed = false, aside = [0, 0] } = lookOf(mood);
    this.open(mouth);
    for (const brow of this.brows) brow.run(to(MOVE_SECONDS, { y: this.browHeight + lift, angle: brow.x < 0 ? hang : -hang }));
    for (const part of this.node.find('eyes')?.children ?? []) if (part.name === 'heavyLid') part.active = heavy;
    this.node.find('flush')?.run(to(MOVE_SECONDS * 2, { opacity: flushed ? 255 : 0 }));
    this.getComponent(Gaze)?.rest(...aside);
  }

  private open(mouth: string): void {
    const sprite = this.mouth.getComponent(Sprite);
    if (sprite) sprite.frame = frames.get(this.of ? `${this.of}/${mouth}` : mouth, this.bundle);
    else this.mouth.run(to(MOVE_SECONDS, STRETCHED[mouth] ?? { scaleX: 1, scaleY: 1 }));
  }

  private readonly blink = (): void => {
    this.lids.blink();
    if (random() < GLANCE.share) this.glance();
  };

  private glance(): void {
    this.getComponent(Gaze)?.rest(random() < 0.5 ? -1 : 1, random() - 0.5);
    this.scheduleOnce(this.lookBack, GLANCE.seconds);
  }

  private readonly lookBack = (): void => this.getComponent(Gaze)?.rest(...(lookOf(this.feels).aside ?? [0, 0]));
  private readonly relax = (): void => this.wear(this.feels);
  private readonly speakOn = (): void => {
    this.syllable = (this.syllable + 1 + Math.floor(random() * 2)) % SYLLABLES.length;
    this.open(SYLLABLES[this.syllable]!);
  };
}
