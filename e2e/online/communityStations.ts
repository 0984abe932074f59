// Friends, guild, boards, calendar, badges and cards, for `npm run look`.
import { writeFileSync } from 'node:fs';
import { DAY_MS } from '../../src/game/content/community/guilds';
import { isoDay } from '../../src/game/content/community/realmDays';
import { communityTiers, developerTiers, holderTiers } from '../../src/game/content/community/tiers';
import { sanitizeAppearance } from '../../src/game/content/models/appearance';
import type { PlayerClass } from '../../src/game/content/shared/constants';
import type { GameSession } from '../../src/game/session/gameSession';
import { convertPartyToRaid } from '../../src/game/sim/groups/raid';
import { bandTogether } from '../../src/game/sim/groups/testParty';
import type { SavedCharacter } from '../../src/game/sim/saving/savedCharacter';
import { developerBadge, holderBadge } from '../../src/icons/emblems/badges';
import { communityTierBadgeSvg, rarityCrestSvg } from '../../src/icons/emblems/crests';
import { paintNinePipEmblem } from '../../src/icons/emblems/prestigeEmblem';
import { paintCrownEmblem, paintRoseEmblem, reliquarySigilIconSvg } from '../../src/icons/emblems/singleEmblems';
import type { TestCharacter, TestRealm } from '../../tools/realm/testRealm';
import { launchBrowser } from '../browser';
import type { ScriptedPlayer } from '../player';
import type { Station } from '../stations';
import { addCrowd, comeOnline } from './neighbours';
import { chooseRealm, enterWorld, pressInHeader, realmWithGame, returnAs, visitRealm } from './screens';

const DESK = { width: 1280, height: 720, query: 'gfx=low' };
const GUILDS = ['Lantern Watch', 'Sons of the Mire', 'Thornpeak Ramblers', 'The Gilded Goose', 'Last Orders'];
const LINKED = {
  discordName: 'ansa.of.the.vale',
  discordJoined: Date.UTC(2026, 0, 1),
  points: 620,
  lifetimePoints: 1120,
};

const emblems: Station = async (fileFor) => {
  const rows = (size: number) => [
    holderTiers.map((_, at) => holderBadge(at + 1, size)?.url),
    [
      ...developerTiers.map((_, at) => developerBadge(at + 1, size)?.url),
      paintRoseEmblem(size),
      paintCrownEmblem(size),
      reliquarySigilIconSvg(size),
    ],
    communityTiers.map((_, at) => communityTierBadgeSvg(at + 1, size)),
    [
      ...(['common', 'rare', 'epic', 'legendary'] as const).map((rarity, at) =>
        rarityCrestSvg({ ...communityTiers[[0, 3, 4, 6][at]], rarity }, size),
      ),
      ...[0, 3, 6, 9].map((lit) => paintNinePipEmblem('#c79bff', '#6a35c0', lit, size)),
    ],
  ];
  const sheet = (size: number) =>
    `<div>${rows(size)
      .map((row) => row.map((url) => `<img src="${url}">`).join(''))
      .join('<br>')}</div>`;
  const browser = await launchBrowser();
  const page = await browser.newPage({ viewport: { width: 1420, height: 580 } });
  await page.setContent(
    `<style>img{margin:3px}</style><body style="display:flex;gap:12px;background:#1b2136">${sheet(128)}${sheet(32)}`,
  );
  await page.screenshot({ path: fileFor('emblems') });
  await browser.close();
};

async function enterAs(player: ScriptedPlayer, character: TestCharacter): Promise<void> {
  await returnAs(player.page, character, 'account');
  await chooseRealm(player.page);
  await enterWorld(player);
}

