import { beforeEach, expect, it } from 'vitest';
import type { gameEntry } from '../game-entry';
import { publishLite } from '../lite';
import { BundleMgr } from './bundle-mgr';

type Done = (error?: unknown) => void;

let asked: { what: string; done: Done }[] = [];

beforeEach(() => {
  asked = [];
  const ask = (kind: string) => (bundle: string, _progress: unknown, done: Done) => asked.push({ what: `${kind} ${bundle}`, done });
  const resource = {
    loadSubEntity: ask('prefabs'),
    loadBundleSound: ask('sounds'),
    loadAssetBundle: (bundle: string, done: Done) => asked.push({ what: `scripts ${bundle}`, done }),
  };
  publishLite({ resource } as unknown as gameEntry);
});

/** Answers the oldest request. */
const answer = (error?: unknown): string => {
  const { what, done } = asked.shift()!;
  done(error);
  return what;
};

it('loads a bundle once and tells everyone who waits, in order', () => {
  const told: string[] = [];
  BundleMgr.loadBundleOnce('one', null, () => told.push('first'));
  BundleMgr.loadBundleOnce('one', null, () => told.push('second'));
  expect([answer(), told.length, BundleMgr.isLoaded('one')]).toEqual(['prefabs one', 0, false]);
  expect(answer()).toBe('sounds one');
  BundleMgr.loadBundleOnce('one', null, () => told.push('third'));
  expect(told).toEqual(['first', 'second', 'third']);
  expect(asked).toEqual([]);
});

it('is not fooled by a failed load: the callers go on, the next request loads again', () => {
  let told = 0;
  BundleMgr.loadBundleOnce('two', null, () => (told += 1));
  answer(new Error('offline'));
  expect([told, BundleMgr.isLoaded('two')]).toEqual([1, false]);
  BundleMgr.loadBundleOnce('two');
  expect(asked).toHaveLength(1);
});

it('answers who waits for a bundle that is forgotten on its way, and does not take it for the one asked for next', () => {
  let told = 0;
  BundleMgr.loadBundleOnce('l3', null, () => (told += 1));
  BundleMgr.forget('l3');
  BundleMgr.loadBundleOnce('l3');
  const [old] = asked.splice(0, 1);
  old!.done(new Error('offline'));
  BundleMgr.loadBundleOnce('l3');
  expect([told, asked.length, BundleMgr.isLoaded('l3')]).toEqual([1, 1, false]);
});

it("asks for a level's pictures only once its scripts are in", () => {
  BundleMgr.loadRemoteLevelBundle(45);
  expect(answer(new Error('offline'))).toBe('scripts s45');
  expect(asked).toEqual([]);
  BundleMgr.loadRemoteLevelBundle(45);
  answer();
  expect(asked.map(({ what }) => what)).toEqual(['prefabs l45']);
});
