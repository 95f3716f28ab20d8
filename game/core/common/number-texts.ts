/** Rounded to that many decimals; 50 stays 50. */
export function numFixed(value: number, decimals: number): number {
  return Number(value.toFixed(decimals));
}

const diamondSteps = [
  { below: 9999999, unit: 1e3, suffix: 'K' },
  { below: Infinity, unit: 1e6, suffix: 'M' },
];

const attackSteps = [
  { below: 9999999, unit: 1e3, suffix: 'K' },
  { below: 9999999999, unit: 1e6, suffix: 'M' },
  { below: 9999999999999, unit: 1e9, suffix: 'G' },
  { below: 1e16, unit: 1e12, suffix: 'T' },
  { below: 1e19, unit: 1e15, suffix: 'P' },
  { below: 1e22, unit: 1e18, suffix: 'E' },
  { below: Infinity, unit: 1e21, suffix: 'B' },
];

export function formatDiamond(value: unknown): string {
  const amount = amountOf(value);
  return amount < 9999 ? String(Math.trunc(amount)) : shorten(amount, diamondSteps);
}

export function formatAttack(value: unknown): string {
  const amount = amountOf(value);
  return amount < 9999 ? String(amount) : shorten(amount, attackSteps);
}

/** As 12,500. */
export function formatMoney(value: unknown): string {
  return Math.trunc(amountOf(value)).toLocaleString('en-US');
}

function shorten(amount: number, steps: typeof attackSteps): string {
  const { unit, suffix } = steps.find(({ below }) => amount < below) ?? steps.at(-1)!;
  return Math.round(amount / unit) + suffix;
}

function amountOf(value: unknown): number {
  return typeof value === 'number' && !Number.isNaN(value) ? value : 0;
}
