import { beforeEach, expect, it } from 'vitest';
import { type Kal7ArcStage, kal7StageFamily } from '../../../content/kal7/arc/arcQuest';
import { kal7ArcQuest, kal7ArcQuests, kal7MainQuests } from '../../../content/kal7/arc/arcQuests';
import { profileWorldContent } from '../../../content/kal7/arc/campaignWorld';
import { kal7QelComparisonWorld } from '../../../content/kal7/arc/comparison/comparisonWorld';
import { besideObjective, kal7StageObjectivePoint } from '../../../content/kal7/arc/objectivePoints';
import { kal7TravelPortals } from '../../../content/kal7/arc/portals';
import { kal7KillXp } from '../../../content/kal7/mobTables';
import { DEFAULT_SEED } from '../../../content/shared/constants';
import { distXZ, type Point } from '../../../content/shared/geometry';
import { castLabelFor } from '../../../language/castLabel';
import '../../../language/en/kal7/quests';
import { ownEscortWaits } from '../../../start/controls/escortStart';
import { dealDamage } from '../../combat/damage';
import { aggroMob } from '../../combat/engagement';
import { leaveDungeonInstance } from '../../instances/doors';
import { placeOutside } from '../../instances/outside';
import type { PlayerRecord } from '../../world/playerRecord';
import { addMob, eventsOf, run, teleport } from '../../world/testWorld';
import { World } from '../../world/world';
import { kal7Rules } from '../kal7Rules';
import { kal7KillExperience } from '../kills';
import { kal7Messages } from '../progress/messages';
import { findKal7QuestNpc } from './autoQuest';
import { kal7ArcEncounterRuns, kal7FoeGrounds } from './encounters';
import { escortRuns } from './escorts';
import { kal7RepeatableQuestAtBoard } from './quests';
import { campaignRuns } from './trials';

let world: World;
let record: PlayerRecord;
let now: number;

const config = {
  seed: DEFAULT_SEED,
  playerClass: 'warrior',
  playerName: 'Tester',
  playerClassKal7: 'warrior',
  rules: kal7Rules,
  lockoutNowMs: () => now,
} as const;

beforeEach(() => {
  now = Date.UTC(2030, 0, 1, 12);
  world = new World({ ...config, world: { ...profileWorldContent(), camps: [] } });
  record = world.ctx.players.get(world.playerId) ?? expect.unreachable();
});

/** Brings him to a stage of the story, with all before it done. */
function standAt(questId: string, stageIndex: number): Point {
  const before = kal7MainQuests.slice(
    0,
    kal7MainQuests.findIndex((quest) => quest.questId === questId),
  );
  const done = before.map(({ questId: id, stages }) => {
    return [id, { questId: id, state: 'done', stageIndex: stages.length, stageProgress: 0 } as const] as const;
  });
  const current = { questId, state: 'active', stageIndex, stageProgress: 0 } as const;
  record.kal7ArcQuests = { ...Object.fromEntries(done), [questId]: current };
  const stage = kal7ArcQuest(questId)?.stages[stageIndex] ?? expect.unreachable();
  return kal7StageObjectivePoint(questId, stage, 0) ?? expect.unreachable();
}

it('counts a visit only when he has been there, not when somebody sends him', () => {
  standAt('M01-Q02', 0);
  const { 'M01-Q02': _, ...before } = record.kal7ArcQuests ?? {};
  record.kal7ArcQuests = before;
  const talkTo = (name: string) => {
    const npc = [...world.entities.values()].find((unit) => unit.name === name) ?? expect.unreachable();
    teleport(world, world.player, { x: npc.pos.x, z: npc.pos.z - 2 });
    world.targetEntity(npc.id);
    world.interact();
  };
  talkTo('Maela do Vau');
  expect(record.kal7ArcQuests?.['M01-Q02']).toMatchObject({ state: 'active', stageIndex: 0 });
  talkTo('Sara das Ervas');
  expect(record.kal7ArcQuests?.['M01-Q02']?.stageIndex).toBe(1);
  world.chat('/quest');
  const { title } = kal7ArcQuest('M01-Q02') ?? expect.unreachable();
  expect(eventsOf(world.tick(), 'log').at(-1)?.text).toMatch(new RegExp(`Quest log .1.: ${title} — .* 0/\\d`));
});