/** Answers the hero, and those who are to be online. */
function settle(realm: TestRealm) {
  const { db, people, guilds, profiles } = realm.store;
  const crowd = addCrowd(realm, 119);
  const hero = realm.addCharacter('Ansa', 'paladin', { level: 9, lifetimeXp: 21_000, renown: 215 });
  const me = hero.characterId;
  const id = (index: number) => crowd[index].characterId;
  const guildIds = GUILDS.map((name, at) => guilds.found(name, at === 0 ? me : id(10 * at + 10)) ?? 0);
  for (let index = 0; index < 60; index++)
    if (index < 20 ? index % 2 === 0 : index % 10)
      guilds.join(guildIds[Math.max(0, Math.floor(index / 10) - 1)], id(index));
  db.run('UPDATE characters SET guild_joined_at = 0 WHERE id % 3');
  guilds.setRank(id(2), 'officer');
  guilds.setBillboard(guildIds[0], 'Crypt run on Wednesday. Bring water, and leave the geese at home.', id(2));
  for (const [days, hour, title] of [
    [0, 19, 'Hollow Crypt'],
    [0, null, 'Gather linen'],
    [2, 20, 'Wolves with the new ones'],
    [6, 18, 'Feast'],
  ] as const) {
    guilds.book(
      guildIds[0],
      { day: isoDay(Date.now() + days * DAY_MS), hour, title, note: hour ? 'We meet at the well.' : '' },
      id(2),
    );
  }
  for (const index of [0, 1, 3, 4, 21, 33]) people.befriend(me, id(index));
  for (const [tie, index] of [
    ['request', 40],
    ['ignored', 41],
    ['ignored', 42],
    ['blocked', 43],
  ] as const)
    people.tie(me, tie, id(index));
  for (const [at, mergedPrs] of [140, 52, 41, 18, 9, 6, 2].entries())
    profiles.change(crowd[at].accountId, { githubLogin: crowd[at].name.toLowerCase(), mergedPrs });
  const streamerLinks = JSON.stringify({ twitch: 'https://stream.example/aldric' });
  profiles.change(crowd[0].accountId, {
    ...LINKED,
    discordName: 'aldric',
    discordRole: 'moderator',
    holderBalance: 2e6,
    isStreamer: 1,
    streamerLinks,
  });
  profiles.change(crowd[1].accountId, { isAi: 1, holderBalance: 120_000 });
  return { hero, online: crowd.slice(0, 6) };
}

const community: Station = async (fileFor) => {
  const realm = await realmWithGame({ standIns: true });
  const { hero, online } = settle(realm);
  const player = await visitRealm(realm, DESK);
  const { page } = player;
  const others: GameSession[] = [];
  const shoot = async (name: string, selector: string) => {
    await page.waitForSelector(selector);
    await player.picture(fileFor(name));
  };
  try {
    await pressInHeader(page, 'highscores');
    await shoot('high-scores', '.hs-top');
    await enterAs(player, hero);
    for (const other of online) others.push(await comeOnline(realm, other, other.cls));
    const { ctx } = realm.live.world;
    const [own, ...units] = [hero, ...online].map(
      ({ characterId }) => realm.live.world.seat(realm.live.pidOf(characterId) ?? -1).player,
    );
    for (const [at, unit] of units.entries()) {
      const ahead = (turn: number) =>
        ctx.groundPos(own.pos.x + 5 * Math.sin(own.facing + turn), own.pos.z + 5 * Math.cos(own.facing + turn));
      Object.assign(unit.pos, at < 3 ? ahead([0.55, -0.55, -1.3][at]) : ctx.groundPos(0, [300, 70, 660][at - 3]));
      Object.assign(unit, {
        facing: own.facing + Math.PI,
        fallStartY: unit.pos.y,
        border: ['curator', 'mythic'][at] ?? null,
      });
      ctx.rebucket(unit);
    }
    others[0].chat('/g Well met! Crypt tonight?');
    others[1].chat('/general I have found the well.');
    others[2].chat('/o We need a second healer.');
    others[4].chat('/afk');
    await player.wait(1);
    await page.evaluate((id) => window.__game.world.targetEntity(id), units[0].id);
    await shoot('nameplates', '.uf-discord.show');
    await page.evaluate((name) => window.__game.hud.openUnitMenu({ name, x: 400, y: 120 }), online[0].name);
    await shoot('player-menu', '#ctx-menu :text("Remove friend")');
    await page.click('#ctx-menu :text("Inspect")');
    await shoot('inspect-badges', '.inspect-badge');
    await page.keyboard.press('Escape');

    await page.keyboard.press('o');
    await page.fill('[data-field=friend]', 'fen');
    await shoot('social-friends', '.soc-sugg-item');
    for (const tab of ['guild', 'ignore', 'block']) {
      await page.click(`.soc-tab[data-tab=${tab}]`);
      await shoot(`social-${tab}`, '.soc-row');
    }
    await page.keyboard.press('Escape');

    await page.keyboard.press('k');
    for (const board of ['players', 'guilds', 'deeds', 'devs', 'daily']) {
      await page.click(`.lb-tab[data-tab=${board}]`);
      await shoot(`board-${board}`, '.lb-body:not(:has([aria-busy]))');
    }
    await page.keyboard.press('Escape');
    await page.keyboard.press('i');
    await shoot('calendar', '.cal-dot.guild');
    await page.keyboard.press('Escape');

    await page.click('#mm-discord');
    await shoot('community-unlinked', '.dc-pitch');
    realm.store.profiles.change(hero.accountId, LINKED);
    await page.dblclick('#mm-discord');
    await shoot('community-linked', '.dc-account');
    await page.keyboard.press('Escape');
    await page.keyboard.press('m');
    await player.wait(1);
    await shoot('allies-on-the-map', '#map-window canvas');
    await page.keyboard.press('Escape');

    bandTogether(
      ctx,
      [own, ...units.slice(0, 4)].map(({ id }) => id),
    );
    convertPartyToRaid(ctx, own.id);
    await page.evaluate((id) => window.__game.world.moveRaidMember(id, 2), units[3].id);
    await page.keyboard.press('o');
    await page.click('.soc-tab[data-tab=raid]');
    await shoot('social-raid', '.raid-group + .raid-group .soc-row');
  } finally {
    for (const other of others) other.close();
    await player.leave();
    await realm.stop();
  }
};

