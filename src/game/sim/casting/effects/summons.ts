// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function summons(..._: any[]): any {
  throw new Error('not built: summons');
}
