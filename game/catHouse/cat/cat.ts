import { Armature, call, repeat, to, type Node } from '../../../engine';
import { CatActionCfg, CatBuildingCfg, CatToolsCfg, type CatMoodCfg } from '../../sheets/cat-cfg';
import { Common } from '../../core/common/common';
import { EntityLogic, type EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { isHappy, moodRow } from '../mood';
import { showPicture } from '../show-picture';
import { toolPicture, toolSound } from '../tools';
import { pathAlong, Road } from './road';
import { Seat } from './seat';
import { seatNear, seatOn } from './seats';
import { tryouts } from './tryouts';
import { Voice } from './voice';
import { Walk } from './walk';

const IDLE = 2001;
const WALK = 2002;
const SLEEP = 2003;
/** It never eats while somebody looks. */
const EAT = 2006;
/** How long a tool keeps it busy. */
const REACTION = 6;
/** How long it tries something new. */
const TRYING = 3;
/** What looks different as long as anything is missing. */
const GRUDGING: Readonly<Record<string, string>> = { daiji: 'sulks', zou: 'trudges' };
/** What it says stands this high over its ears; a sleeping head lies lower. */
const BUBBLE_Y = 50;

/** The cat at home: it does what its mood tells it, walks its round, and says what is missing. */
export class cat extends EntityLogic {
  /** Carries the clip of its road. */
  roadNode!: Node;
  /** The tool that swings over it. */
  toolsNode!: Node;
  mDialogArr: readonly string[] = [];
  readonly mDialogTime = 10;
  mMoodNum = 0;
  /** It reacts to a tool: until that is over, nothing else moves it. */
  mBeAttack = false;
  private mState = 0;
  private mTotalActionArr: CatMoodCfg['action'] = [];
  private mActionObj: readonly (readonly [action: number, seconds: number])[] = [];
  private mActionIndex = 0;
  private mCurActionTime = 0;
  private armature!: Armature;
  private walk!: Walk;
  private seat!: Seat;
  /** It tries what has just come; whatever it wanted to do waits for that. */
  private isTrying = false;
  private voice!: Voice;

  override onLoad(): void {
    const { node } = this;
    this.armature = node.getComponent(Armature)!;
    this.voice = new Voice(node, this.armature.bone('话'));
    this.walk = new Walk(node);
    // It is where one sees it, also on top of its tree.
    const figure = this.armature.bone('place');
    this.seat = new Seat(node, figure);
    // No leap gets it out of reach.
    figure.addChild(this.toolsNode.parent!);
    node.touchShape = ({ x, y }) => Math.abs(x - figure.x) < node.width / 2 && y > figure.y && y < figure.y + node.height;
  }

  override willShow(data?: EntityData): void {
    super.willShow(data);
    this.node.events.on('touchstart', this.onClickCat, this);
    events.on(FrameworkEvent.ADD_CAT_GOODS, this, this.onAddGoods);
    events.on(FrameworkEvent.USE_CAT_TOOLS, this, this.onUseTools);
  }

  override onShow(): void {
    this.mState = 0;
    this.schedule(this.onPlayMiao, this.onPlayMiao());
    this.mMoodNum = Lite.data.getCatMood();
    this.toolsNode.active = false;
    this.schedule(this.onShowDialog, this.mDialogTime);
    this.mBeAttack = false;
    this.seat.reset();
    this.walk.begin(pathAlong(this.roadNode.getComponent(Road)!.keys));
    this.onSetAction();
    this.onSetDialogArr();
  }

  override willHide(): void {
    this.node.events.offAll(this);
    events.offAll(this);
    this.unscheduleAll();
    this.toolsNode.stopActions();
    this.toolsNode.active = false;
    this.voice.hush();
    this.voice.seeStars(false);
  }

  override onFwUpdate(dt: number): void {
    if (this.mState === WALK && !Lite.myGame.gamePause && !this.mBeAttack && !this.isTrying) {
      this.walk.update(dt);
      this.voice.faceText();
    }
    this.seat.update(dt);
  }

  get state(): number {
    return this.mState;
  }
  /** An action that needs something the cat has not got is passed over. */
  set state(action: number) {
    if (this.mBeAttack) return;
    this.unschedule(this.onChangeAction);
    const { bindBuildID } = CatActionCfg.get(action)!;
    if (action === EAT || (bindBuildID !== null && !Lite.data.getCatDataItemById(bindBuildID)?.isOpen)) {
      this.onChangeAction();
      return;
    }
    this.scheduleOnce(this.onChangeAction, this.mCurActionTime);
    this.mState = action;
    this.act();
    this.seat.leapTo(action === WALK ? null : seatNear(this.node, bindBuildID));
  }

  private act(): void {
    this.isTrying = false;
    this.unschedule(this.goOn);
    const { dragonName } = CatActionCfg.get(this.mState)!;
    this.armature.play((!this.isHappy && GRUDGING[dragonName]) || dragonName);
  }

  private get isHappy(): boolean {
    return isHappy(this.mMoodNum);
  }

  onSetAction(): void {
    this.mTotalActionArr = moodRow(this.mMoodNum).action;
    this.onInitAction();
  }

  onInitAction(): void {
    const sequence = this.mTotalActionArr[Common.randomNumBoth(0, 2)]!;
    this.mActionObj = Object.entries(sequence).map(([action, seconds]) => [Number(action), seconds]);
    this.mActionIndex = 0;
    this.onPlayAction();
  }

  onPlayAction(): void {
    const next = this.mActionObj[this.mActionIndex];
    if (!next) {
      this.onInitAction();
      return;
    }
    this.mCurActionTime = next[1];
    this.state = next[0];
  }

  readonly onChangeAction = (): void => {
    this.mActionIndex += 1;
    this.onPlayAction();
  };

  onAddGoods(id: number): void {
    this.mMoodNum = Lite.data.getCatMood();
    // It may just be asking for what has come, and has nothing to complain about for a while.
    this.voice.hush();
    this.schedule(this.onShowDialog, this.mDialogTime);
    this.onSetDialogArr();
    this.onSetAction();
    if (!this.mBeAttack) this.tryOut(id);
  }

  /** Before anything else, and with all its joy when nothing is missing any more. */
  private tryOut(id: number): void {
    const { plays, sound } = tryouts[id]!;
    this.isTrying = true;
    this.seat.leapTo(seatOn(id));
    this.armature.play(this.isHappy ? 'kaixin' : plays);
    if (sound) Lite.audio?.playAudio(sound);
    this.scheduleOnce(this.goOn, TRYING);
  }

  private readonly goOn = (): void => {
    this.act();
    if (this.mState === WALK) this.seat.leapTo(null);
  };

  /** Draws the seconds until the next time, too. */
  readonly onPlayMiao = (): number => {
    if (this.mState !== SLEEP) Lite.audio?.playAudio('喵');
    return Common.randomNumBoth(8, 15);
  };

  onSetDialogArr(): void {
    const rows = CatBuildingCfg.getAll();
    const missing = rows.filter(({ ID }) => !Lite.data.getCatDataItemById(ID)?.isOpen);
    this.mDialogArr = missing.length > 0 ? missing.flatMap(({ lackDialog }) => lackDialog) : rows[0]!.allHaveDialog;
  }

  readonly onShowDialog = (): void => {
    if (!this.mBeAttack) this.say(this.mDialogArr);
  };

  onClickCat(): void {
    if (this.isHappy) Lite.audio?.playAudio('呼噜');
    this.onShowDialog();
    this.schedule(this.onShowDialog, this.mDialogTime);
  }

  private say(lines: readonly string[]): void {
    this.voice.say(lines, this.mState === SLEEP ? 0 : BUBBLE_Y);
  }

  onUseTools(id: number): void {
    const { toolsNode } = this;
    toolsNode.stopActions();
    toolsNode.active = true;
    toolsNode.angle = 0;
    showPicture(toolsNode, toolPicture(id));
    this.state = IDLE;
    this.unschedule(this.onChangeAction);
    this.mBeAttack = true;
    this.seat.leapTo(null);
    this.voice.hush();
    this.armature.play('ducks');
    const sound = call(() => Lite.audio?.playAudio(toolSound(id)));
    toolsNode.run(
      repeat(3, to(0.2, { angle: 30 }), sound, to(0.2, { angle: 0 })),
      call(() => this.beDizzy(id)),
    );
    this.scheduleOnce(() => this.recover(), REACTION);
  }

  private beDizzy(tool: number): void {
    this.toolsNode.active = false;
    // It may be on its way again: six seconds end the reaction to the tool before this one.
    if (this.mBeAttack) this.armature.play('dizzy');
    this.voice.seeStars(true);
    this.say(CatToolsCfg.get(tool)!.dialog);
  }

  private recover(): void {
    this.mBeAttack = false;
    this.voice.seeStars(false);
    this.onInitAction();
  }
}
