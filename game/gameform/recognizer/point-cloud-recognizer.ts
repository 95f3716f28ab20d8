import { clock } from '../../../engine';
import { cloudOf, distance, type Cloud, type StrokePoint } from './cloud';

export interface RecognizeResult {
  /** Of the most similar template; "!" when there is none at all. */
  Name: string;
  /** How far the drawing is from it: 0 is equal. */
  Score: number;
  /** Milliseconds that it took. */
  Time: number;
  /** Of the template. More than were drawn: the rest is still to come. */
  Strokes: number;
}

interface Template {
  name: string;
  strokes: number;
  cloud: Cloud;
}

/** Compares drawings with templates as clouds of points, whatever their size and the direction of their strokes. */
export class PointCloudRecognizer {
  private readonly templates: Template[] = [];

  /** `strokes`: of the whole character, when `points` hold only a part of it. */
  addGesture(name: string, points: readonly StrokePoint[], strokes = 1 + (points.at(-1)?.ID ?? 0)): void {
    this.templates.push({ name, strokes, cloud: cloudOf(points) });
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
    return best ? { Name: best.name, Score: least, Time, Strokes: best.strokes } : { Name: '!', Score: -1, Time, Strokes: 1 };
  }
}
