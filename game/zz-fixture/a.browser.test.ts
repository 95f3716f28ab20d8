import { Application, Graphics } from 'pixi.js';
import { expect, it } from 'vitest';
it('draws', async () => {
  const app = new Application();
  await app.init({ width: 100, height: 100 });
  app.stage.addChild(new Graphics().rect(0,0,50,50).fill('red'));
  app.render();
  const px = app.renderer.extract.pixels(app.stage).pixels;
  expect(px[0]).toBe(255);
  expect(innerWidth).toBe(1334);
  expect(app.renderer.name).toBe('webgl');
});
