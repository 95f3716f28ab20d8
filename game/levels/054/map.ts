import { Armature, backIn, backOut, by, call, easeIn, screen, to, wait, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { appear } from '../../gameform/items/appear';
import { hop, refuse } from '../../gameform/items/feedback';
import { levelDetectPutItem } from '../../gameform/items/level-detect-put-item';
import { usualLoss, usualWin, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { fade, leave, lower, reveal } from '../../gameform/level/moves';
import { levelBub } from '../../gameform/tools/level-bub';
import { leapOnto } from '../../gameform/level/joke';
import type { Step } from '../../gameform/course/step';
import { course } from './course';
import { level54PutItem } from './items';
import { driversSeat } from './sizes';
import { tools } from './tools';

const ZOOM = { scale: 1.5, seconds: 0.14 };
const CALL = { every: 1.6, height: 10 };
/** Seconds from the last clean spot to the open road. The result comes when the car is out of sight. */
const LEAVING = { gate: 0.2, motor: 0.7, cat: 0.8, glasses: 1.25, starts: 1.6 };

/** A car wash: outside, inside and below, in whichever order. */
export class levelMap54 extends courseMap {
  /** The three views of the car. */
  carNode!: Node;
  /** The way from one view to the next: two arrows, and a sign for each view. */
  controllerNode!: Node;
  superiorNode!: Node;
  downNode!: Node;
  signNode!: Node;
  hereNode!: Node;
  /** What lies about in the car, and what is found under its seats. */
  propItemNode!: Node;
  propItem1Node!: Node;
  /** The car, as far as rubbish in it is still in it. */
  scopeNode!: Node;
  binNode!: Node;
  moneyPos!: Node;
  /** A view is clean. */
  endItemNode!: Node;
  gateNode!: Node;
  catNode!: Node;
  sunglassesNode!: Node;

  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { left: 8, brush: 100, cell: 100, used: [0.5, 0.5], lingers: true, lit: true } as const;
  /** Work has begun: the view stays until it is clean. */
  isUse = false;
  /** One view gives way to the other. */
  isToggle = false;

  protected override get win(): WinEnding {
    return usualWin;
  }
  protected override get loss(): LossEnding {
    const loss = usualLoss(this);
    return { ...loss, sweeps: [...loss.sweeps, ...(this.partId === 1 ? [this.propItemNode] : [])] };
  }

  override willShow(data?: EntityData): void {
    super.willShow(data);
    events.on(FrameworkEvent.SHOW_AREA_TIPS_NODE, this, (isHeld) => {
      if (isHeld && !this.isDone(this.roleNode)) this.isUse = true;
      this.showWays();
    });
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.showItemNode.x = screen.width / 2;
    this.superiorNode.events.on('touchstart', () => this.turn(1), this);
    this.downNode.events.on('touchstart', () => this.turn(-1), this);
    this.throwAway(this.propItemNode);
    this.schedule(this.callOn, CALL.every);
    this.scheduleOnce(() => this.driveIn(), 1);
  }

  /** The view that is seen: outside, inside, underside. */
  get partId(): number {
    return this.carNode.children.indexOf(this.roleNode);
  }

  /** Other views wait until somebody looks at them. */
  protected override begin(step: Step): void {
    if (this.parts.thingOf(step) === this.roleNode) super.begin(step);
  }

  private isDone(view: Node): boolean {
    return this.progress.due.every((step) => this.parts.thingOf(step) !== view);
  }

  private canTurn(way: 1 | -1): boolean {
    return !this.isUse && !this.isToggle && !this.isSettled && this.carNode.children[this.partId + way] !== undefined;
  }

  private turn(way: 1 | -1): void {
    if (!this.canTurn(way)) {
      refuse(way > 0 ? this.superiorNode : this.downNode);
      return;
    }
    Lite.audio?.playClickEffect();
    this.lookAt(this.carNode.children[this.partId + way]!);
    this.bringTools();
  }

  /** Goes near to one view, and comes back from the other. */
  private lookAt(view: Node): void {
    const before = this.roleNode;
    this.isToggle = true;
    this.roleNode = view;
    this.layers.prepare(view);
    before.run(
      to(ZOOM.seconds, { scale: ZOOM.scale, opacity: 0 }),
      call(() => {
        Object.assign(before, { active: false, scale: 1, opacity: 255 });
        Object.assign(view, { active: true, scale: ZOOM.scale, opacity: 0 });
        view.run(
          to(ZOOM.seconds, { scale: 1, opacity: 255 }),
          call(() => {
            this.isToggle = false;
            this.showWays();
          }),
        );
      }),
    );
  }

  /** The tray goes aside and comes back with what this view needs: with nothing, when that is clean. */
  private bringTools(): void {
    const { showItemNode } = this;
    const aside = to(0.2, { x: screen.width / 2 });
    const change = call(() => {
      const due = this.dueHere;
      if (due[0]) this.lay(this.progress.steps.indexOf(due[0]));
      else this.layTools([]);
      for (const step of due) this.begin(step);
    });
    showItemNode.stopActions();
    showItemNode.run(aside, change, to(0.25, { x: 0 }, backOut));
  }

  /** Arrows that lead nowhere now are pale. */
  private showWays(): void {
    this.superiorNode.opacity = this.canTurn(1) ? 255 : 90;
    this.downNode.opacity = this.canTurn(-1) ? 255 : 90;
    this.hereNode.y = this.signNode.children[this.partId]!.y;
  }

  /** Here all is clean, elsewhere it is not. */
  private readonly callOn = (): void => {
    if (this.isSettled || this.isUse || !this.isDone(this.roleNode)) return;
    const { partId } = this;
    const isDirty = (view: Node): boolean => !this.isDone(view);
    const { children } = this.carNode;
    if (children.slice(partId + 1).some(isDirty)) hop(this.superiorNode, CALL.height);
    if (children.slice(0, partId).some(isDirty)) hop(this.downNode, CALL.height);
  };

  /** One piece of rubbish after the other, and the money before the seats. */
  override calling(step: Step): readonly Node[] {
    const { propItemNode, propItem1Node } = this;
    const money = propItem1Node.need('私房钱');
    if (step.things && !money.tss?.isPutOver) return [money];
    if (!step.placed) return super.calling(step);
    const rubbish = [propItemNode, propItem1Node].flatMap((holder) => this.rubbishIn(holder));
    return rubbish.filter(({ awake }) => awake).slice(0, 1);
  }

  private driveIn(): void {
    const { roleNode, controllerNode } = this;
    const { x } = roleNode;
    roleNode.active = true;
    roleNode.x = screen.width / 2 + roleNode.width;
    this.spinWheels(1.2, 540);
    roleNode.run(
      to(1.5, { x }, backOut),
      call(() => {
        appear(controllerNode);
        this.showWays();
      }),
    );
    this.scheduleOnce(() => Lite.audio?.playAudio('刹车'), 0.5);
    this.scheduleOnce(() => this.bringTools(), 0.5);
  }

  onClean(): void {
    const { endItemNode } = this;
    this.isUse = false;
    Lite.audio?.playAudio('变干净');
    endItemNode.active = true;
    this.scheduleOnce(() => (endItemNode.active = false), 1.5);
    appear(this.signNode.children[this.partId]!.need('done'));
    if (this.progress.due.length > 0) this.bringTools();
    this.showWays();
  }

  /** Under the foam the dirt comes loose. */
  soak(): void {
    const { roleNode } = this;
    fade(roleNode.find('dirt')!, 0.3);
    reveal(roleNode.find('wet')!, 0.3);
  }

  shedFoam(): void {
    const { roleNode } = this;
    for (const puff of [...roleNode.find('wet')!.parent!.children]) puff.getComponent(levelBub)?.runOff(roleNode);
  }

  rubbishIn(holder: Node): readonly Node[] {
    return holder.children.filter(({ name }) => name === '垃圾');
  }

  private throwAway(holder: Node): void {
    for (const piece of this.rubbishIn(holder)) {
      const item = piece.ensure(level54PutItem);
      item.bin = this.binNode;
      item.car = this.scopeNode;
      item.setData({ uuid: this.node.uuid });
    }
  }

  /** Under the seats there is more, and somebody's savings. */
  findMore(): void {
    // No longer under the seats: what is let go on the steering wheel lies on that.
    this.propItem1Node.zIndex = 1;
    this.throwAway(this.propItem1Node);
    const money = this.propItem1Node.need('私房钱').ensure(levelDetectPutItem);
    money.fixed = true;
    // Outside of the car it could lie under the tray, and the seats wait for it.
    money.rests = [this.scopeNode];
    money.goesHome = true;
    money.setData({ targetNodeArr: [this.moneyPos], uuid: this.node.uuid });
  }

  /** The gate goes up, and somebody has been waiting for a ride. */
  protected override onAllDone(): void {
    this.decide();
    const { carNode, roleNode, gateNode, catNode, sunglassesNode } = this;
    const car = carNode.children[0]!;
    fade(this.controllerNode, 0.3);
    this.showItemNode.run(to(0.2, { x: screen.width / 2 }));
    // From inside or below it is lifted out of sight, and comes down on its wheels.
    if (roleNode !== car) {
      leave(roleNode, 'top', { seconds: 0.4 });
      lower(car, { seconds: 0.5, after: 0.25 });
    }
    gateNode.run(wait(LEAVING.gate), to(0.9, { y: screen.height }, easeIn(2)));
    this.scheduleOnce(() => {
      Lite.audio?.playAudio('开出');
      this.onGameOver(true);
    }, LEAVING.motor);
    this.scheduleOnce(() => {
      catNode.moveInto(car.need('driver'));
      leapOnto(catNode, car, driversSeat);
      catNode.run(to(0.5, { scale: 0.56 }));
    }, LEAVING.cat);
    this.scheduleOnce(() => {
      const head = catNode.getComponent(Armature)!.bone('head');
      sunglassesNode.moveInto(head);
      Object.assign(sunglassesNode, { active: true, x: 0, y: 260, scale: 1, angle: 0, zIndex: 1 });
      sunglassesNode.run(to(0.35, { y: 62 }, backOut));
    }, LEAVING.glasses);
    this.scheduleOnce(() => {
      car.need('soapBubbles').active = true;
      this.spinWheels(2.4, 2600);
      car.run(by(0.2, { y: 5 }), by(0.15, { y: -5 }), to(1.7, { x: -screen.width / 2 / this.view.scale - car.width }, backIn));
    }, LEAVING.starts);
  }

  private spinWheels(seconds: number, angle: number): void {
    for (const part of this.carNode.children[0]!.children) if (part.name === 'wheel') part.run(by(seconds, { angle }, easeIn(1.5)));
  }
}
