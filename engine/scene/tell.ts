import type { Node } from './node';

/** Calls a hook on those components of a node that have it, such as `onCollisionEnter`. */
export function tell(node: Node, hook: string, ...news: unknown[]): void {
  for (const component of node.components) {
    if (!component.isValid || !component.enabled) continue;
    try {
      (component as unknown as Record<string, ((...news: unknown[]) => void) | undefined>)[hook]?.(...news);
    } catch (error) {
      console.error(`${hook} on "${node.name}" failed`, error);
    }
  }
}
