// The second game beside the classic one: one process, one database, two worlds.
import { expect, it, vi } from 'vitest';
import { kal7RankItems } from '../../../../src/game/content/kal7/gear/equipment';
import { SECOND_PROFILE } from '../../../../src/game/content/shared/profileClasses';
import { PROFILE_HEADER, type RealmList } from '../../../../src/game/session/api/records';
import { refusals } from '../../../../src/game/session/api/refusals';
import type { SnapFrame } from '../../../../src/game/session/protocol';
import { addMob } from '../../../../src/game/sim/world/testWorld';
import { loadSecondGame } from '../../secondGame';
import { layTable, type Player } from '../testClients';
import { enterSecondGame, rejoin } from './secondGameTable';

it('runs beside the classic realm, each with its own people', async () => {
  const load = vi.fn(loadSecondGame);
  const table = await layTable({ loadSecondWorld: load });
  const { realm } = table;
  const classic = await table.join('Oldtimer');
  const stranger = await table.dial({ token: 'nobody', characterId: 1, accountId: 1 }, { profile: SECOND_PROFILE });
  expect(stranger.sentAway).toBe(refusals.notAuthenticated);
  expect(load).not.toHaveBeenCalled();

  const lancer = await enterSecondGame(table, 'Lanca', 'paladin', classic.accountId);
  expect(lancer.session.kal7PlayerState()).toMatchObject({ classId: 5, playerLevel: 1, fullCampaignAvailable: true });
  expect(lancer.session.kal7QuestTrackerEntries()).toMatchObject([{ objective: { kind: 'reach-giver' } }]);
  expect(lancer.session.entities.size).toBeGreaterThan(1);
  expect(lancer.session.known.map(({ def }) => def.id)).toContain('kal7_ultimate_5');
  expect([classic.session.kal7PlayerState(), classic.session.entities.size > 1]).toEqual([null, true]);

  const client = Object.assign(realm.client(), { token: classic.token });
  const { realms, characters } = await client.call<RealmList>('GET', 'realms');
  expect(realms.map(({ profile }) => profile)).toEqual(['qel-classic', SECOND_PROFILE]);
  expect(characters).toEqual({ [realms[0].name]: 1, [realms[1].name]: 1 });
  expect((await client.listCharacters()).map(({ name }) => name)).toEqual(['Oldtimer']);
  client.profile = SECOND_PROFILE;
  expect(await client.listCharacters()).toMatchObject([{ name: 'Lanca', online: true }]);
  expect(await client.createCharacter('Arvore', 'taoist')).toMatchObject({ class: 'priest', realm: realms[1].name });
  await expect(client.createCharacter('Druida', 'druid')).rejects.toThrow(refusals.invalidClass);

  // Neither is known, heard or found where the other plays.
  classic.session.friendAdd('Lanca');
  lancer.session.chat('/general Ola');
  await table.step(3);
  const heard = classic.events.filter(({ type }) => type === 'error');
  expect(heard.map((event) => Reflect.get(event, 'text'))).toEqual([expect.stringContaining('Lanca')]);
  const board = await fetch(`${realm.url}/api/leaderboard`, { headers: { [PROFILE_HEADER]: SECOND_PROFILE } });
  expect((await board.json()).leaders.map(({ name }: { name: string }) => name)).not.toContain('Oldtimer');
});

it('keeps the classic realm going when the second game cannot be loaded', async () => {
  const table = await layTable({
    loadSecondWorld: () => Promise.reject(new Error('a broken table')),
  });
  const classic = await table.join('Oldtimer');
  const lancer = await enterSecondGame(table, 'Lanca', 'paladin');
  expect(lancer.reports).toEqual([refusals.realmUnavailable]);
  await table.step();
  expect(classic.reports).toEqual([]);
});

const payloadsTo = ({ socket }: Player, from: number): unknown[] =>
  socket.heard
    .slice(from)
    .map((text) => (JSON.parse(text) as SnapFrame).self?.readings ?? {})
    .flatMap((readings) => Object.entries(readings).filter(([name]) => name.startsWith('kal7PlayerState')))
    .map(([, value]) => value);

