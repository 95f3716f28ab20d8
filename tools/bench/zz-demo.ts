import { Graphics, RenderTexture, Sprite as Quad } from 'pixi.js';
import { DESIGN, display, Mask } from '../../engine';
import { emptyScene } from './measure';
import { sprite, wipeLayer } from './things';
await display.open(document.querySelector('canvas')!, 0xfff1d6);
display.fit(DESIGN.width, DESIGN.height);
const at = (i: number) => [250 + (i % 4) * 270, 230 + Math.floor(i / 4) * 280] as const;
const run = (what: string) => { const m = {script:9999,total:9999}; const px = new Uint8Array(4); const gl = display.renderer.gl; for (let i=0;i<40;i++){const a=performance.now(); display.draw(); const b=performance.now(); gl.readPixels(0,0,1,1,gl.RGBA,gl.UNSIGNED_BYTE,px); const c=performance.now(); m.script=Math.min(m.script,b-a); m.total=Math.min(m.total,c-a);} console.log(what, m.script.toFixed(2), m.total.toFixed(2)); };
emptyScene(); run('empty');
for (let i = 0; i < 8; i++) sprite(400, ...at(i)); run('8 plain');
emptyScene();
for (let i = 0; i < 8; i++) { const l = wipeLayer(400, ...at(i)); for (let x = -200; x < 200; x += 10) l.clearMask({ x, y: 150 * Math.sin(x / 20 + i) }); }
run('8 ours soft');
emptyScene();
for (let i = 0; i < 8; i++) { const l = wipeLayer(400, ...at(i)); for (let x = -200; x < 200; x += 10) l.clearMask({ x, y: 150 * Math.sin(x / 20 + i) }); const n = sprite(1, 0, 0, l.node.children[0]!); n.addComponent(Mask); }
run('8 ours stencil');
emptyScene();
for (let i = 0; i < 8; i++) {
  const n = sprite(400, ...at(i));
  const t = RenderTexture.create({ width: 400, height: 400, resolution: 1 });
  const g = new Graphics().circle(200, 200, 120).fill(0xff0000);
  display.renderer.render({ container: g, target: t });
  const q = new Quad(t); q.position.set(-200, -200); n.art.addChild(q);
  n.view.setMask({ mask: q, inverse: true });
}
run('8 pixi alpha masks');
document.title = 'done';
