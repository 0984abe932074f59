// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function interactWithObject(..._: any[]): any {
  throw new Error('not built: interactWithObject');
}
export function pickUpGroundObject(..._: any[]): any {
  throw new Error('not built: pickUpGroundObject');
}
export function useHut(..._: any[]): any {
  throw new Error('not built: useHut');
}
