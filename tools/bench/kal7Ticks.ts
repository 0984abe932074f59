// What a tick costs under the second game's rules. Its characters play by themselves.
import { kal7ArcMaps } from '../../src/game/content/kal7/arc/arcMaps';
import { kal7ArcQuests, kal7MainQuests } from '../../src/game/content/kal7/arc/arcQuests';
import { profileWorldContent } from '../../src/game/content/kal7/arc/campaignWorld';
import { kal7PlacementOf } from '../../src/game/content/kal7/arc/placement';
import { DEFAULT_SEED, type PlayerClass } from '../../src/game/content/shared/constants';
import { kal7ClassKeys, resolveProfileClass, SECOND_PROFILE } from '../../src/game/content/shared/profileClasses';
import { kal7Rules } from '../../src/game/sim/kal7/kal7Rules';
import { placeOnGround } from '../../src/game/sim/movement/ground';
import { findNearestStandablePoint } from '../../src/game/sim/movement/paths';
import type { Entity } from '../../src/game/sim/world/entity';
import { addMob } from '../../src/game/sim/world/testWorld';
import { World } from '../../src/game/sim/world/world';
import { megabytesInUse, type TickTimes, timeTicks } from './worldTicks';

const FIGHTERS = 200;
const FOES_EACH = 5;
const QUESTERS = 50;

function kal7World(config = {}): World {
  return new World({
    seed: DEFAULT_SEED,
    world: profileWorldContent(),
    rules: kal7Rules,
    idleMobTickRadius: 100,
    ...config,
  });
}

function addKal7Player(world: World, index: number): Entity {
  const key = kal7ClassKeys[index % kal7ClassKeys.length];
  const pid = world.addPlayer(resolveProfileClass(key, SECOND_PROFILE) as PlayerClass, `Bot${index}`, key);
  return world.entities.get(pid) as Entity;
}

function getUp(world: World, players: readonly Entity[]): void {
  for (const player of players) {
    if (!player.dead) continue;
    if (player.ghost) world.run(player.id, 'resurrectAtHealer', []);
    else world.run(player.id, 'releaseSpirit', []);
  }
}

/** All maps, and one player who follows the story. */
export function measureCampaignWorld(ticks = 5000): TickTimes {
  const world = kal7World({ playerClass: 'warrior', playerClassKal7: 'warrior' });
  world.setKal7AutoQuest(true);
  return timeTicks(world, ticks, () => getUp(world, [world.player]));
}

/** On every map somebody at another of its quests. */
export function measureQuesters(ticks = 2000): TickTimes {
  const world = kal7World();
  const players = Array.from({ length: QUESTERS }, (_, index) => {
    const map = kal7ArcMaps[index % kal7ArcMaps.length];
    const player = addKal7Player(world, index);
    const quests = kal7ArcQuests.filter(({ mapId, group }) => mapId === map.mapId && group === 'main');
    const quest = quests[Math.floor(index / kal7ArcMaps.length) % quests.length];
    const before = kal7MainQuests.slice(0, kal7MainQuests.indexOf(quest));
    const record = world.ctx.players.get(player.id);
    if (!record) throw new Error('no player');
    record.kal7ArcQuests = Object.fromEntries(
      before.map(({ questId, stages }) => [
        questId,
        { questId, state: 'done', stageIndex: stages.length, stageProgress: 0 } as const,
      ]),
    );
    world.setPlayerLevel(map.levelMax, player.id);
    const { hub } = kal7PlacementOf(map.mapId) ?? { hub: world.ctx.worldContent.playerStart };
    const at = findNearestStandablePoint(DEFAULT_SEED, { x: hub.x, z: hub.z - 6 });
    placeOnGround(world.ctx, player, at.x, at.z);
    world.run(player.id, 'setKal7AutoQuest', [true]);
    return player;
  });
  return timeTicks(world, ticks, () => getUp(world, players));
}

/** Two hundred who fight by themselves, each among five creatures that never fall. */
export function measureAutoBattles(ticks = 600): TickTimes & { beforeMb: number; afterMb: number; fighting: number } {
  const world = kal7World({ world: { ...profileWorldContent(), camps: [] } });
  const { ctx } = world;
  const spots = kal7ArcMaps.flatMap(({ mapId }) => kal7PlacementOf(mapId)?.sites ?? []);
  const foes: Entity[] = [];
  const players = Array.from({ length: FIGHTERS }, (_, index) => {
    const player = addKal7Player(world, index);
    world.setPlayerLevel(60, player.id);
    const { pos } = spots[index % spots.length];
    const turn = 2.4 * index;
    const spread = (reach: number, angle: number) =>
      findNearestStandablePoint(DEFAULT_SEED, {
        x: pos.x + reach * Math.sin(angle),
        z: pos.z + reach * Math.cos(angle),
      });
    const at = spread(6, turn);
    placeOnGround(ctx, player, at.x, at.z);
    for (let foe = 0; foe < FOES_EACH; foe++)
      foes.push(addMob(world, 'forest_wolf', spread(12, turn + foe), 60, { hpBase: 1e6, aggroRadius: 25 }));
    world.run(player.id, 'setKal7AutoBattle', [true]);
    return player;
  });
  const heal = () => {
    if (ctx.tickCount % 20 === 0) for (const unit of ctx.entities.values()) if (!unit.dead) unit.hp = unit.maxHp;
    getUp(world, players);
  };
  const times = timeTicks(world, ticks, heal);
  const beforeMb = megabytesInUse();
  timeTicks(world, 2 * ticks, heal);
  return { ...times, beforeMb, afterMb: megabytesInUse(), fighting: foes.filter(({ inCombat }) => inCombat).length };
}
