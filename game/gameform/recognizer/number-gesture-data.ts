import type { StrokePoint } from './cloud';

export const NumberGestureData: { name: string; strokes: StrokePoint[] }[] = [];
