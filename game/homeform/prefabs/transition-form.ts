import { label, node, part, picture, prefab, Stretch, the, Label, type NodeSpec } from '../../../engine';
import { transitionForm } from '../../core/ui/transition-form';
import { StopPropagation } from '../../core/widgets/stop-propagation';

/** A breadth of cloth is a little wider than its place, so that no gap shows beside the next. */
const BREADTH = 340;
const OVERLAP = 2;
/** The hems reach over the upper and lower edge of the screen. */
const HEM = 40;
const HEIGHT = 750 + 2 * HEM;

const cloth = (index: number, count: number, anchorY: number, y: number): NodeSpec =>
  picture('curtain-cloth', {
    size: [BREADTH + OVERLAP, HEIGHT],
    insets: [0, 60, 0, 60],
    anchor: [0.5, anchorY],
    at: [(index - (count - 1) / 2) * BREADTH, y],
  });
const cloths = (count: number, anchorY: number, y: number): NodeSpec[] =>
  Array.from({ length: count }, (_, index) => cloth(index, count, anchorY, y));

const WIDTH = BREADTH * 6;

/** Wider than the longest phone. */
const panel = node('animNode1', { id: 'panel', hidden: true }, [...cloths(6, 0, -HEM), picture('curtain-paw', { at: [0, 375] })]);

/** Three parts that unroll from the top, one after the other; the form fits them to the screen. */
const BARS = 3;
const bars = Array.from({ length: BARS }, (_, index) => node(`bar${index}`, { at: [(index - 1) * BREADTH * 2, 375] }, cloths(2, 1, HEM)));

const sign = node('sign', { id: 'sign', hidden: true }, [
  picture('curtain-paw', { at: [0, 46] }),
  label('levelName', { id: 'levelName', text: '', fontSize: 68, color: 0xfffaf0, outline: 14, outlineColor: 0xc2463f, at: [0, -104] }),
]);

export const transitionPrefab = prefab(
  'transitionForm',
  transitionForm,
  { animNode1: '#panel', animNode2: '#bars', sign: '#sign', labName: the(Label, '#levelName') },
  [panel, node('animNode2', { id: 'bars', size: [WIDTH, 750], hidden: true }, bars), sign],
  { with: [part(Stretch), part(StopPropagation)] },
);
