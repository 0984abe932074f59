// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function registerWebglRenderer(..._: any[]): any {
  throw new Error('not built: registerWebglRenderer');
}
