// The two places where one story can be played: in the page's own world, and on a realm.
import { expect } from 'vitest';
import { TICK_SECONDS } from '../../src/game/content/shared/constants';
import type { Point } from '../../src/game/content/shared/geometry';
import type { MoveInput } from '../../src/game/content/shared/moveInput';
import { placeOnGround } from '../../src/game/sim/movement/ground';
import type { TestRealm } from '../../tools/realm/testRealm';
import { type GivenCharacter, savedFieldsOf } from '../givenCharacter';
import { chooseRealm, enterWorld, returnAs, visitRealm } from '../online/screens';
import { ScriptedPlayer } from '../player';
import { ownRealm } from '../realm';

/** The player as the rules have him, whatever the page shows. */
export interface Truth extends Point {
  facing: number;
  held: MoveInput;
}

export interface Venue {
  readonly player: ScriptedPlayer;
  /** Not a thing a player can do: for stories that aren't about the way there. */
  putAt(at: Point, facing: number): Promise<void>;
  truth(): Promise<Truth>;
  /** While `play` runs the world moves only by `step`: for what must be timed to the tick, on a machine of any speed. */
  tickByTick(play: (step: (ticks: number) => Promise<void>) => Promise<void>): Promise<void>;
  leave(): Promise<void>;
}

/** Until the rules have what the player's hands do: a realm hears of it later than the page. */
export const heard = ({ truth }: Venue, test: (now: Truth) => boolean) =>
  expect.poll(async () => test(await truth()), { timeout: 120_000, interval: 10 }).toBe(true);

export async function offlineVenue(given: GivenCharacter): Promise<Venue> {
  const player = await ScriptedPlayer.visit({ width: 844, height: 390, query: 'gfx=low' });
  const { page } = await player.enterAs(given);
  const gate = await page.evaluateHandle(() => {
    const { sim } = window.__game;
    const tick = sim.tick.bind(sim);
    const allowed = { ticks: Infinity };
    sim.tick = () => {
      if (allowed.ticks <= 0) return [];
      allowed.ticks--;
      return tick();
    };
    return allowed;
  });
  const allow = (ticks: number) =>
    gate.evaluate((allowed, count) => void Object.assign(allowed, { ticks: count }), ticks);
  return {
    player,
    putAt: (at, facing) => player.placeAt(at, facing),
    truth: () =>
      page.evaluate(() => {
        const { ctx, player: unit } = window.__game.sim;
        const held = ctx.players.get(unit.id)?.moveInput as MoveInput;
        return { ...unit.pos, facing: unit.facing, held };
      }),
    async tickByTick(play) {
      await allow(0);
      await play(async (ticks) => {
        await allow(ticks);
        await page.waitForFunction((allowed) => allowed.ticks <= 0, gate);
      });
      await allow(Infinity);
    },
    leave: () => player.leave(),
  };
}

export interface RealmVenue extends Venue {
  readonly realm: TestRealm;
  /** Loads the page anew and enters again. */
  reload(): Promise<void>;
}

export async function realmVenue(given: GivenCharacter): Promise<RealmVenue> {
  const { name = 'Brannoc', cls = 'warrior' } = given;
  const realm = await ownRealm({ byHand: true, now: Date.now });
  let running = true;
  const clock = setInterval(() => running && realm.live.step(), TICK_SECONDS * 1000);
  const character = realm.addCharacter(name, cls, savedFieldsOf(given));
  const player = await visitRealm(realm);
  const comeBack = () => returnAs(player.page, character, `${name}_account`);
  // The page remembers the realm that he chose at first.
  const reload = async () => {
    await comeBack();
    await enterWorld(player);
  };
  const who = () => {
    const found = realm.live.world.ctx.resolve(realm.live.pidOf(character.characterId) ?? 0);
    if (!found) throw new Error(`${name} is not on the realm`);
    return found;
  };
  await comeBack();
  await chooseRealm(player.page);
  await enterWorld(player);
  return {
    realm,
    player,
    reload,
    async putAt({ x, z }, facing) {
      placeOnGround(realm.live.world.ctx, who().e, x, z);
      await player.until(
        (at) => Math.hypot(window.__game.world.player.pos.x - at.x, window.__game.world.player.pos.z - at.z) < 1,
        { x, z },
      );
      await player.revealed();
      await player.face(facing);
    },
    truth: async () => ({ ...who().e.pos, facing: who().e.facing, held: who().meta.moveInput }),
    async tickByTick(play) {
      running = false;
      await play(async (ticks) => realm.step(ticks));
      running = true;
    },
    async leave() {
      await player.leave();
      clearInterval(clock);
      await realm.stop();
    },
  };
}
