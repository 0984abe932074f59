// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function updateCompass(..._: any[]): any {
  throw new Error('not built: updateCompass');
}
export function updateDayNightDial(..._: any[]): any {
  throw new Error('not built: updateDayNightDial');
}
