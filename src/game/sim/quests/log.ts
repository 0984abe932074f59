// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function acceptQuestCommand(..._: any[]): any {
  throw new Error('not built: acceptQuestCommand');
}
export function acceptQuestForPlayer(..._: any[]): any {
  throw new Error('not built: acceptQuestForPlayer');
}
export function turnInQuestCommand(..._: any[]): any {
  throw new Error('not built: turnInQuestCommand');
}
export function turnInQuestForPlayer(..._: any[]): any {
  throw new Error('not built: turnInQuestForPlayer');
}
