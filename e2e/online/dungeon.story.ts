// Two browsers of a realm go past the first boss of a dungeon, where one falls, and come home.
import { afterAll, beforeAll, expect, test } from 'vitest';
import { builtinWorld } from '../../src/game/content/builtinWorld';
import { dungeonDefs } from '../../src/game/content/instances/dungeonDefs';
import type { Id } from '../../src/game/content/shared/constants';
import { angleToward } from '../../src/game/content/shared/geometry';
import { doorFacing } from '../../src/game/content/towns/fixtures';
import { pointAtBearing } from '../../src/game/content/towns/plan';
import { countItem } from '../../src/game/sim/items/bags';
import { placeOnGround } from '../../src/game/sim/movement/ground';
import type { Entity } from '../../src/game/sim/world/entity';
import type { TestRealm } from '../../tools/realm/testRealm';
import type { ScriptedPlayer } from '../player';
import { join, realmWithGame } from './screens';

const { doorPos } = dungeonDefs.hollow_crypt;
const OUTWARD = doorFacing(builtinWorld, doorPos);
const BEFORE = pointAtBearing(doorPos, OUTWARD, 9);
const ASIDE = pointAtBearing(BEFORE, OUTWARD + Math.PI / 2, 2);
const BLADE = 'redbrook_blade';

let realm: TestRealm;
/** The healer, and who falls. */
let anya: ScriptedPlayer;
let bram: ScriptedPlayer;
let bramId: Id;
let boss: Entity;

const ctx = () => realm.live.world.ctx;
const bodyOf = (id: Id): Entity => ctx().entities.get(id) ?? expect.unreachable();
const idOf = ({ page }: ScriptedPlayer): Promise<Id> => page.evaluate(() => window.__game.world.playerId);

/** From the entrance inward, in the copy where he is. */
function inCopy(wanted: (entity: Entity) => boolean): Entity[] {
  const { x } = bodyOf(bramId).pos;
  const found = [...ctx().entities.values()].filter((each) => Math.abs(each.pos.x - x) < 60 && wanted(each));
  return found.sort((a, b) => a.pos.z - b.pos.z);
}

async function runThrough(player: ScriptedPlayer, heading: number, inward: boolean): Promise<void> {
  await player.face(heading);
  await player.page.keyboard.down('w');
  await player.until((inside) => window.__game.world.player.pos.x > 100_000 === inside, inward, 8);
  await player.page.keyboard.up('w');
  await player.revealed();
}

beforeAll(async () => {
  realm = await realmWithGame();
  const given = { level: 14, facing: OUTWARD + Math.PI, bags: { baked_bread: 5 } };
  const view = { width: 1280, height: 720 };
  const rites = ['q_rite_of_redemption'];
  anya = await join(realm, 'Anya', { ...given, cls: 'paladin', at: BEFORE, questsDone: rites }, view);
  bram = await join(realm, 'Bram', { ...given, cls: 'warrior', at: ASIDE }, view);
  bramId = await idOf(bram);
});
afterAll(async () => {
  for (const player of [anya, bram]) await player?.leave();
  await realm.stop();
});

test('they go in together and meet inside', async () => {
  await anya.until((id) => window.__game.renderer.views.get(id)?.visual, bramId, 30);
  await anya.click(bramId, 'right');
  await anya.page.click('#ctx-menu [data-act="invite"]');
  await bram.page.click('#prompt-stack .btn-primary');
  await anya.page.waitForSelector(`.party-frame[data-pid="${bramId}"]`);
  const inward = angleToward(BEFORE, doorPos);
  await runThrough(anya, inward, true);
  await runThrough(bram, inward, true);
  await anya.until((id) => window.__game.renderer.views.get(id)?.visual, bramId, 20);
});

test('he falls before the first boss; she brings the boss down and calls him back', async () => {
  const anyaId = await idOf(anya);
  const here = inCopy(({ kind }) => kind === 'mob');
  boss = here.find(({ templateId }) => templateId === 'sexton_marrow') ?? expect.unreachable();
  // The way there is another story's, and so is the last boss. One of his guards stays.
  for (const mob of here) if (mob !== boss && mob !== here.at(-1)) ctx().dropEntity(mob.id);
  for (const [aside, id] of [anyaId, bramId].entries())
    placeOnGround(ctx(), bodyOf(id), boss.pos.x + 2 * aside, boss.pos.z - 18);
  await bram.until((id) => window.__game.world.entities.has(id), boss.id);

  const fight = anya.fight(boss.id);
  await anya.until((id) => window.__game.world.entities.get(id)?.inCombat, boss.id, 30);
  Object.assign(bodyOf(bramId), { hp: 1 });
  boss.threat.set(bramId, 1e6);
  await bram.until(() => window.__game.world.player.dead, undefined, 15);
  // The rest of a long fight would only take time.
  boss.hp = 20;
  await fight;

  await anya.until(() => !window.__game.world.player.inCombat, undefined, 15);
  await anya.page.click(`.party-frame[data-pid="${bramId}"]`);
  await anya.cast('recall_the_fallen');
  await bram.until(() => !window.__game.world.player.dead, undefined, 15);
});

test('they roll for what the boss had on him', async () => {
  for (const record of ctx().players.values()) record.autoEquip = false;
  Object.assign(boss, { lootable: true, loot: { copper: 10, items: [{ itemId: BLADE, count: 1 }] } });
  await anya.until((id) => window.__game.world.entities.get(id)?.lootable, boss.id);
  await anya.loot(boss.id);
  for (const { page } of [anya, bram]) await page.click('.loot-roll .greed.btn');
  await anya.page.waitForSelector('#chatlog >> text=/wins/');
  const blades = [await idOf(anya), bramId].map((id) => countItem(ctx(), id, BLADE));
  expect(blades.sort()).toEqual([0, 1]);
});

test('they bring down the next room’s guard together, and walk out', async () => {
  const [guard] = inCopy(({ kind, dead }) => kind === 'mob' && !dead);
  guard.hp = 60;
  for (const player of [anya, bram]) await player.approach(guard.id, 12);
  await Promise.all([anya.fight(guard.id), bram.fight(guard.id, 'heroic_strike')]);

  const exit = inCopy(({ templateId }) => templateId === 'dungeon_exit')[0];
  for (const [aside, id] of [await idOf(anya), bramId].entries())
    placeOnGround(ctx(), bodyOf(id), exit.pos.x + aside, exit.pos.z + 8);
  for (const player of [anya, bram]) {
    // Who is carried off while he steers looks where he was set down.
    await player.until((z) => Math.abs(window.__game.world.player.pos.z - z) < 9, exit.pos.z);
    await runThrough(player, Math.PI, false);
  }
  await anya.until((id) => window.__game.world.entities.has(id), bramId);
  expect([...anya.faults, ...bram.faults]).toEqual([]);
});
