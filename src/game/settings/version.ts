/** Shown in the game menu, and sent with every diagnostic record. */
export const CLIENT = { version: '0.39.4', build: '8da8fb8b95d0' };