it('keeps a portal shut until the story leads through it, and says so once', () => {
  const [{ a, b }] = kal7TravelPortals(world.ctx.worldContent);
  const errorsAtGate = (): string[] => {
    teleport(world, world.player, a);
    return eventsOf(run(world, 1), 'error').map(({ text }) => text);
  };
  standAt('M01-Q06', 0);
  expect(errorsAtGate()).toEqual([expect.stringContaining('has not opened')]);
  expect(distXZ(world.player.pos, a)).toBeLessThan(1);
  standAt('M02-Q01', 0);
  expect(errorsAtGate()).toEqual([]);
  expect(distXZ(world.player.pos, b)).toBeLessThan(10);
  // Whom a fight has led into it stays, until he comes of his own accord.
  world.setKal7AutoBattle(true);
  errorsAtGate();
  expect(distXZ(world.player.pos, a)).toBeLessThan(10);
  world.setKal7AutoBattle(false);
  errorsAtGate();
  expect(distXZ(world.player.pos, a)).toBeLessThan(10);
  teleport(world, world.player, { x: a.x + 10, z: a.z });
  run(world, 0.1);
  errorsAtGate();
  expect(distXZ(world.player.pos, b)).toBeLessThan(10);
});

it('keeps its camps off the ground of each strong or great foe', () => {
  const { ctx } = new World({ ...config, world: profileWorldContent() });
  const creatures = [...ctx.entities.values()].filter(({ kind }) => kind === 'mob');
  const grounds = kal7FoeGrounds(ctx);
  expect(grounds).toHaveLength(90);
  for (const ground of grounds) {
    expect(Math.min(...creatures.map(({ pos }) => distXZ(pos, ground)))).toBeGreaterThan(12);
  }
});

it('has a great foe wait until he is attacked, wherever the stage before has left his hero', () => {
  const { x, z } = besideObjective(standAt('M04-Q06', 2));
  world.setPlayerLevel(40);
  teleport(world, world.player, { x: x - 3, z });
  run(world, 3);
  const [{ entityId }] = kal7ArcEncounterRuns(world.ctx).values();
  expect(world.entities.get(entityId)).toMatchObject({ mobBoss: true, aggroTargetId: null });
});

it.each([
  ['its hero, whoever struck it first', 3, ['ready', 'active']],
  // Where two are as far, their foes look alike and stand at one place.
  ['who has slain it, when its hero had no part in that', 35, ['active', 'ready']],
])('counts the foe of a story for %s', (_, away, states) => {
  const { x, z } = besideObjective(standAt('M04-Q06', 2));
  const other = world.ctx.players.get(world.addPlayer('paladin', 'Outro', 'lancer')) ?? expect.unreachable();
  other.kal7ArcQuests = structuredClone(record.kal7ArcQuests);
  const otherUnit = world.ctx.entities.get(other.entityId) ?? expect.unreachable();
  teleport(world, world.player, { x: x - away, z });
  teleport(world, otherUnit, { x: x - 3, z });
  run(world, 0.1);
  const [{ entityId }] = kal7ArcEncounterRuns(world.ctx).values();
  const foe = world.entities.get(entityId) ?? expect.unreachable();
  const strike = { school: 'physical', final: true } as const;
  dealDamage(world.ctx, otherUnit, foe, 1, strike);
  if (away < 10) dealDamage(world.ctx, world.player, foe, 1, strike);
  run(world, 0.1);
  dealDamage(world.ctx, otherUnit, foe, 1e9, strike);
  expect([record, other].map(({ kal7ArcQuests }) => kal7ArcQuests?.['M04-Q06'].state)).toEqual(states);
});

