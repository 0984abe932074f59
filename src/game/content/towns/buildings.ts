// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function makeBuildingPlacement(..._: any[]): any {
  throw new Error('not built: makeBuildingPlacement');
}
export function buildingGroundFit(..._: any[]): any {
  throw new Error('not built: buildingGroundFit');
}
export function isGrandArmoury(..._: any[]): any {
  throw new Error('not built: isGrandArmoury');
}
export function buildingHeight(..._: any[]): any {
  throw new Error('not built: buildingHeight');
}
export function footprintPoint(..._: any[]): any {
  throw new Error('not built: footprintPoint');
}
export function buildingContainsPoint(..._: any[]): any {
  throw new Error('not built: buildingContainsPoint');
}
