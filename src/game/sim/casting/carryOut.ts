// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function carryOut(..._: any[]): any {
  throw new Error('not built: carryOut');
}
export function resolveAbilityCast(..._: any[]): any {
  throw new Error('not built: resolveAbilityCast');
}
