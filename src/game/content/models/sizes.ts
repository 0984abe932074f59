// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
// constant tables
export function sizes(..._: any[]): any {
  throw new Error('not built: sizes');
}
