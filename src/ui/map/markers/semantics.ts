// What a marker means, and from that its art, its size and the words that speak for it.
import type { RiftTier } from '../../../game/content/shared/constants';
import { own } from '../../../game/content/shared/records';
import type { TextKey } from '../../../game/language/translate';
import type { DelveRiteView } from '../../../game/sim/instances/delves/views';
import type { Entity } from '../../../game/sim/world/entity';
import type { MarkerArtId } from './glyphs';

type LabelOf<Key> = Key extends `hud.core.mapMarkerLabels.${infer Label}` ? Label : never;
export type MarkerLabel = LabelOf<TextKey>;
/** In the order in which they are read out. */
export const markerGroups = ['quest', 'objective', 'navigation', 'live', 'service', 'station', 'gather'] as const;
export type MarkerGroup = (typeof markerGroups)[number];

export interface MapMarkerArt {
  id: MarkerArtId;
  /** Each with a sign of its own, and all but what is under way drawn grey. */
  state?: 'cooldown' | 'opened' | 'jammed' | 'active';
  locked?: boolean;
  rank?: RiftTier;
  bountiful?: boolean;
  /** How many marks have become this one. */
  count?: number;
}

export interface MapMarkerSemantic {
  label: MarkerLabel;
  group: MarkerGroup;
  art: MapMarkerArt;
}

export interface DelveProgress {
  exitPortalOpen: boolean;
  bountiful: boolean;
  rite?: Pick<DelveRiteView, 'phase'> | null;
}

const way = (label: MarkerLabel, id: MarkerArtId): MapMarkerSemantic => ({ label, group: 'navigation', art: { id } });
const goal = (label: MarkerLabel, id: MarkerArtId, art?: Omit<MapMarkerArt, 'id'>): MapMarkerSemantic => ({
  label,
  group: 'objective',
  art: { id, ...art },
});

const BY_TEMPLATE: Record<string, MapMarkerSemantic> = {
  dungeon_door: way('dungeonEntrance', 'dungeon-entrance'),
  dungeon_exit: way('dungeonExit', 'dungeon-exit'),
  rift_portal: way('riftEntrance', 'rift-entrance'),
  rift_descent: way('riftDescent', 'rift-descent'),
  rift_beacon: way('riftReturnBeacon', 'world-passage'),
  rift_exit: way('riftReturnExit', 'dungeon-exit'),
  rift_treasure: goal('riftTreasureAvailable', 'reward-chest'),
  rift_treasure_open: goal('riftTreasureOpened', 'reward-chest', { state: 'opened' }),
  rift_locked_chest: goal('riftCacheLocked', 'reward-chest', { locked: true }),
  rift_chest_open: goal('riftCacheOpened', 'reward-chest', { state: 'opened' }),
  rift_chest_jammed: goal('riftCacheJammed', 'reward-chest', { state: 'jammed' }),
  rift_pylon: goal('pylonUnlit', 'mechanic-pylon'),
  rift_pylon_lit: goal('pylonLit', 'mechanic-pylon-lit'),
  rift_ice_goal: goal('iceGoal', 'mechanic-target'),
  rift_seq_rune: goal('sequenceRuneUnlit', 'mechanic-idle'),
  rift_seq_rune_lit: goal('sequenceRuneLit', 'mechanic-lit'),
  rift_boulder: goal('boulderMovable', 'mechanic-boulder'),
  rift_boulder_placed: goal('boulderPlaced', 'mechanic-boulder-placed'),
  rift_boulder_pad: goal('boulderPad', 'mechanic-target'),
  rift_gate: goal('gateSealed', 'mechanic-gate'),
  rift_gate_open: goal('gateOpen', 'mechanic-gate-open'),
  rift_switch: goal('switchReady', 'mechanic-switch'),
  rift_switch_on: goal('switchOn', 'mechanic-switch-on'),
  rift_infernal_orb: goal('orbDormant', 'mechanic-orb'),
  rift_infernal_orb_active: goal('orbActive', 'mechanic-orb-active'),
  rift_roller: goal('rollerHazard', 'mechanic-roller'),
  delve_module_exit: { label: 'delvePassageSealed', group: 'navigation', art: { id: 'world-passage', locked: true } },
  delve_surface_exit: way('delveSurfaceExit', 'dungeon-exit'),
  delve_locked_chest: goal('delveCacheLocked', 'reward-chest', { locked: true }),
  delve_reward_chest: goal('delveCacheOpened', 'reward-chest', { state: 'opened' }),
  delve_drowned_reliquary: goal('delveReliquaryLocked', 'reward-chest', { locked: true }),
  delve_drowned_reliquary_open: goal('delveReliquaryOpened', 'reward-chest', { state: 'opened' }),
};
/** By how far its rite has got; it rises before one may begin. */
const RELIQUARY: Partial<Record<DelveRiteView['phase'], MapMarkerSemantic>> = {
  choose: goal('delveReliquaryReady', 'reward-chest'),
  playback: goal('delveReliquaryActive', 'reward-chest', { state: 'active' }),
  input: goal('delveReliquaryActive', 'reward-chest', { state: 'active' }),
};
const RANKED: ReadonlySet<MarkerLabel> = new Set(['riftEntrance', 'riftReturnExit']);

/** Null for all that no map shows: only doors, ways, rewards and the pieces of puzzles have a meaning. */
export function mapObjectSemantic(
  { kind, templateId, riftTier }: Pick<Entity, 'kind' | 'templateId' | 'riftTier'>,
  delveRun?: DelveProgress,
): MapMarkerSemantic | null {
  const known = kind === 'object' && own(BY_TEMPLATE, templateId);
  if (!known) return null;
  const phase = known.label === 'delveReliquaryLocked' && delveRun?.rite?.phase;
  const { label, group, art } = (phase && RELIQUARY[phase]) || known;
  if (label === 'delvePassageSealed' && delveRun?.exitPortalOpen) return way('delvePassageOpen', 'world-passage');
  const bountiful = delveRun?.bountiful && group === 'objective' && label.startsWith('delve');
  return { label, group, art: { ...art, rank: RANKED.has(label) ? riftTier : undefined, bountiful } };
}

export type MapSurface = 'minimap' | 'map';
type Sizes = readonly [minimap: number, compactMinimap: number, map: number, compactMap: number];

/** By the first word of the art's id. On a phone the map is small, so its markers are larger. */
const mapMarkerSizes: Record<string, Sizes> = {
  quest: [20, 26, 24, 32],
  gather: [18, 24, 20, 28],
  dungeon: [18, 24, 20, 30],
  station: [16, 22, 20, 28],
  service: [16, 22, 20, 28],
  reward: [18, 24, 20, 28],
};
const NAVIGATION_SIZES: Sizes = [18, 24, 22, 30];
const COOLDOWN_SIZES: Sizes = [16, 22, 18, 26];

export function markerSize({ id, state }: MapMarkerArt, surface: MapSurface, compact: boolean): number {
  const sizes = state === 'cooldown' ? COOLDOWN_SIZES : (mapMarkerSizes[id.split('-')[0]] ?? NAVIGATION_SIZES);
  return sizes[(surface === 'map' ? 2 : 0) + Number(compact)];
}
