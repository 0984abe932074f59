// Two browsers on a realm: a rated match, and a duel of cards.
import { afterAll, beforeAll, expect, test } from 'vitest';
import { teleport } from '../../src/game/sim/world/testWorld';
import type { TestRealm } from '../../tools/realm/testRealm';
import { hurryCup, playBall } from '../contests/ballPlay';
import type { ScriptedPlayer } from '../player';
import { join, realmWithGame, shows } from './screens';

const BY_THE_GATE = { x: -6, z: -77 };

let realm: TestRealm;
let ansa: ScriptedPlayer;
let bram: ScriptedPlayer;
const both = () => [ansa, bram];

/** Counts the frames in which the ball rolled, and those of them that drew it where it was before. */
const watchBall = ({ page }: ScriptedPlayer) =>
  page.evaluateHandle(() => {
    const seen = { rolling: 0, stuck: 0 };
    const last = { x: 0, z: 0, rolled: false };
    const look = (): void => {
      const { world, renderer } = window.__game;
      const id = world.cupInfo?.match?.ballId ?? -1;
      const ball = world.entities.get(id);
      const drawn = renderer.views.get(id)?.group.position;
      const rolls = !!ball && !!drawn && Math.hypot(ball.pos.x - ball.prevPos.x, ball.pos.z - ball.prevPos.z) > 0.2;
      if (rolls && last.rolled) {
        seen.rolling++;
        if (Math.hypot(drawn.x - last.x, drawn.z - last.z) < 1e-3) seen.stuck++;
      }
      if (drawn) Object.assign(last, { x: drawn.x, z: drawn.z, rolled: rolls });
      requestAnimationFrame(look);
    };
    look();
    return seen;
  });

beforeAll(async () => {
  realm = await realmWithGame();
  ansa = await join(realm, 'Ansa', { cls: 'hunter', level: 6, at: BY_THE_GATE, facing: Math.PI }, { lineMs: 100 });
  bram = await join(realm, 'Bram', { cls: 'druid', level: 3, at: { x: -3, z: -77 }, facing: Math.PI });
});
afterAll(async () => {
  for (const player of both()) await player?.leave();
  await realm.stop();
});

test('who chases the ball beats who stands still, and is on the winners’ board', async () => {
  for (const [player, nation] of [
    [ansa, 'moon'],
    [bram, 'ogre'],
  ] as const) {
    await player.page.keyboard.press('Shift+V');
    await player.page.click('[data-bracket="1"]');
    await player.page.click(`[data-nation=${nation}]`);
    await player.page.click('[data-act=queue]');
  }
  for (const player of both()) {
    await player.page.waitForSelector('#vcup-briefing', { state: 'visible' });
    await player.revealed();
    await player.page.keyboard.press('Enter');
  }
  await ansa.until(() => window.__game.world.cupInfo?.match?.phase === 'active', undefined, 40);
  const ball = await watchBall(ansa);
  await playBall(ansa, ({ goals }) => goals > 0);
  hurryCup(realm.live.world.ctx.vcup);
  await shows(bram.page, '#vcup-match-hud', 'FULL TIME');
  const { rolling, stuck } = await ball.jsonValue();
  expect(rolling).toBeGreaterThan(100);
  expect(stuck / rolling).toBeLessThan(0.05);
  for (const player of both()) {
    await player.until(() => !window.__game.world.cupInfo?.match, undefined, 20);
    await player.revealed();
    await player.page.keyboard.press('Shift+V');
    await shows(player.page, '.vcup-board li', 'Ansa');
    await player.page.keyboard.press('Shift+V');
  }
  const { standing } = (await bram.page.evaluate(() => window.__game.world.cupInfo)) ?? expect.unreachable();
  expect(standing).toEqual({ wins: 0, losses: 1, draws: 0 });
});

test('two sit down at the Card Master’s table, and the higher cards win', async () => {
  const { world } = realm.live;
  const { card_master: master } = world.ctx.worldContent.npcs;
  for (const [side, player] of both().entries()) {
    const pid = await player.page.evaluate(() => window.__game.world.playerId);
    const at = { x: master.pos.x + 2 * side - 1, z: master.pos.z + 2 };
    teleport(world, world.ctx.entities.get(pid) ?? expect.unreachable(), at);
    await player.until(({ x }) => Math.abs(window.__game.world.player.pos.x - x) < 1, at);
    await player.talk('card_master');
    await player.page.click('#quest-dialog [data-action=cardDuel]');
    await player.page.click('[data-join]');
  }
  /** The hand is in no order. */
  const play = ({ page }: ScriptedPlayer, best: boolean) =>
    page.evaluate((highest) => {
      const cards = [...document.querySelectorAll<HTMLElement>('.cd-card:not(:disabled)')];
      cards.sort((a, b) => Number(a.dataset.play) - Number(b.dataset.play));
      cards.at(highest ? -1 : 0)?.click();
    }, best);
  const isOver = () => document.querySelector('.cd-line')?.textContent?.includes('You win the Card Duel');
  for (let rounds = 0; !(await ansa.page.evaluate(isOver)); rounds++) {
    expect(rounds).toBeLessThan(12);
    for (const player of both()) await player.page.waitForSelector('.cd-card:not(:disabled)');
    await play(ansa, true);
    await play(bram, false);
    await ansa.wait(0.5);
  }
  expect([...ansa.faults, ...bram.faults]).toEqual([]);
});
