/** The middle of the cabinet, and of its three bays from there: x, y up. */
export const cabinet = [0, 54] as const;
export const bay = { width: 270, height: 318, y: 28 };
export const bays = [-284, 0, 284] as const;
/** Upper sides of its floor and its shelves. */
export const boards = [-126, -22, 82] as const;
