import { backOut, Component, Label, to, wait, type Node } from '../../../engine';
import { ttHost } from '../../../host/tt-host';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { watchVideo } from '../../core/video';
import type { levelMap } from '../level/level-map';

const STAR = { first: 1.2, each: 0.35, seconds: 0.25 };

/** The result of a won level that tells it itself, and the ways on from there. */
export class OwnResult extends Component {
  /** Each has a child "star", which shows when it is earned. */
  stars!: Node;
  btnHome!: Node;
  btnShare!: Node;
  btnNext!: Node;

  override onLoad(): void {
    this.btnShare.active = ttHost !== undefined;
    this.btnHome.events.on('touchend', this.goHome, this);
    this.btnShare.events.on('touchstart', this.share, this);
    this.btnNext.events.on('touchstart', this.goOn, this);
  }

  /** Writes a figure of the result into the label of that name. */
  write(name: string, value: number): void {
    this.node.find(name)!.getComponent(Label)!.text = String(value);
  }

  /** The level is won, with so many stars. */
  show(earned: number): void {
    const game = Lite.myGame;
    (game.currentLevelMap as levelMap | null)?.settle();
    game.isLevelOver = true;
    game.isPlaying = false;
    game.stopRecoder();
    const { next } = this;
    Lite.data.openNextLevel(game.currentLevelId);
    this.videoMark.active = next !== undefined && !Lite.data.getLevelIsLock(next);
    Lite.data.setLevelStar(game.currentLevelId, earned);
    events.send(FrameworkEvent.SHOW_GAME_BTN, false);
    Lite.audio?.playAudio('收纳成功');
    Lite.audio?.playAudioMusic('bgm');
    this.node.active = true;
    this.stars.children.forEach((place, index) => {
      const star = place.need('star');
      star.active = index < earned;
      star.scale = 0;
      star.run(wait(STAR.first + index * STAR.each), to(STAR.seconds, { scale: 1 }, backOut));
    });
  }

  private get next(): number | undefined {
    return Lite.data.getNextLevel(Lite.myGame.currentLevelId);
  }

  private get videoMark(): Node {
    return this.btnNext.need('imgVideo');
  }

  private goHome(): void {
    events.send(FrameworkEvent.GAME_STATE_OVER, undefined);
  }

  private share(): void {
    Lite.myGame.share(() => {});
  }

  private goOn(): void {
    if (!this.videoMark.active) {
      events.send(FrameworkEvent.GAME_STATE_NEXT, undefined);
      return;
    }
    watchVideo(() => {
      this.videoMark.active = false;
      Lite.data.lockUserLevel(this.next!, true);
      events.send(FrameworkEvent.GAME_STATE_NEXT, undefined);
    });
  }
}
