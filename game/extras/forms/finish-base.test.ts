import { beforeEach, expect, it, vi } from 'vitest';
import { advance, Node, node, prefab, scenes } from '../../../engine';
import type { gameEntry } from '../../core/game-entry';
import { Lite, publishLite } from '../../core/lite';
import { BundleMgr } from '../../core/resource/bundle-mgr';
import { UIForm } from '../../core/ui/ui-form';
import { UIModule } from '../../core/ui/ui-module';
import { finishBase } from './finish-base';

let hasLeft: boolean;

beforeEach(() => {
  hasLeft = false;
  scenes.open({ name: 'Main', bundle: '', root: node('Main', {}, [node('Canvas')]) });
  publishLite({ entity: { closePopUps() {}, showEntity: () => null }, data: { addCoin() {} } } as unknown as gameEntry);
  const holder = new Node();
  holder.addComponent(UIModule);
  scenes.root.addChild(holder);
  advance(0);
  Lite.ui.addPrefab(
    'finishForm',
    prefab('finishForm', finishBase, { btnVideo: '#video', btnOpen: '#open' }, [
      node('video', { id: 'video' }),
      node('open', { id: 'open' }),
    ]),
  );
  for (const name of ['homeForm', 'gameForm', 'nativeForm']) Lite.ui.addPrefab(name, prefab(name, UIForm, {}, []));
  for (const name of ['homeForm', 'gameForm']) Lite.ui.pushUIForm(name);
  vi.spyOn(BundleMgr, 'loadNativeBundle').mockImplementation((done) => done?.(true));
});

const finish = (isThere: boolean): void => {
  vi.spyOn(BundleMgr, 'isLoaded').mockReturnValue(isThere);
  Lite.ui.pushUIForm('finishForm', { callback: () => (hasLeft = true) });
};

it('lies below the form of the host, which leads on', () => {
  finish(true);
  expect(scenes.canvas!.children.map(({ name }) => name)).toEqual(['homeForm', 'gameForm', 'finishForm', 'nativeForm']);
  Lite.ui.getUIForm<UIForm<{ callback(): void }>>('nativeForm')!.FormData!.callback();
  expect([hasLeft, Lite.ui.hasUIForm('finishForm')]).toEqual([true, false]);
});

it('leads on by itself when that form does not load', () => {
  finish(false);
  expect([hasLeft, Lite.ui.hasUIForm('finishForm')]).toEqual([true, false]);
});
