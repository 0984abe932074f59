import { afterAll, beforeAll, expect, test } from 'vitest';
import { ScriptedPlayer } from '../player';

let player: ScriptedPlayer;
beforeAll(async () => {
  player = await (await ScriptedPlayer.visit()).enter('druid');
});
afterAll(() => player.leave());

const phase = () => player.page.evaluate(() => window.__game.world.cupInfo?.match?.phase);
const barOf = () =>
  player.page.evaluate(() => window.__game.hud.actionBars.actions.map((action) => action?.id ?? null));

test('one practises by keys: from Bram to the last goal, and back to him with one’s own bar', async () => {
  const { page } = player;
  await player.placeAt({ x: -6, z: -77 }, Math.PI);
  const bar = await barOf();
  await player.talk('groundskeeper_bram');
  await page.click('[data-action=valecup]');
  await page.click('[data-act=practice]');
  await page.waitForSelector('#vcup-briefing', { state: 'visible' });
  await player.revealed();
  await page.keyboard.press('Enter'); // the button for it has the focus
  await player.until(() => window.__game.world.cupInfo?.match?.phase === 'active');
  expect((await barOf()).filter(Boolean)).toEqual(['sport_pass', 'sport_second_wind']);
  // Neither a refusal nor a banner lies across the score.
  const edges = await page.evaluate(() =>
    ['vcup-match-hud', 'error-line', 'banner'].flatMap((id) => {
      const box = document.getElementById(id)?.getBoundingClientRect();
      return box ? [box.top, box.bottom] : [];
    }),
  );
  expect(edges).toEqual([...edges].sort((a, b) => a - b));

  // Not a thing a player can do: stands twelve yards from the goal with the ball at his feet, at four goals to none.
  await page.evaluate(() => {
    const { ctx, player } = window.__game.world;
    const [match] = ctx.vcup?.practices ?? [];
    const { ball, origin } = match;
    if (!ball) throw new Error('There is no ball');
    match.scoreA = 4;
    match.kickoffGraceUntil = 0;
    const place = ctx.groundPos(13 + origin.x, -112 + origin.z);
    for (const pos of [player.pos, player.prevPos]) Object.assign(pos, place);
    Object.assign(ball, { x: place.x + 1, z: place.z, vx: 0, vy: 0, vz: 0, holderPid: null });
    const far = ctx.groundPos(-40 + origin.x, -100 + origin.z);
    for (const pid of match.teamB) Object.assign(ctx.entities.get(pid)?.pos ?? {}, far);
  });
  await player.face(Math.PI / 2);
  const shootKey = await page.evaluate(() => window.__game.hud.bindings.codeAt('slot0', 0));
  await player.hold(shootKey ?? '', 0.65);
  await player.until(() => document.querySelector('#vcup-match-hud strong')?.textContent === 'GOAL!');
  await player.until(() => !window.__game.world.cupInfo?.match, undefined, 20);
  await player.revealed();
  const { x, z } = await player.me();
  expect(Math.hypot(x + 6, z + 77)).toBeLessThan(6);
  expect(await barOf()).toEqual(bar);
  expect(await phase()).toBeUndefined();
  expect(player.faults).toEqual([]);
});
