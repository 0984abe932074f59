// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function queueQuestLetter(..._: any[]): any {
  return null;
}
