// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function mapObjectSemantic(..._: any[]): any {
  throw new Error('not built: mapObjectSemantic');
}
export function markerArtForSemantic(..._: any[]): any {
  throw new Error('not built: markerArtForSemantic');
}
export class MapMarkerLabels {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: MapMarkerLabels');
  }
}
