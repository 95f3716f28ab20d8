/** Signed numbers of 64 bits. */
export const Int64 = {
  fromNumber: (number: number): bigint => BigInt.asIntN(64, BigInt(Math.trunc(number))),
  fromHalves: (low: number, high: number): bigint => BigInt.asIntN(64, (BigInt(high) << 32n) | BigInt(low >>> 0)),
};
