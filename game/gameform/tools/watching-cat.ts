import { Armature, Component, figure, part, type Node, type NodeOptions, type NodeSpec, type Puppet } from '../../../engine';
import { cat } from '../../../art/puppets';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { LooksIn } from '../screen/looks-in';

/** Takes part in everything that the player does. */
export class Watcher extends Component {
  /** How it is when nothing happens. */
  usual = 'idle';

  override onEnable(): void {
    const figure = this.getComponent(Armature)!;
    events.on(FrameworkEvent.SHOW_CAT_EMO, this, (isHappy) => figure.play(isHappy ? 'happy' : 'cross', 1));
    events.on(FrameworkEvent.GAME_LEVEL_END, this, (isWin) => figure.play(isWin ? 'waving' : 'sad'));
    // Once the level is over, each gesture knows itself how it goes on.
    this.node.events.on('animationend', () => Lite.myGame.isLevelOver || figure.play(this.usual), this);
  }

  /** From now on. */
  feel(mood: string): void {
    this.usual = mood;
    this.getComponent(Armature)!.play(mood);
  }

  /** Turns its head towards something that has come. */
  lookAt(thing: Node): void {
    const figure = this.getComponent(Armature)!;
    const plays = thing.worldPosition.x < this.node.worldPosition.x ? 'looksLeft' : 'looksRight';
    if (figure.puppet!.animations[plays]) figure.play(plays, 1);
  }

  override onDisable(): void {
    events.offAll(this);
    this.node.events.offAll(this);
  }
}

/** The cat that sits beside the work. A level may give it a gesture of its own, with a puppet that knows more than the usual moods. */
export const watchingCat = (options: NodeOptions, puppet: Puppet<string, string> = cat): NodeSpec =>
  figure('cat', puppet, { ...options, plays: 'idle', with: [part(Watcher), part(LooksIn), ...(options.with ?? [])] });
