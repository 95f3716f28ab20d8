/** Something that sounds, sample by sample. The pitch holds still for a few samples at a time; `progress` runs from 0 to 1. */
export type Source = (hz: number, progress: number) => number;
