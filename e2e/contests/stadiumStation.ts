import { valeCupCrestIds } from '../../src/game/content/contests/crests';
import { angleToward } from '../../src/game/content/shared/geometry';
import { ScriptedPlayer } from '../player';
import type { Station } from '../stations';
import { playBall } from './ballPlay';

const HOUR = { noon: 0.45, night: 0.94 };

/** Alone nobody sits across, so a second player comes into this world, who plays whatever he holds. */
export async function sitDownToCards(player: ScriptedPlayer): Promise<void> {
  await player.standBy('card_master', { yards: -2, left: 1, facing: Math.PI });
  await player.page.evaluate(() => {
    const { sim } = window.__game;
    const rival = sim.seat(sim.addPlayer('rogue', 'Osk'));
    Object.assign(rival.player.pos, sim.player.pos);
    for (const seat of [sim, rival]) seat.joinCardDuelQueue();
    setInterval(() => {
      const { match } = rival.cardMinigameInfo ?? {};
      if (match && !match.waitingOnOpponent) rival.playCardInDuel(match.hand[0]);
    }, 200);
  });
  await player.page.waitForSelector('.cd-card:not(:disabled)');
}

/** With his eyes. */
async function followBall(player: ScriptedPlayer): Promise<void> {
  const ballId = await player.page.evaluate(() => window.__game.world.cupInfo?.spectate?.ballId);
  if (ballId) await player.face(angleToward(await player.me(), await player.placeOf(ballId)));
}

type Shoot = (picture: string) => Promise<void>;

/** From the road, from the stands, and while bots play, by day and by night. */
async function visitGround(player: ScriptedPlayer, shoot: Shoot): Promise<void> {
  const { page } = player;
  const at = async (picture: string, x: number, z: number, facing: number, pitch: number, hour = HOUR.noon) => {
    await page.evaluate(
      (view) => {
        window.__game.fixDayPhase(view.hour);
        window.__game.input.camPitch = view.pitch;
      },
      { pitch, hour },
    );
    await player.placeAt({ x, z }, facing);
    // Onto the steps, if he was put beneath them.
    await page.evaluate(() => {
      const { player: unit } = window.__game.sim;
      Object.assign(unit, { onGround: false, vy: 0 });
      unit.pos.y += 2.5;
    });
    await player.wait(2);
    await shoot(picture);
  };
  await player.placeAt({ x: -6, z: -78 }, Math.PI);
  await player.until(() => window.__game.renderer.effects.sowfield.isBuilt, undefined, 30);
  await at('road', 14, -66, 2.7, 0.12);
  await at('gate', -6, -80, Math.PI, 0.2);
  await at('stands', -20, -85, Math.PI, 0.3);
  // Bots begin a match for whoever has waited here for a while.
  await page.waitForSelector('#vcup-bets', { state: 'visible' });
  await page.click('#vcup-bets [data-fold]');
  await shoot('bets');
  await player.until(() => window.__game.world.cupInfo?.spectate?.phase === 'active', undefined, 60);
  await player.wait(4);
  await followBall(player);
  await shoot('game-from-stands');
  await page.evaluate((hour) => window.__game.fixDayPhase(hour), HOUR.night);
  await player.wait(2);
  await followBall(player);
  await shoot('game-by-night');
  await at('night', -2, -79, 3.4, 0.2, HOUR.night);
}

async function playCards(player: ScriptedPlayer, shoot: Shoot): Promise<void> {
  await sitDownToCards(player);
  await shoot('cards');
  await player.page.click('.cd-card');
  await player.page.waitForSelector('.cd-table.reveal');
  await shoot('cards-round');
}

/** Three a side against bots, to the first goal. */
async function practise(player: ScriptedPlayer, shoot: Shoot): Promise<void> {
  const { page } = player;
  await page.keyboard.press('Shift+V');
  await page.waitForSelector('#valecup-window', { state: 'visible' });
  await page.click(`[data-nation=${valeCupCrestIds[2]}]`);
  await shoot('book');
  await page.click('[data-bracket="3"]');
  await page.evaluate((hour) => window.__game.fixDayPhase(hour), HOUR.noon);
  await page.click('[data-act=practice]');
  await page.waitForSelector('#vcup-briefing', { state: 'visible' });
  await player.revealed();
  await shoot('briefing');
  await page.click('[data-ready]');
  await player.until(() => window.__game.world.cupInfo?.match?.phase === 'active');
  await shoot('kickoff');
  await page.keyboard.down('1');
  await player.wait(0.6);
  await shoot('shot');
  await page.keyboard.up('1');
  await player.wait(2);
  await shoot('game-in-the-open');
  await playBall(player, ({ goals }) => goals > 0);
  await shoot('goal');
}

const scenes = { ground: visitGround, cards: playCards, practice: practise };

/** The ball game and the cards. `SCENES=cards` for some of it, `GFX=low` for other graphics. */
export const stadiumStation: Station = async (fileFor) => {
  const asked = process.env.SCENES?.split(',');
  const player = await ScriptedPlayer.visit({ width: 1280, height: 720, query: `gfx=${process.env.GFX ?? 'medium'}` });
  try {
    await player.enter();
    for (const [name, play] of Object.entries(scenes))
      if (!asked || asked.includes(name))
        await play(player, (picture) => player.picture(fileFor(`stadium-${picture}`)));
    for (const fault of new Set(player.faults)) console.warn(fault);
  } finally {
    await player.leave();
  }
};
