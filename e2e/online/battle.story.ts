// Two players and eight scripts: a duel, then a battle from its offer to its result, and what its honor buys.
import { afterAll, beforeAll, expect, it } from 'vitest';
import { battlegroundOrigin, type FieldTeam, otherTeam } from '../../src/game/content/contests/battleground';
import { bgFieldTeams } from '../../src/game/content/contests/field/places';
import type { PlayerClass } from '../../src/game/content/shared/constants';
import { angleToward, type Point } from '../../src/game/content/shared/geometry';
import { dealDamage } from '../../src/game/sim/combat/damage';
import { revivePlayer } from '../../src/game/sim/combat/spirit';
import { teleport } from '../../src/game/sim/world/testWorld';
import type { TestRealm } from '../../tools/realm/testRealm';
import { Contestant } from '../../tools/story/contests/contestant';
import { tenBuilds } from '../../tools/story/contests/lists';
import { fieldMind } from '../../tools/story/contests/minds';
import { wearOutfit } from '../../tools/story/training/outfit';
import { savedFieldsOf } from '../givenCharacter';
import type { ScriptedPlayer } from '../player';
import { chooseRealm, enterWorld, realmWithGame, returnAs, shows, visitRealm } from './screens';

const HONOR = 250; // a ring costs a little more

/** Two of the ten are played by hand. */
const others = tenBuilds.filter(({ spec }) => spec !== 'arms' && spec !== 'frost');

let realm: TestRealm;
let ansa: ScriptedPlayer;
let bram: ScriptedPlayer;
const scripts: Contestant[] = [];

const idOf = ({ page }: ScriptedPlayer) => page.evaluate(() => window.__game.world.playerId);
const unitOf = async (player: ScriptedPlayer) =>
  realm.live.world.ctx.entities.get(await idOf(player)) ?? expect.unreachable();

async function join(name: string, cls: PlayerClass, at: Point): Promise<ScriptedPlayer> {
  const saved = {
    honor: HONOR,
    deedStats: { counters: { duelsWon: 24 }, itemsDiscovered: [], visited: [], dungeonClears: {} },
    deedsEarned: { exp_all_lands: '2026-01-02' },
  };
  const character = realm.addCharacter(name, cls, savedFieldsOf({ cls, level: 20, at, saved: saved as object }));
  const player = await visitRealm(realm, { width: 1280, height: 720, settings: { renderScale: 0.5 } });
  await returnAs(player.page, character, `${name}_account`);
  await chooseRealm(player.page);
  await enterWorld(player);
  return player;
}

/** Not a thing a player can do. */
async function put(player: ScriptedPlayer, { x, z }: Point): Promise<void> {
  teleport(realm.live.world, await unitOf(player), { x, z });
  await player.until(
    (at) => Math.hypot(window.__game.world.player.pos.x - at.x, window.__game.world.player.pos.z - at.z) < 1,
    { x, z },
  );
  await player.revealed();
}

beforeAll(async () => {
  realm = await realmWithGame({
    beforeTick: () => {
      for (const script of scripts) {
        const { proposal, match } = script.seat.bgInfo ?? {};
        if (proposal?.myResponse === 'pending') script.seat.bgRespond(true);
        if (match) fieldMind(script);
      }
    },
  });
  ansa = await join('Ansa', 'mage', { x: 2, z: -12 });
  bram = await join('Bram', 'warrior', { x: 2, z: -6 });
  const { world } = realm.live;
  for (const [index, one] of others.entries()) {
    const pid = world.addPlayer(one.cls, `Osk${'ABCDEFGH'[index]}`);
    world.setPlayerLevel(20, pid);
    wearOutfit(world.ctx, pid, one.spec);
    scripts.push(new Contestant(world.seat(pid), one));
  }
});
afterAll(async () => {
  for (const player of [ansa, bram]) await player?.leave();
  await realm.stop();
});

it('one challenges the other from his menu, and slays him', async () => {
  const bramId = await idOf(bram);
  await ansa.until((id) => window.__game.world.entities.has(id), bramId);
  for (const [{ page }, friend] of [
    [ansa, 'Bram'],
    [bram, 'Ansa'],
  ] as const)
    await page.evaluate((name) => window.__game.world.friendAdd(name), friend);
  await ansa.page.evaluate((name) => window.__game.hud.openUnitMenu({ name, x: 400, y: 200 }), 'Bram');
  await ansa.page.click('#ctx-menu [data-act="duel"]');
  await bram.page.click('#prompt-stack .btn-primary');
  await ansa.until(() => window.__game.world.duelInfo?.state === 'active');
  const loser = await unitOf(bram);
  loser.hp = 1;
  await ansa.target(bramId);
  await ansa.cast('fireball');
  await shows(bram.page, '#chatlog', 'Ansa has defeated Bram');
  expect(loser.dead).toBe(true);
  revivePlayer(realm.live.world.ctx, loser, loser.pos, 1, 'none');
  await bram.until(() => !window.__game.world.player.dead);
});

