import type { Edges } from '../screen';

/**
 * What the device covers at each edge of the page, in design units of `unit` CSS pixels. Only CSS knows it, and only
 * on a page whose viewport has `viewport-fit=cover`.
 */
export function coveredEdges(unit: number): Edges {
  const probe = document.createElement('div');
  const inset = (edge: keyof Edges): string => `env(safe-area-inset-${edge})`;
  probe.style.cssText = `position:fixed;visibility:hidden;padding:${inset('top')} ${inset('right')} ${inset('bottom')} ${inset('left')}`;
  document.body.append(probe);
  const style = getComputedStyle(probe);
  const units = (padding: string): number => (parseFloat(padding) || 0) / unit;
  const edges = { left: units(style.paddingLeft), right: units(style.paddingRight), top: units(style.paddingTop), bottom: units(style.paddingBottom) };
  probe.remove();
  return edges;
}
