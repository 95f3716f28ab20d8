import { backOut, hide, screen, to, wait, type MakeableClass, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import type { EventPayloads } from '../../core/event/payloads';
import { Lite } from '../../core/lite';
import { gleamOver } from '../items/feedback';
import { levelMap } from '../level/level-map';
import { isLayer, setPixelsLen } from '../tools/layer';
import type { levelToolItem } from '../tools/level-tool-item';
import type { StepEvent, StepReport } from './events';
import { levelStageToolItem } from './stage-tool-item';

const SPARKLE = 'particle';
const USUAL_BRUSH = 50;
/** What is done is looked at for a moment before it goes. */
const SLIDE = { rest: 0.35, seconds: 1, margin: 200 };

/**
 * A level that is driven by one step number. Tools, parts and doors report by events, and every new step changes what
 * is on screen: `steps` says how.
 */
export abstract class levelStageMap extends levelMap {
  /** The steps done, and so the number of the one that is due. */
  curNextStep = 0;
  /** The number of the tool that last worked at its stage: it may still be moved when that is over. */
  toolId = 0;
  /** What is worked on now: its children are the layers. */
  washItem!: Node;
  areaNode!: Node;
  /** Appears when the level is won. */
  endNode!: Node;
  /** Its children are the places of the tray, from the top. */
  posListNode!: Node;

  abstract readonly stepEvent: StepEvent;
  /** What happens when a step begins. */
  protected readonly steps: Readonly<Record<number, () => void>> = {};
  /** Entities that tools show, by name: they go when the level does. */
  protected readonly effects: readonly string[] = [];

  override get currentStep(): number {
    return this.curNextStep;
  }

  override willShow(data?: EntityData): void {
    super.willShow(data);
    events.on(this.stepEvent, this, ({ isAdd, uuid, step = this.curNextStep }) => {
      if (isAdd && uuid === this.node.uuid && step === this.curNextStep) this.nextStep();
    });
    events.on('ON_SETUPTOOL', this, ({ id }) => (this.toolId = id));
    events.on('GAME_END', this, () => this.onErrorGameOver());
    events.on('Next_Step_End', this, () => this.finish());
  }

  override willHide(data?: EntityData): void {
    super.willHide(data);
    for (const name of [SPARKLE, ...this.effects]) Lite.entity.hideAllEntity(name);
    this.unscheduleAll();
  }

  /** The step that was due is done. */
  protected nextStep(): void {
    if (this.isSettled) return;
    this.curNextStep += 1;
    this.onNextStep();
  }

  /** The next one begins. */
  protected onNextStep(): void {
    events.send(FrameworkEvent.SHOW_CAT_EMO, true);
    this.steps[this.curNextStep]?.();
  }

  /** When an event has come so many times, something follows, once. What is taken back (`isAdd`: false) has to come again. */
  protected countTo(total: number, event: keyof EventPayloads, then: () => void): void {
    let count = 0;
    let isReached = false;
    events.on(event, this, (payload) => {
      const { isAdd = true, uuid = this.node.uuid } = (payload ?? {}) as Partial<StepReport>;
      if (this.isSettled || isReached || uuid !== this.node.uuid) return;
      count += isAdd ? 1 : -1;
      isReached = count === total;
      if (isReached) then();
    });
  }

  /** Gives every tool of the tray its class. */
  protected equip(kind: MakeableClass<levelToolItem>): void {
    for (const tool of this.showItemNode.children) {
      if (!tool.child('trigger')) continue;
      (tool.getComponent(kind) ?? tool.addComponent(kind)).setData({ roleNode: this.washItem, uuid: this.node.uuid });
    }
  }

  /** Puts these tools on the tray, from its first place on; all others leave it. */
  protected lay(...names: readonly (string | null)[]): void {
    const places = this.posListNode.children;
    for (const tool of this.showItemNode.children) {
      const item = tool.getComponent(levelStageToolItem);
      if (!item) continue;
      const place = names.indexOf(tool.name);
      tool.active = place >= 0;
      if (place >= 0) item.moveHome(places[place]!);
    }
  }

  /** Turns to another thing: its layers are clean, and the brushes on them so wide, or as usual. */
  protected workOn(thing: Node, brushes: Readonly<Record<string, number>>): void {
    this.washItem = thing;
    thing.active = true;
    for (const layer of thing.children) if (isLayer(layer)) setPixelsLen(layer, brushes[layer.name] ?? USUAL_BRUSH);
  }

  /** The first of its children is the thing itself: it gleams once more. */
  protected slideOut(thing: Node): void {
    gleamOver(thing.children[0]!);
    Lite.entity.hideAllEntity(SPARKLE);
    Lite.entity.showEntity(SPARKLE, thing, {});
    const x = -(screen.width + this.node.width) / 2 - SLIDE.margin;
    thing.run(wait(SLIDE.rest), to(SLIDE.seconds, { x }, backOut), hide);
  }

  protected slideIn(thing: Node): void {
    thing.active = true;
    thing.x = (screen.width + this.node.width) / 2;
    thing.run(wait(SLIDE.rest), to(SLIDE.seconds, { x: 0 }, backOut));
  }

  /** All is done. What appears is seen for a moment before the level is over. */
  protected finish(): void {
    if (this.isSettled) return;
    this.decide();
    this.endNode.active = true;
    Lite.audio?.playAudio('变干净');
    this.scheduleOnce(() => this.onGameOver(true), 1);
  }
}
