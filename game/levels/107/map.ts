import { backOut, call, easeIn, sineInOut, to, wait, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { gleamOver } from '../../gameform/items/feedback';
import { sweptAside, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { reveal } from '../../gameform/level/moves';
import type { ToolRows } from '../../gameform/tools/tool-row';
import { Card } from './card';
import { course } from './course';
import { colourOf, recipes, type Recipe } from './recipes';
import { tools } from './tools';
import { colour, smooth, stamp, swirl } from './wax';

const MELTS = 3;
const PRESS = { aims: 0.12, falls: 0.1, holds: 0.35, lifts: 0.25 };
/** Until the letters lie there, and from one to the next. */
const LETTERS = { come: 0.6, every: 0.28 };

export class levelMap107 extends courseMap {
  box!: Node;
  card!: Node;
  letters!: Node;
  /** Wax in the spoon, on the mat, and ready to be taken. */
  spoonful!: Node;
  pool!: Node;
  seal!: Node;
  override readonly course = course;
  override readonly toolRows: ToolRows = {
    ...tools,
    勺子: { ...tools['勺子'], pours: { colour: 0xffffff, tilt: 35, drop: 30, seconds: [0.2, 0.6, 0.15], clip: '挤大黑头' } },
  };
  private number = 0;
  /** Cubes in the order in which they went into the spoon: so they run into each other. */
  private melted: number[] = [];

  protected override get win(): WinEnding {
    const { card, letters, roleNode, showItemNode } = this;
    const last = LETTERS.come + recipes.length * LETTERS.every;
    return {
      scene: [
        { leaves: card, over: 'top' },
        { leaves: showItemNode, over: 'right' },
        { fades: roleNode.children.filter((thing) => thing !== this.box && thing.active) },
        ...letters.children.map((letter, index) => ({ after: index * 0.08, enters: letter, over: 'top' as const })),
        ...letters.children.map((letter, index) => ({ after: LETTERS.come + index * LETTERS.every, does: () => this.close(letter) })),
        { after: last + 0.2, leaves: this.box },
      ],
      cat: { plays: 'cheers', with: letters.children[0], at: [100, -350], after: last + 0.5 },
      after: last,
      result: 3.8,
    };
  }
  protected override get loss(): LossEnding {
    return sweptAside(this.showItemNode);
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    // Taken before it is finished, the seal stays, and says what it lacks.
    this.pool.isBackground = true;
    this.pool.events.on('touchstart', () => this.prompter.pointOut(), this);
  }

  /** Whether it would spoil something now: another stamp needs wax, and another pen a seal that is to be painted. */
  minds(tool: string): boolean {
    const { number, pool, roleNode, seal } = this;
    if (tool.startsWith('印章')) return (pool.active || seal.active) && tool !== `印章${number}`;
    if (!tool.startsWith('笔')) return true;
    const { pen = tool } = recipes[number - 1]!;
    return pen !== tool && roleNode.need(`${pen}ticket`).active;
  }

  show(number: number): void {
    const { card } = this;
    const isFirst = this.number === 0;
    this.number = number;
    this.seal.active = false;
    this.melted = [];
    const write = (): void => card.getComponent(Card)!.write(number);
    if (isFirst) write();
    else {
      const { x } = card;
      card.run(to(0.3, { x: x - 900 }, easeIn(2)), call(write), to(0.4, { x }, backOut));
    }
  }

  drop(cube: number): void {
    const { spoonful } = this;
    this.melted.push(cube);
    this.card.getComponent(Card)!.tick(cube);
    Lite.audio?.playAudio('物品吸附音效');
    smooth(spoonful);
    colour(spoonful, this.melted.map(colourOf));
    if (this.melted.length === 1) reveal(spoonful, 0.3);
  }

  melt(): void {
    const colours = this.melted.map(colourOf);
    const { pool, spoonful } = this;
    Lite.audio?.playAudio('搅拌');
    this.keepBusy(MELTS);
    swirl(spoonful, MELTS);
    // It can be poured.
    this.scheduleOnce(() => gleamOver(spoonful.need('look')), MELTS);
    this.toolRows['勺子']!.pours!.colour = colours[0]!;
    smooth(pool);
    colour(pool, colours);
  }

  /** It comes down, stays for a moment, and lifts: the seal is sharp. */
  press(tool: Node): number {
    const { aims, falls, holds, lifts } = PRESS;
    const { number, pool } = this;
    const { x, y } = tool.parent!.toLocal(pool.worldPosition);
    const { scale } = tool;
    tool.run(
      to(aims, { x, y: y + 190, scale: 2.2 }, sineInOut),
      to(falls, { y: y + 118 }, easeIn(2)),
      call(() => {
        Lite.audio?.playAudio('盖章');
        pool.run(to(0.1, { scale: 1.07 }), to(holds, { scale: 1.04 }), to(0.2, { scale: 1 }, backOut));
      }),
      wait(holds),
      call(() => {
        stamp(pool, number);
        reveal(pool.need('pattern'), 0.15);
        gleamOver(pool.need('pattern'));
      }),
      to(lifts, { y: y + 280 }, sineInOut),
      to(0.1, { scale }),
    );
    return aims + falls + holds + lifts + 0.2;
  }

  offerPaint(pen: NonNullable<Recipe['pen']>): void {
    this.roleNode.need(`${pen}ticket`).active = true;
  }

  /** It can be taken now. */
  loosen(): void {
    const { card, number, pool, roleNode, seal } = this;
    const { pen } = recipes[number - 1]!;
    if (pen) card.getComponent(Card)!.tickPen();
    colour(seal, this.melted.map(colourOf));
    stamp(seal, number, Boolean(pen));
    Object.assign(seal, { active: true, opacity: 255 });
    pool.active = false;
    if (pen) roleNode.need(`${pen}ticket`).active = false;
  }

  putAway(): void {
    const { box, melted, number, seal } = this;
    const slot = box.children[number - 1]!;
    const { pen } = recipes[number - 1]!;
    colour(slot, melted.map(colourOf));
    stamp(slot, number, Boolean(pen));
    Lite.audio?.playAudio('物品吸附音效');
    const { position, scale } = slot;
    Object.assign(slot, { active: true, position: box.toLocal(seal.worldPosition), scale: seal.scale });
    slot.run(to(0.25, { ...position, scale }, backOut));
    seal.opacity = 0;
  }

  private close(letter: Node): void {
    const seal = this.box.need('seal');
    seal.moveInto(letter);
    seal.run(
      to(0.2, { x: 0, y: 0, angle: 0, scale: 0.7 }, sineInOut),
      to(0.08, { scale: 0.52 }, easeIn(2)),
      call(() => Lite.audio?.playAudio('盖章')),
    );
  }
}
