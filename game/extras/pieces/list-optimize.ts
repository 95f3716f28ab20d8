import { Component, ScrollView, type Node } from '../../../engine';
import { MathUtils } from '../maths/math-utils';

/** Hides what lies far outside the window of a scroll view. Beside its `ScrollView`. */
export class list_optimize extends Component {
  private content: Node | null = null;
  private count = 0;
  private hasChanged = false;

  override onLoad(): void {
    this.content = this.getComponent(ScrollView)?.content ?? null;
    this.count = this.content?.children.length ?? 0;
    if (!this.content) console.error('不存在ScrollView组件！');
    this.node.events.on('scrolling', this.note, this);
    this.content?.events.on('children', this.recount, this);
  }

  override onDestroy(): void {
    this.node.events.off('scrolling', this.note, this);
    this.content?.events.off('children', this.recount, this);
  }

  /** Once a frame at most, however much has moved. */
  override lateUpdate(): void {
    if (this.hasChanged && this.content) this.cull(this.content);
    this.hasChanged = false;
  }

  private note(): void {
    this.hasChanged = true;
  }

  /** What has come keeps its look until something moves. */
  private recount(): void {
    const { length } = this.content!.children;
    if (length <= this.count) this.note();
    this.count = length;
  }

  /** The window with more room to its left and below it than on the other sides. */
  private cull(content: Node): void {
    const { x, y, width, height } = content.parent!.worldBox;
    const [wide, high] = [width * 1.5, height * 1.5];
    const room = { x: x - wide / 4, y: y - high / 4, width: wide, height: high };
    for (const child of content.children) child.opacity = MathUtils.rectCollision(child.worldBox, room) ? 255 : 0;
  }
}
