// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
// the near and the far view
export function ground(..._: any[]): any {
  throw new Error('not built: ground');
}
