// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class UnitFramePainter {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: UnitFramePainter');
  }
}
export function updateUnitFrameView(..._: any[]): any {
  throw new Error('not built: updateUnitFrameView');
}
