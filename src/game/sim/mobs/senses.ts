// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function isPlayerAware(..._: any[]): any {
  throw new Error('not built: isPlayerAware');
}
export function canDetectTarget(..._: any[]): any {
  throw new Error('not built: canDetectTarget');
}
export function isGreyMob(..._: any[]): any {
  throw new Error('not built: isGreyMob');
}
