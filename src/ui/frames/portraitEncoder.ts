// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function postPortraitEncode(..._: any[]): any {
  throw new Error('not built: postPortraitEncode');
}
export function portraitFraming(..._: any[]): any {
  throw new Error('not built: portraitFraming');
}
