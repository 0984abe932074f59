// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function questTrackerView(..._: any[]): any {
  throw new Error('not built: questTrackerView');
}