it('leaves him his great foe when a friend who is not so far yet slays a lesser one', () => {
  const { x, z } = standAt('M01-Q06', 3);
  const friend = world.ctx.players.get(world.addPlayer('paladin', 'Outro', 'lancer')) ?? expect.unreachable();
  friend.kal7ArcQuests = { 'M01-Q06': { questId: 'M01-Q06', state: 'active', stageIndex: 1, stageProgress: 0 } };
  const friendsUnit = world.ctx.entities.get(friend.entityId) ?? expect.unreachable();
  world.partyInvite(friend.entityId);
  world.seat(friend.entityId).partyAccept();
  for (const unit of [world.player, friendsUnit]) teleport(world, unit, { x, z });
  run(world, 0.1);
  const runs = [...kal7ArcEncounterRuns(world.ctx).values()];
  const lesser = runs.find(({ ownerPid }) => ownerPid === friend.entityId) ?? expect.unreachable();
  const foe = world.entities.get(lesser.entityId) ?? expect.unreachable();
  dealDamage(world.ctx, friendsUnit, foe, 1e9, { school: 'physical', final: true });
  expect(friend.kal7ArcQuests['M01-Q06'].stageIndex).toBe(2);
  expect(record.kal7ArcQuests?.['M01-Q06']).toMatchObject({ state: 'active', stageIndex: 3 });
});

it('leaves nothing behind of a trial that took its time', () => {
  const { stages } = kal7ArcQuest('M04-Q05') ?? expect.unreachable();
  const index = stages.findIndex(({ kind }) => kind.startsWith('short-dungeon'));
  const point = standAt('M04-Q05', index);
  const before = world.entities.size;
  world.setPlayerLevel(200);
  teleport(world, world.player, point);
  run(world, 0.1);
  const [trial] = campaignRuns(world.ctx).values();
  expect(trial.guardIds).toHaveLength(3);
  // Who logs out in there comes back where he went in.
  const saved = structuredClone(world.saveCharacter(world.playerId));
  const strike = (id: number | null) => {
    const foe = world.entities.get(id ?? -1);
    if (foe) dealDamage(world.ctx, world.player, foe, 1e9, { school: 'physical', final: true });
    // Long enough for a body to be gone.
    run(world, 15);
  };
  for (const id of trial.guardIds) strike(id);
  const master = world.entities.get(trial.bossId ?? -1) ?? expect.unreachable();
  expect(kal7KillExperience(master)).toBeCloseTo(20 * kal7KillXp(4));
  for (let step = 0; step < (stages[index].goal ?? 1); step++) {
    const next = world.entities.get(trial.bossId ?? -1) ?? expect.unreachable();
    // Out of its sight he may draw breath, wherever he has won.
    expect(distXZ(next.pos, world.player.pos)).toBeGreaterThan(12);
    teleport(world, world.player, next.pos);
    strike(next.id);
  }
  expect(campaignRuns(world.ctx).size).toBe(0);
  expect([...world.ctx.kal7RuntimeMobTemplates.keys()].filter((id) => id.includes(`m04-q05_${index}`))).toEqual([]);
  expect(world.entities.size).toBeLessThanOrEqual(before + 1);
  world.loadCharacter(world.playerId, saved);
  expect(distXZ(world.player.pos, point)).toBeLessThan(5);
});

