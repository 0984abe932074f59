// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function damage(..._: any[]): any {
  throw new Error('not built: damage');
}
