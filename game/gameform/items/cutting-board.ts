import {
  by,
  Component,
  cutOut,
  HIGHEST_Z,
  Node,
  random,
  Sprite,
  type Point,
  type Shapes,
  type SpriteFrame,
  type TouchEvent,
} from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';

declare module '../../core/event/payloads' {
  interface EventPayloads {
    /** A part has come onto the plate. */
    sendQieGao: Weighed;
    /** It has left it. */
    outQieGao: Weighed;
  }
}

interface Weighed {
  /** Its share of the whole picture, which counts 100000. */
  gra: number;
  /** The part. */
  no: Node;
}

/** So far the smaller part moves off. */
const APART = { way: 10, seconds: 0.1 };
const LINE = { line: 0xfffaf0, width: 5 };
const WHOLE = 100_000;
/** Of a picture that cuts itself: each begins and ends so far beside it. */
const CUTS = { count: 15, beside: 10 };

type Polygon = readonly Point[];

/** A picture lies on it, and each swipe across cuts all parts that it crosses. They can be drawn onto a plate. */
export class CuttingBoard extends Component {
  picture!: SpriteFrame;
  /** Where parts are put: no cut begins or ends there. */
  plate!: Node;
  /** Turns the way it cuts. */
  knife: Node | null = null;
  /** Shows the way of the finger. */
  trace: Shapes | null = null;
  readonly parts: CutPart[] = [];
  private from: Point = { x: 0, y: 0 };

  override onLoad(): void {
    const { width, height } = this.picture;
    const [x, y] = [width / 2, height / 2];
    this.add([{ x: -x, y: -y }, { x, y: -y }, { x, y }, { x: -x, y }], { x: 0, y: 0 }); // prettier-ignore
    const { events } = this.node;
    events.on('touchstart', this.begin, this);
    events.on('touchmove', this.draw, this);
    events.on(['touchend', 'touchcancel'], this.cut, this);
  }

  isOnPlate(place: Point): boolean {
    return this.plate.holds(place);
  }

  /** Cuts from side to side, as chance has it. */
  doSplit(): void {
    const { width, height } = this.picture;
    const x = width / 2 + CUTS.beside;
    const anywhere = (): number => (random() - 0.5) * height;
    for (let count = 0; count < CUTS.count; count++) {
      const [from, end] = [{ x: -x, y: anywhere() }, { x, y: anywhere() }]; // prettier-ignore
      this.cutParts(() => [from, end]);
    }
  }

  /** All parts but the last move away from the middle. */
  onClickFly(): void {
    for (const part of this.parts.slice(0, -1)) part.moveOff();
  }

  private begin({ location }: TouchEvent): void {
    this.from = location;
    Lite.audio?.playAudio('拖动音效');
    if (this.knife) this.knife.position = this.knife.parent!.toLocal(location);
  }

  private draw({ location }: TouchEvent): void {
    const { trace, from } = this;
    trace?.clear();
    if (trace && this.isFree(from)) trace.line([trace.node.toLocal(from), trace.node.toLocal(location)], LINE);
  }

  private cut({ location }: TouchEvent): void {
    const { from, knife, trace } = this;
    trace?.clear();
    if (!this.isFree(location)) return;
    if (knife) knife.angle = (Math.atan2(from.y - location.y, from.x - location.x) * 180) / Math.PI - 90;
    if (this.isFree(from)) this.cutParts(({ node }) => [node.toLocal(from), node.toLocal(location)]);
  }

  /** Where the cut begins and ends is said in the space of each part. */
  private cutParts(cutOf: (part: CutPart) => readonly [from: Point, end: Point]): void {
    for (const part of [...this.parts]) {
      const [kept, off] = cutPolygon(part.polygon, ...cutOf(part));
      if (!kept || !off) continue;
      part.take(kept);
      const other = this.add(off, part.node.position);
      other.isOnPlate = part.isOnPlate;
      (part.area < other.area ? part : other).moveOff();
    }
  }

  private isFree(place: Point): boolean {
    return this.node.holds(place) && !this.isOnPlate(place);
  }