it('has the auto quest go into a trial again that was left halfway', () => {
  const stages = kal7ArcQuest('M04-Q05')?.stages ?? [];
  const index = stages.findIndex(({ kind }) => kind.startsWith('short-dungeon'));
  teleport(world, world.player, standAt('M04-Q05', index));
  run(world, 0.1);
  const [left] = campaignRuns(world.ctx).values();
  leaveDungeonInstance(world.ctx, world.playerId);
  run(world, 1);
  expect([...campaignRuns(world.ctx).values()]).toEqual([left]);
  world.setKal7AutoQuest(true);
  run(world, 1);
  const [again] = campaignRuns(world.ctx).values();
  expect(again).not.toBe(left);
  expect(again.inside).toBe(true);
  // Its room has no door: for the chat he is still in the land that he came from.
  expect(distXZ(placeOutside(world.ctx, world.player), again.returnPos)).toBeLessThan(1);
});

it('lets the bodies of its foes lie for a while, and sends the next at once', () => {
  const isHunt = ({ kind, goal = 1 }: Kal7ArcStage) => kal7StageFamily(kind) === 'combat' && goal > 1;
  const { questId, stages } = kal7MainQuests.find((quest) => quest.stages.some(isHunt)) ?? expect.unreachable();
  teleport(world, world.player, standAt(questId, stages.findIndex(isHunt)));
  run(world, 0.1);
  const foe = () =>
    world.entities.get([...kal7ArcEncounterRuns(world.ctx).values()][0].entityId) ?? expect.unreachable();
  const first = foe();
  dealDamage(world.ctx, world.player, first, 1e9, { school: 'physical', final: true });
  run(world, 5);
  expect(world.entities.get(first.id)?.dead).toBe(true);
  expect(foe()).toMatchObject({ dead: false });
  run(world, 6);
  expect(world.entities.has(first.id)).toBe(false);
  const templates = world.ctx.kal7RuntimeMobTemplates;
  teleport(world, world.player, standAt('M01-Q02', 0));
  run(world, 0.2);
  expect(templates.size).toBe(0);
});

/** Before the trial among the day's orders, with so many tickets. */
function standAtOrderedTrial(tickets: number): void {
  const orders = kal7ArcQuest('M04-Q08') ?? expect.unreachable();
  const index = orders.stages.findIndex(({ kind }) => kind.startsWith('short-dungeon'));
  const point = standAt('M04-Q05', 0);
  const state = { questId: 'M04-Q08', state: 'active', stageIndex: 0, stageProgress: 0 } as const;
  record.kal7ArcQuests = { ...record.kal7ArcQuests, 'M04-Q08': { ...state, selectedStageIndexes: [index] } };
  record.kal7DungeonTickets = { ticketType: 3, count: tickets, resetAtMs: Date.UTC(2030, 0, 1, 5) };
  world.setPlayerLevel(200);
  teleport(world, world.player, kal7StageObjectivePoint('M04-Q08', orders.stages[index], 0) ?? point);
}

it('lets who was cut off inside a trial begin it anew for the same ticket, and who walked out for another', () => {
  const ticketsKept = () => {
    const { profile } = world.saveCharacter(world.playerId);
    return (profile as PlayerRecord).kal7DungeonTickets?.count;
  };
  standAtOrderedTrial(2);
  run(world, 0.2);
  expect(campaignRuns(world.ctx).size).toBe(1);
  expect([record.kal7DungeonTickets?.count, ticketsKept()]).toEqual([1, 2]);
  leaveDungeonInstance(world.ctx, world.playerId);
  run(world, 0.2);
  expect(ticketsKept()).toBe(1);
});

it('carries out in the workshop the order at whose place he stands, whatever else he has taken before', () => {
  const orders = ['M05-Q10', 'M05-Q02'].map((questId) => {
    const stages = kal7ArcQuest(questId)?.stages ?? [];
    const stageIndex = stages.findIndex(({ kind }) => kal7StageFamily(kind) === 'craft');
    return { questId, state: 'active', stageIndex, stageProgress: 0 } as const;
  });
  record.kal7ArcQuests = Object.fromEntries(orders.map((order) => [order.questId, { ...order }]));
  record.kal7ArcRewards = { items: { 'material-dusk-resin': 8 } };
  const [, { questId, stageIndex }] = orders;
  const stage = kal7ArcQuest(questId)?.stages[stageIndex] ?? expect.unreachable();
  teleport(world, world.player, kal7StageObjectivePoint(questId, stage, 0) ?? expect.unreachable());
  world.kal7CampaignProfession();
  expect(orders.map((order) => record.kal7ArcQuests?.[order.questId]?.stageIndex)).toEqual([
    orders[0].stageIndex,
    stageIndex + 1,
  ]);
});

