// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function syncWarriorStanceAura(..._: any[]): any {
  throw new Error('not built: syncWarriorStanceAura');
}
export function frontalParryBlockChance(..._: any[]): any {
  throw new Error('not built: frontalParryBlockChance');
}
