interface Triple {
  x: number;
  y: number;
  z: number;
}
const triple = (value: number): Triple => ({ x: value, y: value, z: value });

/** Where something stands, how it is turned and how large it is, as far as that matters. */
export class EntityData {
  position: Triple | null = null;
  rotation: Triple | null = null;
  scale: Triple | null = null;
  data: unknown = null;

  constructor(withPosition = false, withRotation = false, withScale = false) {
    if (withPosition) this.positionEmpty();
    if (withRotation) this.rotationEmpty();
    if (withScale) this.scaleEmpty();
  }

  static get empty(): EntityData {
    return new EntityData();
  }

  positionEmpty(): void {
    this.position = triple(0);
  }
  rotationEmpty(): void {
    this.rotation = triple(0);
  }
  scaleEmpty(): void {
    this.scale = triple(1);
  }
}
