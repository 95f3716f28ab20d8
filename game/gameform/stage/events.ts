declare module '../../core/event/payloads' {
  interface EventPayloads {
    /** A tool or a thing was used out of its turn. */
    GAME_END: object;
    /** A part came off, and a part is back in its place. */
    TEAR_DOWN: object;
    ON_INSTALL: object;
  }
}
