import { frames } from '../assets/frames';
import { Label } from '../draw/label';
import { Sprite } from '../draw/sprite';
import type { Component } from './component';
import type {
  ComponentRef,
  HandlerRef,
  LabelOptions,
  NodeOptions,
  NodeSpec,
  PartSpec,
  PictureOptions,
  PictureRef,
  Prefab,
} from './describe';
import { Node } from './node';

/** Makes a fresh copy of a prefab, not yet in any tree, with all references resolved. */
export function instantiate(prefab: Prefab): Node {
  return new Maker(prefab).make();
}

/** What no scene lays out, because only code knows when it is there: a light, a drop, a stone. */
export const make = (root: NodeSpec, bundle = ''): Node => instantiate({ name: root.name, root, bundle });

class Maker {
  private readonly ids = new Map<string, Node>();
  private readonly parts: { component: Component; props: Record<string, unknown> }[] = [];

  constructor(private readonly prefab: Prefab) {}

  make(): Node {
    const root = this.build(this.prefab.root);
    this.ids.set('root', root);
    // References may point anywhere in the tree, so properties wait until it stands.
    for (const { component, props } of this.parts) {
      const fields = component as unknown as Record<string, unknown>;
      // A text stays a text, also a colour that looks like a reference: "#fff".
      for (const [key, value] of Object.entries(props)) fields[key] = typeof fields[key] === 'string' ? value : this.resolve(value);
    }
    return root;
  }

  private build(spec: NodeSpec): Node {
    const node = new Node(spec.name);
    const { options, draws } = spec;
    if (!this.ids.has(spec.name)) this.ids.set(spec.name, node);
    if (options.id) this.ids.set(options.id, node);
    if (options.size) node.setSize(...options.size);
    if (options.anchor) node.setAnchor(...options.anchor);
    if (draws?.kind === 'picture') this.addSprite(node, spec.name, draws.options);
    if (draws?.kind === 'label') addLabel(node, draws.options);
    // A label's colour is that of its letters, not a tint.
    applyOptions(node, draws?.kind === 'label' ? { ...options, color: undefined } : options);
    for (const part of options.with ?? []) this.addPart(node, part);
    for (const child of spec.children) node.addChild(this.build(child));
    return node;
  }

  private addSprite(node: Node, name: string, { shows = name, insets, tiled, fill, size }: PictureOptions): void {
    const sprite = node.addComponent(Sprite);
    if (size) sprite.sizeMode = 'custom';
    if (insets) {
      sprite.insets = insets;
      sprite.type = 'sliced';
    } else if (tiled) sprite.type = 'tiled';
    else if (fill) {
      sprite.type = 'filled';
      sprite.fillShape = fill;
    }
    sprite.frame = frames.get(shows, this.prefab.bundle);
  }

  private addPart(node: Node, { of, props }: PartSpec): void {
    const component = node.addComponent(of);
    // Figures and particles know their pictures by name only.
    if ('bundle' in component) component.bundle = this.prefab.bundle;
    this.parts.push({ component, props });
  }

  private resolve(value: unknown): unknown {
    if (typeof value === 'string' && value.startsWith('#')) return this.node(value);
    if (Array.isArray(value)) return value.map((item) => this.resolve(item));
    if (typeof value !== 'object' || value === null) return value;
    if ('picture' in value) return frames.get((value as PictureRef).picture, this.prefab.bundle);
    if ('calls' in value) return this.handler(value as HandlerRef);
    if ('of' in value && 'on' in value) return this.component(value as ComponentRef<Component>);
    return value;
  }

  private node(ref: string): Node {
    const node = this.ids.get(ref.slice(1));
    if (!node) throw new Error(`"${this.prefab.name}": there is no ${ref}`);
    return node;
  }

  private component({ of, on }: ComponentRef<Component>): Component {
    const component = this.ids.get(on.slice(1))?.getComponent(of);
    if (!component) throw new Error(`"${this.prefab.name}": no ${of.name} on ${on}`);
    return component;
  }

  private handler(ref: HandlerRef): (...args: unknown[]) => unknown {
    const component = this.component(ref) as unknown as Record<string, (...args: unknown[]) => unknown>;
    return (...args) => component[ref.calls]!(...args);
  }
}

function addLabel(node: Node, options: LabelOptions): void {
  const label = node.addComponent(Label);
  const style = label.style as unknown as Record<string, unknown>;
  for (const key of Object.keys(style)) style[key] = options[key as keyof LabelOptions] ?? style[key];
  label.overflow = options.overflow ?? (options.size ? 'shrink' : 'grow');
  if (options.font) label.font = options.font;
  label.text = options.text ?? '';
}

function applyOptions(node: Node, options: NodeOptions): void {
  const { at, scale, angle, opacity, color, z, hidden, values } = options;
  if (at) node.position = { x: at[0], y: at[1] };
  if (typeof scale === 'number') node.scale = scale;
  else if (scale) [node.scaleX, node.scaleY] = scale;
  if (angle) node.angle = angle;
  if (opacity !== undefined) node.opacity = opacity;
  if (color !== undefined) node.color = color;
  if (z) node.zIndex = z;
  if (hidden) node.active = false;
  if (values) Object.assign(node, values);
}
