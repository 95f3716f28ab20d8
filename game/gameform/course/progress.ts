import type { Course, Step } from './step';

/** How far a level's course is done. Which steps are due follows from what has been reported. */
export class Progress {
  /** One, or one of each course that runs beside others. */
  due: readonly Step[] = [];
  readonly steps: readonly Step[];
  /** How far a step is that goes by the way of the hand, from 0 to 1. */
  readonly begun = new Map<Step, number>();
  private readonly course: Course;
  private readonly courses = new Map<Step, Course>();
  private readonly times: ReadonlyMap<Step, number>;
  private readonly counts = new Map<Step, number>();
  private readonly ended = new Set<Step>();
  private readonly finished = new Map<Step, Set<object>>();

  /** A course may name one step in several places: here each is one of its own. */
  constructor(course: Course, timesOf: (step: Step) => number = ({ times = 1 }) => times) {
    this.course = this.copy(course);
    this.steps = stepsIn(this.course);
    // Now: things that are put away may be gone later.
    this.times = new Map(this.steps.map((step) => [step, timesOf(step)]));
    this.due = dueIn(this.course, this.ended);
  }

  get done(): number {
    return this.ended.size;
  }

  isDone(step: Step): boolean {
    return this.ended.has(step);
  }

  /** Once more will do. */
  isAlmostDone(step: Step): boolean {
    return (this.counts.get(step) ?? 0) === this.times.get(step)! - 1;
  }

  /** The course that a step belongs to, without those that run inside it. */
  besides(step: Step): Course {
    return this.courses.get(step)!;
  }

  next(step: Step): Step | null {
    const course = this.besides(step);
    const next = course[course.indexOf(step) + 1];
    return next && !('together' in next) ? next : null;
  }

  /** What becomes due when a step ends. */
  after(step: Step): readonly Step[] {
    return dueIn(this.course, new Set([...this.ended, step])).filter((next) => !this.due.includes(next));
  }

  /** One of several things that a step asks for is done: a layer, a spot, a place. */
  finish(step: Step, part: object): void {
    this.finished.set(step, (this.finished.get(step) ?? new Set()).add(part));
  }

  isFinished(step: Step, part: object): boolean {
    return this.finished.get(step)?.has(part) ?? false;
  }

  /**
   * Something was done for a step, or taken back. What comes before its turn is kept until then. The answer are the steps
   * that ended with it, in their order.
   */
  count(step: Step, change = 1): readonly Step[] {
    this.counts.set(step, (this.counts.get(step) ?? 0) + change);
    const ended: Step[] = [];
    for (let ready = this.ready(); ready; ready = this.ready()) {
      this.ended.add(ready);
      ended.push(ready);
      this.due = dueIn(this.course, this.ended);
    }
    return ended;
  }

  private ready(): Step | undefined {
    return this.due.find((step) => (this.counts.get(step) ?? 0) >= this.times.get(step)!);
  }

  private copy(course: Course): Course {
    const own: Course = course.map((part) =>
      'together' in part ? { together: part.together.map((inner) => this.copy(inner)) } : { ...part },
    );
    for (const part of own) if (!('together' in part)) this.courses.set(part, own);
    return own;
  }
}

function dueIn(course: Course, ended: ReadonlySet<Step>): Step[] {
  for (const part of course) {
    if (!('together' in part)) {
      if (!ended.has(part)) return [part];
      continue;
    }
    const due = part.together.flatMap((inner) => dueIn(inner, ended));
    if (due.length > 0) return due;
  }
  return [];
}

const stepsIn = (course: Course): Step[] => course.flatMap((part) => ('together' in part ? part.together.flatMap(stepsIn) : part));
