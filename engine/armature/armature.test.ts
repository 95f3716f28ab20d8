import { beforeEach, expect, it } from 'vitest';
import { linear } from '../actions/easing';
import { Node } from '../scene/node';
import { scenes } from '../scene/scenes';
import { frames } from '../../tests/frames';
import { Armature } from './armature';
import { puppet } from './puppet';

const figure = puppet({
  bones: { body: { pivot: [0, 50] }, arm: { on: 'body', pivot: [30, 80], angle: 10 } },
  animations: {
    wave: {
      seconds: 1,
      bones: {
        arm: {
          angle: [
            [0, 0],
            [1, 100, linear],
          ],
        },
      },
    },
    jump: { seconds: 0.5, times: 1, then: 'wave', bones: { body: { y: [[0, 20]], scaleX: [[0, 2]] } } },
  },
});

let node: Node;
let armature: Armature;
let news: string[] = [];

beforeEach(() => {
  scenes.root.destroyChildren();
  node = new Node('figure');
  armature = node.addComponent(Armature);
  armature.puppet = figure;
  scenes.root.addChild(node);
  news = [];
  node.events.on('animationloop', (name) => news.push(`${name} loop`));
  node.events.on('animationend', (name) => news.push(`${name} end`));
});

it('plays as often as asked, tells of each round and the end, and keeps the last pose', () => {
  armature.play('wave', 2);
  frames(30);
  expect(armature.bone('arm').angle).toBeCloseTo(60);
  frames(100);
  expect(news).toEqual(['wave loop', 'wave loop', 'wave end']);
  expect([armature.playing, armature.bone('arm').angle]).toEqual([null, 110]);
});

it('passes softly from pose to pose, and what an animation leaves alone back to rest', () => {
  armature.play('wave', 1);
  frames(61);
  armature.play('jump');
  const { arm, body } = { arm: armature.bone('arm'), body: armature.bone('body') };
  frames(4);
  expect(arm.angle).toBeGreaterThan(50);
  expect(arm.angle).toBeLessThan(100);
  frames(10);
  expect([arm.angle, body.y, body.scaleX]).toEqual([10, 70, 2]);
  frames(20);
  expect([armature.playing, body.scaleX]).toEqual(['wave', expect.closeTo(2 - 4 / 9, 0)]);
});

it('carries what hangs on a bone, and stands still while its node sleeps', () => {
  const hat = new Node('hat');
  armature.bone('arm').addChild(hat);
  expect(hat.worldPosition).toEqual({ x: 30, y: 80 });
  armature.play('wave');
  frames(15);
  node.active = false;
  frames(30);
  node.active = true;
  frames(15);
  expect(armature.bone('arm').angle).toBeCloseTo(60);
});
