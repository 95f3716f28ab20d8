/** Makes the next sample of something that sounds. `progress` runs from 0 to 1 over the whole part. */
export type Source = (hz: number, progress: number) => number;
