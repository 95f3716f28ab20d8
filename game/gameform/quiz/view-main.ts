import { by, call, Component, type Label, type Node } from '../../../engine';
import { platform } from '../../../host/platform';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { UIForms } from '../../core/ui/ui-forms';
import { starsFor } from '../../sheets/stars';
import type { AttentiveCat } from '../challenge/attentive-cat';
import type { Opening } from '../challenge/opening';
import type { OwnResult } from '../challenge/own-result';
import { refuse } from '../items/feedback';
import type { RecognizeResult } from '../recognizer/point-cloud-recognizer';
import { Answer } from './answer';
import { ANSWER_INK, type InkLayer } from './ink';
import type { Prankster } from './prankster';
import { newProblem, valueOf, type Operator, type Problem } from './problem';
import type { QuizRules } from './rules';
import { SignTrick } from './sign-trick';
import type { Worksheet } from './worksheet';

const QUESTIONS = 30;
const SECONDS = 60;
/** The last seconds, in which the cat looks in and the clock rattles. */
const HURRY_SECONDS = 5;
const SECONDS_PER_ERASURE = 5;
const POINTS = 100;
const twoDigits = (value: number): string => String(value).padStart(2, '0');

/**
 * Mental arithmetic against the clock: thirty questions, answered by hand, digit by digit. The quiz has a clock of its
 * own and tells its win itself; a loss takes the common way.
 */
export class view_main extends Component {
  layer_panel!: Opening;
  examinNode!: Worksheet;
  numberBoard!: Node;
  ink!: InkLayer;
  cat!: AttentiveCat;
  arm!: Prankster;
  /** Marks the question that is due, while the clock runs. */
  underLine!: Node;
  min!: Label;
  sec!: Label;
  gameEndLayer!: OwnResult;
  rules!: QuizRules;
  private problems: Problem[] = [];
  /** Index of the question that is due: as many are right. */
  private current = 0;
  secondsLeft = SECONDS;
  private secondsUsed = 0;
  private erasures = 0;
  /** The time is up, or all is over. */
  private isHalted = true;
  /** The hint lies over it. */
  private isPaused = false;
  private readonly answer = new Answer();
  private readonly trick = new SignTrick(this, (operator) => this.showChange(operator));

  override start(): void {
    this.numberBoard.events.on('recognizer', ({ Name }: RecognizeResult) => this.read(Name), this);
    Lite.audio?.stopMusic();
    this.problems = Array.from({ length: QUESTIONS }, newProblem);
    this.examinNode.fill(this.problems);
    this.layer_panel.begin(
      () => (this.underLine.active = true),
      () => this.begin(),
    );
  }

  override onEnable(): void {
    events.on(FrameworkEvent.GAME_TO_PAUSE, this, () => (this.isPaused = true));
    events.on(FrameworkEvent.GAME_TO_START, this, () => (this.isPaused = false));
  }

  override onDisable(): void {
    events.offAll(this);
  }

  /** The question that is due, as it stands now. */
  get question(): Problem | null {
    const problem = this.problems[this.current];
    return problem ? { ...problem, operator: this.trick.operator ?? problem.operator } : null;
  }

  clearBtn(): void {
    Lite.audio?.playAudio('拖动音效');
    this.wipe();
    this.erasures += 1;
  }

  /** The clock runs. */
  get isAsking(): boolean {
    return !this.isHalted;
  }

  private begin(): void {
    this.isHalted = false;
    this.schedule(this.tick, 1);
    this.planTrick();
  }

  private planTrick(): void {
    const problem = this.problems[this.current];
    if (this.rules.changesSigns && problem) this.trick.plan(problem);
  }

  private showChange(operator: Operator): void {
    this.arm.turn(this.examinNode.change(this.current, operator).node);
    this.cat.feel('grins');
  }

  private read(name: string): void {
    const { question } = this;
    if (!question || this.isHalted) return;
    this.ink.take(name);
    const expected = valueOf(question);
    // What cannot be read as a digit counts as none at all.
    const answer = this.answer.take(Number(name) || 0, expected);
    if (answer === null) return;
    this.trick.lock();
    if (answer === expected) this.accept(answer);
    else {
      this.ink.reject();
      this.cat.feel('wonders');
    }
  }

  private accept(answer: number): void {
    const { examinNode } = this;
    const cell = examinNode.answerCell(this.current);
    cell.write(String(answer), ANSWER_INK);
    cell.tick(0.2);
    this.cat.feel('nods');
    this.ink.deliver(cell.numLabel, examinNode.placeOfAnswer());
    this.current += 1;
    this.trick.drop();
    Lite.audio?.playAudio('翻书');
    examinNode.advance(() => this.planTrick());
    if (this.current === QUESTIONS) this.win();
    this.wipe();
  }

  /** The board, and what was read of the answer. */
  private wipe(): void {
    this.numberBoard.events.emit('clearNumBoard');
    this.answer.clear();
  }

  private readonly tick = (): void => {
    if (this.isHalted || this.isPaused || platform.isVideoPlaying) return;
    this.secondsLeft -= 1;
    this.secondsUsed += 1;
    this.showTime();
    if (this.secondsLeft <= HURRY_SECONDS) refuse(this.sec.node.parent!);
    if (this.secondsLeft === HURRY_SECONDS) events.send(FrameworkEvent.SHOW_MIAO_ANIM);
    if (this.secondsLeft === 0) this.offerTime();
  };

  private showTime(): void {
    this.min.text = twoDigits(Math.floor(this.secondsLeft / 60));
    this.sec.text = twoDigits(this.secondsLeft % 60);
  }

  private offerTime(): void {
    const { extraSeconds } = this.rules;
    this.isHalted = true;
    events.send(FrameworkEvent.SHOW_GAME_BTN, false);
    const cbLook = () => {
      this.isHalted = false;
      this.secondsLeft = extraSeconds;
      this.trick.isMild = true;
      this.showTime();
      events.send(FrameworkEvent.SHOW_GAME_BTN, true);
    };
    const parent = Lite.ui.getUIForm(UIForms.GameForm)?.node ?? this.node;
    Lite.entity.showEntity('addTime', parent, { cbClose: () => this.lose(), cbLook, isV: extraSeconds === 30 });
  }

  private lose(): void {
    this.underLine.active = false;
    events.send(FrameworkEvent.ERROR_GAME_OVER);
    this.examinNode.node.run(
      by(0.2, { x: 1200 }),
      call(() => this.wipe()),
    );
    this.end();
  }

  private win(): void {
    this.underLine.active = false;
    this.cat.celebrate();
    const { secondsLeft, secondsUsed, erasures, gameEndLayer } = this;
    const penalty = erasures * SECONDS_PER_ERASURE;
    const score = this.rules.score === 'time' ? penalty + secondsUsed : Math.max(0, POINTS - penalty);
    const figures = { rightNum: this.current, timedNum: secondsUsed, failure: erasures, failureNum: penalty, zuizhong: score };
    for (const [name, value] of Object.entries(figures)) gameEndLayer.write(name, value);
    Lite.myGame.starCountdownTime = secondsLeft;
    gameEndLayer.show(starsFor(secondsLeft / SECONDS));
    this.end();
  }

  private end(): void {
    this.isHalted = true;
    this.problems = [];
    this.trick.drop();
    this.unscheduleAll();
  }
}
