import {
  extensions,
  ExtensionType,
  STENCIL_MODES,
  State,
  type Batch,
  type Container,
  type Instruction,
  type InstructionSet,
  type Shader,
  type WebGLRenderer,
} from 'pixi.js';
import { MaskEffect } from './mask-effect';
import { MASKED_TEXTURES, MaskShader } from './mask-shader';
import { MaskStencil } from './mask-stencil';
import type { LookEffect } from './shine';
import { StrokesBrush } from './strokes-brush';
import { StrokesPicture } from './strokes-picture';

/** A batch of pictures, drawn through a mask, with a look, or both. */
interface MaskedBatch extends Instruction {
  action: 'draw';
  batch: Batch;
  mask: MaskEffect | null;
  look: LookEffect | null;
}

interface Border extends Instruction {
  action: 'begin' | 'end';
  mask: MaskEffect | null;
}

type Step = MaskedBatch | Border;

/**
 * Masks without a picture in between. The renderer has gathered what lies under a node into batches; they are drawn
 * with a shader that also looks at the mask, which costs little more than drawing them plainly and gives soft edges.
 * What can't be drawn that way, such as masks in masks, is cut out by the stencil: dearer, and its edges are hard.
 */
export class MaskPipe {
  static readonly extension = { type: [ExtensionType.WebGLPipes], name: 'mask' } as const;
  private readonly begun: { border: Border; at: number }[] = [];
  private readonly state = State.for2d();
  private readonly shader = new MaskShader();
  private readonly shapes: MaskStencil;
  private readonly brush: StrokesBrush;

  constructor(private readonly renderer: WebGLRenderer) {
    this.shapes = new MaskStencil(renderer);
    this.brush = new StrokesBrush(renderer);
    renderer.runners.prerender.add(this);
    renderer.runners.contextChange.add(this);
  }

  prerender(): void {
    StrokesPicture.drawWaiting(this.brush);
  }

  contextChange(): void {
    // Every pixel pays for the textures that its shader could choose from: by default sixteen, at twice the cost.
    this.renderer.limits.maxBatchableTextures = MASKED_TEXTURES;
    StrokesPicture.redrawAll();
  }

  /** What it draws with. */
  get shaders(): readonly Shader[] {
    return [this.shader, this.brush.shader];
  }

  /** While the steps are gathered: once, and again when the tree changes. */
  push(_effect: MaskEffect | LookEffect, _container: Container, steps: InstructionSet): void {
    this.renderer.renderPipes.batch.break(steps);
    const border: Border = { renderPipeId: 'mask', canBundle: false, action: 'begin', mask: null };
    this.begun.push({ border, at: steps.instructionSize });
    steps.add(border);
  }

  pop(effect: MaskEffect | LookEffect, _container: Container, steps: InstructionSet): void {
    this.renderer.renderPipes.batch.break(steps);
    const { border, at } = this.begun.pop()!;
    const mask = effect instanceof MaskEffect ? effect : null;
    const inside = steps.instructions.slice(at + 1, steps.instructionSize) as Gathered[];
    if (inside.every((step) => canTake(step, mask))) {
      for (const [index, step] of inside.entries()) steps.instructions[at + 1 + index] = take(step, effect);
    } else if (mask) {
      border.mask = mask;
      steps.add({ renderPipeId: 'mask', canBundle: false, action: 'end', mask } as Border);
    }
  }

  execute(step: Step): void {
    if (step.action === 'draw') this.draw(step);
    else if (step.mask) this.cut(step.mask, step.action === 'begin');
  }

  private draw({ batch, mask, look }: MaskedBatch): void {
    const { renderer, state, shader } = this;
    const source = shader.write(mask, look);
    renderer.shader.bind(shader);
    renderer.shader.updateUniformGroup(renderer.globalUniforms.uniformGroup);
    renderer.geometry.bind(batch.batcher.geometry, shader.glProgram);
    state.blendMode = batch.blendMode;
    renderer.state.set(state);
    const { textures, count } = batch.textures;
    for (let unit = 0; unit < count; unit++) renderer.texture.bind(textures[unit]!, unit);
    renderer.texture.bind(source, MASKED_TEXTURES);
    renderer.geometry.draw(batch.topology, batch.size, batch.start);
  }

  /** Counts the shape into the stencil, or out of it again. */
  private cut(mask: MaskEffect, begins: boolean): void {
    const { renderTarget, stencil, colorMask } = this.renderer;
    if (begins) renderTarget.ensureDepthStencil();
    const target = renderTarget.getGpuRenderTarget(renderTarget.renderTarget);
    stencil.setStencilMode(begins ? STENCIL_MODES.RENDERING_MASK_ADD : STENCIL_MODES.RENDERING_MASK_REMOVE, target.maskStackIndex);
    colorMask.setMask(0);
    this.shapes.draw(mask, !begins);
    target.maskStackIndex += begins ? 1 : -1;
    stencil.setStencilMode(STENCIL_MODES.MASK_ACTIVE, target.maskStackIndex);
    colorMask.setMask(15);
  }

  destroy(): void {
    this.renderer.runners.prerender.remove(this);
    this.renderer.runners.contextChange.remove(this);
  }
}

type Gathered = Batch | Step;

function isBatch(step: Gathered): step is Batch {
  return step.renderPipeId === 'batch';
}

function canTake(step: Gathered, mask: MaskEffect | null): boolean {
  if (isBatch(step)) return step.textures.count <= MASKED_TEXTURES;
  // The renderer's own stencil steps only count, they draw nothing.
  if (step.renderPipeId !== 'mask') return step.renderPipeId === 'stencilMask';
  return step.mask === null && (step.action !== 'draw' || mask !== null);
}

function take(step: Gathered, effect: MaskEffect | LookEffect): Gathered {
  const mask = effect instanceof MaskEffect ? effect : null;
  if (isBatch(step))
    return { renderPipeId: 'mask', canBundle: false, action: 'draw', batch: step, mask, look: mask ? null : (effect as LookEffect) };
  if (step.renderPipeId === 'mask' && step.action === 'draw') step.mask = mask;
  return step;
}

extensions.add(MaskPipe);
