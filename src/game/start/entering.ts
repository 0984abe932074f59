// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function enterWorldOffline(..._: any[]): any {
  throw new Error('not built: enterWorldOffline');
}
export function localWorldConfig(..._: any[]): any {
  throw new Error('not built: localWorldConfig');
}
