/** Where parts sit on the mainboard, from its middle. */
export const seats = { cpu: [16, 44], memory: [-82, 40], graphics: [4, -66] } as const;
