import { instantiate, later, scenes, type Node, type Prefab } from '../../../engine';
import { BaseModule } from '../base-module';
import { Common } from '../common/common';
import { Lite } from '../lite';
import { ToastForm } from './toast-form';
import { UIForm, type FormData } from './ui-form';

export interface UIFormModel {
  name: string;
  /** Both are empty until the form's prefab has loaded. */
  node: Node | null;
  UIForm: UIForm | null;
  zIndex: number;
}

/** What comes sooner needs no word: it would be gone before it is read. */
const PATIENCE = 0.3;

type PushDone = (model: UIFormModel, data: FormData) => void;

/** Opens forms by name, keeps the open ones on a stack and the hidden ones for reuse, and shows toasts. */
export class UIModule extends BaseModule {
  private readonly UIRoot = 'prefab/ui/';
  private readonly prefabs = new Map<string, Prefab>();
  private UIFormStack: UIFormModel[] = [];
  private cachedUIForms: UIFormModel[] = [];
  private layerIndex = 0;
  private mToastForm: ToastForm | null = null;

  override start(): void {
    Lite.ui = this;
  }

  pushUIForm(name: string, data: FormData = {}, cb?: PushDone | null, bundle?: string | null): void {
    const cached = this.cachedUIForms.find((model) => model.name === name && model.node?.isValid);
    const model = cached ?? { name, node: null, UIForm: null, zIndex: 0 };
    this.cachedUIForms = this.cachedUIForms.filter((other) => other !== model);
    model.zIndex = this.layerIndex++;
    this.UIFormStack.push(model);
    if (cached) {
      this.show(model, data);
      cb?.(model, data);
      return;
    }
    this.loadPrefab(name, bundle, (prefab) => {
      // The layer was decided at the push, so forms stack in that order whatever order their loads finish in.
      if (!prefab) this.UIFormStack = this.UIFormStack.filter((other) => other !== model);
      else if (prefab.root.name === name && this.UIFormStack.includes(model)) {
        model.node = instantiate(prefab);
        model.UIForm = model.node.getComponent(UIForm);
        if (model.UIForm) model.UIForm.formName = name;
        this.show(model, data);
        cb?.(model, data);
      }
    });
  }

  /** Makes a form before it is asked for: its first opening need not stand still for it. */
  prepare(name: string, bundle: string): void {
    const isThere = (): boolean => [...this.UIFormStack, ...this.cachedUIForms].some((model) => model.name === name);
    if (isThere()) return;
    this.loadPrefab(name, bundle, (prefab) => {
      if (!prefab || isThere()) return;
      const node = instantiate(prefab);
      node.active = false;
      const form = node.getComponent(UIForm);
      if (form) form.formName = name;
      this.cachedUIForms.push({ name, node, UIForm: form, zIndex: 0 });
    });
  }

  hideUIForm(name: string, data?: FormData, cb?: (() => void) | null): void {
    this.walk(name, (model) => this.hideModel(model, data, cb));
  }

  /** Of forms that may be open twice under one name, each goes by itself. */
  hideInstance(form: UIForm): void {
    const model = this.UIFormStack.find((open) => open.UIForm === form);
    if (model) this.hideModel(model, null);
  }

  destroyUIForm(name: string, data?: FormData): void {
    this.walk(name, (model) => this.destroyModel(model, data));
  }

  pop(destroy = false, cb?: () => void): void {
    const model = this.UIFormStack.at(-1);
    if (!model) return;
    if (destroy) this.destroyModel(model, null);
    else this.hideModel(model, null, cb);
  }

  hideAllUIForm(): void {
    for (const model of [...this.UIFormStack].reverse()) this.hideModel(model, null);
  }

  getFormModel(name: string): UIFormModel | undefined {
    return this.UIFormStack.find((model) => model.name === name);
  }

  getUIForm<T extends UIForm = UIForm>(name: string): T | null {
    return (this.getFormModel(name)?.UIForm ?? null) as T | null;
  }

