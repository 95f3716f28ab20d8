import { backOut, bezierTo, call, hide, to, together, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import type { WinEnding } from '../../gameform/level/ending';
import { fade, reveal } from '../../gameform/level/moves';
import { startAfresh } from '../../gameform/tools/layer';
import { useUp } from '../../gameform/tools/stand-in';
import { WipeLayer } from '../../gameform/wipe/wipe-layer';
import { course } from './course';
import { dots, seal, SMALL } from './seal';
import { tools } from './tools';

/** The ember needs so long for the whole line. */
const BURNS = 4.2;
const TICK = 0.03;
/** Where the dish stands while the burner is worked on. */
const ASIDE = { x: -398, y: -296, scale: 0.74 };

export class levelMap77 extends courseMap {
  /** With what has been scraped off. */
  dish!: Node;
  /** Pressed into the ash, and the same on fire. */
  pattern!: Node;
  embers!: Node;
  /** No tool takes the mould off. */
  lifts!: Node;
  /** What runs along it. */
  ember!: Node;
  smoke!: Node;
  bigFish!: Node;
  smallFish!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  /** All that incense needs lies there from the start. */
  protected override readonly ownRules = { lit: true } as const;
  private scraped = 0;

  override willShow(data?: EntityData): void {
    super.willShow(data);
    this.scraped = 0;
    Lite.audio?.playAudioMusic('level77Music');
  }

  override willHide(data?: EntityData): void {
    super.willHide(data);
    Lite.audio?.playAudioMusic('bgm');
  }

  protected override get win(): WinEnding {
    const { bigFish, dish, roleNode, smallFish } = this;
    return {
      scene: [
        { moves: roleNode, to: { x: 0, y: -90, scale: 0.84 }, leaves: dish },
        { after: 1.5, shows: bigFish },
        { after: 2.3, shows: smallFish },
      ],
      cat: { plays: 'fallsAsleep', at: [-310, -335] },
      after: 1.4,
      result: 4,
      clips: [],
    };
  }

  /** A piece of bark crumbles into the dish. */
  scrape(bark: Node): void {
    const { dish } = this;
    const heap = dish.need(String(++this.scraped));
    const place = bark.parent!.toLocal(dish.worldPosition);
    const top = { x: (bark.x + place.x) / 2, y: bark.y + 90 };
    bark.run(
      together(bezierTo(0.5, [top, top, place]), to(0.5, { scale: 0.3, angle: 160 })),
      call(() => reveal(heap, 0.2)),
      hide,
    );
  }

  /** The mould and the lid are small on the tray, and as large as the burner on it. */
  putOn(place: Node, tool: Node): number {
    const thing = place.need(tool.name);
    Object.assign(thing, { active: true, scale: SMALL });
    thing.run(to(0.3, { scale: 1 }, backOut));
    Lite.audio?.playAudio('物品吸附音效');
    return useUp(tool, 0.4);
  }

  /** The burner needs the room. */
  clearTable(): void {
    this.dish.run(to(0.9, ASIDE));
  }

  /** The ember follows the line from its start to its end, while night falls. */
  burn(): number {
    const { ember, embers, smoke } = this;
    Lite.audio?.playAudio('点火');
    reveal(this.node.need('dusk'), 1.2);
    this.scheduleOnce(() => (smoke.active = true), BURNS / 3);
    startAfresh(embers, 20, 34);
    embers.active = true;
    ember.active = true;
    const line = embers.getComponent(WipeLayer)!;
    let time = 0;
    const go = (): void => {
      time = Math.min(time + TICK, BURNS);
      const way = (time / BURNS) * (seal.length - 1);
      const [from, next] = [seal[Math.floor(way)]!, seal[Math.ceil(way)]!];
      const [x, y] = [0, 1].map((axis) => from[axis]! + (next[axis]! - from[axis]!) * (way % 1)) as [number, number];
      ember.position = { x, y };
      line.clearMask({ x, y });
      if (time < BURNS) return;
      this.unschedule(go);
      // Last of all the eyes open.
      for (const [dx, dy] of dots) line.clearMask({ x: dx, y: dy });
      fade(ember, 0.8);
    };
    this.schedule(go, TICK);
    return BURNS + 0.5;
  }
}
