import { afterAll, afterEach, beforeAll, describe, expect, it } from 'vitest';
import { worldPassages } from '../../src/game/content/activeWorld';
import { angleToward, distXZ, wrapAngle } from '../../src/game/content/shared/geometry';
import type { TravelPortalEnd } from '../../src/game/content/zones/assembly';
import { farshoreEscorts } from '../../src/game/content/zones/farshore/escorts';
import { heard, offlineVenue, realmVenue, type Venue } from '../instances/venues';
import type { ScriptedPlayer } from '../player';

const [passage] = worldPassages;
const bram = farshoreEscorts.esc_fs_bram;
const BY_THE_FIRST_BELL = { x: 256, z: 4 };

describe.each([
  ['offline', offlineVenue],
  ['on a realm', realmVenue],
])('the far zones, %s', (_, open) => {
  let venue: Venue;
  let player: ScriptedPlayer;
  const reads = (text: string) => player.page.locator('#chatlog', { hasText: text }).waitFor({ timeout: 120_000 });

  beforeAll(async () => {
    const quests = { q_fs_bell_at_the_landing: [0], q_fs_the_three_bells: [0], [bram.questId]: [0] };
    venue = await open({ level: 20, at: passage.a.landing, quests });
    player = venue.player;
  });
  afterAll(() => venue?.leave());
  afterEach(() => expect(player.faults.splice(0)).toEqual([]));

  async function stepInto(mouth: TravelPortalEnd, text: string): Promise<void> {
    // After a landing his view still swings round behind him.
    await player.until(() => {
      const { input, world } = window.__game;
      return Math.abs(Math.sin((input.camYaw - world.player.facing) / 2)) < 0.01;
    });
    const heading = angleToward(await venue.truth(), mouth);
    await player.face(heading);
    await heard(venue, ({ facing }) => Math.abs(wrapAngle(facing - heading)) < 0.05);
    await venue.tickByTick(async (step) => {
      await player.page.keyboard.down('w');
      await heard(venue, ({ held }) => held.forward);
      while (distXZ(await venue.truth(), mouth) < 20) await step(1);
      await player.page.keyboard.up('w');
    });
    await reads(text);
  }

  it('are entered through the Duskfall passage, and left again', async () => {
    await stepInto(passage.a, passage.enterText);
    await player.revealed();
    await stepInto(passage.b, passage.leaveText);
    await player.revealed();
    expect(distXZ(await venue.truth(), passage.a.landing)).toBeLessThan(5);
  });

  it('have a bell to ring, a fisher to send on his way and a warden to report to', async () => {
    const { keyboard } = player.page;
    await venue.putAt(BY_THE_FIRST_BELL, Math.PI);
    await player.approach(await player.find('ground_gullhaven_watchbell'), 3);
    await keyboard.press('f');
    await player.until(() => window.__game.world.questLog.get('q_fs_the_three_bells')?.counts[0] === 1);

    await player.approach(await player.find(bram.npcMobId), 3);
    await keyboard.press('f');
    await reads(bram.startText);

    await venue.putAt({ x: 305.5, z: 63.5 }, 0);
    await player.talk('warden_coalfast');
    await player.until(() => window.__game.world.questState('q_fs_bell_at_the_landing') === 'ready');
  });
});
