import { hasCustomTopology, zoneAt } from '../content/activeWorld';
import { SOWFIELD } from '../content/contests/sowfield';
import { delveDefAt, dungeonAtX, isInstanceSpace, type Space, spaceAt } from '../content/instances/space';
import type { Id } from '../content/shared/constants';
import { distXZ, type Point } from '../content/shared/geometry';
import type { BiomeId, Bounds, ZoneDef } from '../content/zones/zoneDef';
import type { Entity } from '../sim/world/entity';
import type { GameWorld } from '../sim/world/gameWorld';
import type { RiftFloorState } from '../sim/world/views';
import type { WorldEvent } from '../sim/world/worldEvent';
import type { MusicPlayer, SowfieldTrack } from './music';
import { ZONE_TRACKS } from './musicTracks';

/** What the choice of music depends on. Times are seconds. */
export interface MusicView {
  entities: Iterable<Pick<Entity, 'kind' | 'dead' | 'aggroTargetId' | 'templateId'>>;
  playerId: Id;
  playerPos: Point;
  now: number;
  lastCombatEventAt: number;
  lastBossCombatEventAt: number;
  zone: Pick<ZoneDef, 'id' | 'biome' | 'hub'>;
  inDungeon: boolean;
  riftFloor?: Pick<RiftFloorState, 'themeName' | 'instanceId' | 'floorIndex'> | null;
  /** The stadium's grounds, in a world that has one. */
  sowfield?: Bounds;
  cupInfo?: { match?: { phase: string; origin: Point } | null; spectate?: { phase: string } | null };
}

export interface MusicContext {
  zone: string;
  inCombat: boolean;
  musicCombat: boolean;
  bossEngaged: boolean;
  instanceId: string | null;
  atSowfield: boolean;
  sowfieldTrack: SowfieldTrack | null;
}

const COMBAT_LINGER = 6; // seconds
const BOSS_LINGER = 10;
const HUB_MARGIN = 10; // yards
const BOSS_TEMPLATE = 'nythraxis_scourge_of_thornpeak';
const BOSS_DUNGEON = 'nythraxis_boss_arena';
const LIVE_PHASES = new Set(['active', 'goal', 'golden']);
const TOWN_THEMES: Partial<Record<BiomeId, string>> = {
  vale: 'town_eastbrook',
  marsh: 'town_fenbridge',
  peaks: 'town_highwatch',
};
/** Land without a piece of its own borrows one that suits it. */
const BORROWED_THEMES: Partial<Record<BiomeId, string>> = {
  dusk: 'night',
  haunt: 'marsh',
  ember: 'peaks',
  volcano: 'peaks',
  cave: 'peaks',
  desert: 'amber',
  beach: 'farshore',
};

/** Dungeons without a piece of their own. The basin and the manor are no vaults. */
const BORROWED_BY_DUNGEONS: Record<string, string | undefined> = {
  drowned_temple: 'dungeon_sunken_bastion',
  drowned_litany: 'dungeon_sunken_bastion',
  nythraxis_boss_arena: 'dungeon_gravewyrm_sanctum',
  the_last_keep: 'dungeon_gravewyrm_sanctum',
  wildheart_basin: 'jungle',
  dawnhold_castle: 'garden',
};

/** A rift has no music of its own; each theme takes the piece of the land or the vault that it resembles. */
const RIFT_THEMES: Record<string, string | undefined> = {
  Frostbound: 'frost',
  Emberforge: 'peaks',
  Venomweald: 'jungle',
  Warcamp: 'dungeon_gravewyrm_sanctum',
  Voidscar: 'night',
  Stormspire: 'gale',
  Sunken: 'dungeon_sunken_bastion',
  Infernal: 'dungeon_gravewyrm_sanctum',
};

/** Contests under the open sky. */
const CONTEST_THEMES: Partial<Record<Space, string>> = { battleground: 'vale', fixedLayout: 'night' };

function indoorTheme(place: string | null): string {
  const own = `dungeon_${place}`;
  if (ZONE_TRACKS.has(own)) return own;
  return BORROWED_BY_DUNGEONS[place ?? ''] ?? 'dungeon_hollow_crypt';
}

function overworldTheme({ id, biome }: MusicView['zone'], inHub: boolean): string {
  // The isle shares the vale's biome, and nothing else.
  if (id === 'farshore_isle') return 'farshore';
  const wanted = (inHub && TOWN_THEMES[biome]) || (BORROWED_THEMES[biome] ?? biome);
  return ZONE_TRACKS.has(wanted) ? wanted : 'vale';
}

const isOnPracticePitch = ({ x }: Point): boolean => spaceAt(x) === 'practicePitch';
const holds = ({ minX, maxX, minZ, maxZ }: Bounds, { x, z }: Point) => x >= minX && x <= maxX && z >= minZ && z <= maxZ;

