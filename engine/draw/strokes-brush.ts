import {
  Buffer,
  BufferUsage,
  Geometry,
  GlProgram,
  Shader,
  State,
  UniformGroup,
  type Attribute,
  type Texture,
  type WebGLRenderer,
} from 'pixi.js';
import type { Box } from '../scene/matrix';
import { MARGIN, type MaskEdge } from './mask-edge';
import { STROKE_SIZE } from './strokes';

/*
 * The picture holds no colours but distances to the nearest edge, which is why a small one is enough and why going over
 * a place twice never widens it: red to the strokes' own outline, alpha to the border that one sees. That strays by
 * noise, which depends on nothing but the place. So it costs something once, when a stroke is drawn, and no frame.
 */

const vertex = `
in vec2 aCorner;
in vec2 aCentre;
in vec2 aAxis;
in vec2 aShape;
out vec2 vAt;
out vec2 vHalf;
out float vRounding;
out vec2 vPlace;
uniform vec4 uArea;
uniform vec3 uRough;

void main() {
  float halfWidth = length(aAxis);
  vec2 along = halfWidth > 0.0 ? aAxis / halfWidth : vec2(1.0, 0.0);
  vHalf = vec2(halfWidth, aShape.x);
  vRounding = aShape.y;
  vAt = aCorner * (vHalf + max(vRounding, 0.0) + ${MARGIN.toFixed(1)} + uRough.x);
  vPlace = aCentre + along * vAt.x + vec2(-along.y, along.x) * vAt.y;
  vec2 part = (vPlace - uArea.xy) / uArea.zw;
  gl_Position = vec4(part.x * 2.0 - 1.0, 1.0 - part.y * 2.0, 0.0, 1.0);
}`;

const fragment = `precision highp float;
in vec2 vAt;
in vec2 vHalf;
in float vRounding;
in vec2 vPlace;
uniform vec3 uRough;

float chance(vec2 cell) {
  vec2 mixed = fract(cell * vec2(0.1031, 0.1173));
  mixed += dot(mixed, mixed.yx + 33.33);
  return fract((mixed.x + mixed.y) * mixed.x * 7.13);
}

float noise(vec2 at) {
  vec2 cell = floor(at);
  vec2 part = smoothstep(0.0, 1.0, at - cell);
  vec2 next = vec2(1.0, 0.0);
  return mix(
    mix(chance(cell), chance(cell + next), part.x),
    mix(chance(cell + next.yx), chance(cell + next.xx), part.x), part.y);
}

void main() {
  float distance;
  if (vRounding < 0.0) {
    vec2 scaled = vAt / vHalf;
    float size = length(scaled);
    distance = size * (size - 1.0) / max(length(scaled / vHalf), 0.0001);
  } else {
    vec2 beyond = abs(vAt) - vHalf;
    distance = length(max(beyond, 0.0)) + min(max(beyond.x, beyond.y), 0.0) - vRounding;
  }
  vec2 bay = vPlace * uRough.yz;
  float strays = (noise(bay) * 1.3 + noise(bay * 2.3 + 7.0) * 0.7 - 1.0) * uRough.x;
  finalColor = clamp(0.5 - (distance + vec4(0.0, 0.0, 0.0, strays)) / ${(2 * MARGIN).toFixed(1)}, 0.0, 1.0);
}`;

/** How wide bays are that are this deep: narrower ones would come off as islands. */
const BAY = 2.4;

const bytes = Float32Array.BYTES_PER_ELEMENT;

/** Draws strokes into a texture: one quad for each, from the numbers as they are kept. */
export class StrokesBrush {
  private readonly corners = new Buffer({ data: new Float32Array([-1, -1, 1, -1, -1, 1, 1, 1]), usage: BufferUsage.VERTEX });
  private readonly records = new Buffer({
    data: new Float32Array(STROKE_SIZE * 256),
    usage: BufferUsage.VERTEX | BufferUsage.COPY_DST,
    shrinkToFit: false,
  });
  private readonly values = new UniformGroup({
    uArea: { value: new Float32Array(4), type: 'vec4<f32>' },
    uRough: { value: new Float32Array(3), type: 'vec3<f32>' },
  });
  private readonly drawing = {
    geometry: new Geometry({
      topology: 'triangle-strip',
      attributes: {
        aCorner: { buffer: this.corners, format: 'float32x2' },
        aCentre: this.record(0),
        aAxis: this.record(2),
        aShape: this.record(4),
      },
    }),
    shader: new Shader({ glProgram: GlProgram.from({ name: 'strokes', vertex, fragment }), resources: { values: this.values } }),
    state: Object.assign(new State(), { blend: true, blendMode: 'max' as const }),
    size: 4,
    instanceCount: 0,
  };

  constructor(private readonly renderer: WebGLRenderer) {}

  get shader(): Shader {
    return this.drawing.shader;
  }

  /** `area` is what the target shows of the strokes' space. */
  draw(
    records: Float32Array,
    { x, y, width, height }: Box,
    { rough = 0, bay = BAY * rough }: MaskEdge,
    target: Texture,
    clear: boolean,
  ): void {
    const [across, up] = typeof bay === 'number' ? [bay, bay] : bay;
    this.renderer.renderTarget.bind({ target, clear, clearColor: [0, 0, 0, 0] });
    this.values.uniforms.uArea.set([x, y, width, height]);
    this.values.uniforms.uRough.set([rough, 1 / (across || 1), 1 / (up || 1)]);
    this.records.setDataWithSize(records, records.length, false);
    this.drawing.instanceCount = records.length / STROKE_SIZE;
    this.renderer.encoder.draw(this.drawing);
  }

  private record(offset: number): Attribute {
    return { buffer: this.records, format: 'float32x2', stride: STROKE_SIZE * bytes, offset: offset * bytes, instance: true };
  }
}
