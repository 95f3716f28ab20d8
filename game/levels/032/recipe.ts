import type { Flow } from '../../gameform/kitchen/stream';

interface Ingredient {
  /** What the recipe asks for, and what one pour adds to it. */
  totalNum: number;
  singleNum: number;
  /** The price of one unit. */
  singleCoin: number;
  flow: Flow;
  colour: number;
}

/** By the names of the packages, in the order of the recipe card. */
export const goodsRecipe: Readonly<Record<string, Ingredient>> = {
  纯牛奶: { totalNum: 25, singleNum: 5, singleCoin: 0.0148, flow: 'liquid', colour: 0xffffff },
  奶油: { totalNum: 15, singleNum: 5, singleCoin: 0.008, flow: 'paste', colour: 0xfff3d6 },
  炼乳: { totalNum: 5, singleNum: 5, singleCoin: 0.02, flow: 'paste', colour: 0xffe9b4 },
  奶粉: { totalNum: 5, singleNum: 5, singleCoin: 0.013, flow: 'powder', colour: 0xfff6e0 },
  椰浆: { totalNum: 7, singleNum: 5, singleCoin: 0.005, flow: 'liquid', colour: 0xf6fbff },
  全脂奶粉: { totalNum: 3, singleNum: 3, singleCoin: 0.03, flow: 'powder', colour: 0xffedc2 },
  可可粉: { totalNum: 0.3, singleNum: 0.3, singleCoin: 0.06, flow: 'powder', colour: 0x8a5238 },
  果冻粉: { totalNum: 0.7, singleNum: 0.3, singleCoin: 0.07, flow: 'powder', colour: 0xff9fb8 },
};

export const names = Object.keys(goodsRecipe);

/** What is in the bowl, and what it has cost. */
export class Mix {
  readonly joinData: Record<string, number> = {};
  cost = 0;

  /** The price of one more pour. Null when that spoils the recipe: there is enough of it, or another one is half done. */
  pour(name: string): number | null {
    const { joinData } = this;
    const { totalNum, singleNum, singleCoin } = goodsRecipe[name]!;
    if (this.isDone(name) || names.some((other) => other !== name && this.isBegun(other))) return null;
    const amount = (joinData[name] ?? 0) + singleNum;
    joinData[name] = Math.min(amount, totalNum);
    const cost = (singleNum - Math.max(0, amount - totalNum)) * singleCoin;
    this.cost += cost;
    return cost;
  }

  isDone(name: string): boolean {
    return (this.joinData[name] ?? 0) >= goodsRecipe[name]!.totalNum;
  }

  /** What has to be poured next: one that is half done, else any that is missing. */
  get next(): string | undefined {
    return names.find((name) => this.isBegun(name)) ?? names.find((name) => !this.isDone(name));
  }

  /** How much of the recipe is in the bowl, from 0 to 1. */
  get share(): number {
    return names.reduce((sum, name) => sum + (this.joinData[name] ?? 0) / goodsRecipe[name]!.totalNum, 0) / names.length;
  }

  private isBegun(name: string): boolean {
    return name in this.joinData && !this.isDone(name);
  }
}

/** To four decimal places, in its shortest form. */
export const money = (cost: number): string => `${Number(cost.toFixed(4))}元`;
export const price = (cost: number): string => `+${money(cost)}`;
