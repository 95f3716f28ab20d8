import { Texture } from 'pixi.js';
import { describe, expect, it } from 'vitest';
import { advance, frames, instantiate, Node, scenes, SpriteFrame, touches, type Point } from '../../../engine';
import { Bezier } from './bezier';
import { NeckTouch, touchNeck } from './neck-touch';
import { CustomMotionStreakAssembler, type Ribbon } from './streak-assembler';

const at = (x: number, y: number): Point => ({ x, y });
const rounded = (values: Iterable<number>): number[] => Array.from(values, (value) => Math.round(value * 100) / 100 + 0);

describe('the curve', () => {
  it.each([
    ['one point', [at(5, 6)], [5, 6, 5, 6, 5, 6]],
    ['a line', [at(0, 0), at(8, 4)], [0, 0, 4, 2, 8, 4]],
    ['a bend', [at(0, 0), at(0, 100), at(100, 100)], [0, 0, 25, 75, 100, 100]],
    ['four points', [at(0, 0), at(0, 80), at(80, 80), at(80, 0)], [0, 0, 40, 60, 80, 0]],
    ['a fifth that has no say', [at(0, 0), at(0, 80), at(80, 80), at(80, 0), at(999, 999)], [0, 0, 40, 60, 80, 0]],
  ])('goes by %s', (_, points, expected) => {
    expect(rounded(new Bezier(points).getPoints(2).flatMap(({ x, y }) => [x, y]))).toEqual(expected);
  });

  it('tells how long it is as it was last sampled', () => {
    const curve = new Bezier([at(0, 0), at(0, 100), at(0, 200)]);
    expect(curve.getPoints()).toHaveLength(201);
    expect(curve.getPoints(2).map(({ length }) => length)).toEqual([0, 100, 100]);
    expect(curve.getCurveLength()).toBe(200);
  });
});

describe('the ribbon', () => {
  const ribbon: Ribbon = { node: new Node('neck'), _minSeg: 10, _stroke: 8, _color: [255, 0, 0, 128] };
  const make = (...line: Point[]): CustomMotionStreakAssembler => {
    const assembler = new CustomMotionStreakAssembler();
    assembler.updateRenderPoints(ribbon, line);
    assembler.update(ribbon);
    return assembler;
  };

  it('has a cross-section at each step and at the end, the left edge first', () => {
    const { vertices, indices, outline } = make(at(0, 0), at(25, 0));
    expect(rounded(outline.map(({ x }) => x))).toEqual([0, 10, 20, 25, 25, 20, 10, 0]);
    expect(rounded(vertices.slice(0, 4))).toEqual([0, 4, 1, 1]);
    expect(rounded(vertices.slice(-5, -1))).toEqual([25, -4, 0, 0]);
    expect([...new Uint8Array(vertices.buffer, 16, 4)]).toEqual([255, 0, 0, 128]);
    expect([indices.length, Math.max(...indices)]).toEqual([18, 7]);
  });

  it('is none with a single point, and ends though its steps are nothing', () => {
    expect(make(at(3, 3), at(3, 3)).vertices).toHaveLength(0);
    expect(make().vertices).toHaveLength(0);
    const assembler = new CustomMotionStreakAssembler();
    assembler.updateRenderPoints({ ...ribbon, _minSeg: 0 }, [at(0, 0), at(4, 0)]);
    expect(assembler.rendPoints).toHaveLength(5);
  });
});

it('stretches to where a finger takes the head, and comes to it from below', () => {
  frames.add('', new SpriteFrame('cat-head', Texture.WHITE, 1, 1));
  const level = instantiate(touchNeck);
  level.position = at(667, 375);
  scenes.root.addChild(level);
  touches.setRoot(scenes.root);
  advance(1 / 60);
  touches.press(1, at(300, 300));
  touches.move(1, at(400, 500));
  advance(1 / 60);
  const { neckNode, moveNode } = level.getComponent(NeckTouch)!;
  expect(moveNode.worldPosition).toEqual(at(400, 500));
  const { point, dir } = neckNode['assembler'].rendPoints.at(-1)!;
  expect(rounded([point.x, point.y])).toEqual([-267, 425]);
  expect(dir.y).toBeCloseTo(1, 2);
});
