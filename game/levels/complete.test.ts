import { expect, it } from 'vitest';
import { isWanted } from '../../tests/wanted-levels';
import { allLanguages } from '../core/language/languages';
import { levels } from '../sheets/levels';

const files = Object.keys(import.meta.glob(['./*/{index,play}.ts', './*/photos/**', '../homeform/photos/**']));

/** `npm run photos -- 60` makes the pictures of a level; a hint that was paid for must not be empty. */
const picturesOf = ({ id, hints = 1 }: (typeof levels)[number]): string[] => [
  `../homeform/photos/texture/levelSelect/imgIcon${id}.webp`,
  ...allLanguages
    .flatMap((language) =>
      Array.from({ length: hints }, (_, page) => `texture_${language}/bigImg/level${id}Tips${hints > 1 ? page + 1 : ''}.webp`),
    )
    .map((picture) => `${folderOf(id)}/photos/${picture}`),
];
const folderOf = (id: number): string => `./${String(id).padStart(3, '0')}`;

const built = levels.filter(({ id }) => files.includes(`${folderOf(id)}/index.ts`) && isWanted(id));

it.each(built)('level $id is complete: plays, a card, every hint page', (level) => {
  const needed = [`${folderOf(level.id)}/play.ts`, ...picturesOf(level)];
  expect(
    needed.filter((file) => !files.includes(file)),
    `npm run photos -- ${level.id} makes pictures`,
  ).toEqual([]);
});
