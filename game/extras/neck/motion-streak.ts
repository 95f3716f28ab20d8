import { Component, Shapes, type Point } from '../../../engine';
import { CustomMotionStreakAssembler, type Ribbon } from './streak-assembler';

/** A ribbon along a line. Needs `Shapes` beside it. */
export class CustomMotionStreak extends Component implements Ribbon {
  _minSeg = 10;
  _stroke = 40;
  _color: Ribbon['_color'] = [255, 255, 255, 255];
  private readonly assembler = new CustomMotionStreakAssembler();

  updateRenderPonits(points: readonly Point[]): void {
    this.assembler.updateRenderPoints(this, points);
  }

  override lateUpdate(): void {
    const { assembler, node } = this;
    const [red, green, blue, opacity] = this._color;
    assembler.update(this);
    if (assembler.vertices.length === 0) return;
    const shapes = this.getComponent(Shapes)!;
    shapes.clear();
    shapes.polygon(
      assembler.outline.map((point) => node.toLocal(point)),
      { fill: (red << 16) | (green << 8) | blue, opacity: opacity / 255 },
    );
  }
}