it('fights its way out of an ordered trial that has drawn it in on the way to something else', () => {
  standAtOrderedTrial(2);
  world.setKal7AutoQuest(true, 'M04-Q05');
  run(world, 0.2);
  expect(campaignRuns(world.ctx).size).toBe(1);
  run(world, 120, () => campaignRuns(world.ctx).size === 0);
  expect(record.kal7ArcQuests?.['M04-Q08']?.state).toBe('ready');
  expect(record.kal7AutoQuest).toMatchObject({ questId: 'M04-Q05', suspended: false });
});

it('gives back the body of a spirit that was cut off inside a trial, or has walked out', () => {
  standAtOrderedTrial(2);
  run(world, 0.2);
  dealDamage(world.ctx, null, world.player, world.player.hp, { school: 'physical', final: true });
  world.releaseSpirit();
  const back = new World({ ...config, world: { ...profileWorldContent(), camps: [] } });
  back.loadCharacter(back.playerId, world.saveCharacter(world.playerId));
  expect(back.player.ghost).toBe(true);
  leaveDungeonInstance(world.ctx, world.playerId);
  for (const spirit of [back, world]) {
    spirit.resurrectAtCorpse();
    expect(spirit.player.dead).toBe(false);
  }
});

it('turns away who has no ticket left, and goes on by itself after five the next morning', () => {
  standAtOrderedTrial(0);
  world.setKal7AutoQuest(true, 'M04-Q08');
  const refusals = (seconds: number) => eventsOf(run(world, seconds), 'error').map(({ text }) => text);
  expect(refusals(2)).toEqual([kal7Messages.noTickets]);
  now = Date.UTC(2030, 0, 2, 4, 59);
  expect(refusals(2)).toEqual([]);
  expect(campaignRuns(world.ctx).size).toBe(0);
  now = Date.UTC(2030, 0, 2, 5, 1);
  run(world, 1);
  expect(campaignRuns(world.ctx).size).toBe(1);
  expect(record.kal7DungeonTickets?.count).toBe(1);
  expect(record.kal7AutoQuest?.suspended).toBe(false);
});

it('has the interact key fetch whoever waits for him, once', () => {
  const point = standAt('M02-Q02', 2);
  teleport(world, world.player, point);
  run(world, 0.1);
  const [escort] = escortRuns(world.ctx).values();
  const { pos } = world.entities.get(escort.npcId ?? -1) ?? expect.unreachable();
  expect(ownEscortWaits(world)).toBe(false);
  teleport(world, world.player, { x: pos.x + 1, z: pos.z });
  expect(ownEscortWaits(world)).toBe(true);
  world.interact();
  expect(escort.started).toBe(true);
  expect(ownEscortWaits(world)).toBe(false);
  const npc = world.entities.get(escort.npcId ?? -1) ?? expect.unreachable();
  dealDamage(world.ctx, null, npc, 1e9, { school: 'physical', final: true });
  expect(eventsOf(run(world, 1), 'error').map(({ text }) => text)).toEqual([kal7Messages.escortLost]);
  expect([escort.started, escort.npcId]).toEqual([false, null]);
  run(world, 31);
  expect(escort.npcId).not.toBeNull();
});

