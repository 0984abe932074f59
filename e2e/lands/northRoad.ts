import { afterAll, afterEach, beforeAll, expect, it } from 'vitest';
import { TICK_SECONDS } from '../../src/game/content/shared/constants';
import { angleToward, distXZ, wrapAngle } from '../../src/game/content/shared/geometry';
import { MOVEMENT } from '../../src/game/content/shared/movement';
import { raceCourse, raceStart } from '../../src/game/content/zones/thornpeak/stables';
import type { GivenCharacter } from '../givenCharacter';
import { heard, type offlineVenue, type RealmVenue, realmVenue, type Venue } from '../instances/venues';
import { chooseRealm, enterWorld, returnAs, visitRealm } from '../online/screens';
import type { ScriptedPlayer } from '../player';

const BEFORE_THE_GATE = { x: 0, z: 264 };
const BY_THE_HUTS = { x: -73, z: 269 };
const STABLE_YARD = { x: 368, z: 611 };
const TRAVELLER: GivenCharacter = {
  level: 20,
  copper: 900_000,
  at: BEFORE_THE_GATE,
  bags: { firebottle: 1 },
  quests: { q_fenbridge_muster: [0], q_deepfen_purge: [0] },
};

const STRIDE = MOVEMENT.runSpeed * MOVEMENT.mountFactor * TICK_SECONDS; // yards a tick
const TAKE_OFF = 5; // yards before a fence

const isReady = (questId: string) => window.__game.world.questLog.get(questId)?.state === 'ready';
const isDrawnRiding = (id: number) => window.__game.renderer.views.get(id)?.mount;
const idOf = ({ page }: ScriptedPlayer) => page.evaluate(() => window.__game.world.playerId);

/** W held, the mouse steering from gate to gate, and Space before each fence. */
function rideTheCourse(venue: Venue): Promise<void> {
  const { player, truth, tickByTick } = venue;
  const { keyboard } = player.page;
  const beyondTheArch = { x: raceCourse.arch.x + 3, z: raceCourse.arch.z };
  return tickByTick(async (step) => {
    await player.page.click('#race-start-btn');
    while (!(await player.page.isVisible('#mount-race-strip'))) await step(2);
    await keyboard.down('w');
    for (const gate of [...raceCourse.jumps, beyondTheArch]) {
      const here = await truth();
      const heading = angleToward(here, gate);
      const ticks = Math.ceil(distXZ(here, gate) / STRIDE) + 1;
      const inTheAir = gate === beyondTheArch ? 0 : Math.round(TAKE_OFF / STRIDE);
      await player.face(heading, async () => {
        await heard(
          venue,
          ({ facing, held }) => held.forward && !held.jump && Math.abs(wrapAngle(facing - heading)) < 0.05,
        );
        await step(ticks - inTheAir);
        if (inTheAir === 0) return;
        await keyboard.down('Space');
        await heard(venue, ({ held }) => held.jump);
        await step(inTheAir);
        await keyboard.up('Space');
      });
    }
    await keyboard.up('w');
  });
}

async function shop({ page }: ScriptedPlayer, itemId: string): Promise<void> {
  await page.click('#quest-dialog [data-vendor]');
  await page.click(`#vendor-window .vendor-item[data-item="${itemId}"]`);
}

/** The same story offline and on a realm. */
export function rideNorth(open: typeof offlineVenue | typeof realmVenue): void {
  let venue: Venue | RealmVenue;
  let player: ScriptedPlayer;
  const closeWindows = () =>
    player.page.evaluate(() => {
      while (window.__game.hud.closeAll());
    });

  beforeAll(async () => {
    venue = await open(TRAVELLER);
    player = venue.player;
  });
  afterEach(() => expect(player.faults.splice(0)).toEqual([]));
  afterAll(() => venue?.leave());

  it("leads through Fenbridge's gate to the muster order, and on to a hut that burns", async () => {
    await player.approach(await player.find('ground_fen_muster_order'), 2);
    await player.page.keyboard.press('f');
    await player.until(isReady, 'q_fenbridge_muster');

    await venue.putAt(BY_THE_HUTS, -Math.PI / 2);
    await player.approach(await player.find('ground_murloc_hut'), 4);
    await player.page.keyboard.press('f');
    await player.until(() => window.__game.world.questLog.get('q_deepfen_purge')?.counts[0] === 1);
  });

  it('ends at the stables: Riding, the lesson, reins and a horse', async () => {
    const { page } = player;
    await venue.putAt(STABLE_YARD, 0);
    await player.talk('stablemaster_marla');
    await shop(player, 'riding_training');
    await player.until(() => window.__game.world.copper === 100_000);
    await closeWindows();
    await player.talk('stablemaster_marla');
    await page.click('#quest-dialog [data-quest=q_riding_lessons]');
    await page.click('#quest-dialog .btn-primary');
    await player.until(() => window.__game.world.questLog.has('q_riding_lessons'));
    await closeWindows();

    await venue.putAt(raceStart, raceCourse.arch.dir);
    await rideTheCourse(venue);
    await player.until(isReady, 'q_riding_lessons');
    await page.waitForSelector('#chatlog:has-text("Finished in")');

    await venue.putAt(STABLE_YARD, 0);
    await player.talk('stablemaster_marla');
    await page.click('#quest-dialog [data-quest=q_riding_lessons]');
    await page.click('#quest-dialog .btn-primary');
    await shop(player, 'reins_valorsteed');
    await player.until(() => window.__game.world.ownedMounts().length === 1);
    await closeWindows();
    await page.keyboard.press('x');
    await player.until(isDrawnRiding, await idOf(player), 60);
  });

  it.runIf(open === realmVenue)('and he mounts again after a reload, for another to see', async () => {
    const { realm, reload } = venue as RealmVenue;
    await reload();
    const friend = await visitRealm(realm);
    try {
      await returnAs(friend.page, realm.addCharacter('Anya', 'mage', { pos: { x: 371, z: 618 } }), 'Anya_account');
      await chooseRealm(friend.page);
      await enterWorld(friend);
      // A reload may take up the unit as it was left, still in the saddle.
      if (await player.page.evaluate(() => window.__game.world.player.mountKey)) await player.page.keyboard.press('x');
      await player.until(() => !window.__game.world.player.mountKey);
      await player.page.keyboard.press('x');
      await friend.until(isDrawnRiding, await idOf(player), 60);
    } finally {
      await friend.leave();
    }
  });
}
