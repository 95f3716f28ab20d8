import { beforeEach, expect, it, vi } from 'vitest';
import { LocalStore, type TextStorage } from './local-store';
import { SettingsStore } from './settings-store';

function memoryStorage(texts: Record<string, string> = {}): TextStorage {
  return {
    getItem: (key) => texts[key] ?? null,
    setItem: (key, text) => void (texts[key] = text),
    removeItem: (key) => void delete texts[key],
  };
}

beforeEach(() => void vi.spyOn(console, 'warn').mockImplementation(() => {}));

it('gives every value back after a restart', () => {
  const storage = memoryStorage();
  const before = new SettingsStore(new LocalStore(storage));
  before.write('power', 3);
  before.write('volume', 0.25);
  before.write('mute', false);
  before.write('day', '2024/03/07');
  before.write('tools', { 10001: 2 });
  before.add('power', 2);

  const after = new SettingsStore(new LocalStore(storage));
  expect(after.integer('power')).toBe(5);
  expect(after.number('volume', 1)).toBe(0.25);
  expect(after.flag('mute', true)).toBe(false);
  expect(after.text('day')).toBe('2024/03/07');
  expect(after.record<number>('tools', 'number')).toEqual({ 10001: 2 });
});

it('takes what it cannot read for never written, entry by entry', () => {
  const settings = new SettingsStore(
    new LocalStore(
      memoryStorage({
        'settings.power': '{"a',
        'settings.mute': '7',
        'settings.levels': '{"1":{"star":3},"2":null,"3":"x"}',
        'settings.themes': '{"1":',
        'settings.tools': 'null',
      }),
    ),
  );
  expect(settings.integer('power', 8)).toBe(8);
  expect(settings.flag('mute', true)).toBe(true);
  expect(settings.record('levels', 'object')).toEqual({ 1: { star: 3 } });
  expect(settings.record('themes', 'object')).toEqual({});
  expect(settings.record('tools', 'number')).toEqual({});
});

it('goes on in memory when the storage is full or blocked', () => {
  const refuse = () => {
    throw new Error('refused');
  };
  const settings = new SettingsStore(new LocalStore({ getItem: refuse, setItem: refuse, removeItem: refuse }));
  expect(settings.integer('power', 8)).toBe(8);
  settings.write('power', 7);
  expect(settings.integer('power', 8)).toBe(7);
});

it('adds to what another tab has written meanwhile', () => {
  const storage = memoryStorage();
  const [one, other] = [new LocalStore(storage), new LocalStore(storage)];
  const [mine, theirs] = [new SettingsStore(one), new SettingsStore(other)];
  const win = (store: SettingsStore, level: number) => store.write('stars', { ...store.record<number>('stars', 'number'), [level]: 3 });
  win(mine, 1);
  win(theirs, 2);
  one.forget('settings.stars');
  win(mine, 3);
  expect(new SettingsStore(new LocalStore(storage)).record('stars', 'number')).toEqual({ 1: 3, 2: 3, 3: 3 });
});

it('goes on with what it holds when the browser’s data are cleared, and keeps it again with the next write', () => {
  const texts: Record<string, string> = {};
  const open = new LocalStore(memoryStorage(texts));
  const settings = new SettingsStore(open);
  settings.write('stars', { 1: 3 });
  delete texts['settings.stars'];
  open.forget(null);
  settings.write('stars', { ...settings.record<number>('stars', 'number'), 2: 1 });
  expect(new SettingsStore(new LocalStore(memoryStorage(texts))).record('stars', 'number')).toEqual({ 1: 3, 2: 1 });
});
