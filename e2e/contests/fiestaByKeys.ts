// A Fiesta as it is played: with keys and the mouse, from what the page shows.
import { FIESTA } from '../../src/game/content/contests/fiesta';
import { angleToward, distXZ, type Point } from '../../src/game/content/shared/geometry';
import type { ScriptedPlayer } from '../player';

export const FIESTA_MOMENTS = ['augment', 'powerup', 'ring'] as const;
export type FiestaMoment = (typeof FIESTA_MOMENTS)[number];

/** Yards. */
const CAST_RANGE = 24;
const PAST_RING = 2;

const look = ({ page }: ScriptedPlayer) =>
  page.evaluate(() => {
    const { arenaInfo, entities, player } = window.__game.world;
    const match = arenaInfo?.match;
    const foes = (match?.enemies ?? []).flatMap(({ pid }) => {
      const unit = entities.get(pid);
      return unit && !unit.dead ? [{ id: pid, x: unit.pos.x, z: unit.pos.z }] : [];
    });
    const { x, z } = player.pos;
    const carries = player.auras.some(({ id }) => id.startsWith('powerup_'));
    return { state: match?.state, fiesta: match?.fiesta, foes, me: { x, z }, carries };
  });

/** Counts how often the fire has caught him, whoever else strikes him meanwhile. */
const countBurns = ({ page }: ScriptedPlayer) =>
  page.evaluateHandle(() => {
    const { sim } = window.__game;
    const tick = sim.tick.bind(sim);
    const seen = { burns: 0 };
    sim.tick = () => {
      const events = tick();
      for (const event of events)
        if (event.type === 'damage' && event.targetId === sim.playerId && event.sourceId === -1) seen.burns++;
      return events;
    };
    return seen;
  });

/** Opens the panel by its key and stands in the queue. */
export async function queueForFiesta({ page }: ScriptedPlayer): Promise<void> {
  await page.keyboard.press('h');
  await page.click('#arena-window [data-bracket=fiesta]');
  await page.click('#arena-window [data-act=queue]');
}

/** To its end. `seen` is told, once for each, what he has come through. */
export async function playFiesta(
  player: ScriptedPlayer,
  spell: string,
  seen: (moment: FiestaMoment) => Promise<void>,
): Promise<void> {
  const { page } = player;
  const lived = new Set<FiestaMoment>();
  const live = async (moment: FiestaMoment) => {
    if (lived.has(moment)) return;
    lived.add(moment);
    await seen(moment);
  };
  const fire = await countBurns(player);
  const goTo = async (goal: Point) => {
    await player.face(angleToward((await look(player)).me, goal));
    await player.hold('w', 0.5);
  };
  for (;;) {
    const { state, fiesta, foes, me, carries } = await look(player);
    if (state !== 'active' || !fiesta) return;
    const { cx: x, cz: z, radius } = fiesta.ring;
    const gem = fiesta.powerups.find((powerup) => powerup.state === 'ready');
    if (carries) await live('powerup');
    if (await fire.evaluate(({ burns }) => burns > 0)) await live('ring');
    if (fiesta.offer && fiesta.down) {
      await live('augment');
      await page.click('.fa-card');
      await player.until(() => !window.__game.world.arenaInfo?.match?.fiesta?.offer);
    } else if (fiesta.down) await player.wait(0.5);
    else if (!lived.has('powerup') && gem) await goTo(gem);
    else if (!lived.has('ring') && radius < FIESTA.ring.radius - 3) {
      // Out of it, to where nobody but the fire reaches him.
      const away = distXZ(me, { x, z });
      if (away < radius + PAST_RING) await goTo({ x: me.x, z: z + Math.sign(me.z - z || 1) * 40 });
      else await player.wait(0.6);
    } else if (foes.length > 0) {
      const [foe] = foes.sort((a, b) => distXZ(a, me) - distXZ(b, me));
      if (distXZ(foe, me) > CAST_RANGE) await goTo(foe);
      else {
        await player.face(angleToward(me, foe));
        await page.keyboard.press('Tab');
        await player.cast(spell);
        await player.wait(1.6);
      }
    } else await player.wait(0.5);
  }
}
