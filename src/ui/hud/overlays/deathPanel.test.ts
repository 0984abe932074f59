// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest';
import { dealDamage } from '../../../game/sim/combat/damage';
import { revivePlayer } from '../../../game/sim/combat/spirit';
import type { Entity } from '../../../game/sim/world/entity';
import { addMob, run, teleport, testWorld } from '../../../game/sim/world/testWorld';
import { createDomWriter } from '../../kit/createDomWriter';
import { focusNextPane } from '../focusPanes';
import type { HudServices } from '../services';
import { DeathPanel } from './deathPanel';

function panelOver() {
  document.body.innerHTML =
    '<div id="game-screen"><canvas id="game-canvas" tabindex="0"></canvas><div id="death-panel" hidden><p></p><div class="cause"></div><span class="dist"></span><button></button></div></div>';
  const world = testWorld();
  const bringWindowToFront = vi.fn();
  const panel = new DeathPanel({
    world: () => world,
    writer: createDomWriter(),
    picture: { shownHealth: () => 0 },
    bringWindowToFront,
  } as unknown as HudServices);
  return { world, panel, bringWindowToFront };
}

test('says what has killed him, and forgets it when he lives again', () => {
  const { world, panel } = panelOver();
  const cause = () => {
    panel.everyTenth();
    return document.querySelector('.cause')?.textContent;
  };
  const { player, ctx } = world;
  player.hp = player.maxHp = 500;
  const hurt = (source: Entity | null, amount: number, ability: string, seconds = 0) => {
    dealDamage(ctx, source, player, amount, { school: 'fire', ability, direct: true });
    for (const event of run(world, seconds + 0.05)) panel.onEvent(event);
  };
  const stalker = addMob(world, 'forest_wolf', { x: 0, z: 5 }, 16);
  hurt(stalker, 20, 'Scratch', 12);
  hurt(stalker, 214, 'Savage Bite', 4);
  world.ctx.dropEntity(stalker.id);
  hurt(null, 400, 'Fire');
  expect(cause()).toMatch(/^Fire, \d+\n\d+ health lost in 4 s$/);
  world.releaseSpirit();
  expect(cause()).toBe('');
  revivePlayer(ctx, player, player.pos, 1, 'none');
  for (const event of world.tick()) panel.onEvent(event);
  const bear = addMob(world, 'forest_wolf', { x: 0, z: 5 }, 16);
  hurt(bear, 1e4, 'Savage Bite');
  expect(cause()).toMatch(/^Forest Wolf, level 16: Savage Bite, \d[\d,]*$/);
  // Of two at once a newcomer learns how to meet one alone.
  revivePlayer(ctx, player, player.pos, 1, 'none');
  for (const event of world.tick()) panel.onEvent(event);
  for (const wolf of [bear, addMob(world, 'forest_wolf', { x: 0, z: 5 }, 16)]) hurt(wolf, 5, 'Savage Bite');
  hurt(bear, 1e4, 'Savage Bite');
  expect(cause()).toMatch(/\nSeveral came at once\./);
  // A realm that was restarted begins its time anew, and his page stays.
  revivePlayer(ctx, player, player.pos, 1, 'none');
  for (const event of world.tick()) panel.onEvent(event);
  hurt(bear, 100, 'Savage Bite');
  ctx.time = 0;
  hurt(null, 1e4, 'Fire');
  expect(cause()).toMatch(/^Fire, \d[\d,]*$/);
});

test('leaves the keyboard to the dead, who may call for help, and is found at each step back to life', () => {
  const { world, panel } = panelOver();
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

test('comes before the windows that were open when he fell, once', () => {
  const { world, panel, bringWindowToFront } = panelOver();
  panel.everyTenth();
  expect(bringWindowToFront).not.toHaveBeenCalled();
  dealDamage(world.ctx, null, world.player, 1e6, { school: 'physical' });
  for (let tenth = 0; tenth < 3; tenth++) panel.everyTenth();
  expect(bringWindowToFront).toHaveBeenCalledOnce();
});
