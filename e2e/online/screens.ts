// The online start screens as a player works them, and a realm that serves the built game to him.
import type { Page } from 'playwright-core';
import type { Id, PlayerClass } from '../../src/game/content/shared/constants';
import { placeOnGround } from '../../src/game/sim/movement/ground';
import type { RealmOptions } from '../../tools/realm/startRealm';
import type { TestCharacter, TestRealm } from '../../tools/realm/testRealm';
import { LAN_HOST } from '../browser';
import { type GivenCharacter, savedFieldsOf } from '../givenCharacter';
import { DRAWING_CALLS, ScriptedPlayer, type VisitOptions } from '../player';
import { ownRealm } from '../realm';
import { bringTo, HEATH } from '../wild';

export const PASSWORD = 'seven geese';

/** Under a name that is not this machine's own, so that the page is no secure context, as on an evening in a LAN. */
export async function realmWithGame(wishes: RealmOptions = {}): Promise<TestRealm> {
  const realm = await ownRealm({ standIns: false, publicUrl: `http://${LAN_HOST}`, ...wishes });
  realm.running.frontUrl = `http://${LAN_HOST}:${new URL(realm.url).port}`;
  return realm;
}

export function visitRealm(realm: TestRealm, options: VisitOptions = {}): Promise<ScriptedPlayer> {
  return ScriptedPlayer.visit({
    url: `${realm.running.frontUrl}/`,
    width: 844,
    height: 390,
    query: 'gfx=low',
    ...options,
  });
}

/** As one who signed in at an earlier visit, up to his roster. */
export async function returnAs(page: Page, { token }: TestCharacter, username: string): Promise<void> {
  await page.evaluate((session) => localStorage.setItem('qel_session', session), JSON.stringify({ token, username }));
  await page.reload();
  await playOnline(page);
}

export async function playOnline(page: Page): Promise<void> {
  await page.waitForSelector('#btn-play:enabled');
  await page.click('#server-select .trigger');
  await page.click('#server-opt-online');
  await page.click('#btn-play');
}

/** The header's entries fold away on a small screen. */
export async function pressInHeader(page: Page, name: string): Promise<void> {
  if (await page.isVisible('#mobile-menu-toggle')) await page.click('#mobile-menu-toggle');
  await page.click(`#nav-btn-${name}`);
}

export async function fillIn(page: Page, fields: Record<string, string>): Promise<void> {
  for (const [id, text] of Object.entries(fields)) await page.fill(`#${id}`, text);
}

/** Fills a form, and sends it with Enter from its last field. */
export async function submit(page: Page, fields: Record<string, string>): Promise<void> {
  await fillIn(page, fields);
  await page.keyboard.press('Enter');
}

export const logIn = (page: Page, username: string, password = PASSWORD): Promise<void> =>
  submit(page, { 'login-user': username, 'login-pass': password });

export async function register(page: Page, username: string): Promise<void> {
  await page.click('#btn-auth-toggle');
  await fillIn(page, { 'login-user': username, 'login-pass': PASSWORD, 'login-email': `${username}@example.com` });
  // An impatient hand: the second click must not send again.
  await page.dblclick('#btn-login');
  await page.waitForSelector('#realm-list .realm-row');
}

export async function chooseRealm(page: Page): Promise<void> {
  await page.click('#realm-list .realm-row');
  await page.waitForSelector('#charselect-panel');
}

export async function createCharacter(page: Page, name: string, playerClass: PlayerClass, skin = 0): Promise<void> {
  await page.click('#btn-new-character');
  await page.click(`#charcreate-panel [data-class=${playerClass}]`);
  await page.click(`#online-skin-row [data-skin="${skin}"]`);
  await submit(page, { 'new-char-name': name });
  await page.waitForSelector(`.char-row.sel:has-text("${name}")`);
}

export async function enterWorld(player: ScriptedPlayer): Promise<void> {
  await player.page.click('#btn-charselect-enter');
  await player.arrive();
}

