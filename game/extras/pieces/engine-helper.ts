import {
  Component,
  frames,
  instantiate,
  Node,
  scenes,
  Sprite,
  type ComponentClass,
  type MakeableClass,
  type SpriteFrame,
} from '../../../engine';
import { Lite } from '../../core/lite';

type Made = (error: unknown, node: Node | null) => void;

/** Short ways to what takes several calls. */
export const engineHelper = {
  /** Of a prefab in the resources. */
  createPrefab(path: string, callback: Made): void {
    Lite.resource.loadAsset(path, 'prefab', (error, prefab) => {
      if (!prefab) console.error('createPrefab ', error);
      callback(error, prefab && instantiate(prefab));
    });
  },

  /** Below the parent, or below the component's own node. Nothing comes of one that doesn't load. */
  createNode(component: Component, parent: Node | null, path: string, callback: (node: Node) => void): void {
    console.log('createNode ', path);
    engineHelper.createPrefab(path, (_, node) => {
      if (!node) return;
      if (parent) parent.addChild(node);
      else component.node.addChild(node, 0);
      callback(node);
    });
  },

  createNodeComponent<T extends Component>(type: MakeableClass<T>): T {
    return new Node('').addComponent(type);
  },

  destroyNode(component: Component): void {
    component.node?.destroy();
  },

  hasComponent(node: Node, types: ComponentClass<Component> | readonly ComponentClass<Component>[]): boolean {
    return [types].flat().some((type) => node.getComponent(type as ComponentClass<Component>) !== null);
  },

  /** Behind the folder of the resources. */
  getTextureFilename({ frame }: Sprite): string {
    return frame?.name.replace(/^.*?resources\//, '') ?? '';
  },

  /** None while its atlas is not there. */
  getSpriteFrameByAtlas(atlasPath: string, frameName: string): SpriteFrame | null {
    return frames.get(frameName, atlasPath.replace(/\.\w+$/, ''));
  },

  loadScene(sceneName: string, onLaunched?: () => void): void {
    Lite.resource.loadAsset(`scene/${sceneName}`, 'prefab', (_, scene) => {
      if (!scene) return;
      scenes.open(scene);
      onLaunched?.();
    });
  },
};
