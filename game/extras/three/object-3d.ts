export interface Vector3 {
  x: number;
  y: number;
  z: number;
}

/** Radians. */
export interface Turn {
  yaw: number;
  pitch: number;
  roll: number;
}

/** How something stands in a scene with depth: each value takes effect when it is assigned. */
export interface Transform {
  position: Vector3;
  localPosition: Vector3;
  /** A quaternion, which the scene makes of it. */
  localRotation: Turn;
  /** Degrees. */
  rotationEuler: Vector3;
  scale: Vector3;
}

export interface Object3D {
  transform?: Transform | null;
  _transform?: Transform | null;
}
