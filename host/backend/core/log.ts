export interface Logger {
  info(text: string): void;
  error(text: string, error?: unknown): void;
}

/** Tells what has happened, never what was in it: answers hold what signs a player in. */
export const Log = {
  getLogger: (owner: string): Logger => ({
    info: (text) => console.info(`[${owner}] ${text}`),
    error: (text, error) => console.warn(`[${owner}] ${text}`, ...(error === undefined ? [] : [String(error)])),
  }),
};
