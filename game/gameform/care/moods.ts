interface Look {
  /** The picture of the mouth. */
  mouth: string;
  /** So high are the brows, and so much their outer ends hang, in degrees. */
  lift?: number;
  hang?: number;
  /** The lids sag. */
  heavy?: true;
  flushed?: true;
  /** Where the eyes rest, in parts of the way that they can turn. */
  aside?: readonly [x: number, y: number];
}

/** What a feeling does to a face. */
export const moods = {
  calm: { mouth: 'mouth' },
  glad: { mouth: 'mouthGlad', lift: 5 },
  delighted: { mouth: 'mouthLaugh', lift: 10 },
  startled: { mouth: 'mouthOh', lift: 18 },
  sad: { mouth: 'mouthSad', lift: 4, hang: 13 },
  cross: { mouth: 'mouthSad', lift: -4, hang: -12 },
  worried: { mouth: 'mouthWorried', lift: 8, hang: 12 },
  tired: { mouth: 'mouthSad', hang: 8, heavy: true },
  shy: { mouth: 'mouthGlad', lift: 6, hang: 8, flushed: true, aside: [0.9, -0.7] },
  proud: { mouth: 'mouthGlad', lift: 14, hang: -6, heavy: true },
  singing: { mouth: 'mouthSing', lift: 16, hang: 6 },
} satisfies Record<string, Look>;

export type Mood = keyof typeof moods;

export const lookOf = (mood: Mood): Look => moods[mood];
