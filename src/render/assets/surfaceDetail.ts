// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function applySurfaceDetail(..._: any[]): any {
  throw new Error('not built: applySurfaceDetail');
}
export function surfaceDetailFamily(..._: any[]): any {
  throw new Error('not built: surfaceDetailFamily');
}
