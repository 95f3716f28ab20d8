import {
  advance,
  clock,
  instantiate,
  node,
  prefab,
  scenes,
  screen,
  touches,
  type MakeableClass,
  type Node,
  type NodeSpec,
  type Place,
  type Prefab,
} from '../../../engine';
import type { gameEntry } from '../../core/game-entry';
import { publishLite } from '../../core/lite';
import { SheetManager, type SheetFile } from '../../sheets/sheet-manager';
import config from '../../resources/data/cfg.json';
import type { levelMap } from '../level/level-map';
import { StorageMap, type ItemKind } from './storage-map';

/** For tests: a level of boxes, 100 units wide unless told, and a finger. All places are seen from the middle of the screen. */
export interface LittleLevel {
  things?: readonly NodeSpec[];
  places?: readonly NodeSpec[];
  rubbish?: readonly NodeSpec[];
  /** Of things whose names don't tell it. */
  kinds?: (map: StorageMap) => Record<string, ItemKind | null>;
  /** Whose row of the level sheet it takes. */
  id?: number;
  /** Otherwise one thing is always missing, so that it goes on. */
  canBeWon?: boolean;
}

export const box = (name: string, at: Place, children: readonly NodeSpec[] = [], angle = 0): NodeSpec =>
  node(name, { at, angle, size: [100, 100] }, children);

class LittleMap extends StorageMap {
  kinds: Record<string, ItemKind | null> = {};

  protected override kindOf(thing: Node): ItemKind | null {
    return thing.name in this.kinds ? (this.kinds[thing.name] ?? null) : super.kindOf(thing);
  }
}

/** The game's windows and effects that the level shows, by name. */
export const shown: string[] = [];
const OFFERS = ['addTimeWindow', 'respawnWindow', 'tipsNode'];
const hide = (name: string): void => void shown.splice(0, Infinity, ...shown.filter((other) => other !== name));

/** Puts a level's scene before the player, without the game around it. */
export function openScene<Root extends levelMap>(scene: Prefab, root: MakeableClass<Root>, id = 1): Root {
  // A busy machine's pauses would count as the player's.
  clock.takeOver();
  SheetManager.use(config as unknown as SheetFile);
  scenes.root.destroyChildren();
  touches.setRoot(scenes.root);
  shown.length = 0;
  const gameForm = { node: scenes.root };
  publishLite({
    myGame: { currentLevelId: id, isLevelOver: false, view_scale: 1, isOpenRespawn: true },
    ui: { getUIForm: () => gameForm },
    entity: {
      showEntity: (name: string) => void shown.push(name),
      getAllEntity: (name: string) => shown.filter((other) => other === name).map(() => ({ leave: () => hide(name) })),
      hideAllEntity: hide,
      closePopUps: () => OFFERS.forEach(hide),
      hideEntity: () => {},
    },
    data: { getIsCatMoodMax: () => false, getLevelStar: () => 3 },
    audio: null,
  } as unknown as gameEntry);
  const level = instantiate(scene);
  level.position = { x: screen.width / 2, y: screen.height / 2 };
  scenes.root.addChild(level);
  return level.getComponent(root)!;
}

export function openLevel({ things = [], places = [], rubbish = [], kinds, id = 1, canBeWon = false }: LittleLevel): StorageMap {
  const scene = prefab(
    'level',
    LittleMap,
    { view: '#view', showItemNode: '#show', hideItemNode: '#hide', dropItemNode: '#drop', areaNode: '#area' },
    [
      node('view', { id: 'view' }, [
        node('area', { id: 'area', size: [400, 400] }),
        node('dropItemNode', { id: 'drop' }, rubbish),
        node('showItemNode', { id: 'show' }, things),
        node('hideItemNode', { id: 'hide' }, places),
      ]),
    ],
    { size: [screen.width, screen.height] },
  );
  const map = openScene(scene, LittleMap, id);
  map.kinds = kinds?.(map) ?? {};
  map.willShow({});
  map.onShow();
  if (!canBeWon) map.itemNumTotal += 1;
  pass(1.1);
  return map;
}

export function pass(seconds: number): void {
  for (let frame = 0; frame < seconds * 60; frame++) {
    clock.advance(1000 / 60);
    advance(1 / 60);
  }
}

export const onScreen = ([x, y]: Place) => ({ x: x + screen.width / 2, y: y + screen.height / 2 });

export function press(thing: Node): void {
  touches.press(1, thing.worldPosition);
}

export function moveTo(place: Place): void {
  touches.move(1, onScreen(place));
}

export function letGo(place: Place): void {
  touches.lift(1, onScreen(place));
  pass(0.1);
}

export function drag(thing: Node, place: Place): void {
  press(thing);
  moveTo(place);
  letGo(place);
}
