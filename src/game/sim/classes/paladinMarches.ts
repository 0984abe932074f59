// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function markVeilboundPath(..._: any[]): any {
  throw new Error('not built: markVeilboundPath');
}
export function burstVeilboundMarch(..._: any[]): any {
  throw new Error('not built: burstVeilboundMarch');
}
export function updateValkyrsCalling(..._: any[]): any {
  throw new Error('not built: updateValkyrsCalling');
}