/** Not a thing players can do: side by side they stand on the heath, before a creature. */
export async function meetOnRealm(
  { live: { world } }: TestRealm,
  templateId: string,
  yards: number,
  ...players: ScriptedPlayer[]
): Promise<Id> {
  const [id] = bringTo(world, { templateId, spots: [{ x: HEATH.x, z: HEATH.z + yards }] });
  for (const [place, player] of players.entries()) {
    const unit = world.ctx.resolve(await player.page.evaluate(() => window.__game.world.playerId));
    if (!unit) throw new Error('One of them is not on the realm');
    placeOnGround(world.ctx, unit.e, HEATH.x + 2 * place, HEATH.z);
    await player.until(
      (wanted) => {
        const { entities, player: me } = window.__game.world;
        const { pos } = entities.get(wanted.id) ?? {};
        return pos && Math.hypot(pos.x - me.pos.x, pos.z - me.pos.z) < wanted.yards + 4;
      },
      { id, yards },
    );
    await player.revealed();
  }
  return id;
}

/** Fails with what stands there instead. */
export async function shows(page: Page, selector: string, text: string): Promise<void> {
  await page.waitForSelector(`${selector}:has-text("${text}")`).catch(async (error: Error) => {
    const shown = await page.locator(selector).allTextContents();
    throw new Error(`${selector} shows ${JSON.stringify(shown)}, not "${text}"`, { cause: error });
  });
}

/** Up to its screenshot, for which alone the world's triangles are drawn. */
export async function writeBugReport(player: ScriptedPlayer, description: string): Promise<void> {
  const { page } = player;
  await page.evaluate((calls) => {
    const { renderer } = window.__game;
    const gl = renderer.webgl.getContext();
    const capture = renderer.captureScreenshot.bind(renderer);
    renderer.captureScreenshot = () => {
      for (const call of calls) Reflect.deleteProperty(gl, call);
      const picture = capture();
      for (const call of calls) Reflect.set(gl, call, () => {});
      return picture;
    };
  }, DRAWING_CALLS);
  await player.open('options-menu');
  await page.click('#options-menu >> text=Report a Bug');
  await page.fill('#bug-desc', description);
  await page.waitForSelector('.bug-shot-img');
}

/** Gives the page a plug to pull: while it is out, its sockets are closed and new ones lead nowhere. Call it before entering. */
export async function fitPlug(page: Page): Promise<(pulled: boolean) => Promise<void>> {
  const plug = await page.evaluateHandle(() => {
    const state = { pulled: false, sockets: [] as WebSocket[] };
    window.WebSocket = class extends WebSocket {
      constructor(url: string | URL) {
        super(state.pulled ? `${url}-unplugged` : url);
        state.sockets.push(this);
      }
    };
    return state;
  });
  return (pulled) =>
    plug.evaluate((state, out) => {
      state.pulled = out;
      if (out) for (const socket of state.sockets.splice(0)) socket.close();
    }, pulled);
}

/** From the next page load on, every frame takes this long each way. */
export async function delayLine(page: Page, ms: number): Promise<void> {
  await page.addInitScript((delay) => {
    window.WebSocket = class extends WebSocket {
      override send(text: string): void {
        setTimeout(() => super.send(text), delay);
      }
      override set onmessage(hear: (event: MessageEvent) => void) {
        super.onmessage = (event) => setTimeout(hear, delay, event);
      }
    };
  }, ms);
}

/** A new account's character, from his roster into the world. `given` is what he has come to already. */
export async function join(
  realm: TestRealm,
  name: string,
  given: GivenCharacter & { cls: PlayerClass },
  { lineMs = 0, ...options }: VisitOptions & { lineMs?: number } = {},
): Promise<ScriptedPlayer> {
  const character = realm.addCharacter(name, given.cls, savedFieldsOf(given));
  const player = await visitRealm(realm, options);
  if (lineMs > 0) await delayLine(player.page, lineMs);
  await returnAs(player.page, character, `${name}_account`);
  await chooseRealm(player.page);
  await enterWorld(player);
  return player;
}
