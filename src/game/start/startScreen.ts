// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function wireStartScreen(..._: any[]): any {
  throw new Error('not built: wireStartScreen');
}
export function showStartPanel(..._: any[]): any {
  throw new Error('not built: showStartPanel');
}
export function showTopView(..._: any[]): any {
  throw new Error('not built: showTopView');
}
