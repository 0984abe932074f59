// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class BreathBar {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: BreathBar');
  }
}
export class XpBarPainter {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: XpBarPainter');
  }
}
export function lowResourceWarning(..._: any[]): any {
  throw new Error('not built: lowResourceWarning');
}
export function castLabelFor(..._: any[]): any {
  throw new Error('not built: castLabelFor');
}
