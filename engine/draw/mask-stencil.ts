import { Buffer, BufferUsage, Geometry, GlProgram, Matrix, Shader, State, UniformGroup, type WebGLRenderer } from 'pixi.js';
import type { MaskEffect } from './mask-effect';
import { ALL_SHOWS, MASKED_TEXTURES, MASK_VALUE, maskUnits } from './mask-shader';

const unused = new Float32Array(2);

const vertex = `
in vec2 aCorner;
out vec2 vMask;
uniform mat3 uProjectionMatrix;
uniform mat3 uWorldTransformMatrix;
uniform mat3 uQuadMatrix;
uniform mat3 uMaskMatrix;

void main() {
  vec3 position = uQuadMatrix * vec3(aCorner, 1.0);
  vMask = (uMaskMatrix * position).xy;
  gl_Position = vec4((uProjectionMatrix * uWorldTransformMatrix * position).xy, 0.0, 1.0);
}`;

const fragment = `precision highp float;
in vec2 vMask;
${MASK_VALUE}

void main() {
  if (shownAt(vMask) <= 0.0) discard;
  finalColor = vec4(1.0);
}`;

/** Draws a mask's shape where only the stencil takes notice. */
export class MaskStencil {
  private readonly values = new UniformGroup({
    uQuadMatrix: { value: new Matrix(), type: 'mat3x3<f32>' },
    uMaskMatrix: { value: new Matrix(), type: 'mat3x3<f32>' },
    uMaskPart: { value: new Float32Array(4), type: 'vec4<f32>' },
    uMaskChannel: { value: new Float32Array(4), type: 'vec4<f32>' },
    uMaskEdge: { value: new Float32Array(3), type: 'vec3<f32>' },
  });
  private readonly corners = new Buffer({ data: new Float32Array([0, 0, 1, 0, 0, 1, 1, 1]), usage: BufferUsage.VERTEX });
  private readonly drawing = {
    geometry: new Geometry({ topology: 'triangle-strip', attributes: { aCorner: { buffer: this.corners, format: 'float32x2' } } }),
    shader: new Shader({
      glProgram: GlProgram.from({ name: 'mask-stencil', vertex, fragment }),
      resources: { maskUnits, values: this.values },
    }),
    state: State.for2d(),
    size: 4,
    skipSync: true,
  };

  constructor(private readonly renderer: WebGLRenderer) {}

  /** `whole` to take a mask out again: the stencil's own count says where the shape was. */
  draw(mask: MaskEffect, whole: boolean): void {
    const { renderer, drawing } = this;
    const { uniforms } = this.values;
    mask.writeQuad(uniforms.uQuadMatrix);
    mask.writeMatrix(uniforms.uMaskMatrix);
    uniforms.uMaskPart.set(mask.shape.part);
    mask.writeEdge(uniforms.uMaskEdge, uniforms.uMaskChannel, unused);
    if (whole) uniforms.uMaskEdge.set(ALL_SHOWS);
    // No half-tones here: the border lies where it is half seen.
    else uniforms.uMaskEdge[1] = 0;
    renderer.shader.bind(drawing.shader);
    renderer.shader.updateUniformGroup(renderer.globalUniforms.uniformGroup);
    renderer.texture.bind(mask.shape.source, MASKED_TEXTURES);
    renderer.encoder.draw(drawing);
  }
}
