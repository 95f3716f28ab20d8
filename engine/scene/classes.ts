import type { Component } from './component';

export type ComponentClass<T extends Component = Component> = abstract new (...args: never[]) => T;
/** A class that can be made: every component that a scene or code attaches. */
export type MakeableClass<T extends Component = Component> = new () => T;

const names = new Map<unknown, string>();

/** Names come from the exports of a bundle's modules, so that they survive minifying. */
export function registerClasses(exports: Record<string, unknown>): void {
  for (const [name, value] of Object.entries(exports)) {
    if (typeof value === 'function' && 'isComponentClass' in value && !names.has(value)) names.set(value, name);
  }
}

export function nameOfClass(componentClass: unknown): string {
  return names.get(componentClass) ?? (componentClass as { name: string }).name;
}
