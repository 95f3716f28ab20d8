import { node, part, type NodeSpec, type Place } from '../../../engine';
import { NumberRecognizer } from './number-recognizer';
import { NumberRecognizerBoard } from './number-recognizer-board';
import template from './number_template.json';
import { TouchGraphics } from './touch-graphics';

/**
 * Above the scores of nearly all digits that are read right. A single stroke of a 5 scores higher, and so still waits
 * for the rest.
 */
const CERTAIN = 5;

interface BoardOptions {
  id?: string;
  at?: Place;
  size: readonly [width: number, height: number];
  lineWidth?: number;
  strokeColor?: number;
}

/** The board as a level's scene has it. */
export function numberBoard(name: string, { size, lineWidth = 14, strokeColor = 0x3b3b4f, ...place }: BoardOptions): NodeSpec {
  const pad = node('_recognizer', {
    size,
    with: [part(TouchGraphics, { lineWidth, strokeColor }), part(NumberRecognizer, { gestureJsonAsset: template, threshold: CERTAIN })],
  });
  return node(name, { ...place, size, with: [part(NumberRecognizerBoard)] }, [pad]);
}
