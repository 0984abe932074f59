// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function partyOf(..._: any[]): any {
  return null;
}
export function partyMembersForKey(..._: any[]): any {
  return null;
}
export function partyCapacity(..._: any[]): any {
  return null;
}
export function removeFromParty(..._: any[]): any {
  return null;
}
export function formDungeonFinderGroup(..._: any[]): any {
  return null;
}
export function hasPendingSocialInvite(..._: any[]): any {
  return null;
}
