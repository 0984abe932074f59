// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function buffs(..._: any[]): any {
  throw new Error('not built: buffs');
}