it('gives at each board the orders of its own map, also where two share a land', () => {
  const config = { seed: DEFAULT_SEED, playerClass: 'warrior', playerName: 'Tester', rules: kal7Rules } as const;
  world = new World({ ...config, playerClassKal7: 'warrior', world: kal7QelComparisonWorld() });
  for (const { id, entityId } of world.ctx.worldContent.services.noticeboards) {
    const questId = kal7RepeatableQuestAtBoard(world.ctx, world.playerId, entityId);
    expect(id).toContain(kal7ArcQuest(questId ?? '')?.mapId);
  }
});

it('lets the story do the walking while auto-battle is on, which stays the player’s once he has pressed it', () => {
  world.setKal7AutoBattle(true);
  world.setKal7AutoQuest(true);
  run(world, 60, () => record.kal7ArcQuests?.['M01-Q01'] !== undefined);
  expect(record.kal7ArcQuests?.['M01-Q01']).toBeDefined();

  const quest = record.kal7AutoQuest ?? expect.unreachable();
  quest.battleOwned = true;
  world.setKal7AutoBattle(true);
  world.setKal7AutoQuest(false);
  expect(world.kal7AutoBattleActive()).toBe(true);
});

it('has him stand at a lesson, wherever that finds him', () => {
  const { player } = world;
  const at = standAt('M01-Q02', 2);
  teleport(world, player, { x: at.x, z: at.z - 30 });
  const { x, z } = player.pos;
  world.setKal7AutoQuest(true);
  run(world, 3);
  expect([player.pos.x, player.pos.z]).toEqual([x, z]);
  expect(record.kal7WaitsFor).toBe('lesson');
});

it('lets auto-battle have him while the story waits for its player', () => {
  const quest = kal7MainQuests.find(({ stages }) => stages.some(({ lesson }) => lesson?.includes('poções')));
  const { questId, stages } = quest ?? expect.unreachable();
  const at = standAt(
    questId,
    stages.findIndex(({ lesson }) => lesson?.includes('poções')),
  );
  teleport(world, world.player, at);
  world.setKal7AutoQuest(true);
  world.setKal7AutoBattle(true);
  run(world, 0.2);
  const wolf = addMob(world, 'forest_wolf', { x: at.x + 15, z: at.z }, 1);
  run(world, 30, () => wolf.dead);
  expect(wolf.dead).toBe(true);
  // Its fights may lead him into an open portal, but not through it: nothing would bring him back.
  const [{ b }] = kal7TravelPortals(world.ctx.worldContent);
  teleport(world, world.player, b);
  run(world, 0.2);
  expect(distXZ(world.player.pos, b)).toBeLessThan(10);
  standAt(questId, 0);
  run(world, 0.1);
  expect(record.kal7AutoQuest?.waitsAt).toBeUndefined();
});

it('has a lesson within reach of who has spent its price before, and lets him pass who has learnt it already', () => {
  const [craft, mount] = [kal7ArcQuest('M01-Q04'), kal7ArcQuest('M02-Q04')].map(
    (quest) => quest?.stages.findIndex(({ kind }) => kind === 'system-tutorial') ?? -1,
  );
  standAt('M01-Q04', craft);
  record.copper = 917;
  const told = eventsOf(run(world, 1), 'loot').map(({ text }) => text);
  expect(told).toEqual(['You receive: 40s 83c.', 'You receive: Sun Stone.']);
  world.kal7CraftMaterial('material-solarScroll');
  world.kal7EnhanceItem(record.kal7Equipment?.[1] ?? 0);
  expect(record.kal7ArcQuests?.['M01-Q04']?.stageIndex).toBe(craft + 2);
  standAt('M01-Q04', craft);
  run(world, 1);
  expect(record.copper).toBe(917);

  standAt('M02-Q04', mount);
  world.kal7AcknowledgeTutorial('M02-Q04');
  expect(record.kal7ArcQuests?.['M02-Q04']?.stageIndex).toBe(mount);
  record.kal7Mounts = { owned: { 'brook-stag': 1 }, equippedMountId: 'brook-stag' };
  world.kal7AcknowledgeTutorial('M02-Q04');
  expect(record.kal7ArcQuests?.['M02-Q04']?.stageIndex).toBe(mount + 1);
});

