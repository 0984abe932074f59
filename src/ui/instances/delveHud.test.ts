// @vitest-environment happy-dom
// A delve by its windows alone, over the real rules: the board, the tracker, the lock by its keys, the chest, the way out.
import { expect, it, vi } from 'vitest';
import { nextMove } from '../../../tools/story/delves/lockpicker';
import { reliquaryKeepers } from '../../game/content/instances/delves/keepers';
import { lockToolKeys } from '../../game/content/instances/delves/lockTables';
import { itemDefs } from '../../game/content/items/itemDefs';
import { dealDamage } from '../../game/sim/combat/damage';
import { enterDelve } from '../../game/sim/instances/delves/entering';
import { buildDelveModule, roomEntry } from '../../game/sim/instances/delves/rooms';
import type { Entity } from '../../game/sim/world/entity';
import { eventsOf, teleport, testWorld } from '../../game/sim/world/testWorld';
import type { World } from '../../game/sim/world/world';
import { wholeHud } from '../hud/testWholeHud';
import { element, textsOf } from '../kit/testPage';

vi.mock('../../icons/images', async (real) =>
  Object.fromEntries(Object.keys(await real()).map((name) => [name, () => ''])),
);
vi.mock('../../icons/warming', () => ({ warmIcon: () => null }));

/** A player's page: `frames` lets the world and its windows go on. */
async function pageOf(world: World) {
  const hud = await wholeHud(world);
  const { ctx, player } = world;
  // What he finds must still be in his bags to be seen there.
  Object.assign(ctx.players.get(player.id) ?? {}, { autoEquip: false });
  let now = 0;
  const frames = async (count = 6) => {
    for (let frame = 0; frame < count; frame++) {
      hud.handleEvents(world.tick().filter(({ pid = player.id }) => pid === player.id));
      now += 250;
      hud.updateHud(now, 0.05);
      // What opens for the first time has to arrive.
      await vi.dynamicImportSettled();
    }
  };
  const find = (templateId: string) =>
    [...world.entities.values()].find((unit) => unit.templateId === templateId) as Entity;
  /** The fights are told elsewhere. */
  const standInLastRoom = async () => {
    const run = ctx.delveRuns.find(({ partyKey }) => partyKey !== null) ?? expect.unreachable();
    run.moduleIndex = run.modules.length - 1;
    buildDelveModule(ctx, run);
    teleport(world, player, roomEntry(run));
    for (const id of run.mobIds) dealDamage(ctx, player, ctx.entities.get(id) as Entity, 1e6, { school: 'holy' });
    await frames();
  };
  return { hud, frames, find, standInLastRoom };
}

