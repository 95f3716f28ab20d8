import { instantiate, type Node, type Prefab } from '../../../engine';
import { BaseModule } from '../base-module';
import { Lite } from '../lite';
import { BundleMgr } from '../resource/bundle-mgr';
import { levelBundle } from '../resource/bundle-names';
import { EntityLogic, type EntityData } from './entity-logic';
import { PrefabRegistry } from './prefab-registry';

/** Shows prefabs by name under any node, and keeps hidden ones for reuse. */
export class EntityModule extends BaseModule {
  private readonly registry = new PrefabRegistry();
  /** The pool that a node goes back to, also when it is hidden twice. */
  private readonly origins = new WeakMap<Node, Prefab>();
  private readonly levelKeyQuene = new Set<string>();
  /** In show order. Replaced, never changed: the walk of a frame is not disturbed by what it hides. */
  private entityLogics: readonly EntityLogic[] = [];
  private paused = true;

  override start(): void {
    Lite.entity = this;
    this.resume();
  }

  /** Null when the name is unknown or its root has no `EntityLogic`. */
  showEntity<T extends EntityLogic = EntityLogic>(name: string, parent: Node, data?: EntityData): T | null {
    const node = this.makeNode(name);
    const logic = node?.getComponent(EntityLogic);
    if (node && !logic) console.warn('--a--获取logic脚本失败--', node.name);
    if (!node || !logic) {
      console.warn('-----name---预制体展示失败--', name);
      node?.destroy();
      return null;
    }
    logic.poolName = name;
    parent.addChild(node);
    node.active = false;
    logic.willShow(data);
    node.active = true;
    node.zIndex = logic.id ?? 0;
    try {
      logic.onShow(data);
    } catch (error) {
      // Half shown, it would stay for good: nobody could hide it by its name.
      this.hideEntity(logic);
      throw error;
    }
    // It may have hidden itself already.
    if (node.parent) this.entityLogics = [...this.alive(), logic];
    return logic as T;
  }

  hideEntity(logic: EntityLogic | null | undefined, data?: EntityData, destroy = false): void {
    if (!logic) return;
    const { node } = logic;
    this.entityLogics = this.alive().filter((other) => other !== logic);
    if (!node.isValid) return;
    // What it ends itself must not be in its pool by then.
    logic.willHide(data);
    if (destroy) this.hideBelow(node);
    logic.hideAnim(() => {
      if (!node.isValid) return;
      if (!destroy) this.putAway(node);
      node.active = false;
      logic.onHide(data);
      if (destroy) node.destroy();
    });
  }

  hideAllEntity(name: string, destroy = false): void {
    for (const logic of this.getAllEntity(name)) this.hideEntity(logic, null, destroy);
  }

  getAllEntity(name: string): EntityLogic[] {
    return this.alive().filter((logic) => logic.poolName === name);
  }

  /** In the order in which they were shown. */
  getAllBelow(screen: Node): EntityLogic[] {
    return this.alive().filter(({ node }) => node.isBelow(screen));
  }

  closePopUps(screen: Node): void {
    for (const logic of this.getAllBelow(screen)) if (logic.isPopUp) this.hideEntity(logic);
  }

  addPrefab(name: string, prefab: Prefab, overwrite = true): void {
    console.log(' addPrefab ~ name', name);
    const known = this.registry.latest(name);
    if (known && !overwrite) console.error('已经存在同名 prefab', known);
    else this.registry.add(name, prefab);
  }

  /** Forgets a level's prefab with its whole bundle, which is loaded again when it is next needed. */
  clearPrefab(name: string): void {
    const bundle = levelBundle(name.replace('level', ''));
    this.registry.removeBundle(bundle);
    BundleMgr.forget(bundle);
  }

  pause(): void {
    this.paused = true;
  }

  resume(): void {
    this.paused = false;
  }

  override update(dt: number): void {
    if (this.paused) return;
    for (const logic of this.entityLogics) if (logic.life.running) logic.onFwUpdate(dt);
  }

  /** Of a prefab that a bundle registers for one level. */
  levelKey(level: number, name: string): string {
    return `level${level}_${name}`;
  }

  addLevelPrefab(level: number, name: string, prefab: Prefab, overwrite = true): void {
    this.addLevelKey(level, name);
    this.addPrefab(this.levelKey(level, name), prefab, overwrite);
  }

  addLevelKey(level: number, name: string): void {
    this.levelKeyQuene.add(this.levelKey(level, name));
  }

  showLevelEntity(level: number, name: string, parent: Node, data?: EntityData): EntityLogic | null {
    return this.showEntity(this.levelKey(level, name), parent, data);
  }

  getAllLevelEntityByName(level: number, name: string): EntityLogic[] {
    return this.getAllEntity(this.levelKey(level, name));
  }

  getAllLevelEntity(level: number): EntityLogic[] {
    return this.alive().filter((logic) => logic.poolName.includes(this.levelKey(level, '')));
  }

  /** Makes one ahead, in a quiet moment: showing it then takes less of a frame. */
  prepare(name: string): void {
    const node = this.makeNode(name);
    if (node) this.putAway(node);
  }

  private makeNode(name: string): Node | null {
    const prefab = this.registry.find(name, levelBundle(Lite.myGame?.currentLevelId ?? 0));
    if (!prefab) return null;
    const node = this.registry.take(prefab) ?? instantiate(prefab);
    this.origins.set(node, prefab);
    return node;
  }

  private putAway(node: Node): void {
    const prefab = this.origins.get(node);
    if (prefab) this.registry.giveBack(prefab, node);
    else node.detach();
  }

  /** What hangs below a node that ends goes back to its pool first, the innermost before what holds it: it would die with it. */
  private hideBelow(node: Node): void {
    for (const logic of [...this.alive()].reverse()) if (logic.node.isBelow(node)) this.hideEntity(logic);
  }

  /** Levels also destroy nodes themselves, with entities on them. */
  private alive(): readonly EntityLogic[] {
    if (this.entityLogics.some((logic) => !logic.node.isValid)) this.entityLogics = this.entityLogics.filter((logic) => logic.node.isValid);
    return this.entityLogics;
  }
}
