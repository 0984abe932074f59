// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function startCast(..._: any[]): any {
  throw new Error('not built: startCast');
}
