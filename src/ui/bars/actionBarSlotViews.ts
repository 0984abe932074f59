// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function actionBarSlotViews(..._: any[]): any {
  throw new Error('not built: actionBarSlotViews');
}
