// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { dealDamage } from '../../../game/sim/combat/damage';
import { teleport, testWorld } from '../../../game/sim/world/testWorld';
import { createDomWriter } from '../../kit/createDomWriter';
import { focusNextPane } from '../focusPanes';
import type { HudServices } from '../services';
import { DeathPanel } from './deathPanel';

test('leaves the keyboard to the dead, who may call for help, and is found at each step back to life', () => {
  document.body.innerHTML =
    '<div id="game-screen"><canvas id="game-canvas" tabindex="0"></canvas><div id="death-panel" hidden><p></p><span class="dist"></span><button></button></div></div>';
  const world = testWorld();
  const panel = new DeathPanel({
    world: () => world,
    writer: createDomWriter(),
    picture: { shownHealth: () => 0 },
  } as unknown as HudServices);
  const press = () => {
    panel.everyTenth();
    expect(document.activeElement?.tagName).not.toBe('BUTTON');
    focusNextPane();
    (document.activeElement as HTMLElement).click();
  };
  teleport(world, world.player, { x: -60, z: -50 });
  dealDamage(world.ctx, null, world.player, 1e6, { school: 'physical' });
  press();
  expect(world.player.ghost).toBe(true);
  press();
  expect(world.player.dead).toBe(false);
});
