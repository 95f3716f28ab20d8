/** The cabinet: where it hangs, and in it the upper sides of all boards, seen from the middle of the screen. */
export const cabinet = { left: -170, right: 600, top: 270, bottom: -205, frame: 24 } as const;
/** Between the bottles that lie and the shelves. */
export const post = { from: 62, to: 78 } as const;
export const boards = { shelves: [100, -32], rack: 16 } as const;
export const BOARD = 14;
/** From one lying bottle to the next. */
export const PITCH = 54;
