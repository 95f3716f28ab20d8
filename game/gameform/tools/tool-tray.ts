import { backIn, backOut, by, call, Component, DESIGN, screen, to, wait, type Node, type Point } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { settle } from '../items/feedback';
import { Beckon } from './guide';
import { levelToolItem } from './level-tool-item';
import { bringTray, dropTools, throwOff } from './tool-change';

/** From the middle of the screen to its right edge, and the height of its middle. */
const OUTER = 660;
const MIDDLE = -64;
const HEIGHT = 584;
const MARGIN = 22;
const TALLEST_ROW = 190;
/** A row for which a place is drawn in its own size. */
const USUAL_ROW = 160;
/** Out of sight. */
const AWAY = -750;
const SECONDS = { fits: 0.28, out: 0.45 };
/** Until then the level still moves in. */
const ENTRANCE = 1.5;

type Names = readonly (string | null)[];

/**
 * The tray beside the work: its children "tray" (the panel) and "spot" (the places), and all tools that ever lie there. It
 * lays out the tools that it is told, from the top, fits the panel around them and hides all others.
 */
export class ToolTray extends Component {
  columns = 2;
  /** Of a column. */
  width = 144;
  /** Where its middle lies, when that is not the right edge. */
  middle: number | null = null;
  /** Also while one of them is in the hand. */
  private tools: readonly Node[] = [];
  private hasEntered = false;

  override onEnable(): void {
    this.hasEntered = false;
    this.scheduleOnce(() => (this.hasEntered = true), ENTRANCE);
    events.on(FrameworkEvent.GAME_LEVEL_END, this, (isWin) => {
      if (isWin) this.slideOut();
    });
  }

  override onDisable(): void {
    events.offAll(this);
  }

  /** `null` leaves a place free. */
  lay(tools: Names): void {
    const names = tools.some(Boolean) ? tools : [];
    const panel = this.node.need('tray');
    // A change that was cut short would go on when the panel is shown again.
    panel.stopActions();
    if (!this.isSeen) {
      this.put(names, panel);
      return;
    }
    const { active: wasThere, width, height, position } = panel;
    const known = this.all.filter(({ active }) => active);
    const freed = [...(names.length === 0 ? [panel] : []), ...this.spots.slice(names.length)].filter(({ active }) => active);
    const seen = new Map(this.spots.flatMap((spot) => (spot.active ? [[spot, spot.worldPosition]] : [])));
    const middle = panel.worldPosition;
    for (const node of freed) throwOff(node, false);
    for (const tool of known) if (!names.includes(tool.name)) throwOff(tool);
    this.put(names, panel);
    const added = this.all.filter((tool) => tool.active && !known.includes(tool));
    if (!wasThere) {
      bringTray([panel, ...this.spots], added);
      return;
    }
    const ofPanel = { width: panel.width, height: panel.height, ...panel.position };
    Object.assign(panel, { width, height, position });
    panel.run(to(SECONDS.fits, ofPanel, backOut));
    // Its places grow out of it.
    for (const spot of this.spots.slice(0, names.length)) settle(spot, seen.get(spot) ?? middle, seen.has(spot) ? 1 : 0);
    dropTools(added);
  }

  private put(names: Names, panel: Node): void {
    panel.active = names.length > 0;
    const cell = this.cellFor(names.length);
    const placeOf = this.arrange(panel, names.length);
    for (const [index, spot] of this.spots.entries()) {
      spot.active = index < names.length;
      Object.assign(spot, placeOf(index));
    }
    for (const tool of this.all) {
      const index = names.indexOf(tool.name);
      const light = tool.child('due')?.getComponent(Beckon);
      if (light) light.room = Math.min(cell.width, cell.height);
      // What is new there doesn't come from anywhere.
      if (index >= 0) putOnto(tool, placeOf(index));
      tool.active = index >= 0;
    }
  }

  /** It sinks out of sight and comes back with other tools. */
  swap(names: Names): void {
    const change = call(() => this.lay(names));
    this.node.run(wait(0.5), by(0.5, { y: AWAY }), change, wait(0.3), by(0.8, { y: -AWAY }, backOut));
  }

  /** Every tool that it knows. */
  get all(): readonly Node[] {
    if (this.tools.length === 0) this.tools = this.node.children.filter(({ name }) => name !== 'tray' && name !== 'spot');
    return this.tools;
  }

  private get spots(): readonly Node[] {
    return this.node.children.filter(({ name }) => name === 'spot');
  }

  /** Somebody looks on while it changes. */
  private get isSeen(): boolean {
    const { x, y } = this.node.need('tray').worldPosition;
    return this.hasEntered && x > 0 && x < screen.width && y > 0 && y < screen.height;
  }

  /** The work is done. What is still in the hand comes along. */
  private slideOut(): void {
    for (const tool of this.all) if (tool.parent !== this.node) tool.getComponent(levelToolItem)?.onTouchEnd();
    const { node } = this;
    const { x, width } = node.need('tray');
    // A narrow screen shows the whole design, smaller.
    const way = Math.max(screen.width, DESIGN.width) / 2 - Math.abs(x) + width;
    const { position } = node;
    node.run(
      by(SECONDS.out, { x: x < 0 ? -way : way }, backIn),
      call(() => Object.assign(node, { active: false, position })),
    );
  }

  private rowsFor(count: number): number {
    return Math.max(1, Math.ceil(count / this.columns));
  }

  private cellFor(count: number): { width: number; height: number } {
    return { width: this.width, height: Math.min(TALLEST_ROW, HEIGHT / this.rowsFor(count)) };
  }

  /** Fits the panel around so many places, and tells where each of them lies. */
  private arrange(panel: Node, count: number): (index: number) => Point & { scale: number } {
    const { columns } = this;
    const rows = this.rowsFor(count);
    const { width, height } = this.cellFor(count);
    panel.setSize(Math.min(columns, count || 1) * width + MARGIN, rows * height + MARGIN);
    const middle = this.middle ?? OUTER - panel.width / 2;
    panel.position = { x: middle, y: MIDDLE };
    return (index) => {
      const row = Math.floor(index / columns);
      const inRow = Math.min(columns, count - row * columns);
      const x = middle + ((index % columns) - (inRow - 1) / 2) * width;
      return { x, y: MIDDLE + ((rows - 1) / 2 - row) * height, scale: Math.min(height, width * 1.2) / USUAL_ROW };
    };
  }
}

/** By the middle of its picture, wherever a finger holds it. */
function putOnto(tool: Node, { x, y }: Point): void {
  const { anchorX, anchorY, width, height, scaleX, scaleY } = tool;
  const place = { x: x + (anchorX - 0.5) * width * scaleX, y: y + (anchorY - 0.5) * height * scaleY };
  if (tool.tss) tool.tss.moveHome(place);
  else tool.position = place;
}
