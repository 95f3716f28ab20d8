import { CatMoodCfg } from '../sheets/cat-cfg';

/** How the cat feels. Where two rows hold a mood, the later one counts. */
export const moodRow = (mood: number): CatMoodCfg =>
  CatMoodCfg.getAll()
    .filter(({ mood: [lowest, highest] }) => lowest <= mood && mood <= highest)
    .at(-1)!;

const HAPPY = 3001;
/** Nothing is missing any more. */
export const isHappy = (mood: number): boolean => moodRow(mood).ID === HAPPY;
