const write = (...values: unknown[]): void => console.log(...values);

export const Logger = { log: write, trace: write };
