// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
// sun, moon and light by the hour
export function daylightLevel(..._: any[]): any {
  throw new Error('not built: daylightLevel');
}
