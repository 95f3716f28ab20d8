import { by, call, easeIn, to, wait, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { appear } from '../../gameform/items/appear';
import { callOut, gleamOver, hop } from '../../gameform/items/feedback';
import { levelPutItem } from '../../gameform/items/level-put-item';
import type { LossEnding, WinEnding } from '../../gameform/level/ending';
import { fade, reveal } from '../../gameform/level/moves';
import { celebrate } from '../../gameform/storage/celebrate';
import { ToolTray } from '../../gameform/tools/tool-tray';
import { MovingBox } from './box';
import { course } from './course';
import { tools } from './tools';
import { SLIDE_SECONDS, WideView } from './wide-view';

/** The cat is at the tap by then, and the last drop has fallen so much later. */
const TAP_SHUTS = 1.25;
const DRIP = { hangs: 0.35, falls: 0.22 };

/** A kitchen is scrubbed, fitted and filled, while the tap runs. */
export class levelMap55 extends courseMap {
  declare hideItemNode: Node;
  toolsNode!: Node;
  boxNode!: Node;
  faucetNode!: Node;
  /** The water: dishes are washed in it. */
  shuiLiuNode!: Node;
  /** Empty places of the kitchen's own parts, and of all that comes after them. */
  partPlaces!: Node;
  thingPlaces!: Node;
  /** Shows that there is more of the kitchen. */
  swipeNode!: Node;

  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { left: 8, brush: 150, cell: 150, misuse: 'never' } as const;

  protected override get win(): WinEnding {
    return { sparkle: null, clips: ['变干净', '收纳成功'], result: 3.5 };
  }
  protected override get loss(): LossEnding {
    return { sweeps: [this.toolsNode, this.showItemNode].filter(({ active }) => active), towards: 'right', margin: 200, rest: 1 };
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    const { boxNode, hideItemNode, showItemNode } = this;
    for (const thing of showItemNode.children) {
      const targetNodeArr = hideItemNode.children.filter(({ name }) => name === thing.name);
      Object.assign(thing.getComponent(levelPutItem)!, { fixed: true }).setData({ targetNodeArr, uuid: this.node.uuid });
    }
    boxNode.getComponent(MovingBox)!.fill(showItemNode.children);
    boxNode.active = false;
    Object.assign(this.wideView, { view: this.view, sign: this.swipeNode, showItemNode });
  }

  override scaleView(): void {
    super.scaleView();
    this.node.getComponent(WideView)?.fit();
  }

  /** The wall shines: the box is here. */
  moveIn(): void {
    appear(this.boxNode);
    reveal(this.partPlaces, 0.5);
    this.swipeNode.active = true;
  }

  /** The kitchen is one again, and wants to be filled. */
  bringRest(): void {
    this.boxNode.getComponent(MovingBox)!.comeBack();
    reveal(this.thingPlaces, 0.5);
    reveal(this.shuiLiuNode, 0.3);
  }

  /** A dish is not clean yet. From the other end of the kitchen nobody would see the tap hop. */
  callForTap(): void {
    const { wideView, faucetNode } = this;
    if (wideView.isAway) wideView.moveOrig();
    this.scheduleOnce(() => callOut(faucetNode), wideView.isSliding ? SLIDE_SECONDS : 0);
  }

  override onGameOver(isWin: boolean): void {
    this.swipeNode.active = false;
    super.onGameOver(isWin);
  }

  /** The cat shuts the tap, and now that nothing runs or drips, everything gleams. */
  protected override onAllDone(): void {
    for (const places of [this.partPlaces, this.thingPlaces]) fade(places, 0.3);
    this.wideView.moveOrig();
    this.onGameOver(true);
    this.scheduleOnce(() => this.shutTap(), TAP_SHUTS);
  }

  protected override equip(): void {
    super.equip(this.toolsNode);
  }

  protected override layTools(names: readonly (string | null)[]): void {
    this.toolsNode.getComponent(ToolTray)!.lay(names);
  }

  private get wideView(): WideView {
    return this.node.ensure(WideView);
  }

  private shutTap(): void {
    const { faucetNode, showItemNode, view } = this;
    Lite.audio?.playAudio('开关');
    faucetNode.need('lever').run(to(0.2, { angle: 0 }));
    fade(this.shuiLiuNode, 0.2);
    const drop = faucetNode.need('drop');
    drop.active = true;
    drop.run(
      wait(DRIP.hangs),
      by(DRIP.falls, { y: -92 }, easeIn(2)),
      call(() => {
        drop.active = false;
        Lite.audio?.playAudio('滴');
        for (const furniture of view.children) gleamOver(furniture);
        celebrate([...showItemNode.children, faucetNode], view);
      }),
    );
  }

  /** Whoever hesitates sees what lies about, or the box. */
  override remind(): void {
    const { boxNode, showItemNode } = this;
    const loose = showItemNode.children.find(({ tss }) => !tss!.isPutOver);
    if (boxNode.active) hop(loose ?? boxNode, 14);
  }
}
