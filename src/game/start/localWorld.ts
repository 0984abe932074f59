import { builtinWorld } from '../content/builtinWorld';
import type { ModularAppearance } from '../content/models/appearance';
import { DEFAULT_SEED, IDLE_MOB_TICK_RADIUS, type PlayerClass } from '../content/shared/constants';
import { dayOffsetFor, setDayOffset } from '../content/shared/dayCycle';
import type { Point } from '../content/shared/geometry';
import type { WorldAssembly } from '../content/zones/assembly';
import type { ProfileRules } from '../sim/profile/profileRules';
import { World } from '../sim/world/world';
import type { GameProfile, WorldConfig } from '../sim/world/worldContext';

export interface LocalWorldOptions {
  playerClass: PlayerClass;
  playerName: string;
  /** Absent means the built-in world. */
  world?: WorldAssembly;
  /** Another game in the same engine. */
  rules?: ProfileRules;
  /** Where it differs from the class whose body he has. */
  playerClassKal7?: string;
  /** Absent: the classic one. */
  gameProfile?: GameProfile;
  seedOverride?: number;
  /** Starts elsewhere, for looking at a place: `?spawnZone=` and `?spawnPoi=` in the address. */
  diagnosticsSpawnZoneId?: string | null;
  diagnosticsSpawnPoiId?: string | null;
}

export interface ChosenLook {
  skin: number;
  look: ModularAppearance;
  helmShown: boolean;
}

type SpawnWish = Pick<LocalWorldOptions, 'diagnosticsSpawnZoneId' | 'diagnosticsSpawnPoiId'>;

export function spawnWishIn(query: URLSearchParams): SpawnWish {
  return { diagnosticsSpawnZoneId: query.get('spawnZone'), diagnosticsSpawnPoiId: query.get('spawnPoi') };
}

/** Undefined where nothing is wished, or nothing has that name. */
export function wishedSpawn({ zones }: WorldAssembly, wish: SpawnWish): Point | undefined {
  const poi = zones.flatMap((zone) => zone.pois).find(({ id }) => id && id === wish.diagnosticsSpawnPoiId);
  return poi?.diagnosticSpawn ?? poi ?? zones.find(({ id }) => id === wish.diagnosticsSpawnZoneId)?.hub;
}

export function localWorldConfig(options: LocalWorldOptions): WorldConfig {
  const content = options.world ?? builtinWorld;
  const spawn = wishedSpawn(content, options);
  return {
    seed: options.seedOverride ?? DEFAULT_SEED,
    playerClass: options.playerClass,
    playerName: options.playerName,
    ...(options.rules && {
      rules: options.rules,
      gameProfile: options.rules.profile,
      playerClassKal7: options.playerClassKal7,
    }),
    devCommands: false,
    riftPortals: !options.world,
    valeCupShowcase: true,
    fiestaBots: true,
    idleMobTickRadius: IDLE_MOB_TICK_RADIUS,
    lockoutNowMs: Date.now,
    world: spawn ? { ...content, playerStart: { x: spawn.x, z: spawn.z } } : content,
  };
}

export function buildLocalWorld(options: LocalWorldOptions, { skin, look, helmShown }: ChosenLook): World {
  const world: World = new World({
    ...localWorldConfig(options),
    onFault(unit, error) {
      if (unit.id === world.playerId) throw error;
      reportError(error);
    },
  });
  world.setPlayerSkin(world.playerId, skin);
  world.player.modularAppearance = look;
  world.player.helmHidden = !helmShown;
  world.sendWelcome();
  // Every offline character is a new one, and begins in the morning sun.
  setDayOffset(dayOffsetFor(Date.now()));
  return world;
}
