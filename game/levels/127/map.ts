import { clock, easeIn, to, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { gleamOver, settle } from '../../gameform/items/feedback';
import { lossWithCurtain, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { enter, fade, leave } from '../../gameform/level/moves';
import { breakLoose, calm, flash } from '../../gameform/level/storm';
import { course } from './course';
import { tools } from './tools';

/** Of the sky: the storm is over, but it might begin again. */
const CLOUDY = 90;
const RAINBOW = { x: -20, y: 258 };
/** How high skewers lie on the ash. */
const LANDS = [118, 86] as const;
/** Milliseconds until all tools lie on the tray that takes the shovel's place. */
const FALLING = 1000;

export class levelMap127 extends courseMap {
  storm!: Node;
  gloom!: Node;
  rainbow!: Node;
  umbrella!: Node;
  coalBox!: Node;
  fire!: Node;
  embers!: Node;
  /** What is grilled at the end, and the one that the cat gets. */
  feast!: Node;
  treat!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { shown: 75, left: 5, brush: 190, lit: true } as const;

  override onShow(data?: EntityData): void {
    super.onShow(data);
    // It ends behind the hedge, which stands higher on a narrow screen than the view does.
    this.rainbow.moveInto(this.node.need('poolside'));
    this.rainbow.position = RAINBOW;
    breakLoose(this.storm);
    this.scheduleOnce(this.thunder, 1);
  }

  readonly thunder = (): void => {
    flash(this.storm);
    Lite.audio?.playAudio('单打雷');
  };

  /** What still lies on the net falls into the ash. */
  tookOff(part: Node): void {
    if (part.name !== '生锈网子') return;
    const skewers = this.roleNode.children.filter(({ name }) => name === '烤串');
    for (const [index, skewer] of skewers.entries())
      skewer.run(to(0.25, { y: LANDS[index % 2], angle: index % 2 ? 74 : -68, scale: 0.84 }, easeIn(2)));
  }

  /** Whoever reaches for the shovel again gets what just falls there: no mistake. */
  calm(): void {
    this.restsAt = clock.now() + FALLING;
    calm(this.storm);
    this.gloom.run(to(1.5, { opacity: CLOUDY }));
  }

  bringCoal(): void {
    enter(this.coalBox, 'bottom', { seconds: 0.6 });
  }

  /** Wherever in the grill it is let go, it finds its place. */
  heap(coal: Node): void {
    const place = this.roleNode.need('tanAreaNode').children.find(({ active }) => !active)!;
    coal.active = false;
    place.active = true;
    settle(place, coal.worldPosition);
    gleamOver(place);
  }

  takeBoxAway(): void {
    leave(this.coalBox, 'bottom', { seconds: 0.6 });
  }

  /** The flames die down, the coals glow, and nobody needs an umbrella any more. */
  protected override get win(): WinEnding {
    const { fire, gloom, rainbow, umbrella, feast, treat } = this;
    return {
      scene: [
        { fades: fire.children.filter(({ name }) => name === 'tongue') },
        { after: 0.4, shows: rainbow, does: () => fade(gloom, 1.2) },
        { after: 0.8, leaves: umbrella, over: 'left' },
        { after: 1, shows: [feast, treat], clip: '烤肉' },
      ],
      cat: { plays: 'feasts', with: treat, after: 2.2 },
      after: 1.4,
      result: 4,
    };
  }

  protected override get loss(): LossEnding {
    const { coalBox, roleNode, showItemNode } = this;
    return { ...lossWithCurtain(this), sweeps: [roleNode, showItemNode, coalBox.active ? coalBox : null] };
  }
}
