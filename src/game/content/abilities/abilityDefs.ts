// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export const abilityDefs: any = {};
export function abilityIdByName(..._: any[]): any {
  throw new Error('not built: abilityIdByName');
}