it('shows a player what he has gained, and others how he looks, rides and strikes; all of it outlasts a restart', async () => {
  const table = await layTable();
  const lancer = await enterSecondGame(table, 'Lanca', 'paladin');
  const witness = await enterSecondGame(table, 'Olhos', 'mage');
  const live = table.realm.running.realms.holding(lancer.characterId) ?? expect.unreachable();
  const pid = live.pidOf(lancer.characterId) ?? -1;
  const record = live.world.ctx.players.get(pid) ?? expect.unreachable();
  const seen = () => witness.session.entities.get(lancer.session.playerId) ?? expect.unreachable();
  expect(seen().kal7VisualClassId).toBe('5');

  const [piece] = kal7RankItems(5, 1).filter(({ equipSlot }) => equipSlot === 6);
  record.kal7EquipmentInstances = {
    ...record.kal7EquipmentInstances,
    [piece.itemId]: { itemId: piece.itemId, enhancement: 0 },
  };
  record.kal7Materials = { solarScroll: 3 };
  record.kal7ArcRewards = { systems: ['mount-summon'], tickets: { 'mount-ticket-dawn': 1 } };
  live.world.setPlayerLevel(20, pid);
  await table.step(12);
  let heard = lancer.socket.heard.length;
  await table.step(40);
  expect(payloadsTo(lancer, heard)).toEqual([]);

  heard = lancer.socket.heard.length;
  lancer.session.kal7EquipItem(piece.itemId);
  lancer.session.kal7EnhanceItem(piece.itemId);
  await table.step(2);
  const sent = payloadsTo(lancer, heard);
  expect(sent).toHaveLength(1);
  expect(Object.keys(sent[0] as object)).not.toContain('kal7Codex');
  expect(lancer.session.kal7PlayerState()).toMatchObject({
    kal7Materials: { solarScroll: 2 },
    kal7Equipment: { [piece.equipSlot]: piece.itemId },
    kal7EquipmentInstances: { [piece.itemId]: { enhancement: 1 } },
  });
  expect(lancer.events).toContainEqual(expect.objectContaining({ type: 'kal7EnhancementResult', outcome: 'success' }));
  expect(witness.events.filter(({ type }) => type === 'kal7EnhancementResult')).toEqual([]);
  expect(lancer.session.player.kal7?.physicalDefense).toBe(live.world.entities.get(pid)?.kal7?.physicalDefense);

  Object.assign(live.world.entities.get(pid) ?? {}, { kal7Shield: { skillId: 2503, remaining: 8, magnitude: 0.3 } });
  await table.step(20);
  expect([...lancer.session.kal7RunningSkills()]).toEqual([['kal7_skill_2503', expect.closeTo(7, 0)]]);

  lancer.session.kal7RedeemTicket('mount-ticket-dawn');
  await table.step(2);
  const [mount] = Object.keys(lancer.session.kal7PlayerState()?.kal7Mounts?.owned ?? {});
  lancer.session.kal7EquipMount(mount);
  await table.step(80);
  expect(seen().mountKey).toBeTruthy();

  const { pos } = lancer.session.player;
  live.world.enter();
  const wolf = addMob(live.world, 'forest_wolf', { x: pos.x, z: pos.z + 2 }, 5);
  await table.step(2);
  lancer.session.kal7BasicAttack(wolf.id);
  await table.step(20);
  expect(witness.events).toContainEqual(expect.objectContaining({ type: 'damage', sourceId: pid, targetId: wolf.id }));
  expect(lancer.session.player.kal7UltGauge).toBeGreaterThan(0);
  expect(seen().kal7Worn).toContainEqual(expect.objectContaining({ itemId: piece.itemId, enhancement: 1 }));

  // More than 32 bits hold.
  const learnt = { xp: 116_000_000_001, lifetimeXp: 6_543_210_987_653 };
  live.world.setPlayerLevel(249, pid);
  Object.assign(record, learnt);
  await table.step(12);
  expect(lancer.session).toMatchObject(learnt);
  const kept = lancer.session.kal7PlayerState();
  await table.realm.restart();
  const back = await rejoin(table, lancer);
  expect(back.session).toMatchObject(learnt);
  const board = await fetch(`${table.realm.url}/api/leaderboard`, { headers: { [PROFILE_HEADER]: SECOND_PROFILE } });
  expect((await board.json()).leaders[0]).toMatchObject({ name: 'Lanca', lifetimeXp: learnt.lifetimeXp });
  const { kal7Equipment, kal7EquipmentInstances, kal7Mounts, kal7ArcRewards } = kept ?? {};
  expect(back.session.kal7PlayerState()).toMatchObject({
    kal7Equipment,
    kal7EquipmentInstances,
    kal7Mounts,
    kal7ArcRewards,
    classId: 5,
    playerLevel: kept?.playerLevel,
  });
});
