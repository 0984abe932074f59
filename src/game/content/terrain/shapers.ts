// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
// one function a coast, lake, channel or cone
export function shapers(..._: any[]): any {
  throw new Error('not built: shapers');
}
