import { random } from '../../../engine';

/** By their numbers in the cells' pictures. */
export const MINUS = 0;
export const PLUS = 1;
export const TIMES = 2;
export const EQUALS = 3;
export type Operator = typeof MINUS | typeof PLUS | typeof TIMES;

export interface Problem {
  a: number;
  operator: Operator;
  b: number;
}

const OPERATORS: readonly Operator[] = [MINUS, PLUS, TIMES];
const OPERANDS = 10;

const below = (end: number): number => Math.floor(random() * end);

/** One-digit numbers; a difference is never negative. */
export function newProblem(): Problem {
  const operator = OPERATORS[below(OPERATORS.length)]!;
  const [a, b] = [below(OPERANDS), below(OPERANDS)];
  return operator === MINUS && a < b ? { a: b, operator, b: a } : { a, operator, b };
}

export function valueOf({ a, operator, b }: Problem): number {
  if (operator === MINUS) return a - b;
  return operator === PLUS ? a + b : a * b;
}

/** What its operator may change to. */
export function otherOperator({ a, operator, b }: Problem): Operator {
  const others = OPERATORS.filter((other) => other !== operator && (other !== MINUS || a >= b));
  return others[below(others.length)]!;
}
