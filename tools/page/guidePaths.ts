/** The guide's address and all below it, but no other that only begins with the same letters. */
export const isGuidePath = (path = ''): boolean => /^\/wiki(?=[/?]|$)/.test(path);
