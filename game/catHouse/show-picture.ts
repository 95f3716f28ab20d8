import { Sprite, type Node } from '../../engine';
import { Lite } from '../core/lite';
import { Bundles } from '../core/resource/bundle-names';

/** Puts a picture of the cat house on a node, no larger than `room` when given. Without one, what it shows stays. */
export function showPicture(node: Node, path: string, room?: readonly [width: number, height: number]): void {
  Lite.resource.loadBundleAsset(Bundles.catHouse, path, 'picture', (_error, picture) => {
    if (!picture || !node.isValid) return;
    node.getComponent(Sprite)!.frame = picture;
    if (room) node.scale = Math.min(1, room[0] / picture.width, room[1] / picture.height);
  });
}
