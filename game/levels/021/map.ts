import { backOut, hide, Layout, Particles, random, to, wait, type Label, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { watchVideo } from '../../core/video';
import type { AttentiveCat } from '../../gameform/challenge/attentive-cat';
import type { Opening } from '../../gameform/challenge/opening';
import type { OwnResult } from '../../gameform/challenge/own-result';
import { levelMap } from '../../gameform/level/level-map';
import { anyColour, besides, tintOf, type Colour } from './colour';
import type { Countdown } from './countdown';
import { level21Item, SQUARE } from './square';
import { splash } from './splash';
import { stageOf, tensionOf } from './stages';

const QUESTIONS = 40;
const LIVES = 3;
const ROWS = 3;
/** Seconds until the paints are brought, and until the first question. */
const START = { paints: 4, question: 5 };
/** Seconds from one square to the next, and after a mistake. */
const EACH = 0.05;
const LOOK_AT_MISTAKE = 1;
/** Nobody finds the odd square sooner: such a tap was still meant for the question before. */
const FIRST_GLANCE = 0.3;
const POINTS = { all: 100, mistake: 10, best: 99 };
const OTHERS_OPACITY = 90;
const DUSK = 70;

/** Find the square of another colour, forty times; it gets harder to tell. */
export class levelMap21 extends levelMap {
  startGameNode!: Opening;
  /** The grid of squares, and the tin around it, which grows with it. */
  panelContent!: Node;
  tin!: Node;
  lifeNode!: Node;
  curLevel!: Label;
  /** The colours that were found. */
  card!: Node;
  blots!: Particles;
  dusk!: Node;
  cat!: AttentiveCat;
  countdown!: Countdown;
  levelReviveNode!: Node;
  reviveBtn!: Node;
  endBtn!: Node;
  levelOverNode!: OwnResult;
  /** As many as are earned show. */
  towerNode!: Node;
  /** Right answers so far. */
  private answered = 0;
  private lives = LIVES;
  private mistakes = 0;
  private isAsking = false;
  private isSeen = false;
  private odd: level21Item | null = null;
  private colour: Colour = [0, 0, 0];

  override onShow(data?: EntityData): void {
    this.view.opacity = 0;
    this.showItemNode.active = false;
    this.startGameNode.begin(
      () => {},
      () => {},
    );
    this.scheduleOnce(() => {
      this.showItemNode.active = true;
      super.onShow(data);
      this.prepare();
    }, START.paints);
    this.scheduleOnce(() => this.ask(), START.question);
  }

  /** The odd square of the question that waits; null between questions. */
  get answerSelf(): level21Item | null {
    return this.isAsking ? this.odd : null;
  }

  private prepare(): void {
    this.panelContent.events.on('onToch', this.choose, this);
    this.reviveBtn.events.on('touchend', this.revive, this);
    this.endBtn.events.on('touchend', this.giveUp, this);
    this.fillLives();
    this.showCount();
  }

  private fillLives(): void {
    this.lives = LIVES;
    this.lifeNode.children.forEach((heart, index) => {
      heart.active = true;
      heart.scale = 0;
      heart.run(wait(1 + 0.2 * index), to(0.2, { scale: 1 }, backOut));
    });
  }

  private showCount(): void {
    const { curLevel } = this;
    curLevel.text = String(this.answered);
    curLevel.node.scale = 0;
    curLevel.node.run(to(0.2, { scale: 1 }));
  }

  private ask(): void {
    if (this.isAsking) return;
    const { squares, width, difference } = stageOf(this.answered);
    this.colour = anyColour();
    const oddOne = Math.floor(random() * squares);
    Lite.entity.hideAllEntity('level21Item');
    this.fit(width, squares / ROWS);
    for (let index = 0; index < squares; index++) {
      const square = Lite.entity.showEntity<level21Item>('level21Item', this.panelContent)!;
      const isUse = index === oddOne;
      square.setData({ color: isUse ? besides(this.colour, difference) : this.colour, isUse });
      if (isUse) this.odd = square;
      square.node.opacity = 255;
      square.node.scale = 0;
      square.node.run(wait(EACH * index), to(EACH, { scale: 1 }));
    }
    this.isAsking = true;
    this.isSeen = false;
    this.scheduleOnce(this.see, FIRST_GLANCE);
    this.countdown.begin(EACH * squares, () => this.answer(false));
  }

  private readonly see = (): void => void (this.isSeen = true);

  /** The tin grows with what lies in it, and the evening comes. */
  private fit(width: number, columns: number): void {
    const { panelContent: grid, tin, dusk } = this;
    const growth = (width - grid.width) * grid.scale;
    const gap = (width - columns * SQUARE) / (columns - 1);
    grid.getComponent(Layout)!.gap = gap;
    grid.setSize(width, ROWS * (SQUARE + gap) - gap);
    if (growth === 0) return;
    tin.run(to(0.25, { width: tin.width + growth }, backOut));
    dusk.run(to(1, { opacity: DUSK * tensionOf(this.answered) }));
  }

  private choose(square: level21Item): void {
    if (!this.isAsking || !this.isSeen) return;
    if (square.isUse) this.collect(square);
    this.answer(square.isUse);
  }

  private answer(isRight: boolean): void {
    if (!this.isAsking) return;
    this.isAsking = false;
    this.countdown.end();
    const isLast = this.answered + 1 === QUESTIONS;
    if (isRight) this.answered += 1;
    this.showCount();
    if (isLast) this.finish();
    else if (isRight) {
      this.cat.feel('nods');
      this.ask();
    } else this.err();
  }

  private err(): void {
    this.mistakes += 1;
    this.cat.feel('wonders');
    for (const square of this.panelContent.children) {
      if (square !== this.odd!.node) square.run(to(0.15, { opacity: OTHERS_OPACITY }));
    }
    this.odd!.onCorrect();
    this.loseLife();
    if (this.lives > 0) this.scheduleOnce(() => this.ask(), LOOK_AT_MISTAKE);
    else this.offerRevive(true);
  }

  private offerRevive(isOffered: boolean): void {
    this.levelReviveNode.active = isOffered;
    events.send(FrameworkEvent.SHOW_GAME_BTN, !isOffered);
  }

  private loseLife(): void {
    this.lives -= 1;
    const heart = this.lifeNode.children[this.lives]!;
    heart.run(to(0.07, { scale: 1.2 }), to(0.2, { scale: 0 }));
  }

  /** The colour splashes, and gets its place on the card. */
  private collect({ node }: level21Item): void {
    const tint = tintOf(this.colour);
    const { blots, card, answered } = this;
    blots.node.position = blots.node.parent!.toLocal(node.worldPosition);
    blots.emits = { ...splash, tint };
    blots.restart();
    const swatch = card.children[answered];
    if (!swatch) return;
    swatch.color = tint;
    swatch.active = true;
    swatch.scale = 0;
    swatch.run(to(0.3, { scale: 1 }, backOut));
  }

  private revive(): void {
    watchVideo(() => {
      // The last one has to be found again.
      if (this.answered > 0) this.card.children[--this.answered]!.run(to(0.2, { scale: 0 }), hide);
      this.offerRevive(false);
      this.showCount();
      this.fillLives();
      this.ask();
    });
  }

  private giveUp(): void {
    this.levelReviveNode.active = false;
    this.onGameOver(false);
    events.send(FrameworkEvent.COUNTDOWN_OVER, undefined);
  }

  private finish(): void {
    const score = Math.max(0, POINTS.all - POINTS.mistake * this.mistakes);
    const marks = Math.floor((score / POINTS.all) * this.towerNode.children.length);
    this.towerNode.children.forEach((mark, index) => (mark.active = index < marks));
    this.levelOverNode.write('scoreNum', score);
    this.levelOverNode.write('peopleNum', Math.min(score, POINTS.best));
    this.cat.celebrate();
    this.levelOverNode.show(this.lives);
  }
}
