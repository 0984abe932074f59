// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function mapZoneBg(..._: any[]): any {
  throw new Error('not built: mapZoneBg');
}
export function mapZoneRegion(..._: any[]): any {
  throw new Error('not built: mapZoneRegion');
}
