/** Every level of stages has a step event of its own: "Next_Step_49". */
export type StageEvent = `Next_Step_${number}`;

declare module '../../core/event/payloads' {
  interface EventPayloads {
    [step: StageEvent]: ItemCount;
    /** A tool or a thing was used out of its turn. */
    GAME_END: object;
    /** A part came off, and a part is back in its place. */
    TEAR_DOWN: object;
    ON_INSTALL: object;
  }
}
