import { DESIGN, screen } from '../screen';
import type { Prefab } from './describe';
import { instantiate } from './instantiate';
import { Node } from './node';

/**
 * The root of everything that runs. It holds one scene at a time, and beside it the nodes that survive a change of
 * scene. Its origin is the screen's lower left corner.
 */
class Scenes {
  readonly root = new Node('world');
  current: Node | null = null;

  constructor() {
    this.root.isRoot = true;
    this.root.setAnchor(0, 0);
    this.root.awake = true;
    screen.onResize(() => this.fit());
    this.fit();
  }

  open(scene: Prefab): Node {
    this.current?.destroy();
    const node = instantiate(scene);
    this.current = node;
    this.fit();
    this.root.addChild(node);
    return node;
  }

  /** Takes a node out of its scene, so that it goes on when that ends. */
  keep(node: Node): void {
    this.root.addChild(node);
  }

  /** The node whose middle is the middle of the screen; forms and windows hang on it. */
  get canvas(): Node | null {
    return this.current?.child('Canvas') ?? null;
  }

  private fit(): void {
    this.root.setSize(screen.width, screen.height);
    const canvas = this.canvas;
    if (!canvas) return;
    canvas.position = { x: screen.width / 2, y: screen.height / 2 };
    canvas.setSize(screen.width, DESIGN.height);
  }
}

export const scenes = new Scenes();
