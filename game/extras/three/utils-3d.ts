import { call, change, scenes, type Easing } from '../../../engine';
import { bounceOut } from './bounce-out';
import type { Object3D, Transform, Vector3 } from './object-3d';

type Triple = readonly [x: number, y: number, z: number];
type Axis = keyof Vector3;
type Step = (vector: Vector3) => void;

const radians = (degrees: number): number => (degrees * Math.PI) / 180;
const anyOf = ({ transform, _transform }: Object3D): Transform | null | undefined => transform ?? _transform;

/** Steps a vector from one value to another. `step` answers false when nothing is left to be moved. */
function tween(
  seconds: number,
  from: Triple,
  to: Triple,
  ease: Easing | undefined,
  step: (vector: Vector3) => boolean | void,
): Promise<void> {
  return new Promise((done) => {
    let isOver = false;
    const show = (part: number): void => {
      if (isOver) return;
      const [x, y, z] = from.map((value, axis) => value + (to[axis]! - value) * part) as [number, number, number];
      isOver = step({ x, y, z }) === false;
      if (isOver) done();
    };
    // What bounces is at its end several times before it stays there.
    scenes.root.run(change(seconds, 0, 1, show, ease), call(done));
  });
}

/** Sets a part of the transform, if the object still has one. */
function put(obj: Object3D, part: 'position' | 'localPosition' | 'scale' | 'rotationEuler', vector: Vector3): boolean {
  if (!obj.transform) return false;
  obj.transform[part] = vector;
  return true;
}

function putAxis(obj: Object3D, part: 'position' | 'localPosition' | 'scale', axis: Axis, value: number): number {
  if (obj.transform) put(obj, part, { ...obj.transform[part], [axis]: value });
  return value;
}

function turn(transform: Transform | null | undefined, pitch: number, yaw: number, roll: number): void {
  if (transform) transform.localRotation = { yaw: radians(yaw), pitch: radians(pitch), roll: radians(roll) };
}

/** Sets and moves what stands in a scene with depth. Angles are in degrees, times in seconds. */
export class Utils3D {
  private static readonly mDefalutVec3: Vector3 = { x: 0, y: 0, z: 0 };

  /** One for all: it begins at 0 each time. */
  static get defalutVec3(): Vector3 {
    return Utils3D.setToVec3(Utils3D.mDefalutVec3, 0, 0, 0);
  }

  static setToVec3(v: Vector3, x: number, y: number, z: number): Vector3 {
    return Object.assign(v, { x, y, z });
  }

  static position(obj: Object3D, x: number, y: number, z: number): void {
    put(obj, 'position', { x, y, z });
  }
  static localPosition(obj: Object3D, x: number, y: number, z: number): void {
    put(obj, 'localPosition', { x, y, z });
  }
  static localPositionByVec3(obj: Object3D, v: Vector3): void {
    put(obj, 'localPosition', { ...v });
  }
  static scale(obj: Object3D, x: number, y: number, z: number): void {
    put(obj, 'scale', { x, y, z });
  }
  /** The vector itself: whoever changes it later changes the scale. */
  static scaleByVec3(obj: Object3D, v: Vector3): void {
    put(obj, 'scale', v);
  }

  // Each turns it anew: what another has set is gone.
  static rotation(obj: Object3D, x: number, y: number, z: number): void {
    turn(obj.transform, x, y, z);
  }
  static rotationByVec3(obj: Object3D, { x, y, z }: Vector3): void {
    turn(obj.transform, x, y, z);
  }
  static rotationX(obj: Object3D, degrees: number): void {
    turn(obj.transform, degrees, 0, 0);
  }
  static rotationY(obj: Object3D, degrees: number): void {
    turn(anyOf(obj), 0, degrees, 0);
  }
  /** Beside the height at which it stands. */
  static rotationYBy(obj: Object3D, degrees: number): void {
    const transform = anyOf(obj);
    if (transform) turn(transform, 0, degrees + transform.position.y, 0);
  }
  static rotationZ(obj: Object3D, degrees: number): void {
    turn(obj.transform, 0, 0, degrees);
  }

  static readonly positionX = (obj: Object3D, value: number): number => putAxis(obj, 'position', 'x', value);
  static readonly positionY = (obj: Object3D, value: number): number => putAxis(obj, 'position', 'y', value);
  static readonly positionZ = (obj: Object3D, value: number): number => putAxis(obj, 'position', 'z', value);
  static readonly localPositionX = (obj: Object3D, value: number): number => putAxis(obj, 'localPosition', 'x', value);
  static readonly localPositionY = (obj: Object3D, value: number): number => putAxis(obj, 'localPosition', 'y', value);
  static readonly localPositionZ = (obj: Object3D, value: number): number => putAxis(obj, 'localPosition', 'z', value);
  static readonly scaleX = (obj: Object3D, value: number): number => putAxis(obj, 'scale', 'x', value);
  static readonly scaleY = (obj: Object3D, value: number): number => putAxis(obj, 'scale', 'y', value);
  static readonly scaleZ = (obj: Object3D, value: number): number => putAxis(obj, 'scale', 'z', value);

  /** Always bounces at its end. */
  static tweenScale(obj: Object3D, duration: number, from: Triple, to: Triple, _ease?: Easing): Promise<void> {
    return tween(duration, from, to, bounceOut, (vector) => put(obj, 'scale', vector));
  }
  static rotateEuler(obj: Object3D, duration: number, from: Triple, to: Triple): Promise<void> {
    return tween(duration, from, to, undefined, (vector) => void put(obj, 'rotationEuler', vector));
  }
  static tweenLocalPosition(obj: Object3D, duration: number, from: Triple, to: Triple, ease?: Easing): void {
    void Utils3D.tweenLocalPositionPromise(obj, duration, from, to, ease);
  }
  static tweenLocalPositionPromise(obj: Object3D, duration: number, from: Triple, to: Triple, ease?: Easing): Promise<void> {
    return tween(duration, from, to, ease, (vector) => put(obj, 'localPosition', vector));
  }
  static tweenPosition(obj: Object3D, duration: number, from: Triple, to: Triple, ease?: Easing, onStep?: Step): Promise<void> {
    return tween(duration, from, to, ease, (vector) => {
      if (!put(obj, 'position', vector)) return false;
      onStep?.(vector);
      return true;
    });
  }
  static tweenRotationY(obj: Object3D, duration: number, fromY: number, toY: number, ease?: Easing): Promise<void> {
    return tween(duration, [0, fromY, 0], [0, toY, 0], ease, ({ y }) => Utils3D.rotationY(obj, y));
  }
  static tweenRotationX(obj: Object3D, duration: number, fromX: number, toX: number, ease?: Easing): Promise<void> {
    return tween(duration, [fromX, 0, 0], [toX, 0, 0], ease, ({ x }) => Utils3D.rotationX(obj, x));
  }
  static tweenRotation(obj: Object3D, duration: number, from: Triple, to: Triple, ease?: Easing): void {
    void tween(duration, from, to, ease, (vector) => Utils3D.rotationByVec3(obj, vector));
  }
  static tweenRotateByVec3(obj: Object3D, duration: number, from: Triple, to: Triple): void {
    Utils3D.tweenRotation(obj, duration, from, to);
  }
  static tweenRotate(): void {}
  static tweenLocalRotate(): void {}
}
