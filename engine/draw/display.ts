import {
  CanvasTextPipe,
  CanvasTextSystem,
  Container,
  extensions,
  GraphicsContextSystem,
  GraphicsPipe,
  MeshPipe,
  NineSliceSpritePipe,
  StencilMask,
  TilingSpritePipe,
  TilingSpriteShader,
  WebGLRenderer,
  type Shader,
} from 'pixi.js';
import { frames } from '../assets/frames';
import { camera } from '../camera';
import { scenes } from '../scene/scenes';
import type { Point } from '../scene/matrix';
import { DESIGN, screen } from '../screen';
import { later } from '../time/later';
import { coveredEdges } from './covered-edges';
import type { MaskPipe } from './mask-pipe';

/** All that the game draws with. The build leaves out the renderer's own lists, which hold much more. */
extensions.add(
  StencilMask,
  GraphicsContextSystem,
  GraphicsPipe,
  MeshPipe,
  NineSliceSpritePipe,
  TilingSpritePipe,
  CanvasTextSystem,
  CanvasTextPipe,
);

/** Sharper than this costs a cheap phone more than anyone sees. */
const MAX_RESOLUTION = 2;

/** A page's security policy may forbid what the renderer is fastest with. */
function mayMakeCode(): boolean {
  try {
    return Boolean(new Function('return true'));
  } catch {
    return false;
  }
}

/** The canvas on the page and what draws on it. */
class Display {
  renderer!: WebGLRenderer<HTMLCanvasElement>;
  /** A group before it is first drawn: things below it may be drawn alone earlier. */
  private readonly stage = new Container({ isRenderGroup: true });
  private unit = 1;

  /** Brings what the renderer lacks. A failure is one of the line. */
  async prepare(): Promise<void> {
    if (!mayMakeCode()) await import('pixi.js/unsafe-eval');
  }

  async open(canvas: HTMLCanvasElement, background: number): Promise<void> {
    this.renderer = new WebGLRenderer();
    await this.renderer.init({
      canvas,
      background,
      antialias: false,
      autoDensity: true,
      resolution: Math.min(MAX_RESOLUTION, window.devicePixelRatio || 1),
      skipExtensionImports: true,
      powerPreference: 'low-power',
    });
    this.stage.addChild(scenes.root.view);
    this.fit(canvas.clientWidth || DESIGN.width, canvas.clientHeight || DESIGN.height);
  }

  /** Fits the game to the window, in CSS pixels. */
  fit(width: number, height: number): void {
    if (width <= 0 || height <= 0) return;
    this.renderer.resize(width, height);
    this.unit = height / DESIGN.height;
    const isTurned = getComputedStyle(this.renderer.canvas).transform !== 'none';
    screen.setRatio(width / height, coveredEdges(this.unit, isTurned));
  }

  /** Brings pictures to the graphics card, a page in each frame: at their first use all would go at once. */
  warmUp(bundle: string, names?: readonly string[]): void {
    const pages = frames.pages(bundle, names).values();
    const next = () => {
      const { value: page } = pages.next();
      if (!page) return;
      if (!page.destroyed) this.renderer.texture.initSource(page);
      later(0, next);
    };
    later(0, next);
  }

  /** Compiles what home draws without, a shader in each frame: at their first use they would hold up the play. */
  readyShaders(): void {
    const { shader, renderPipes } = this.renderer;
    // The renderer keeps both to itself.
    const { graphics, mask } = renderPipes as unknown as { graphics: { _adaptor: { shader: Shader } }; mask: MaskPipe };
    const waiting = [graphics._adaptor.shader, ...mask.shaders, new TilingSpriteShader()].values();
    const next = () => {
      const { value } = waiting.next();
      if (!value) return;
      shader.bind(value, true);
      later(0, next);
    };
    next();
  }

  draw(): void {
    const scale = this.unit * camera.zoomRatio;
    this.stage.scale.set(scale);
    this.stage.position.set((screen.width * (this.unit - scale)) / 2, (screen.height * (this.unit + scale)) / 2);
    this.renderer.render(this.stage);
  }

  /** From the canvas's upper left corner in CSS pixels to a world point. */
  toWorld(left: number, top: number): Point {
    const scale = this.unit * camera.zoomRatio;
    return {
      x: (left - (screen.width * (this.unit - scale)) / 2) / scale,
      y: ((screen.height * (this.unit + scale)) / 2 - top) / scale,
    };
  }

  /** The way back: where a world point lies on the canvas. */
  toCanvas({ x, y }: Point): { left: number; top: number } {
    const scale = this.unit * camera.zoomRatio;
    return {
      left: x * scale + (screen.width * (this.unit - scale)) / 2,
      top: (screen.height * (this.unit + scale)) / 2 - y * scale,
    };
  }
}

export const display = new Display();
