// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function tryStartMobCharge(..._: any[]): any {
  throw new Error('not built: tryStartMobCharge');
}
export function stepMobCharge(..._: any[]): any {
  throw new Error('not built: stepMobCharge');
}
export function stepInfernoChannel(..._: any[]): any {
  throw new Error('not built: stepInfernoChannel');
}
export function startRiftWindup(..._: any[]): any {
  throw new Error('not built: startRiftWindup');
}
export function stepRiftWindups(..._: any[]): any {
  throw new Error('not built: stepRiftWindups');
}