it('takes no lost duel for a defeat of his story', () => {
  const { player, playerId } = world;
  standAt('M01-Q02', 2);
  const rival = world.seat(world.addPlayer('paladin', 'Outro', 'lancer'));
  teleport(world, rival.player, player.pos);
  world.setKal7AutoQuest(true);
  rival.duelRequest(playerId);
  world.duelAccept();
  run(world, 4);
  dealDamage(world.ctx, rival.player, player, 1e9, { school: 'physical' });
  expect([player.dead, record.kal7AutoQuest?.defeats]).toEqual([true, undefined]);
});

it('lets who was slain get his strength back before it leads him on, and gives up after the third death in one place', () => {
  const { player, ctx } = world;
  standAt('M01-Q01', 1);
  world.setKal7AutoQuest(true);
  const dieAndGetUp = () => {
    const { x, z } = player.pos;
    dealDamage(ctx, null, player, 1e9, { school: 'physical', final: true });
    world.releaseSpirit();
    teleport(world, player, { x, z });
    expect(world.resurrectAtCorpse()).toBe(true);
    return { x, z };
  };
  const at = dieAndGetUp();
  run(world, 5);
  expect(distXZ(player.pos, at)).toBeLessThan(0.1);
  run(world, 30, () => distXZ(player.pos, at) > 1);
  expect(player.hp).toBeGreaterThan(0.9 * player.maxHp);

  // What he has done meanwhile makes up for it.
  standAt('M01-Q01', 2);
  for (let deaths = 1; deaths <= 3; deaths++) {
    expect(world.kal7AutoQuestActive()).toBe(true);
    dieAndGetUp();
    const told = eventsOf(run(world, 0.2), 'error').map(({ text }) => text);
    expect(told).toEqual(deaths < 3 ? [] : [kal7Messages.journeyGivenUp]);
  }
  expect(world.kal7AutoQuestActive()).toBe(false);
});

it('has him draw breath before a fight and a long way, and not before a talk near by', () => {
  const { player } = world;
  const stageOf = (test: (stage: Kal7ArcStage) => boolean) => {
    const { questId, stages } = kal7MainQuests.find((quest) => quest.stages.some(test)) ?? expect.unreachable();
    return standAt(questId, stages.findIndex(test));
  };
  const setsOut = (from: Point) => {
    teleport(world, player, { x: from.x, z: from.z - 30 });
    player.hp = 0.2 * player.maxHp;
    world.setKal7AutoQuest(false);
    world.setKal7AutoQuest(true);
    const { z } = player.pos;
    run(world, 2);
    return player.pos.z !== z;
  };
  const farOff = stageOf(({ kind }) => kind === 'talk');
  const { pos: home } = findKal7QuestNpc(world.ctx, 'kal7_m01_vila_do_vau_sara_das_ervas') ?? expect.unreachable();
  expect([home, farOff].map(setsOut)).toEqual([true, false]);
  expect(setsOut(stageOf(({ kind }) => kal7StageFamily(kind) === 'combat'))).toBe(false);
});

it('has him turn on whoever is at his heels, and not run on into the next pack', () => {
  const { player, ctx } = world;
  const at = standAt('M01-Q01', 1);
  teleport(world, player, { x: at.x, z: at.z - 60 });
  const { x, z } = player.pos;
  const wolf = addMob(world, 'forest_wolf', { x, z: z - 8 }, 1);
  aggroMob(ctx, wolf, player, false);
  world.setKal7AutoQuest(true);
  run(world, 20, () => wolf.dead);
  expect(wolf.dead).toBe(true);
  expect(distXZ(player.pos, { x, z })).toBeLessThan(10);
});

