// PixiJS asks which browser it runs in while it loads; Node.js 20 has no answer of its own.
globalThis.navigator ??= { userAgent: 'node' } as Navigator;
