// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function handleWorldClick(..._: any[]): any {
  throw new Error('not built: handleWorldClick');
}
export function updateHoverPick(..._: any[]): any {
  throw new Error('not built: updateHoverPick');
}
export function updateGroundAimReticle(..._: any[]): any {
  throw new Error('not built: updateGroundAimReticle');
}
export function updateClickMarker(..._: any[]): any {
  throw new Error('not built: updateClickMarker');
}
