interface Analytics {
  trackEvent(...values: unknown[]): void;
}

/** The WeChat host's analytics; elsewhere the console hears what would be counted. */
export const uma: Analytics = (globalThis as { wx?: { uma?: Analytics } }).wx?.uma ?? {
  trackEvent: (...values) => console.log('track', values),
};
