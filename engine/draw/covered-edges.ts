import type { Edges } from '../screen';

/**
 * What the device covers at each edge of the page, in design units of `unit` CSS pixels. Only CSS knows it, and only
 * on a page whose viewport has `viewport-fit=cover`. A page may show the canvas turned to the right.
 */
export function coveredEdges(unit: number, isTurned: boolean): Edges {
  const probe = document.createElement('div');
  const inset = (edge: keyof Edges): string => `env(safe-area-inset-${edge})`;
  probe.style.cssText = `position:fixed;visibility:hidden;padding:${inset('top')} ${inset('right')} ${inset('bottom')} ${inset('left')}`;
  document.body.append(probe);
  const style = getComputedStyle(probe);
  const units = (padding: string): number => (parseFloat(padding) || 0) / unit;
  const [top, right, bottom, left] = [style.paddingTop, style.paddingRight, style.paddingBottom, style.paddingLeft].map(units) as [
    number,
    number,
    number,
    number,
  ];
  probe.remove();
  return isTurned ? { left: top, top: right, right: bottom, bottom: left } : { top, right, bottom, left };
}