it('her friend hears of the deed, and sees what she wears for it', async () => {
  const { page } = ansa;
  await shows(bram.page, '#chatlog', 'Ansa has earned the deed Any Time, Any Place');
  await page.keyboard.press('Shift+KeyZ');
  await page.click('[data-cat=titles]');
  await page.click('[data-title=pvp_duel_25]');
  await page.click('[data-border-pick=exp_all_lands]');
  await page.keyboard.press('Escape');
  await bram.until(
    (id) => {
      const { title, border } = window.__game.world.entities.get(id) ?? {};
      return title === 'pvp_duel_25' && border === 'exp_all_lands';
    },
    await idOf(ansa),
  );
});

it('a battle goes from its offer to its result', async () => {
  for (const { page } of [ansa, bram]) {
    await page.keyboard.press('h');
    await page.click('#arena-window [data-bracket=ravenrift]');
    await page.click('#arena-window [data-act=queue]');
  }
  for (const { seat } of scripts) seat.bgQueueJoin();
  for (const { page } of [ansa, bram]) await page.click('#bg-proposal-popup [data-bgp=accept]');
  for (const player of [ansa, bram]) {
    await player.until(() => window.__game.world.bgInfo?.match);
    await player.revealed();
  }
  const match = realm.live.world.ctx.bgMatches.get(await idOf(ansa)) ?? expect.unreachable();
  const team: FieldTeam = match.teams[0].includes(await idOf(ansa)) ? 0 : 1;
  const origin = battlegroundOrigin(match.slot);
  const onField = ({ x, z }: Point, aside = 0): Point => ({ x: origin.x + x, z: origin.z + z + aside });
  await ansa.until(() => window.__game.world.bgInfo?.match?.state === 'active', undefined, 30);

  // Before the others have crossed the field.
  await put(ansa, onField(bgFieldTeams[otherTeam(team)].flag, 1));
  await ansa.page.keyboard.press('Shift+KeyF');
  await bram.until((flag) => window.__game.world.bgInfo?.match?.flags[flag].state === 'carried', otherTeam(team));
  await ansa.open('map-window');
  await ansa.page.keyboard.press('m');

  const victim = await unitOf(bram);
  const foes = match.teams[match.teams[0].includes(victim.id) ? 1 : 0];
  const killer = realm.live.world.ctx.entities.get(foes[0]) ?? expect.unreachable();
  dealDamage(realm.live.world.ctx, killer, victim, 1e5, { school: 'physical' });
  await shows(ansa.page, '#bg-killfeed', 'Bram');
  await bram.page.click('#death-panel button');
  await shows(bram.page, '#bg-respawn', 'in');
  await bram.until(() => !window.__game.world.player.dead, undefined, 20);

  match.scores[team] = 2;
  const home = bgFieldTeams[team].flag;
  await put(ansa, onField(home, -6 * Math.sign(home.z)));
  await ansa.face(angleToward(await ansa.me(), onField(home)));
  await ansa.page.keyboard.down('w');
  await ansa.page.waitForSelector('#bg-scoreboard.expanded:has-text("Victory!")');
  await ansa.page.keyboard.up('w');
  await ansa.until(() => !window.__game.world.bgInfo?.match, undefined, 30);
  await ansa.revealed();
  await ansa.page.keyboard.press('h');
  await ansa.page.waitForSelector('.pvp-row.me:has-text("Ansa")');
  expect(await ansa.page.evaluate(() => window.__game.world.bgInfo?.rating)).toBeGreaterThan(1500);
  await ansa.page.keyboard.press('h');
});

it('its honor buys a ring, whose worth is on the sheet', async () => {
  const { page } = ansa;
  const { fury } = realm.live.world.ctx.worldContent.npcs;
  await put(ansa, { x: fury.pos.x + 1, z: fury.pos.z + 2 });
  await ansa.talk('fury');
  await page.click('#quest-dialog [data-action=warfareShop]');
  await page.click('[data-item=ashen_focus_ring]');
  await page.click('#confirm-dialog [data-ok]');
  // It is better than nothing, and so it is on her finger at once.
  await ansa.until(() => window.__game.world.equipment.ring1 === 'ashen_focus_ring');
  await page.keyboard.press('Escape');
  await ansa.open('char-window');
  await page.waitForSelector('#char-window [data-stat=warfare]');
  expect([...ansa.faults, ...bram.faults]).toEqual([]);
});
