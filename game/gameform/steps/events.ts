declare module '../../core/event/payloads' {
  interface EventPayloads {
    /** By the name of its tool: a piece is in its place, or all drops of a bottle are. */
    LEVEL_76_STEP_CHANGE: { putName: string };
    /** The layers of the step that is due are done. */
    LEVEL_76_TICKET_STEP_CHANGE: void;
  }
}

export {};