const auburn = sanitizeAppearance({ gender: 'female', hair: 'braid', hairHue: 18, hairSat: 0.62, hairLight: 0.36 });
const SITTERS: [name: string, cls: PlayerClass, fields: Partial<SavedCharacter>][] = [
  [
    'Wolfhammermawson',
    'warrior',
    {
      level: 20,
      lifetimeXp: 4e6,
      prestigeRank: 2,
      activeTitle: 'champion',
      equipment: { mainhand: 'wyrmfang_greatblade', chest: 'deathlord_warplate', feet: 'deathlord_sabatons' },
    },
  ],
  ['Ansa', 'mage', { level: 14, lifetimeXp: 900_000, appearance: auburn }],
  ['Tobb', 'hunter', { level: 4 }],
];

/** Each in all four poses; the first of them publishes his. */
const cards: Station = async (fileFor) => {
  const realm = await realmWithGame();
  addCrowd(realm, 119);
  const player = await visitRealm(realm, DESK);
  const { page } = player;
  try {
    for (const [index, [name, cls, fields]] of SITTERS.entries()) {
      const sitter = realm.addCharacter(name, cls, fields);
      if (index === 0)
        realm.store.profiles.change(sitter.accountId, {
          githubLogin: 'wolf',
          mergedPrs: 112,
          holderBalance: 12_500_000,
        });
      await page.goto(page.url().replace(/\/p\/.*/, '/?gfx=low'));
      await page.evaluate(() => localStorage.removeItem('qel_last_character'));
      await enterAs(player, sitter);
      await player.open('char-window');
      await page.click('[data-act=share-card]');
      for (const pose of [0, 1, 2, 3]) {
        await page.click(`.pc-pose[data-pose="${pose}"]`);
        const canvas = await page.waitForSelector('.pc-card-canvas:not(.taken)');
        const png = await canvas.evaluate((card: HTMLCanvasElement) => {
          card.classList.add('taken');
          return card.toDataURL();
        });
        writeFileSync(fileFor(`card-${cls}-${pose}`), png.split(',')[1], 'base64');
      }
      if (index > 0) continue;
      await page.click('[data-card-action=copy]');
      await page.waitForSelector('.pc-link');
      await player.picture(fileFor('card-window'));
      await page.goto(await page.inputValue('.pc-link-input'));
      await player.picture(fileFor('card-page'));
    }
  } finally {
    await player.leave();
    await realm.stop();
  }
};

export const communityStations = { emblems, community, cards };
