import { clock } from '../../../engine/time/clock';
import { random } from '../../../engine/time/random';

export const isObject = (value: unknown): value is object => value !== null && (typeof value === 'object' || typeof value === 'function');
export const isFunction = (value: unknown): value is (...args: never[]) => unknown => typeof value === 'function';
export const isNumber = (value: unknown): value is number => typeof value === 'number';
export const isArray = (value: unknown): value is unknown[] => Array.isArray(value);
export const isString = (value: unknown): value is string => typeof value === 'string';

/** Nothing, an empty text or a record without keys. */
export function isEmpty(value: unknown): boolean {
  if (value === undefined || value === null || value === '') return true;
  return typeof value === 'object' && Object.keys(value).length === 0;
}

export const isRemote = (path: string): boolean => path.includes('http');
export const isWeChat = (): boolean => 'wx' in globalThis;
export const isQQPlay = (): boolean => false;

type Fields = Record<string, unknown>;

/** Shallow, inherited properties included. */
export function copy(source: Fields, target: Fields): void {
  for (const key in source) target[key] = source[key];
}

/** Deep. A null becomes an empty record. */
export function cloneObject<Value>(value: Value): Value {
  if (typeof value !== 'object') return value;
  const clone = Array.isArray(value) ? [] : {};
  cloneProperty(value ?? {}, clone);
  return clone as Value;
}

export function cloneProperty(source: object, target: object): void {
  for (const [key, value] of Object.entries(source)) (target as Fields)[key] = cloneObject(value);
}

/** For plain data: records, lists, texts, numbers, flags and null. */
export function deepCopy<Value>(value: Value): Value {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map(deepCopy) as Value;
  return Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, deepCopy(inner)])) as Value;
}

export function generateUUID(): string {
  const part = () => Math.floor(random() * 2 ** 48).toString(36);
  return `${clock.now().toString(36)}-${part()}-${part()}`;
}
