// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
// constant tables
export function decor(..._: any[]): any {
  throw new Error('not built: decor');
}
