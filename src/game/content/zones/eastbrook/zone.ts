// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export const zone: any = {};
