import { call, forever, node, picture, prefab, to, toAndFro, type Node, type TouchEvent } from '../../../engine';
import { hush, loop } from '../../core/audio/loop';
import { EntityLogic } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { words } from '../../core/windows/parts';
import { callFor } from '../../gameform/items/level-drop-item';
import type { levelMap39 } from './map';

const LOCKED = 0;
const HALF_OPEN = 1;
const RINGS = 2;
const ANSWERED = 3;

/** What each key does while the phone is locked, half unlocked and ringing: on to the next step, nothing, or the wrong thing. */
const KEYS: Record<string, readonly ('on' | 'nothing' | 'wrong')[]> = {
  btn1: ['on', 'nothing', 'wrong'],
  btn2: ['wrong', 'wrong', 'on'],
  btn3: ['wrong', 'wrong', 'wrong'],
  btn4: ['wrong', 'wrong', 'wrong'],
  btn5: ['nothing', 'on', 'nothing'],
};

/** Keys light up one by one. */
const UNLIT = 0x8c94ac;

const blinks = (node: Node): void => {
  node.stopActions();
  node.opacity = 255;
  node.run(toAndFro(0.4, { opacity: 60 }, { opacity: 255 }));
};

interface PhoneData {
  x: number;
  y: number;
  uuid: string;
}

/** An old phone that rings. Its display tells which keys unlock it. */
export class level39Phone extends EntityLogic<PhoneData> {
  lockNode!: Node;
  receiveNode!: Node;
  infoNode!: Node;
  btnNode!: Node;
  mStep = LOCKED;

  override onShow(): void {
    for (const key of this.btnNode.children) key.events.on('touchstart', this.onClickBtn, this);
    this.node.zIndex = -1;
    this.mStep = LOCKED;
    this.show(this.lockNode);
    blinks(this.lockNode.need('signDash'));
    loop(this.node, '老手机铃声');
    for (const wave of this.waves) blinks(wave);
    this.lightKeys();
  }

  onClickBtn({ currentTarget: key }: TouchEvent): void {
    const map = Lite.myGame.currentLevelMap as levelMap39 | null;
    if (!map || map.isSettled) return;
    // The new phone has only been pushed aside.
    if (map.isTurnOf('手机')) callFor(map.phone);
    if (!map.isTurnOf('answered')) return;
    Lite.audio?.playAudio('按键');
    Lite.entity.showEntity('level39Clickanim', this.btnNode, key.position);
    const effect = KEYS[key.name]?.[this.mStep];
    if (effect === 'wrong') {
      this.silence();
      events.send(FrameworkEvent.ERROR_GAME_OVER, undefined);
    } else if (effect === 'on') this.goOn();
  }

  private goOn(): void {
    this.mStep += 1;
    this.lightKeys();
    if (this.mStep === HALF_OPEN) this.askForStar();
    if (this.mStep === RINGS) this.showCaller();
    if (this.mStep === ANSWERED) this.answer();
  }

  /** Only what comes next: the green one seems to be meant long before. */
  private lightKeys(): void {
    for (const [name, effects] of Object.entries(KEYS)) {
      const key = this.btnNode.need(name);
      const isDue = effects[this.mStep] === 'on';
      key.stopActions();
      key.scale = 1;
      key.color = isDue || this.mStep === ANSWERED ? 0xffffff : UNLIT;
      if (isDue) key.run(toAndFro(0.45, { scale: 1.08 }, { scale: 1 }));
    }
  }

  private silence(): void {
    hush(this.node);
    for (const wave of this.waves) wave.active = false;
  }

  private get waves(): readonly Node[] {
    return this.node.children.filter(({ name }) => name === 'wave');
  }

  private askForStar(): void {
    const dash = this.lockNode.need('signDash');
    dash.stopActions();
    dash.opacity = 90;
    blinks(this.lockNode.need('signStar'));
  }

  private showCaller(): void {
    const caller = this.receiveNode.need('imgInfo');
    this.show(this.receiveNode);
    caller.stopActions();
    caller.run(forever(to(0.5, { scale: 0.8 }), to(0.5, { scale: 1 })));
  }

  private answer(): void {
    this.silence();
    this.show(this.infoNode);
    Lite.audio?.playAudio('喵');
    (Lite.myGame.currentLevelMap as levelMap39).finish('answered');
  }

  private show(screen: Node): void {
    for (const one of [this.lockNode, this.receiveNode, this.infoNode]) one.active = one === screen;
  }
}

/** A ring that spreads from a pressed key. */
class level39Clickanim extends EntityLogic {
  override onShow(): void {
    const { node } = this;
    node.stopActions();
    Object.assign(node, { scale: 0, opacity: 255 });
    node.run(
      to(0.5, { scale: 2, opacity: 0 }),
      call(() => Lite.entity.hideEntity(this)),
    );
  }
}

export const clickRing = prefab('level39Clickanim', level39Clickanim, {}, [picture('ring')]);

export const oldPhone = prefab(
  'level39Phone',
  level39Phone,
  { lockNode: '#lockNode', receiveNode: '#receiveNode', infoNode: '#infoNode', btnNode: '#btnNode' },
  [
    picture('wave', { at: [196, 40] }),
    picture('wave', { at: [-196, 40], scale: [-1, 1] }),
    picture('oldPhone', { at: [0, -16] }, [
      picture('lcd', { at: [0, 118] }, [
        picture('lockNode', { id: 'lockNode', shows: 'lcd' }, [
          words('unlock', { at: [0, 22] }),
          picture('signDash', { at: [-52, -34] }),
          picture('signArrow', { at: [0, -34] }),
          picture('signStar', { at: [52, -34] }),
        ]),
        picture('receiveNode', { id: 'receiveNode', shows: 'lcd', hidden: true }, [
          picture('imgInfo', { shows: 'pixelCat', at: [0, 14] }),
          words('kitty-calls', { at: [0, -46] }),
        ]),
        picture('infoNode', { id: 'infoNode', shows: 'lcd', hidden: true }, [
          words('hungry', { at: [0, 26] }),
          picture('pixelFish', { at: [0, -30] }),
        ]),
      ]),
      node('btnNode', { id: 'btnNode', at: [0, 16] }, [
        picture('btn1', { at: [0, -38] }),
        picture('btn2', { at: [-60, -124] }),
        picture('btn3', { at: [60, -124] }),
        picture('btn4', { at: [60, -216] }),
        picture('btn5', { at: [-60, -216] }),
      ]),
    ]),
  ],
);
