// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
// one function a kind
export const abilityEffects: any = {};
