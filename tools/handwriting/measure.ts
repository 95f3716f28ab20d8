import { someone } from './hand';
import { Reader } from './reader';
import { styles } from './styles';

/** What a level heard when one way of writing was tried a number of times. */
export interface Reading {
  digit: string;
  style: string;
  heard: string[];
  /** How often it heard that without a wait. */
  prompt: number;
}

/** Writes each style `times` times, never twice alike. */
export function measure(times: number): Reading[] {
  const reader = new Reader();
  const readings: Reading[] = [];
  for (const [digit, ways] of Object.entries(styles)) {
    for (const [style, path] of Object.entries(ways)) {
      const reading: Reading = { digit, style, heard: [], prompt: 0 };
      for (let time = 0; time < times; time++) {
        reading.heard.push(reader.read(someone()(path)));
        if (reader.wasPrompt) reading.prompt += 1;
      }
      readings.push(reading);
    }
  }
  return readings;
}

/** The readings of one digit as one. */
export function together(readings: readonly Reading[], digit: string): Reading {
  const own = readings.filter((reading) => reading.digit === digit);
  return { digit, style: 'all', heard: own.flatMap(({ heard }) => heard), prompt: own.reduce((sum, { prompt }) => sum + prompt, 0) };
}

export function shareRight({ digit, heard }: Reading): number {
  return heard.filter((one) => one === digit).length / heard.length;
}
