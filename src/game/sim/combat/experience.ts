// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function grantExperience(..._: any[]): any {
  throw new Error('not built: grantExperience');
}
export function addLifetimeXp(..._: any[]): any {
  throw new Error('not built: addLifetimeXp');
}
