import { beforeEach, expect, it } from 'vitest';
import { advance, Node, node, prefab, scenes, type Prefab } from '../../../engine';
import { publishLite } from '../lite';
import type { gameEntry } from '../game-entry';
import { PopUp } from '../windows/pop-up';
import { EntityLogic } from './entity-logic';
import { EntityModule } from './entity-module';

let log: string[] = [];

class Teller extends EntityLogic {
  override onEnable(): void {
    log.push('enable');
  }
  override willShow(data?: object): void {
    super.willShow(data);
    log.push('willShow');
  }
  override onShow(): void {
    log.push('onShow');
  }
  override onFwUpdate(): void {
    log.push('frame');
  }
  override willHide(): void {
    log.push('willHide');
  }
  override onHide(): void {
    log.push('onHide');
  }
}

class Offer extends PopUp {
  protected presses(): [] {
    return [];
  }
}

const from = (bundle: string, name = 'small'): Prefab => ({ ...prefab(name, Teller, {}, []), bundle });

let entities: EntityModule;
let level: Node;
const flow = { currentLevelId: 1 };

beforeEach(() => {
  scenes.root.destroyChildren();
  publishLite({ myGame: flow } as unknown as gameEntry);
  flow.currentLevelId = 1;
  const node = new Node('EntityModule');
  entities = node.addComponent(EntityModule);
  level = new Node('level');
  scenes.root.addChild(node);
  scenes.root.addChild(level);
  advance(0);
  log = [];
});

it('places an entity before it shows, runs it each frame, and reuses the hidden one', () => {
  entities.addPrefab('small', from('gameform'));
  const first = entities.showEntity('small', level, { x: 30 })!;
  expect(log).toEqual(['enable', 'willShow', 'enable', 'onShow']);
  advance(0.01);
  entities.hideEntity(first);
  advance(0.01);
  log = [];
  const second = entities.showEntity('small', level)!;
  expect(second).toBe(first);
  expect(second.node.x).toBe(30);
  expect(log).toEqual(['willShow', 'enable', 'onShow']);
});

it('takes effects out of a level before that ends, and never hands out what died some other way', () => {
  entities.addPrefab('level1', from('l1', 'level1'));
  entities.addPrefab('small', from('gameform'));
  const map = entities.showEntity('level1', level)!;
  const effect = entities.showEntity('small', map.node)!;
  const spark = entities.showEntity('small', effect.node)!;
  entities.hideAllEntity('level1', true);
  expect([map.isValid, effect.isValid, spark.node.parent]).toEqual([false, true, null]);
  expect(entities.showEntity('small', level)).toBe(effect);
  effect.node.destroy();
  expect(entities.getAllEntity('small')).toEqual([]);
  expect(entities.showEntity('small', level)!.isValid).toBe(true);
});

it('lets a level end what was swept off with it, so that the next try gets it anew', () => {
  entities.addPrefab('level1', from('l1', 'level1'));
  entities.addPrefab('small', from('l1'));
  const map = entities.showEntity('level1', level)!;
  const tile = entities.showEntity('small', map.node)!;
  map.willHide = () => entities.hideAllEntity('small', true);
  entities.hideAllEntity('level1', true);
  expect(tile.isValid).toBe(false);
});

it('takes its windows along when a screen leaves, though that sleeps before they have shrunk away', () => {
  entities.addPrefab('window', {
    ...prefab('window', Offer, { btnClose: '#close' }, [node('view', {}, [node('close', { id: 'close' })])]),
    bundle: 'gameform',
  });
  const { node: window } = entities.showEntity('window', level)!;
  entities.closePopUps(level);
  expect(entities.getAllEntity('window')).toEqual([]);
  advance(0.01);
  level.active = false;
  advance(0.2);
  expect(window.parent).toBe(null);
});

it("prefers the running level's own prefab, though the next level's of the same name is in already", () => {
  const [own, next] = [from('l1'), from('l2')];
  entities.addPrefab('small', own);
  entities.addPrefab('small', next);
  const shown = entities.showEntity('small', level)!;
  entities.hideEntity(shown);
  flow.currentLevelId = 2;
  expect(entities.showEntity('small', level)).not.toBe(shown);
  flow.currentLevelId = 1;
  expect(entities.showEntity('small', level)).toBe(shown);
});

it('forgets all prefabs of a level with its bundle', () => {
  entities.addPrefab('level1', from('l1', 'level1'));
  entities.addPrefab('small', from('l1'));
  entities.hideEntity(entities.showEntity('small', level));
  entities.clearPrefab('level1');
  expect([entities.showEntity('level1', level), entities.showEntity('small', level)]).toEqual([null, null]);
});

it('runs an entity once in each frame, though it hid itself while it appeared before', () => {
  entities.addPrefab('small', from('gameform'));
  const shy = entities.showEntity('small', level)!;
  shy.onShow = () => entities.hideEntity(shy);
  entities.hideEntity(shy);
  entities.showEntity('small', level);
  expect(entities.getAllEntity('small')).toEqual([]);
  shy.onShow = () => {};
  entities.showEntity('small', level);
  log = [];
  advance(0.01);
  expect(log).toEqual(['frame']);
});

it('puts away what fails to appear', () => {
  entities.addPrefab('small', from('gameform'));
  const broken = entities.showEntity('small', level)!;
  entities.hideEntity(broken);
  broken.onShow = () => {
    throw new Error('no such row');
  };
  expect(() => entities.showEntity('small', level)).toThrow('no such row');
  expect(broken.node.parent).toBeNull();
});

it('lets an entity hide itself in its frame without skipping the next one', () => {
  entities.addPrefab('small', from('gameform'));
  const [one] = [entities.showEntity('small', level)!, entities.showEntity('small', level)!];
  one.onFwUpdate = () => entities.hideEntity(one);
  log = [];
  advance(0.01);
  expect(log).toContain('frame');
});
