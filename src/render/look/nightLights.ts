// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function selectNightLights(..._: any[]): any {
  throw new Error('not built: selectNightLights');
}
export function registerLightAnchors(..._: any[]): any {
  throw new Error('not built: registerLightAnchors');
}
