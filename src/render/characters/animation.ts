// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function locomotionClipSpeed(..._: any[]): any {
  throw new Error('not built: locomotionClipSpeed');
}