  private add(polygon: Polygon, position: Point): CutPart {
    const node = new Node('part');
    node.addComponent(Sprite).frame = this.picture;
    const part = node.addComponent(CutPart);
    part.board = this;
    part.take(polygon);
    this.node.addChild(node);
    node.position = position;
    this.parts.push(part);
    return part;
  }
}

/** What a picture has been cut into: it follows the finger by its own middle. */
class CutPart extends Component {
  board!: CuttingBoard;
  polygon: Polygon = [];
  isOnPlate = false;

  override onLoad(): void {
    const { events } = this.node;
    events.on('touchstart', this.lift, this);
    events.on('touchmove', this.follow, this);
    events.on(['touchend', 'touchcancel'], this.letGo, this);
  }

  get area(): number {
    return areaOf(this.polygon);
  }

  take(polygon: Polygon): void {
    this.polygon = polygon;
    cutOut(this.node, polygon);
  }

  /** Away from the middle of the picture. */
  moveOff(): void {
    const { x, y } = middleOf(this.polygon);
    const share = APART.way / (Math.hypot(x, y) || 1);
    this.node.run(by(APART.seconds, { x: x * share, y: y * share }));
  }

  private lift(event: TouchEvent): void {
    event.stopPropagation();
    if (Lite.myGame.isLevelOver) return;
    this.node.zIndex = HIGHEST_Z;
    Lite.audio?.playAudio('拖动音效');
    events.send(FrameworkEvent.SHOW_AREA_TIPS_NODE, true);
  }

  private follow(event: TouchEvent): void {
    event.stopPropagation();
    if (Lite.myGame.isLevelOver) return;
    const { x, y } = this.node.parent!.toLocal(event.location);
    const middle = middleOf(this.polygon);
    this.node.position = { x: x - middle.x, y: y - middle.y };
  }

  private letGo(event: TouchEvent): void {
    event.stopPropagation();
    if (Lite.myGame.isLevelOver) return;
    const { board, node, polygon, area } = this;
    node.zIndex = 0;
    events.send(FrameworkEvent.SHOW_AREA_TIPS_NODE, false);
    const isOnPlate = board.isOnPlate(node.toWorld(middleOf(polygon)));
    if (isOnPlate === this.isOnPlate) return;
    this.isOnPlate = isOnPlate;
    if (isOnPlate) Lite.audio?.playAudio('物品吸附音效');
    const share = area / (board.picture.width * board.picture.height);
    events.send(isOnPlate ? 'sendQieGao' : 'outQieGao', { gra: Math.round(share * WHOLE * 1000) / 1000, no: node });
  }
}

const cross = (a: Point, b: Point, c: Point): number => (b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x);

const areaOf = (polygon: Polygon): number =>
  polygon.reduce((sum, one, index) => sum + cross({ x: 0, y: 0 }, polygon.at(index - 1)!, one) / 2, 0);

const middleOf = (polygon: Polygon): Point => ({
  x: polygon.reduce((sum, { x }) => sum + x, 0) / polygon.length,
  y: polygon.reduce((sum, { y }) => sum + y, 0) / polygon.length,
});

/** Both parts of a convex polygon, or none where the cut does not go all the way through. */
function cutPolygon(polygon: Polygon, from: Point, end: Point): readonly Polygon[] {
  const [left, right]: Point[][] = [[], []];
  let crossings = 0;
  polygon.forEach((one, index) => {
    const before = polygon.at(index - 1)!;
    const [was, is] = [cross(from, end, before), cross(from, end, one)];
    if (was > 0 !== is > 0) {
      const share = was / (was - is);
      const place = { x: before.x + (one.x - before.x) * share, y: before.y + (one.y - before.y) * share };
      const along = (place.x - from.x) * (end.x - from.x) + (place.y - from.y) * (end.y - from.y);
      if (along >= 0 && along <= (end.x - from.x) ** 2 + (end.y - from.y) ** 2) crossings += 1;
      left!.push(place);
      right!.push(place);
    }
    (is > 0 ? left! : right!).push(one);
  });
  return crossings === 2 ? [left!, right!] : [];
}
