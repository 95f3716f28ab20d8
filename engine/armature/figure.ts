import { node, part, type NodeOptions, type NodeSpec } from '../scene/describe';
import { Armature } from './armature';
import type { Puppet } from './puppet';

/** A node of a scene that shows a puppet, and what that does from the start. */
export function figure<Name extends string>(
  name: string,
  puppet: Puppet<string, Name>,
  { plays, ...options }: NodeOptions & { plays?: NoInfer<Name> } = {},
  children: readonly NodeSpec[] = [],
): NodeSpec {
  return node(name, { ...options, with: [part(Armature, { puppet, plays }), ...(options.with ?? [])] }, children);
}
