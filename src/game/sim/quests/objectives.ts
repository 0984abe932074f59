// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function onInventoryChangedForQuests(..._: any[]): any {
  throw new Error('not built: onInventoryChangedForQuests');
}
export function onNodeGatheredForQuests(..._: any[]): any {
  throw new Error('not built: onNodeGatheredForQuests');
}
export function isQuestInteractionEntity(..._: any[]): any {
  throw new Error('not built: isQuestInteractionEntity');
}
export function interactNpcForQuests(..._: any[]): any {
  throw new Error('not built: interactNpcForQuests');
}
export function interactQuestObjective(..._: any[]): any {
  throw new Error('not built: interactQuestObjective');
}