function sowfieldTrackFor(
  { match, spectate }: NonNullable<MusicView['cupInfo']>,
  atSowfield: boolean,
): SowfieldTrack | null {
  const playsElsewhere = match != null && (match.origin.x !== 0 || match.origin.z !== 0);
  if (!atSowfield && !playsElsewhere) return null;
  return LIVE_PHASES.has((match ?? spectate)?.phase ?? '') ? 'match' : 'waiting';
}

/** A realm that was restarted begins its time anew: what then seems still to come was long ago. */
const isRecent = (at: number, now: number, linger: number): boolean => at <= now && now - at < linger;

export function musicContextFor(view: MusicView): MusicContext {
  const { playerPos, now, zone, riftFloor, sowfield } = view;
  const place = (delveDefAt(playerPos.x) ?? dungeonAtX(playerPos.x))?.id ?? null;
  const inBossDungeon = place === BOSS_DUNGEON;
  const indoors = view.inDungeon || inBossDungeon;
  let inCombat = isRecent(view.lastCombatEventAt, now, COMBAT_LINGER);
  let bossEngaged = inBossDungeon || isRecent(view.lastBossCombatEventAt, now, BOSS_LINGER);
  for (const { kind, dead, aggroTargetId, templateId } of view.entities) {
    if (kind !== 'mob' || dead || aggroTargetId === null) continue;
    inCombat ||= aggroTargetId === view.playerId;
    bossEngaged ||= templateId === BOSS_TEMPLATE;
  }

  const atSowfield = !view.inDungeon && sowfield !== undefined && holds(sowfield, playerPos);
  let theme = overworldTheme(zone, distXZ(playerPos, zone.hub) < zone.hub.radius + HUB_MARGIN);
  if (atSowfield || isOnPracticePitch(playerPos)) theme = 'vale_cup';
  else if (riftFloor) theme = RIFT_THEMES[riftFloor.themeName] ?? 'dungeon_hollow_crypt';
  else if (indoors) theme = CONTEST_THEMES[spaceAt(playerPos.x)] ?? indoorTheme(place);
  return {
    zone: theme,
    inCombat,
    musicCombat: inCombat || inBossDungeon || spaceAt(playerPos.x) === 'arena',
    bossEngaged,
    instanceId: riftFloor ? `rift:${riftFloor.instanceId}:${riftFloor.floorIndex}` : indoors ? place : null,
    atSowfield,
    sowfieldTrack: sowfieldTrackFor(view.cupInfo ?? {}, atSowfield),
  };
}

/** Tells the player of music where the player of the game is, and whether he fights. */
export class MusicContextTracker {
  private instanceId: string | null = null;
  private lastCombatEventAt = -Infinity;
  private lastBossCombatEventAt = -Infinity;

  constructor(
    private readonly music: Pick<MusicPlayer, 'update' | 'setBossCombat' | 'setSowfieldTrack' | 'resetForDungeonEntry'>,
  ) {}

  /** Blows between the player and somebody else count; a fall is no fight. */
  noteEvents({ entities, playerId, time }: GameWorld, batch: readonly WorldEvent[]): void {
    for (const event of batch) {
      if (event.type !== 'damage' || (event.sourceId === playerId) === (event.targetId === playerId)) continue;
      const foe = entities.get(event.sourceId === playerId ? event.targetId : event.sourceId);
      if (foe) this.lastCombatEventAt = time;
      if (foe?.templateId === BOSS_TEMPLATE) this.lastBossCombatEventAt = time;
    }
  }

  update(world: GameWorld): MusicContext {
    const { entities, player, time } = world;
    const { music, lastCombatEventAt, lastBossCombatEventAt } = this;
    const isAtGround = holds(SOWFIELD.pad, player.pos) || isOnPracticePitch(player.pos);
    const context = musicContextFor({
      entities: entities.values(),
      playerId: player.id,
      playerPos: player.pos,
      now: time,
      lastCombatEventAt,
      lastBossCombatEventAt,
      zone: zoneAt(player.pos.x, player.pos.z),
      inDungeon: isInstanceSpace(player.pos.x),
      riftFloor: spaceAt(player.pos.x) === 'rift' ? world.riftFloor : null,
      sowfield: hasCustomTopology() ? undefined : SOWFIELD.pad,
      cupInfo: (isAtGround && world.cupInfo) || undefined,
    });
    if (context.instanceId !== null && context.instanceId !== this.instanceId) music.resetForDungeonEntry(context.zone);
    this.instanceId = context.instanceId;
    music.update(context.zone, context.musicCombat);
    music.setBossCombat(context.bossEngaged);
    music.setSowfieldTrack(context.sowfieldTrack);
    return context;
  }
}
