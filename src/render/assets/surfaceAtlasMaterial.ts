// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function surfaceAtlasMaterial(..._: any[]): any {
  throw new Error('not built: surfaceAtlasMaterial');
}
