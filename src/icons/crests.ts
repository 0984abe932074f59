// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function setCrestImage(..._: any[]): any {
  throw new Error('not built: setCrestImage');
}
export function applyCrestFallbacks(..._: any[]): any {
  throw new Error('not built: applyCrestFallbacks');
}
