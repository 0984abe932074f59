// The ladders of standing outside the world. Nameplates, boards, card and panel all read them here.
// A tier's index counts from 1; 0 is none.

export interface Tier {
  key: string;
  threshold: number;
  /** Its bright colour, and its deep one. */
  ring: string;
  glow: string;
}

/** By the tokens in the account's wallet. */
export const holderTiers = [
  { key: 'ember', threshold: 1, ring: '#e0763a', glow: '#8a3c18' },
  { key: 'coinbearer', threshold: 1000, ring: '#d9a35c', glow: '#96622c' },
  { key: 'coppercrest', threshold: 10_000, ring: '#e08a4e', glow: '#a04e20' },
  { key: 'silverbound', threshold: 50_000, ring: '#eef3f8', glow: '#9fb0c2' },
  { key: 'gilded', threshold: 100_000, ring: '#ffe9a8', glow: '#d8a437' },
  { key: 'vaultwarden', threshold: 500_000, ring: '#63e6c0', glow: '#1e9a75' },
  { key: 'whale', threshold: 1_000_000, ring: '#5fb2ff', glow: '#2268cf' },
  { key: 'leviathan', threshold: 10_000_000, ring: '#a884ff', glow: '#5c2ed1' },
] as const satisfies Tier[];

/** By merged pull requests. */
export const developerTiers = [
  { key: 'tinkerer', threshold: 1, ring: '#d6a06a', glow: '#8c5a2a' },
  { key: 'artificer', threshold: 5, ring: '#c4d6e6', glow: '#6d88a3' },
  { key: 'runesmith', threshold: 15, ring: '#6fe0b4', glow: '#1f8f6c' },
  { key: 'architect', threshold: 40, ring: '#b79bff', glow: '#6a40d0' },
  { key: 'worldwright', threshold: 100, ring: '#ffd766', glow: '#c88a1c' },
] as const satisfies Tier[];

/** By all the community points that were ever earned. */
export const communityTiers = [
  { key: 'wanderer', threshold: 0, ring: '#b3a792', glow: '#54493a' },
  { key: 'neighbour', threshold: 100, ring: '#8fcf72', glow: '#2f6a2a' },
  { key: 'companion', threshold: 300, ring: '#5fd0c4', glow: '#1a6866' },
  { key: 'herald', threshold: 750, ring: '#6fb0ff', glow: '#234e9e' },
  { key: 'warden', threshold: 1500, ring: '#b08cff', glow: '#4d2a9e' },
  { key: 'champion', threshold: 3000, ring: '#ff8ab8', glow: '#962456' },
  { key: 'luminary', threshold: 6000, ring: '#ff9d52', glow: '#9c3c10' },
  { key: 'legend', threshold: 12_000, ring: '#ffd766', glow: '#94620e' },
] as const satisfies Tier[];

/** The index of the highest tier that the amount reaches. */
export const tierFor = (ladder: readonly Tier[], amount: number): number =>
  ladder.findLastIndex(({ threshold }) => amount >= threshold) + 1;

export const tierAt = <Row extends Tier>(ladder: readonly Row[], index?: number | null): Row | undefined =>
  ladder[(index ?? 0) - 1];

/** Null at the top. */
export function pointsToNextTier(lifetimePoints: number): number | null {
  const next = communityTiers.find(({ threshold }) => threshold > lifetimePoints);
  return next ? next.threshold - lifetimePoints : null;
}

export const communityRoleColors = {
  staff: '#ff7a6a',
  moderator: '#63d88b',
  artist: '#ff9fe0',
  supporter: '#ffd100',
};

export const swagItems = [
  { id: 'wallpapers', key: 'wallpapers', kind: 'digital', cost: 100, minTier: 2 },
  { id: 'stickers', key: 'stickers', kind: 'physical', cost: 500, minTier: 3 },
  { id: 'mug', key: 'mug', kind: 'physical', cost: 1500, minTier: 5 },
  { id: 'shirt', key: 'shirt', kind: 'physical', cost: 4000, minTier: 6 },
] as const;
export type Swag = (typeof swagItems)[number];

export interface Claimant {
  points: number;
  statusTier: number;
  claimedSwagIds: readonly string[];
}
export type ClaimReason = 'ok' | 'claimed' | 'tier' | 'points';

export function mayClaim(swag: Swag, { points, statusTier, claimedSwagIds }: Claimant): ClaimReason {
  if (claimedSwagIds.includes(swag.id)) return 'claimed';
  if (statusTier < swag.minTier) return 'tier';
  return points < swag.cost ? 'points' : 'ok';
}

export const STREAM_PLATFORMS = ['twitch', 'youtube', 'kick', 'x'] as const;
export type StreamerLinks = Partial<Record<(typeof STREAM_PLATFORMS)[number], string>>;
