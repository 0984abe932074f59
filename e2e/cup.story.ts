import { afterAll, beforeAll, expect, test } from 'vitest';
import { SOWFIELD } from '../src/game/content/contests/sowfield';
import { angleToward, distXZ } from '../src/game/content/shared/geometry';
import { ScriptedPlayer } from './player';

let player: ScriptedPlayer;
beforeAll(async () => {
  player = await (await ScriptedPlayer.visit()).enterAs({ level: 8, copper: 5000 });
});
afterAll(() => player.leave());

/** What he needs to see to play: himself, the ball and the goal, in the world's frame. */
const look = () =>
  player.page.evaluate(() => {
    const { cupInfo, entities, player: me } = window.__game.world;
    const match = cupInfo?.match;
    const ball = match && match.ballId !== null ? entities.get(match.ballId)?.pos : undefined;
    return { match, me: { x: me.pos.x, z: me.pos.z }, ball: ball && { x: ball.x, z: ball.z } };
  });

test('a whole match of three a side is played by keys', async () => {
  const { page } = player;
  await player.placeAt({ x: -6, z: -77 }, Math.PI);
  await player.talk('groundskeeper_bram');
  await page.click('[data-action=valecup]');
  await page.click('[data-bracket="3"]');
  await page.click('[data-act=practice]');
  await page.waitForSelector('#vcup-briefing', { state: 'visible' });
  await player.revealed();
  await page.keyboard.press('Enter');
  await player.until(() => window.__game.world.cupInfo?.match?.phase === 'active');
  const shootKey = (await page.evaluate(() => window.__game.hud.bindings.codeAt('slot0', 0))) ?? '';
  let touches = 0;
  for (;;) {
    const { match, me, ball } = await look();
    if (!match || match.phase === 'over') break;
    if (!ball || (match.phase !== 'active' && match.phase !== 'golden')) {
      await player.wait(0.5);
      continue;
    }
    const goal = { x: SOWFIELD.goals.east.x + match.origin.x, z: SOWFIELD.centre.z + match.origin.z };
    if (distXZ(me, ball) < 3 && distXZ(ball, goal) < 24) {
      await player.face(angleToward(me, goal));
      await player.hold(shootKey, 0.65);
      touches++;
    } else {
      await player.face(angleToward(me, distXZ(me, ball) < 2 ? goal : ball));
      await player.hold('w', 0.4);
    }
  }
  expect(touches).toBeGreaterThan(3);
  await player.until(() => !window.__game.world.cupInfo?.match, undefined, 20);
  await player.revealed();
  expect(distXZ(await player.me(), { x: -6, z: -77 })).toBeLessThan(6);
  expect(player.faults).toEqual([]);
});

test('bots play for who stands in the stands, and he bets on them', async () => {
  const { page } = player;
  await player.placeAt({ x: -28, z: -87 }, Math.PI);
  await player.until(() => window.__game.world.cupInfo?.spectate?.bets.open, undefined, 60);
  await page.click('#vcup-bets [data-back=A]');
  await player.until(() => window.__game.world.cupInfo?.spectate?.bets.mySide === 'A');
  // Nobody else bets: when it is over he has his coin back.
  const before = await page.evaluate(() => window.__game.world.copper);
  await player.until(() => !window.__game.world.cupInfo?.spectate, undefined, 600);
  expect(await page.evaluate(() => window.__game.world.copper)).toBe(before + 100);
});
