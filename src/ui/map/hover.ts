// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class MapHoverIndex {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: MapHoverIndex');
  }
}
export class MapTooltipContent {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: MapTooltipContent');
  }
}