it('has auto-battle go up to a pursuer who keeps his distance', () => {
  const { player, ctx } = world;
  const at = standAt('M01-Q01', 1);
  teleport(world, player, { x: at.x, z: at.z - 60 });
  const { x, z } = player.pos;
  const shooter = addMob(world, 'forest_wolf', { x, z: z - 8 }, 1, { moveSpeed: 0 });
  aggroMob(ctx, shooter, player, false);
  // He was on his way to another, who hasn't noticed him yet.
  world.targetEntity(addMob(world, 'forest_wolf', { x, z: z + 25 }, 1).id);
  world.setKal7AutoQuest(true);
  world.setKal7AutoBattle(true);
  run(world, 20, () => shooter.dead);
  expect(shooter.dead).toBe(true);
  run(world, 5);
  expect(distXZ(player.pos, shooter.pos)).toBeGreaterThan(10);
});

it('rides where it leads him far', () => {
  const { player } = world;
  record.ridingTrained = true;
  record.kal7Mounts = { owned: { 'brook-stag': 1 } };
  world.kal7EquipMount('brook-stag');
  run(world, 2);
  const ridesFrom = (yards: number) => {
    const { x, z } = standAt('M01-Q01', 0);
    player.mountKey = '';
    teleport(world, player, { x: x - yards, z });
    world.setKal7AutoQuest(true);
    run(world, 3);
    world.setKal7AutoQuest(false);
    return player.mountKey !== '';
  };
  expect([ridesFrom(50), ridesFrom(80)]).toEqual([false, true]);
});

it('has him walk to each of the places that he is to stand by', () => {
  teleport(world, world.player, standAt('M01-Q06', 2));
  run(world, 1);
  expect(record.kal7ArcQuests?.['M01-Q06']).toMatchObject({ stageIndex: 2, stageProgress: 1 });
});

it('sends somebody against whoever holds a post, also one who is above him', () => {
  const post = standAt('M02-Q05', 3);
  world.setPlayerLevel(30);
  teleport(world, world.player, { x: post.x - 3, z: post.z });
  run(world, 1);
  const comes = [...world.entities.values()].find(({ templateId }) => templateId.startsWith('kal7_quest_m02-q05'));
  expect(comes?.aggroTargetId).toBe(world.playerId);
});

it('takes an order of the workshop from where the step before it ends', () => {
  for (const { questId, stages } of kal7ArcQuests)
    for (const [stageIndex, stage] of stages.entries()) {
      const before = stages[stageIndex - 1];
      if (kal7StageFamily(stage.kind) !== 'craft' || before.kind === 'system-tutorial') continue;
      const endedAt = kal7StageObjectivePoint(questId, before, (before.goal ?? 1) - 1) ?? expect.unreachable();
      teleport(world, world.player, endedAt);
      record.kal7ArcQuests = { [questId]: { questId, state: 'active', stageIndex, stageProgress: 0 } };
      world.kal7CampaignProfession();
      const refusals = eventsOf(world.tick(), 'error').map(({ text }) => text);
      expect(refusals, stage.text).not.toContain(kal7Messages.tooFar);
    }
});

it('says at a track that he looks at it, and not that he gathers it', () => {
  const isTracks = ({ kind }: Kal7ArcStage) => kind === 'track-signs';
  const { questId, stages } = kal7MainQuests.find((quest) => quest.stages.some(isTracks)) ?? expect.unreachable();
  teleport(world, world.player, standAt(questId, stages.findIndex(isTracks)));
  run(world, 0.1);
  world.interact();
  const { castingAbility, gatherCastNodeId } = world.player;
  expect(castLabelFor(castingAbility ?? '', undefined, gatherCastNodeId)).toBe('Examining');
  run(world, 2.5);
  expect(record.kal7ArcQuests?.[questId]).not.toMatchObject({
    stageIndex: stages.findIndex(isTracks),
    stageProgress: 0,
  });
});
