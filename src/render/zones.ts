// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function prepareZoneAt(..._: any[]): any {
  throw new Error('not built: prepareZoneAt');
}
export function prepareZonesAround(..._: any[]): any {
  throw new Error('not built: prepareZonesAround');
}
export function attachZoneFeature(..._: any[]): any {
  throw new Error('not built: attachZoneFeature');
}
