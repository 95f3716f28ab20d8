/** Where the rail has its hooks, from its middle. */
export const hooks = [-370, -266, -158, -58, 44, 176, 306] as const;
