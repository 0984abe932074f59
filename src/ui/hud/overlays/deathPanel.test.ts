// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { dealDamage } from '../../../game/sim/combat/damage';
import { teleport, testWorld } from '../../../game/sim/world/testWorld';
import { createDomWriter } from '../../kit/createDomWriter';
import type { HudServices } from '../services';
import { DeathPanel } from './deathPanel';

test('its button takes the keyboard at each step back to life, also for who fell beside the graves', () => {
  document.body.innerHTML =
    '<div id="game-screen"><div id="death-panel" hidden><p></p><span class="dist"></span><button></button></div></div>';
  const world = testWorld();
  const panel = new DeathPanel({
    world: () => world,
    writer: createDomWriter(),
    picture: { shownHealth: () => 0 },
    chat: { isInputOpen: false },
    focus: { activeFocusable: () => null },
  } as unknown as HudServices);
  let now = 0;
  const press = () => {
    for (let tenths = 0; tenths < 10; tenths++, now += 100) panel.everyTenth(now);
    (document.activeElement as HTMLElement).click();
  };
  teleport(world, world.player, { x: -60, z: -50 });
  dealDamage(world.ctx, null, world.player, 1e6, { school: 'physical' });
  press();
  expect(world.player.ghost).toBe(true);
  press();
  expect(world.player.dead).toBe(false);
});
