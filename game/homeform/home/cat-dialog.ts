import { hide, Sprite, to, wait, type Node } from '../../../engine';
import { Common } from '../../core/common/common';
import { textFolder } from '../../core/language/language-mgr';
import { Lite } from '../../core/lite';
import { Bundles } from '../../core/resource/bundle-names';

const PICTURES = 4;
/** Of the bubble around its words. */
const SIDES = 64;

/** The cat says one of its lines: the bubble wiggles, stays a moment and fades. */
export function showCatDialog(dialog: Node, folder = textFolder()): void {
  const path = `${folder}/ui/catDialog${Common.randomNumBoth(1, PICTURES)}`;
  Lite.resource.loadBundleAsset(Bundles.homeform, path, 'picture', (_error, picture) => {
    if (!picture || !dialog.isValid) return;
    dialog.child('words')!.getComponent(Sprite)!.frame = picture;
    dialog.child('bubble')!.width = picture.width + SIDES;
    dialog.stopActions();
    dialog.active = true;
    dialog.opacity = 255;
    dialog.run(to(0.1, { angle: 10 }), to(0.2, { angle: -10 }), to(0.1, { angle: 0 }), wait(2), to(0.5, { opacity: 0 }), hide);
  });
}
