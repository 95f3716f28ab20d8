import { Texture } from 'pixi.js';
import { expect, it } from 'vitest';
import { frames, node, Sprite, SpriteFrame, type NodeSpec } from '../../../engine';
import { events } from '../../core/event/events';
import { allOver, listen, openCourse, use } from '../course/little-course';
import { pass } from '../storage/little-level';
import { ticket, tool } from '../tools/scene';
import { BladeTool, type BladeRow } from './blade-tool';
import { face, speech } from './scene';
import { isOpen, open, squeeze } from './skin';
import { Speech } from './speech';
import { blackhead } from './spots';
import { TowelTool } from './towel-tool';

it('leaves a towel on the face, deaf to touches, until it has done its work', () => {
  const map = openCourse({
    course: [{ tool: 'towel', puts: 'nose' }, {}],
    parts: [node('nose', { size: [200, 100] })],
    tools: { towel: { is: TowelTool, clip: { name: 'steam' } } },
    shapes: { towel: tool('towel', { at: [500, 0], size: [60, 60], tip: [0, 0] }, [node('anim')]) },
    rules: { used: [0.5, 0.5] },
  });
  const heard = listen('ERROR_GAME_OVER');
  const towel = map.showItemNode.need('towel');
  use(towel, [0, 0]);
  pass(2);
  use(towel, [0, 300]);
  expect([map.currentStep, towel.x]).toEqual([0, 0]);
  pass(2);
  expect([map.currentStep, towel.x]).toEqual([1, 500]);
  use(towel, [0, 0]);
  expect(heard.length).toBe(1);
});

it('leaves a towel steaming on the nose while a pimple is creamed', () => {
  const map = openCourse({
    course: [{ together: [[{ tool: 'towel', puts: 'nose' }], [{ tool: 'swab', paints: 'dab', cells: 85 }]] }, {}],
    parts: [node('nose', { size: [200, 100] }), ticket('dab', { at: [0, 150], size: [60, 60] }, [])],
    tools: { towel: { is: TowelTool, clip: { name: 'steam' } }, swab: {} },
    shapes: { towel: tool('towel', { at: [500, 0], size: [60, 60], tip: [0, 0] }, [node('anim')]) },
    rules: { used: [0.5, 0.5], cell: 30, brush: 30 },
  });
  const [towel, swab] = ['towel', 'swab'].map((name) => map.showItemNode.need(name)) as [never, never];
  use(towel, [0, 0]);
  use(swab, ...allOver([0, 150], [60, 60]));
  expect(map.currentStep).toBe(1);
});

it('presses out what is open while the rest waits for the needle, and counts at the end', () => {
  const course = [
    { tool: 'needle', touches: '大黑头', does: open },
    { tool: 'extractor', touches: '大黑头', does: squeeze, isRipe: isOpen, atRelease: true, early: () => true, harmless: ['needle'] },
    {},
  ];
  const spots: NodeSpec[] = [blackhead([-60, 0], 1), blackhead([60, 0], 1)];
  const map = openCourse({ course, parts: spots, tools: { needle: {}, extractor: {} }, rules: { used: [0.5, 0.5] } });
  const [needle, extractor] = ['needle', 'extractor'].map((name) => map.showItemNode.need(name)) as [never, never];
  use(needle, [-60, 0]);
  use(extractor, [-60, 0], [60, 0]);
  use(needle, [-60, 0], [60, 0]);
  use(extractor, [0, 300]);
  expect(map.currentStep).toBe(1);
  use(extractor, [60, 0]);
  expect([map.currentStep, map.errorStep]).toEqual([2, 0]);
});

it('sends a blade home that touches what it must spare, unless it is on its own layer', () => {
  const razor: BladeRow = { is: BladeTool, spares: { names: ['skin'], share: 0.5, butOn: 'beard' } };
  const map = openCourse({
    course: [{ tool: 'razor', wipes: 'beard' }],
    parts: [node('skin', { size: [200, 300] }), ticket('beard', { at: [0, -100], size: [200, 100] }, [])],
    tools: { razor },
    rules: { used: [0.5, 0.5] },
  });
  const heard = listen('ERROR_GAME_OVER');
  const tool = map.showItemNode.need('razor');
  use(tool, [60, -100], [-60, -110]);
  expect(heard.length).toBe(0);
  use(tool, [0, 100], [20, 100], [40, 100]);
  expect([heard.length, tool.x]).toEqual([1, 500]);
  map.countdownNum = 0;
  use(tool, [0, 100]);
  expect(heard.length).toBe(1);
});

it('moves the mouth while somebody talks, and says when that is over', () => {
  for (const name of ['mouthTalk', 'mouthOh', 'texture/hello']) frames.add('', new SpriteFrame(name, Texture.WHITE, 1, 1));
  const parts = [face('girl', { id: 'girl' }), speech('bubble', { face: '#girl', at: [100, 0] })];
  const { roleNode } = openCourse({ course: [{}], parts, tools: {} });
  const mouth = roleNode.need('girl/mouth').getComponent(Sprite)!;
  const seen = new Set<string>();
  let isOver = false;
  roleNode
    .need('bubble')
    .ensure(Speech)
    .says('hello', 2, () => (isOver = true));
  for (let times = 0; times < 14; times++) {
    pass(0.12);
    seen.add(mouth.frame!.name);
  }
  expect([roleNode.need('bubble').active, isOver, seen.has('mouthTalk')]).toEqual([true, false, true]);
  pass(0.6);
  expect([isOver, mouth.frame!.name]).toEqual([true, 'mouth']);
});

it('shows a feeling for a moment, and goes back to how somebody feels', () => {
  for (const name of ['mouthSad', 'mouthGlad']) frames.add('', new SpriteFrame(name, Texture.WHITE, 1, 1));
  const { roleNode } = openCourse({ course: [{}], parts: [face('girl', { feels: 'tired' })], tools: {} });
  const girl = roleNode.need('girl');
  const looks = () => [girl.need('mouth').getComponent(Sprite)!.frame!.name, girl.need('eyes/heavyLid').active];
  expect(looks()).toEqual(['mouthSad', true]);
  events.send('SHOW_CAT_EMO', true);
  expect(looks()).toEqual(['mouthGlad', false]);
  pass(1.5);
  expect(looks()).toEqual(['mouthSad', true]);
});
