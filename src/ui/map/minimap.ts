// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class MinimapPainter {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: MinimapPainter');
  }
}
export class MinimapQuestTooltip {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: MinimapQuestTooltip');
  }
}
export function updateMinimap(..._: any[]): any {
  throw new Error('not built: updateMinimap');
}
