import { Component, type Node } from '../../../engine';
import { events } from '../event/events';
import { FrameworkEvent } from '../event/framework-event';
import { Lite } from '../lite';

/** A clip that sounds on and on, as if the node made it: until `hush`, and no longer than the node is awake or the level runs. */
export function loop(node: Node, clip: string): void {
  const own = node.ensure(OwnSounds);
  if (!own.has(clip)) own.play(clip, true);
}

/** The same, but once. */
export function playOn(node: Node, clip: string): void {
  node.ensure(OwnSounds).play(clip, false);
}

/** One of the node's own sounds, or all of them. */
export function hush(node: Node, clip?: string): void {
  node.getComponent(OwnSounds)?.stop(clip);
}

class OwnSounds extends Component {
  private readonly ids = new Map<string, number>();

  override onEnable(): void {
    events.on(FrameworkEvent.GAME_LEVEL_END, this, () => this.stop());
    // What an ending has started isn't heard behind the result.
    events.on(FrameworkEvent.GAME_STATE_OVER, this, () => this.stop());
  }

  override onDisable(): void {
    events.offAll(this);
    this.stop();
  }

  has(clip: string): boolean {
    return this.ids.has(clip);
  }

  play(clip: string, isLoop: boolean): void {
    this.stop(clip);
    const id = this.node.awake ? Lite.audio?.playAudio(clip, isLoop) : undefined;
    if (id !== undefined) this.ids.set(clip, id);
  }

  stop(clip?: string): void {
    for (const [name, id] of this.ids) {
      if (clip !== undefined && name !== clip) continue;
      Lite.audio?.stopSound(id);
      this.ids.delete(name);
    }
  }
}
