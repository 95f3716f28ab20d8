export {};

declare module '../../core/event/payloads' {
  interface EventPayloads {
    /** A part came off, and a part is back in its place. */
    TEAR_DOWN: object;
    ON_INSTALL: object;
  }
}