  hasUIForm(name: string): boolean {
    return this.getFormModel(name) !== undefined;
  }

  addPrefab(name: string, prefab: Prefab, overwrite = true): void {
    const known = this.prefabs.get(name);
    if (known && !overwrite) {
      console.error('已经存在同名 prefab', known);
      return;
    }
    if (known) console.warn('替换同名预制体form old：', known, 'new ：', prefab);
    this.prefabs.set(name, prefab);
  }

  /** In the middle of the screen, or so far above it. */
  showToast(text: string, seconds = 1, y = 0): void {
    if (this.mToastForm?.isValid) {
      this.mToastForm.show(text, seconds, y);
      return;
    }
    this.loadPrefab('toastForm', null, (prefab) => {
      const canvas = scenes.canvas;
      if (!prefab || !canvas) return;
      if (!this.mToastForm?.isValid) {
        const node = instantiate(prefab);
        canvas.addChild(node, 1000);
        this.mToastForm = node.getComponent(ToastForm);
      }
      this.mToastForm?.show(text, seconds, y);
    });
  }

  /** Tells that something is on its way, should it take a while. The result takes that back: it has come. */
  announce(text: string, y = 0): () => void {
    let isTold = false;
    const stopWaiting = later(PATIENCE, () => {
      isTold = true;
      this.showToast(text, 1, y);
    });
    return () => {
      stopWaiting();
      if (isTold && this.mToastForm?.isValid) this.mToastForm.hide();
    };
  }

  private loadPrefab(name: string, bundle: string | null | undefined, done: (prefab: Prefab | null) => void): void {
    const known = this.prefabs.get(name);
    if (known) {
      done(known);
      return;
    }
    const answer = (error: unknown, prefab: Prefab | null) => {
      if (error) console.warn(`form "${name}" did not load`, error);
      done(prefab);
    };
    if (Common.isEmpty(bundle)) Lite.resource.loadAsset(this.UIRoot + name, 'prefab', answer);
    else Lite.resource.loadBundleAsset(bundle!, name, 'prefab', answer);
  }

  private show(model: UIFormModel, data: FormData): void {
    const { node, UIForm: form } = model;
    if (!node) return;
    scenes.canvas?.addChild(node);
    form?.willShow(data);
    node.active = true;
    const { zIndex } = (data ?? {}) as { zIndex?: unknown };
    node.zIndex = typeof zIndex === 'number' ? zIndex : model.zIndex;
    form?.onShow(data);
    if (form?.isPopEffect) Common.popOpenAnim(node);
  }

  private hideModel(model: UIFormModel, data: FormData, cb?: (() => void) | null): void {
    const { node, UIForm: form } = model;
    form?.willHide(data);
    form?.onHide(data);
    if (node) Lite.entity.closePopUps(node);
    this.UIFormStack = this.UIFormStack.filter((other) => other !== model);
    this.cachedUIForms.push(model);
    const gone = () => {
      // Pushed again while its exit ran: it stays.
      if (node && !this.UIFormStack.includes(model)) {
        node.active = false;
        node.detach();
      }
      cb?.();
    };
    if (form?.isPopEffect && node) void Common.popCloseAnim(node).then(gone);
    else if (form) form.hideAnim(gone);
    else gone();
  }

  private destroyModel(model: UIFormModel, data: FormData): void {
    const { node, UIForm: form } = model;
    form?.willHide(data);
    node?.detach();
    form?.onHide(data);
    if (node) node.active = false;
    this.UIFormStack = this.UIFormStack.filter((other) => other !== model);
    node?.destroy();
  }

  /** From the bottom. A hit leaves the stack, so a second form of that name right above it is passed over. */
  private walk(name: string, act: (model: UIFormModel) => void): void {
    for (let index = 0; index < this.UIFormStack.length; index++) {
      const model = this.UIFormStack[index]!;
      if (model.name === name) act(model);
    }
  }
}
