import { GlProgram, Matrix, Shader, UniformGroup, type TextureSource } from 'pixi.js';
import { NO_SHAPE, type MaskEffect } from './mask-effect';
import type { LookEffect } from './shine';

/** Pictures that one masked batch can draw from. The mask takes the next texture unit, and cheap phones have eight. */
export const MASKED_TEXTURES = 7;

/** The renderer's own batch shader, and what masks and looks add to it. */
const vertex = `
in vec2 aPosition;
in vec2 aUV;
in vec4 aColor;
in vec2 aTextureIdAndRound;
out vec2 vUV;
out vec4 vColor;
out float vTexture;
out vec2 vMask;
out vec2 vLook;
uniform mat3 uProjectionMatrix;
uniform mat3 uWorldTransformMatrix;
uniform vec4 uWorldColorAlpha;
uniform mat3 uMaskMatrix;
uniform mat3 uLookMatrix;

void main() {
  vec3 position = vec3(aPosition, 1.0);
  gl_Position = vec4((uProjectionMatrix * uWorldTransformMatrix * position).xy, 0.0, 1.0);
  vUV = aUV;
  vColor = vec4(aColor.rgb * aColor.a, aColor.a) * uWorldColorAlpha;
  vTexture = aTextureIdAndRound.y;
  vMask = (uMaskMatrix * position).xy;
  vLook = (uLookMatrix * position).xy;
}`;

const samples = Array.from({ length: MASKED_TEXTURES }, (_, unit) => `if (vTexture < ${unit}.5) color = texture(uTextures[${unit}], vUV);`);

/** Shared by both ways of masking: the mask's value at 0…1 over its area, nothing beyond it. */
export const MASK_VALUE = `
uniform sampler2D uMask;
uniform vec4 uMaskPart;
uniform vec4 uMaskChannel;
uniform vec3 uMaskEdge;

float shownAt(vec2 at) {
  vec2 off = abs(at - 0.5);
  float value = dot(texture(uMask, uMaskPart.xy + at * uMaskPart.zw), uMaskChannel) * step(max(off.x, off.y), 0.5);
  return clamp((value - 0.5) * uMaskEdge.x + uMaskEdge.y, 0.0, 1.0);
}`;

const fragment = `precision highp float;
in vec2 vUV;
in vec4 vColor;
in float vTexture;
in vec2 vMask;
in vec2 vLook;
uniform sampler2D uTextures[${MASKED_TEXTURES}];
uniform vec4 uLook;
uniform vec2 uMaskShadow;
${MASK_VALUE}

void main() {
  vec4 color = vec4(0.0);
  ${samples.join('\n  else ')}
  color *= vColor;
  float fromBand = abs(vLook.x + vLook.y * 0.4 - uLook.y) / uLook.z;
  color.rgb = mix(color.rgb, vec3(dot(color.rgb, vec3(0.3, 0.59, 0.11))), uLook.x);
  color.rgb += (color.a - color.rgb) * uLook.w * smoothstep(1.0, 0.0, fromBand);
  float shown = shownAt(vMask);
  float shadow = 0.0;
  if (uMaskEdge.z != 0.0) {
    float towardsLight = shownAt(vMask - uMaskShadow);
    float rim = shown * (1.0 - towardsLight) * uMaskEdge.z;
    color.rgb = rim > 0.0 ? mix(color.rgb, vec3(color.a), rim * 0.6) : color.rgb * (1.0 + rim * 0.45);
    shadow = towardsLight * (1.0 - shown) * max(uMaskEdge.z, 0.0) * 0.4;
  }
  finalColor = color * shown + vec4(vec3(0.16, 0.08, 0.05), 1.0) * color.a * shadow;
}`;

/** The texture units by name. */
export const maskUnits = new UniformGroup(
  {
    uTextures: { value: Int32Array.from({ length: MASKED_TEXTURES }, (_, unit) => unit), type: 'i32', size: MASKED_TEXTURES },
    uMask: { value: MASKED_TEXTURES, type: 'i32' },
  },
  { isStatic: true },
);

/** Slope, lift and thickness without a mask. */
export const ALL_SHOWS = [0, 1, 0];

export class MaskShader extends Shader {
  private readonly values: ReturnType<typeof makeValues>;

  constructor() {
    const values = makeValues();
    super({ glProgram: GlProgram.from({ name: 'masked', vertex, fragment }), resources: { maskUnits, values } });
    this.values = values;
  }

  /** Sets it up for a mask, a look or both. The result is what belongs on the mask's texture unit. */
  write(mask: MaskEffect | null, look: LookEffect | null): TextureSource {
    const { uMaskMatrix, uMaskPart, uMaskChannel, uMaskEdge, uMaskShadow, uLookMatrix, uLook } = this.values.uniforms;
    const shape = mask?.shape ?? NO_SHAPE;
    mask?.writeMatrix(uMaskMatrix);
    uMaskPart.set(shape.part);
    if (mask) mask.writeEdge(uMaskEdge, uMaskChannel, uMaskShadow);
    else uMaskEdge.set(ALL_SHOWS);
    uLook.fill(0);
    uLook[2] = 1;
    look?.write(uLookMatrix, uLook);
    return shape.source;
  }
}

function makeValues() {
  return new UniformGroup({
    uMaskMatrix: { value: new Matrix(), type: 'mat3x3<f32>' },
    uMaskPart: { value: new Float32Array(4), type: 'vec4<f32>' },
    uMaskChannel: { value: new Float32Array(4), type: 'vec4<f32>' },
    uMaskEdge: { value: new Float32Array(3), type: 'vec3<f32>' },
    uMaskShadow: { value: new Float32Array(2), type: 'vec2<f32>' },
    uLookMatrix: { value: new Matrix(), type: 'mat3x3<f32>' },
    uLook: { value: new Float32Array(4), type: 'vec4<f32>' },
  });
}
