// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function updateCameraFollow(..._: any[]): any {
  throw new Error('not built: updateCameraFollow');
}
export function followCameraYaw(..._: any[]): any {
  throw new Error('not built: followCameraYaw');
}
