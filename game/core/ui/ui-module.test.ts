import { beforeEach, expect, it, vi } from 'vitest';
import { advance, Node, node, prefab, scenes, type Prefab } from '../../../engine';
import { events } from '../event/events';
import { FrameworkEvent } from '../event/framework-event';
import type { gameEntry } from '../game-entry';
import { Lite, publishLite } from '../lite';
import { UIForm } from './ui-form';
import { UIModule } from './ui-module';

type Answer = (error: unknown, prefab: Prefab | null) => void;

let log: string[] = [];
let loads: { name: string; answer: Answer }[] = [];

class Screen extends UIForm {
  override onLoad(): void {
    log.push(`${this.node.name} loads`);
  }
  override onShow(data?: object | null): void {
    log.push(`${this.node.name} shows ${JSON.stringify(data)}`);
  }
}

const arrive = (name: string, form: Prefab | null = prefab(name, Screen, {}, [])) =>
  loads.filter((load) => load.name === name).forEach(({ answer }) => answer(form ? null : new Error('offline'), form));

beforeEach(() => {
  log = [];
  loads = [];
  scenes.open({ name: 'Main', bundle: '', root: node('Main', {}, [node('Canvas')]) });
  const resource = { loadBundleAsset: (_bundle: string, name: string, _type: string, answer: Answer) => loads.push({ name, answer }) };
  publishLite({ resource, entity: { closePopUps: () => {} } } as unknown as gameEntry);
  const holder = new Node();
  holder.addComponent(UIModule);
  scenes.root.addChild(holder);
  advance(0);
});

const onScreen = () => scenes.canvas!.children.map((form) => form.name);

it('stacks forms in the order of their pushes, whichever loads first', () => {
  Lite.ui.pushUIForm('home', {}, null, 'b');
  Lite.ui.pushUIForm('window', {}, null, 'b');
  expect([Lite.ui.hasUIForm('home'), Lite.ui.getUIForm('home')]).toEqual([true, null]);
  arrive('window');
  arrive('home');
  expect(onScreen()).toEqual(['home', 'window']);
});

it('keeps a hidden form and shows it again with new data; null stays null', () => {
  Lite.ui.pushUIForm('home', { isMain: true }, null, 'b');
  arrive('home');
  Lite.ui.hideUIForm('home');
  expect(onScreen()).toEqual([]);
  Lite.ui.pushUIForm('home', null, null, 'b');
  Lite.ui.hideUIForm('home');
  Lite.ui.pushUIForm('home', undefined, null, 'b');
  expect(log).toEqual(['home loads', 'home shows {"isMain":true}', 'home shows null', 'home shows {}']);
});

it('keeps a form on the screen that is shown again while it still leaves', () => {
  let leave = (): void => {};
  Lite.ui.pushUIForm('curtain', {}, ({ UIForm: form }) => (form!.hideAnim = (done) => (leave = done)), 'b');
  arrive('curtain');
  Lite.ui.hideUIForm('curtain');
  Lite.ui.pushUIForm('curtain', {}, null, 'b');
  leave();
  expect(onScreen()).toEqual(['curtain']);
});

it('lets a form hear nothing any more once it is hidden', () => {
  const hear = vi.fn();
  Lite.ui.pushUIForm('home', {}, ({ UIForm: form }) => events.on(FrameworkEvent.POWER_CHANGE, form!, hear), 'b');
  arrive('home');
  Lite.ui.hideUIForm('home');
  events.send(FrameworkEvent.POWER_CHANGE, 1);
  expect(hear).not.toHaveBeenCalled();
});

it('lets the upper of two curtains go without the lower one', () => {
  const curtains: UIForm[] = [];
  for (let count = 0; count < 2; count++) Lite.ui.pushUIForm('curtain', {}, (model) => curtains.push(model.UIForm!), 'b');
  arrive('curtain');
  Lite.ui.hideInstance(curtains[1]!);
  expect(curtains.map(({ node }) => node.active)).toEqual([true, false]);
});

it('tells that something is on its way only when it takes a while', () => {
  const toast = vi.spyOn(Lite.ui, 'showToast').mockImplementation(() => {});
  Lite.ui.announce('here at once')();
  const arrived = Lite.ui.announce('takes long');
  advance(1);
  arrived();
  expect(toast.mock.calls.map(([text]) => text)).toEqual(['takes long']);
});

it('forgets a form that did not load, so that it can be asked for again', () => {
  Lite.ui.pushUIForm('home', {}, null, 'b');
  arrive('home', null);
  expect(Lite.ui.hasUIForm('home')).toBe(false);
});
