// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function castSlot(..._: any[]): any {
  throw new Error('not built: castSlot');
}
export function releaseSlot(..._: any[]): any {
  throw new Error('not built: releaseSlot');
}
export function commitGroundAimAt(..._: any[]): any {
  throw new Error('not built: commitGroundAimAt');
}
