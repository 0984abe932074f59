// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function generateCorpseLoot(..._: any[]): any {
  throw new Error('not built: generateCorpseLoot');
}
export function lootRecipients(..._: any[]): any {
  throw new Error('not built: lootRecipients');
}
export function splitCopperFairly(..._: any[]): any {
  throw new Error('not built: splitCopperFairly');
}
export function settleEmptiedCorpse(..._: any[]): any {
  throw new Error('not built: settleEmptiedCorpse');
}
