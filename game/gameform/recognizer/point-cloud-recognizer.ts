import { clock } from '../../../engine';
import { cloudOf, distance, type Cloud, type StrokePoint } from './cloud';

export interface RecognizeResult {
  /** Of the most similar template; "!" when there is none at all. */
  Name: string;
  /** How far the drawing is from it: 0 is equal. */
  Score: number;
  /** Milliseconds that it took. */
  Time: number;
}

interface Template {
  name: string;
  cloud: Cloud;
}

/** Compares drawings with templates as clouds of points, whatever their size and the direction of their strokes. */
export class PointCloudRecognizer {
  private readonly templates: Template[] = [];

  addGesture(name: string, points: readonly StrokePoint[]): void {
    this.templates.push({ name, cloud: cloudOf(points) });
  }

  recognize(points: readonly StrokePoint[]): RecognizeResult {
    const begin = clock.now();
    const cloud = cloudOf(points);
    let best: Template | null = null;
    let least = Infinity;
    for (const template of this.templates) {
      const way = distance(cloud, template.cloud);
      if (way >= least) continue;
      best = template;
      least = way;
    }
    const Time = clock.now() - begin;
    return best ? { Name: best.name, Score: least, Time } : { Name: '!', Score: -1, Time };
  }
}
