// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function toggleMap(..._: any[]): any {
  throw new Error('not built: toggleMap');
}
export function updateMapWindow(..._: any[]): any {
  throw new Error('not built: updateMapWindow');
}
