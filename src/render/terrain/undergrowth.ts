// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function buildDressing(..._: any[]): any {
  throw new Error('not built: buildDressing');
}
