import { Armature, call, to, type Node, type Point } from '../../../engine';
import { platform } from '../../../host/platform';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { UIForms } from '../../core/ui/ui-forms';
import { watchVideo } from '../../core/video';
import { hop, refuse, throb } from '../../gameform/items/feedback';
import { lightUp } from '../../gameform/level/changes';
import { usualLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { levelMap } from '../../gameform/level/level-map';
import { vanish } from '../../gameform/level/moves';
import type { Watcher } from '../../gameform/tools/watching-cat';
import { Desk } from './desk';
import { helpers, type Helper } from './helpers';
import { callLast, unite } from './last-three';
import { layouts } from './layouts';
import { TILE } from './places';
import { Table } from './table';
import type { Tile } from './tiles';

const FLIGHT = 0.24;
/** The magnet draws slowly. */
const PULL = 0.5;
/** A thumb that lands beside a free tile, on a covered one, means the free one. */
const REACH = 22;
/** Seconds until three of a kind hop for whoever begins, and for whoever hesitates. */
const HINT = { first: 1.8, later: 10 };

/** Three of a kind leave the rack together. Whoever clears both boards wins. */
export class levelMap96 extends levelMap {
  cat!: Watcher;
  map!: Node;
  boxGroup!: Node;
  boxContent!: Node;
  boxOther3!: Node;
  btnAddBoxGrid!: Node;
  btnJump!: Node;
  tools!: Node;
  /** What the last three become. */
  prize!: Node;
  /** All that the cat has carried home. */
  treasures!: Node;
  table!: Table;
  /** Thumbs tap in turn, and one is down before the other is up. */
  protected override readonly fingers = 2;
  private tables: readonly Table[] = [];
  private desk?: Desk;
  private board = 0;
  /** The tiles are just being laid, or fly about: none can be taken. */
  private areMoving = false;
  private hasRevived = false;

  override onShow(data?: EntityData): void {
    super.onShow(data);
    Lite.audio?.playAudioMusic('欢快bgm');
    for (const { name, button } of helpers) this.tools.need(button).events.on('touchend', () => this.callHelper(name), this);
    this.btnAddBoxGrid.events.on('touchend', this.addSlot, this);
    this.btnJump.events.on('touchend', this.layLast, this);
    // Dealing takes a moment: both boards are dealt while the curtain is down.
    this.tables = layouts.map((layout) => new Table(layout));
    this.lay(0);
  }

  override willHide(data?: EntityData): void {
    super.willHide(data);
    Lite.entity.hideAllEntity('level96Box', true);
  }

  private readonly layLast = (): void => this.lay(layouts.length - 1);

  /** A bought slot stays for both boards. */
  private lay(board: number): void {
    if (this.isSettled) return;
    const slots = this.table?.slots;
    this.desk?.clear();
    this.unschedule(this.offerRoom);
    this.unschedule(this.layLast);
    this.board = board;
    this.table = this.tables[board]!;
    this.table.slots = slots ?? this.table.slots;
    this.desk = new Desk(this, this.table, layouts[board]!, this.tap);
    this.desk.settle();
    this.areMoving = true;
    this.schedule(this.layLayer);
    if (board > 0) vanish(this.btnJump);
    this.scheduleOnce(this.hint, HINT.first);
  }

  /** One in each frame. */
  private readonly layLayer = (): void => {
    if (this.desk!.layNextLayer(this.board > 0)) return;
    this.unschedule(this.layLayer);
    this.areMoving = false;
  };

  private readonly tap = (tapped: Tile, at: Point): void => {
    const { table, desk } = this;
    if (this.isSettled || this.areMoving || table.isFull || tapped.state === 'bar' || tapped.state === 'gone') return;
    const tile = table.canTake(tapped) ? tapped : this.freeBeside(tapped, at);
    if (tile) {
      if (Lite.data.getVibrateSetting()) platform.vibrateShort();
      this.take(tile);
      return;
    }
    refuse(desk!.nodeOf(tapped));
    for (const over of tapped.above) if (table.canTake(over)) hop(desk!.nodeOf(over), 14);
  };

  private freeBeside({ above }: Tile, at: Point): Tile | undefined {
    return above.find((over) => {
      if (!this.table.canTake(over)) return false;
      const { x, y } = this.desk!.nodeOf(over).toLocal(at);
      return Math.abs(x) < TILE.width / 2 + REACH && Math.abs(y) < TILE.height / 2 + REACH;
    });
  }

  private take(tile: Tile, seconds = FLIGHT): void {
    const { table } = this;
    const three = table.take(tile);
    Lite.audio?.playAudio('安键');
    this.desk!.toRack(tile, three[1] ?? table.bar[table.bar.indexOf(tile) - 1], seconds);
    this.desk!.settle();
    this.scheduleOnce(this.hint, HINT.later);
    const left = table.left.length;
    if (left === 0 && this.isLastBoard) this.decide();
    else if (left === 0) vanish(this.btnJump);
    if (three.length > 0) this.scheduleOnce(() => table === this.table && this.clear(three, left), seconds);
    else if (table.isFull) this.scheduleOnce(this.offerRoom, 0.6);
  }

  private get isLastBoard(): boolean {
    return this.board === layouts.length - 1;
  }

  /** Three of a kind go. `left`: how many there were still to come when the third was taken. */
  private clear(three: readonly Tile[], left: number): void {
    const { desk, table } = this;
    Lite.audio?.playAudio('戴美瞳');
    const nodes = desk!.release(three);
    if (left === 0 && this.isLastBoard) {
      unite(nodes, this.prize, three[0]!.kind);
      this.onGameOver(true);
      return;
    }
    for (const node of nodes) {
      Lite.entity.showEntity('Glow_914', node.parent!, { x: node.x, y: node.y });
      node.run(
        to(0.08, { scale: 1.05 }),
        to(0.12, { scale: 0 }),
        call(() => node.destroy()),
      );
    }
    this.cat.getComponent(Armature)!.play('happy', 1);
    desk!.settle();
    if (left === 0) this.scheduleOnce(this.layLast, 0.6);
    else if (left === 3) {
      // Whoever is quick has one of them in the rack already.
      callLast(table.left.filter(({ state }) => state !== 'bar').map((tile) => desk!.nodeOf(tile)));
    }
  }

  /** Three that can go together hop one after the other. */
  private readonly hint = (): void => {
    const { table, desk } = this;
    if (this.isSettled) return;
    table.ready().forEach((tile, index) => this.scheduleOnce(() => tile.state !== 'gone' && hop(desk!.nodeOf(tile), 26), index * 0.16));
    this.scheduleOnce(this.hint, HINT.later);
  };

  private readonly offerRoom = (): void => {
    if (this.isSettled || !this.table.isFull) return;
    const lose = (): void => events.send(FrameworkEvent.ERROR_GAME_OVER, undefined);
    const screenNode = Lite.ui.getUIForm(UIForms.GameForm)?.node;
    if (this.hasRevived || !screenNode) {
      lose();
      return;
    }
    this.hasRevived = true;
    Lite.entity.showEntity('level96RespawnWindow', screenNode, { closeCb: lose, videoCb: () => this.helps.room() });
  };

  private addSlot(): void {
    if (this.isSettled) return;
    watchVideo(() => {
      this.table.slots += 1;
      vanish(this.btnAddBoxGrid);
    });
  }

  private callHelper(helper: Helper): void {
    if (this.isSettled || this.areMoving) return;
    const button = this.tools.need(helpers.find(({ name }) => name === helper)!.button);
    const [price, count] = [button.need('imgVideo'), button.need('imgNum')];
    if (price.active) {
      const buy = (): void => {
        price.active = false;
        count.active = true;
        // It is there now, and still has to be called.
        this.scheduleOnce(() => throb(button), 0.4);
      };
      Lite.entity.showEntity(`useToolsWindow-${helper}`, this.view, { buy });
    } else if (this.helps[helper]()) {
      vanish(button);
      this.desk!.settle();
    } else refuse(button);
  }

  /** Each answers whether there was anything to do: if not, it can still be called later. */
  private readonly helps: Record<Helper, () => boolean> = {
    undo: () => {
      const tile = this.table.undo();
      if (tile?.state === 'aside') this.desk!.toSide(tile);
      else if (tile) this.desk!.toBoard(tile);
      return tile !== null;
    },
    room: () => {
      const tiles = this.table.makeRoom();
      for (const tile of tiles) this.desk!.toSide(tile);
      this.desk!.settle();
      return tiles.length > 0;
    },
    magnet: () => {
      const tile = this.table.missing();
      if (tile) this.take(tile, PULL);
      return tile !== undefined;
    },
    shuffle: () => {
      const tiles = this.table.shuffle();
      this.areMoving = tiles.length > 0;
      if (this.areMoving) this.desk!.whirl(tiles, () => (this.areMoving = false));
      return this.areMoving;
    },
  };

  protected override get win(): WinEnding {
    return {
      scene: [
        { leaves: this.boxGroup },
        { leaves: this.tools, over: 'right' },
        { after: 2, does: () => lightUp(this.treasures.children, 0.07) },
      ],
      after: 1.2,
      cat: { plays: 'cheers', with: { thing: this.prize.need('prize'), scale: 1.6 }, at: [0, -330], scale: 1.15, after: 1.7 },
      result: 4,
    };
  }

  protected override get loss(): LossEnding {
    return { ...usualLoss(this), sweeps: [this.map, this.boxGroup, this.boxOther3], seconds: 0.6, curtain: true };
  }
}
