// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function contentText(..._: any[]): any {
  throw new Error('not built: contentText');
}
export function contentTextOptional(..._: any[]): any {
  throw new Error('not built: contentTextOptional');
}
