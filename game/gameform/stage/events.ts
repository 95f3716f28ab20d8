/** What a tool reports when its step is done. */
export interface StepReport {
  isAdd: boolean;
  /** Of the level map's node. */
  uuid: string;
  /** The step that was done: a late report changes nothing. */
  step?: number;
}

/** Every level of stages has a step event of its own: "Next_Step_49". */
export type StepEvent = `Next_Step_${number}`;

declare module '../../core/event/payloads' {
  interface EventPayloads {
    [step: StepEvent]: StepReport;
    /** All is done: the level is won. */
    Next_Step_End: object;
    /** The number of the tool that works at its stage. */
    ON_SETUPTOOL: { id: number };
    /** A tool or a thing was used out of its turn. */
    GAME_END: object;
    /** A part came off, and a part is back in its place. */
    TEAR_DOWN: object;
    ON_INSTALL: object;
  }
}
