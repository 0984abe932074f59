// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function releaseSpirit(..._: any[]): any {
  throw new Error('not built: releaseSpirit');
}
export function resurrectAtCorpse(..._: any[]): any {
  throw new Error('not built: resurrectAtCorpse');
}
export function revivePlayer(..._: any[]): any {
  throw new Error('not built: revivePlayer');
}
export function respawnPointFor(..._: any[]): any {
  throw new Error('not built: respawnPointFor');
}
export function moveToRespawnPoint(..._: any[]): any {
  throw new Error('not built: moveToRespawnPoint');
}
export function applySicknessAura(..._: any[]): any {
  throw new Error('not built: applySicknessAura');
}