it('takes a player from the board to the loot and out again', async () => {
  const world = testWorld({ level: 6, npcs: [reliquaryKeepers.brother_halven] });
  const { hud, frames, find, standInLastRoom } = await pageOf(world);
  const { player } = world;
  const isEnabled = (selector: string) => !(element(selector) as HTMLButtonElement).disabled;

  const keeper = find('brother_halven');
  teleport(world, player, { x: keeper.pos.x + 2, z: keeper.pos.z });
  hud.withWindow('delveBoard', (board) => board.openFor(keeper.id));
  await frames();
  expect([textsOf('.req-unmet'), isEnabled('[data-delve-enter]')]).toEqual([['From level 7'], false]);
  await vi.waitFor(() => expect(element('#delve-board').contains(document.activeElement)).toBe(true));
  const stops = hud.focus.focusablesIn(element('#delve-board'));
  stops.at(-1)?.focus();
  document.activeElement?.dispatchEvent(new KeyboardEvent('keydown', { key: 'Tab', bubbles: true, cancelable: true }));
  expect(document.activeElement).toBe(stops[0]);
  world.setPlayerLevel(9);
  await frames();
  expect(textsOf('.req-unmet')).toEqual([]);
  // He is taken away while he looks at a place in his land.
  hud.windows.map.open({ x: 0, z: 0 });
  await frames(1);
  const mapped = () => element('#map-summary').textContent;
  expect(mapped()).toContain('Test Field');
  element('[data-tier-pick="heroic"]').click();
  element('[data-delve-enter]').click();
  await frames();
  expect(world.delveRun).toMatchObject({ delveId: 'collapsed_reliquary', tierId: 'heroic' });
  expect(element('#delve-tracker').textContent).toMatch(/Reliquary · Heroic.*Room 1 of 4.*Clear the room.*sealed/s);
  expect(mapped()).toContain('Reliquary');

  await standInLastRoom();
  expect(element('#delve-tracker').textContent).toMatch(/Room 4 of 4: The Deacon’s Choir.*Defeat Deacon Varric/s);

  const chest = find('delve_locked_chest');
  teleport(world, player, { x: chest.pos.x, z: chest.pos.z - 2.5 });
  world.delveInteract(chest.id);
  await frames();
  teleport(world, player, { x: chest.pos.x, z: chest.pos.z - 16 });
  await frames(1);
  expect(hud.loadedWindow('lockpick')?.isOpen).toBe(false);
  teleport(world, player, { x: chest.pos.x, z: chest.pos.z - 2.5 });
  world.delveInteract(chest.id);
  await frames();
  hud.toggleWindow('bags');
  hud.closeAll();
  expect([hud.loadedWindow('lockpick')?.isOpen, hud.isOpen('bags')]).toEqual([false, true]);
  world.delveInteract(chest.id);
  await frames();
  element('[data-ante="1"]').click();
  await frames(2);
  // Behind a curtain the world stands still, and the lock with it.
  const [left] = textsOf('.lp-timer-value');
  await new Promise((resolve) => setTimeout(resolve, 250));
  expect(textsOf('.lp-timer-value')).toEqual([left]);
  const letter = new KeyboardEvent('keydown', { key: 'w', bubbles: true, cancelable: true });
  hud.chat.openInput();
  element('#chat-input').dispatchEvent(letter);
  hud.chat.closeInput();
  expect(letter.defaultPrevented).toBe(false);
  const pages = new Set<number>();
  for (let moves = 0; world.lockpickState && moves < 60; moves++) {
    pages.add(world.lockpickState.page);
    expect(textsOf('.lp-col.active .lp-pick')).toHaveLength(1);
    const tool = nextMove(world.lockpickState);
    const key = lockToolKeys.find(({ action }) => action === tool)?.key ?? '';
    document.body.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true, cancelable: true }));
    await frames(1);
  }
  await frames();
  expect([pages.size, hud.loadedWindow('lockpick')?.isOpen, hud.loadedWindow('delveLoot')?.isOpen]).toEqual([
    3,
    false,
    true,
  ]);
  const [found] = textsOf('.delve-find .item-name');
  element('.delve-take').click();
  await frames();
  expect(hud.loadedWindow('delveLoot')?.isOpen).toBe(false);
  expect(world.inventory.map(({ itemId }) => itemDefs[itemId].name)).toContain(found);
  // The one key takes it too, and needs no window.
  const [itemId, chestId] = ['baked_bread', chest.id];
  const rest = { delveId: 'collapsed_reliquary', tierId: 'normal', lootTier: 'basic', bountiful: false };
  hud.handleEvents([{ type: 'delveChestLoot', chestId, items: [{ itemId, count: 1 }], ...rest }]);
  expect(hud.loadedWindow('delveLoot')?.isOpen).toBe(true);
  hud.handleEvents([{ type: 'loot', text: '', itemId }]);
  expect(hud.loadedWindow('delveLoot')?.isOpen).toBe(false);

  element('.it-leave').click();
  element('#confirm-dialog .btn-primary').click();
  await frames();
  expect([world.delveRun, element('#delve-tracker').textContent]).toEqual([null, '']);
});

it('asks how much of the rite he dares, and counts what he repeats', async () => {
  const world = testWorld({ level: 14 });
  const { hud, frames, find, standInLastRoom } = await pageOf(world);
  const tracked = () => element('#delve-tracker').textContent;
  enterDelve(world.ctx, world.player.id, 'drowned_litany', 'normal');
  await standInLastRoom();
  expect(tracked()).toContain('choose the rite');
  const touch = (templateId: string) => {
    const { id, pos } = find(templateId);
    teleport(world, world.player, { x: pos.x, z: pos.z - 2 });
    world.delveInteract(id);
  };
  touch('delve_drowned_reliquary');
  await frames();
  expect(textsOf('.rite-option strong')).toHaveLength(3);
  element('[data-rite="gentle"]').click();
  const pulse = vi.spyOn(hud, 'handleEvents');
  while (world.delveRun?.rite?.phase !== 'input') await frames(1);
  expect(hud.loadedWindow('delveRite')?.isOpen).toBe(false);
  const shown = pulse.mock.calls.flatMap(([events]) => eventsOf([...events], 'delveRitePulse'));
  const { total } = world.delveRun.rite;
  for (const [index, { shrineKind }] of shown.slice(-total).entries()) {
    expect(tracked()).toContain(`${index} of ${total}`);
    touch(`delve_${shrineKind}`);
    await frames(2);
  }
  await frames();
  expect(hud.loadedWindow('delveLoot')?.isOpen).toBe(true);
});
