import { expect, it } from 'vitest';
import type { Bone, Puppet } from '../../engine/armature/puppet';
import { catParts, catPuppet } from '../cat';
import { catAtHome } from '../cat-at-home';
import { heldThings } from '../held';
import { ui } from '../ui';
import { catBones } from './cat-bones';
import * as puppets from './index';

it('joins the parts of the cat where its drawing was cut', () => {
  for (const { name, on, pivot, middle, pictures } of catPuppet) {
    const bone: Bone = catBones[name as keyof typeof catBones];
    // The drawing's y points down, which makes -0 of 0.
    expect(bone, name).toMatchObject({ pivot: pivot.map((value) => value + 0), middle, shows: pictures[0], ...(on && { on }) });
  }
});

it('shows only pictures that are drawn', () => {
  const cats: Puppet[] = [puppets.cat, puppets.houseCat, puppets.catPeeks, puppets.catWins, puppets.catLoses];
  const swaps = cats.flatMap(({ animations }) => Object.values(animations).flatMap(({ bones }) => Object.values(bones).flatMap((tracks) => tracks?.shows ?? [])));
  const shown = new Set([...cats.flatMap(({ bones }) => Object.values(bones).map(({ shows }) => shows)), ...swaps.map(([, picture]) => picture)]);
  const drawn = { ...catParts, ...catAtHome, ...heldThings, ...ui };
  expect([...shown].filter((picture) => picture && !(picture in drawn))).toEqual([]);
});
