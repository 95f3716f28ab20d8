import { change, frames, Node, scenes, Sprite, to, call, sineInOut } from '../../../engine';

/*
 * Shows without words which tool is due and where it works. Only looks move: whoever counts or measures finds
 * everything where it belongs.
 */

/** The tool takes a breath on its tray, unless it is taken meanwhile. */
export function beckon(tool: Node, isAtRest: () => boolean): void {
  const breathe = (part: number) => {
    if (!tool.isValid) return;
    const size = isAtRest() ? 1 + 0.1 * Math.sin(part * Math.PI) : 1;
    tool.view.scale.set(tool.scaleX * size, tool.scaleY * size);
  };
  scenes.root.run(change(0.8, 0, 1, breathe, sineInOut));
}

/** A soft light over the place where the held tool works. */
export function pointOut(place: Node): void {
  const light = new Node('light');
  const sprite = light.addComponent(Sprite);
  sprite.sizeMode = 'custom';
  sprite.frame = frames.get('glow', '');
  light.setSize(place.width * 1.3, place.height * 1.3);
  light.opacity = 0;
  place.parent!.addChild(light);
  light.position = place.position;
  light.run(to(0.25, { opacity: 150 }), to(0.5, { opacity: 0 }), call(() => light.destroy()));
}
