// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function consumeDesolation(..._: any[]): any {
  return null;
}
export function redirectVicariousSuffering(..._: any[]): any {
  return null;
}
export function afflictionNotReadyReason(..._: any[]): any {
  return null;
}
export function pronounceSentence(..._: any[]): any {
  return null;
}
