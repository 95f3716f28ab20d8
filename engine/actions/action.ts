import type { Node } from '../scene/node';

/** Something a node does over time. Starting it makes a run of its own, so one action can serve many nodes. */
export type Action = (node: Node) => Run;

/** Moves on by `dt` seconds. Gives the time left over once it is done, and null while it goes on. */
export type Run = (dt: number) => number | null;
