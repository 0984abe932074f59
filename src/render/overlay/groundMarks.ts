// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function spawnClickMarker(..._: any[]): any {
  throw new Error('not built: spawnClickMarker');
}
export function spawnAoeRing(..._: any[]): any {
  throw new Error('not built: spawnAoeRing');
}
