import type { Component } from './component';

export type ComponentClass<T extends Component = Component> = abstract new (...args: never[]) => T;
/** A class that can be made: every component that a scene or code attaches. */
export type MakeableClass<T extends Component = Component> = new () => T;
