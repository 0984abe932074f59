// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function matchmakeDevu(..._: any[]): any {
  return null;
}
export function updateDevuActive(..._: any[]): any {
  return null;
}
export function cleanupDevuMatch(..._: any[]): any {
  return null;
}
export function createFiestaState(..._: any[]): any {
  return null;
}
export function updateFiestaActive(..._: any[]): any {
  return null;
}
export function fiestaStandardize(..._: any[]): any {
  return null;
}
export function fiestaRestoreChar(..._: any[]): any {
  return null;
}
export function clearFiestaAugments(..._: any[]): any {
  return null;
}
