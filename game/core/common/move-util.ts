import { ArrayUtil } from './array-util';
import type { Point } from './geometry';

/** Answering false or 0 ends the motion; answering nothing goes on. */
type Answer = boolean | number | void;

interface AcceleratedTask {
  mV: number;
  mT: number;
  mInterval: number;
  mAccel: number;
  mCallback: (distance: number) => Answer;
}

interface ParabolicTask {
  endPoint: Point;
  /** The place on the curve y = a·x² + b·x + c. */
  x: number;
  a: number;
  b: number;
  c: number;
  /** Units each second, to the left when negative. */
  vx: number;
  mCallback: (point: Point) => Answer;
}

/** Runs motions frame by frame and tells each one's caller how far it has come. */
export class MoveUtil {
  private readonly mTask: AcceleratedTask[] = [];
  private readonly mTask2: ParabolicTask[] = [];

  /** `time` is where the motion starts, `interval` what each frame adds to it, whatever the frame's length. */
  addTask(speed: number, time: number, interval: number, accel: number, callback: (distance: number) => Answer): void {
    this.mTask.push({ mV: speed, mT: time, mInterval: interval, mAccel: accel, mCallback: callback });
  }

  /** A curve from start to end through a point `height` below the start; the way takes `xSpeed` seconds. */
  addTask2(start: Point, end: Point, height = 100, xSpeed = 1, callback: (point: Point) => Answer): void {
    const middle = { x: start.x + Math.abs(end.x - start.x) / 2, y: start.y - height };
    const vx = (end.x - start.x) / xSpeed;
    this.mTask2.push({ endPoint: end, x: start.x, ...curveThrough(start, middle, end), vx, mCallback: callback });
  }

  onUpdate(dt: number): void {
    run(this.mTask, accelerate, dt);
    run(this.mTask2, follow, dt);
  }
}

/** A step answers whether its task goes on. */
function run<Task>(tasks: Task[], step: (task: Task, dt: number) => boolean, dt: number): void {
  for (let i = 0; i < tasks.length;) {
    const task = tasks[i]!;
    if (step(task, dt)) i++;
    else ArrayUtil.remove(tasks, task);
  }
}

function accelerate(task: AcceleratedTask): boolean {
  task.mT += task.mInterval;
  return goesOn(task.mCallback(task.mV * task.mT + (task.mAccel * task.mT ** 2) / 2));
}

function follow(task: ParabolicTask, dt: number): boolean {
  const { endPoint, a, b, c, vx } = task;
  task.x += vx * dt;
  // Written so that a way without width, which never moves along x, ends at once.
  const isUnderway = vx > 0 ? task.x < endPoint.x : task.x > endPoint.x;
  const point = isUnderway ? { x: task.x, y: a * task.x ** 2 + b * task.x + c } : { ...endPoint };
  return goesOn(task.mCallback(point)) && isUnderway;
}

function goesOn(answer: Answer): boolean {
  return answer !== false && answer !== 0;
}

function curveThrough(p: Point, q: Point, r: Point): { a: number; b: number; c: number } {
  const slope = (from: Point, to: Point) => (to.y - from.y) / (to.x - from.x);
  const a = (slope(q, r) - slope(p, q)) / (r.x - p.x);
  const b = slope(p, q) - a * (p.x + q.x);
  return { a, b, c: p.y - a * p.x ** 2 - b * p.x };
}
