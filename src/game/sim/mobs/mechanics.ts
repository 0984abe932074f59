// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export const mobMechanics: any = {};
export function spawnBossAdds(..._: any[]): any {
  throw new Error('not built: spawnBossAdds');
}
export function burstDeathThroes(..._: any[]): any {
  throw new Error('not built: burstDeathThroes');
}
export function castStomp(..._: any[]): any {
  throw new Error('not built: castStomp');
}
export function castAoePulse(..._: any[]): any {
  throw new Error('not built: castAoePulse');
}
export function updateAoeSlow(..._: any[]): any {
  throw new Error('not built: updateAoeSlow');
}
