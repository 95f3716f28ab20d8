import { Armature, call, hide, sineInOut, to, together, wait, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { callOut, follow, hop, refuse, twist } from '../../gameform/items/feedback';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { showWay } from '../../gameform/items/show-home';
import { Pourer } from '../../gameform/items/pourer';
import { showPicture } from '../../gameform/level/changes';
import { lossWithCurtain, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { levelMap } from '../../gameform/level/level-map';
import { vanish, zoom } from '../../gameform/level/moves';
import { celebrate } from '../../gameform/storage/celebrate';
import type { Watcher } from '../../gameform/tools/watching-cat';
import { shapes } from './snacks';
import { Snack } from './snack';
import type { Tray } from './tray';
import type { Utensil } from './utensil';

/** Whoever hesitates sees what is due: soon at first, for the wrong blow is the last. */
const IDLE_SECONDS = { first: 2, then: 6 };
/** From the last thing that fits into the box until one sees what is still to be done. */
const ALL_PACKED_SECONDS = 0.5;
/** How the full box is seen at the end. */
const NEAR = { scale: 1.32, x: -120, y: -36 };
const SWING = { up: 55, down: -35 };
/** Seconds. Before a blow that comes too early everybody holds their breath, and after it the cat calls. */
const BLOW = { rises: 1, falls: 0.2, waits: 1, lost: 1 };

/** A lunch box is packed without a gap. The toast gets its topping first, and the phone is too large in one piece. */
export class levelMap70 extends levelMap {
  cat!: Watcher;
  box!: Node;
  tray!: Tray;
  ham!: Utensil;
  suannai!: Utensil;
  toast!: Snack;
  phone!: Snack;
  biscuit!: levelPutItem;
  /** What breaks off the phone; the cat waits for that. */
  bites!: Node;
  private isBiscuitBroken = false;
  private isPhoneBroken = false;

  override onShow(data?: EntityData): void {
    super.onShow(data);
    const { ham, suannai, biscuit, toast, phone } = this;
    for (const snack of this.snacks) snack.then = this.check;
    biscuit.setData({ targetNodeArr: [toast.node.need('chuiBing')], uuid: '' });
    Object.assign(biscuit, {
      when: () => this.isBiscuitBroken && this.hasYogurt,
      into: toast.node,
      fixed: true,
      goesHome: true,
      then: this.top,
    });
    suannai.targets = () => [toast.node];
    suannai.use = () => (toast.isCounted ? this.showOut(toast) : this.pour());
    ham.taken = () => this.isBiscuitBroken || callOut(biscuit.node);
    // A last warning: there is still time to turn back.
    ham.hovers = (target) => target === phone.node && ham.taken();
    ham.targets = () => [...(this.isBiscuitBroken ? [] : [biscuit.node]), ...(this.isPhoneBroken ? [] : [phone.node])];
    ham.use = (target, isHeldLong) => {
      if (target === biscuit.node) this.swing(target, this.breakBiscuit);
      else if (phone.isCounted) this.showOut(phone);
      else if (this.isBiscuitBroken || isHeldLong) this.swing(target, this.breakPhone);
      else {
        // Too early, only somebody who waits for the blow gets it.
        refuse(target);
        ham.taken();
      }
    };
    this.remindFrom(IDLE_SECONDS.first);
  }

  private remindFrom(first: number): void {
    this.schedule(this.remind, IDLE_SECONDS.then, Infinity, first);
  }

  private get snacks(): Snack[] {
    return this.showItemNode.children.flatMap((node) => node.getComponent(Snack) ?? []);
  }

  private get hasYogurt(): boolean {
    return this.toast.node.need('dan').active;
  }

  private readonly top = (): void => {
    const { node } = this.biscuit;
    node.zIndex = 1;
    follow(node, () => (node.scale = 0.78));
    this.check();
  };

  private readonly check = (): void => {
    const isPacked = this.snacks.every((snack) => snack.isCounted);
    if (isPacked && this.biscuit.isPutOver && this.isPhoneBroken) this.onGameOver(true);
    // Nothing would tell why the level goes on.
    else if (isPacked) this.remindFrom(ALL_PACKED_SECONDS);
  };

  private pour(): void {
    this.isGreeting = true;
    this.suannai.getComponent(Pourer)!.pour(this.toast.node.need('dan'), () => {
      this.isGreeting = false;
      vanish(this.suannai.node);
    });
  }

  /** Up, and down onto it. Nothing else moves meanwhile. */
  private swing(target: Node, hit: () => void): void {
    const { node, initPos } = this.ham;
    const isTooEarly = target === this.phone.node && !this.isBiscuitBroken;
    const { x, y } = node.parent!.toLocal(target.worldPosition);
    this.isGreeting = true;
    follow(node, () => (node.position = { x: x + 70, y: y + 60 }), 0.25);
    node.zIndex = 5;
    node.run(
      wait(isTooEarly ? BLOW.waits : 0),
      to(BLOW.rises, { angle: SWING.up }),
      to(BLOW.falls, { angle: SWING.down }),
      call(() => {
        Lite.audio?.playAudio('砸手机');
        hit();
      }),
      wait(0.2),
      together(to(0.3, { angle: 0 }), to(0.3, initPos, sineInOut)),
      call(() => {
        node.zIndex = 0;
        this.isGreeting = false;
      }),
    );
  }

  private readonly breakBiscuit = (): void => {
    this.isBiscuitBroken = true;
    showPicture(this.biscuit.node, 'crumbs');
    hop(this.biscuit.node, 20);
  };

  /** The hammer breaks as well: without it the biscuit stays whole for ever. */
  private readonly breakPhone = (): void => {
    const { phone, ham, bites, cat, biscuit } = this;
    this.isPhoneBroken = true;
    phone.cells = shapes.brokenPhone;
    showPicture(phone.node, 'brokenPhone');
    hop(phone.node, 14);
    bites.active = true;
    bites.position = bites.parent!.toLocal(phone.node.worldPosition);
    bites.run(to(0.5, bites.parent!.toLocal(cat.node.toWorld({ x: 0, y: 120 })), sineInOut), hide);
    cat.getComponent(Armature)!.play('eat', 2);
    const head = ham.node.need('hammerHead');
    showPicture(ham.node, 'handle');
    head.active = true;
    head.run(to(0.6, { x: 190, y: 260, angle: 300, opacity: 0 }));
    this.scheduleOnce(() => vanish(ham.node), 0.9);
    if (this.isBiscuitBroken) return;
    this.endOffers();
    this.scheduleOnce(() => refuse(biscuit.node), 0.4);
    this.scheduleOnce(() => {
      this.callCat();
      events.send(FrameworkEvent.ERROR_GAME_OVER, undefined);
    }, BLOW.lost);
  };

  /** What has to be used next, and on what. Then all can be packed. */
  get due(): readonly [thing: Node, target: Node] | null {
    const { suannai, ham, toast, biscuit, phone } = this;
    if (!this.hasYogurt) return [suannai.node, toast.node];
    if (!this.isBiscuitBroken) return [ham.node, biscuit.node];
    if (!biscuit.isPutOver) return [biscuit.node, toast.node];
    return this.isPhoneBroken ? null : [ham.node, phone.node];
  }

  /** Whoever hesitates sees what comes next. */
  private readonly remind = (): void => {
    if (this.isSettled || this.isGreeting) return;
    const { due, phone, toast } = this;
    if (due) {
      const [thing, target] = due;
      const isRestPacked = this.snacks.every((snack) => snack.isCounted || snack === toast || snack === phone);
      const inBox = [toast, phone].find((snack) => snack.node === target && snack.isCounted && thing !== this.biscuit.node);
      if (!isRestPacked) callOut(thing);
      else if (inBox) this.showOut(inBox);
      else showWay(thing, target.worldPosition);
    } else {
      const loose = this.snacks.filter((snack) => !snack.isCounted);
      const odd = loose.find(({ turns }) => turns);
      if (odd) twist(odd.node);
      else if (loose[0]) callOut(loose[0].node);
    }
  };

  /** Nothing can be done to it in the box. */
  private showOut({ node, initPos }: Snack): void {
    showWay(node, node.parent!.toWorld(initPos));
  }

  /** One looks into the box from near. */
  private comeNear(): void {
    for (const node of [this.box, this.tray.node, this.showItemNode])
      zoom(node, NEAR.scale, { x: NEAR.x, y: node.y * NEAR.scale + NEAR.y });
  }

  protected override get win(): WinEnding {
    return {
      scene: [
        { after: 0.1, does: () => this.comeNear() },
        {
          after: 0.3,
          does: () =>
            celebrate(
              this.snacks.map(({ node }) => node),
              this.view,
              0.8,
            ),
        },
      ],
      clips: ['变干净', '收纳成功'],
      sparkle: null,
      after: 0.5,
      cat: { plays: 'photographs', at: [430, -335], after: 1 },
      result: 3.6,
    };
  }

  protected override get loss(): LossEnding {
    return lossWithCurtain(this);
  }
}
