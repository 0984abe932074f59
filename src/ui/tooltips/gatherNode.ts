// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function gatherNodeTooltipModel(..._: any[]): any {
  throw new Error('not built: gatherNodeTooltipModel');
}
export function gatherToolPrompt(..._: any[]): any {
  throw new Error('not built: gatherToolPrompt');
}
