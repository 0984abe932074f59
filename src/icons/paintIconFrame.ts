// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function paintIconFrame(..._: any[]): any {
  throw new Error('not built: paintIconFrame');
}
