// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function holding(..._: any[]): any {
  throw new Error('not built: holding');
}
