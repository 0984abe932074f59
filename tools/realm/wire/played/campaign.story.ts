// The first two maps of the second game's campaign, played through a socket by somebody who loses his connection.
import { expect, test, vi } from 'vitest';
import { kal7StageFamily } from '../../../../src/game/content/kal7/arc/arcQuest';
import { kal7CurrentStage } from '../../../../src/game/content/kal7/arc/arcQuests';
import { TICK_SECONDS } from '../../../../src/game/content/shared/constants';
import { escortRuns } from '../../../../src/game/sim/kal7/campaign/escorts';
import { commandNames } from '../../../../src/game/sim/world/commands';
import type { World } from '../../../../src/game/sim/world/world';
import { Campaigner } from '../../../story/kal7/campaigner';
import { layTable, type Player } from '../testClients';
import { enterSecondGame, rejoin } from './secondGameTable';

test('two maps over the socket, with a logout in the middle of an escort', async () => {
  const table = await layTable();
  const { realms } = table.realm.running;
  let player: Player = await enterSecondGame(table, 'Correio', 'paladin');
  const live = realms.holding(player.characterId) ?? expect.unreachable();
  // Names found here are commands, which the proxy below has to send through the session.
  const commands = new Set<string | symbol>(commandNames);
  /** He acts through his session; the story is judged by what the realm has. */
  const world = new Proxy(live.world, {
    // The player is looked up at each access and not once, so after the rejoin the same hero acts
    // through the new session without being built anew.
    get(target, name) {
      const { session } = player;
      // While he is out of the world the id is -1, which belongs to no entity.
      const pid = live.pidOf(player.characterId) ?? -1;
      if (name === 'playerId') return pid;
      if (name === 'player') return target.entities.get(pid);
      if (commands.has(name) || String(name).startsWith('kal7')) return Reflect.get(session, name);
      return Reflect.get(target, name);
    },
  }) as World;
  const hero = new Campaigner('lancer', world);
  let hasLeft = false;

  while (!hero.hasDone('M02-Q06')) {
    // The order matters: he decides, the page sends his keys, the realm plays the tick, and then
    // the outcome is judged.
    hero.act();
    // The page's beat, which sends the held keys.
    vi.advanceTimersByTime(1000 * TICK_SECONDS);
    await table.step();
    hero.judge();
    const escorts = [...escortRuns(live.world.ctx).values()];
    // He leaves once, and not before the escort has passed a checkpoint, so that there is progress
    // to lose.
    if (hasLeft || !escorts.some((run) => run.started && run.checkpoint > 0)) continue;
    hasLeft = true;
    // Kept from before the logout, to be compared after the return.
    const { kal7ArcQuests } = hero.record;
    player.session.logout();
    await table.step(3);
    table.realm.advance(60_000);
    await table.step(3);
    expect(live.isInWorld(player.characterId)).toBe(false);
    // The run itself is given up with his absence; what must survive is the record of the quest.
    expect(escortRuns(live.world.ctx).size).toBe(0);
    player = await rejoin(table, player);
    expect(hero.record.kal7ArcQuests).toEqual(kal7ArcQuests);
    const state = Object.values(hero.record.kal7ArcQuests ?? {}).find((each) => each.state === 'active');
    // Without an active quest this is undefined and fails, so he has to come back to the escort
    // stage itself.
    expect(state && kal7StageFamily(kal7CurrentStage(state)?.kind ?? 'talk')).toBe('escort');
  }
  // Guards against a story that ends without the logout ever having been tried.
  expect(hasLeft).toBe(true);
  expect(hero.deaths).toBeLessThanOrEqual(4);
});
