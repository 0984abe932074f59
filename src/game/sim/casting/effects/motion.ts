// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function motion(..._: any[]): any {
  throw new Error('not built: motion');
}
