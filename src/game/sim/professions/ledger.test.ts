// Nothing from nothing: what the results tell must explain every coin and every copy, whatever else is going on.
import { expect, it } from 'vitest';
import { zoneAt } from '../../content/activeWorld';
import { type InventoryEntry, type ItemInstance, isBound, isWearable } from '../../content/items/item';
import { itemDefs } from '../../content/items/itemDefs';
import { type EnchantDef, enchantDefs, replaceEnchantment } from '../../content/professions/enchants';
import { FOCUS_MATERIAL, RESPEC_TIERS, type RespecCost, townFocusRespecCost } from '../../content/professions/focus';
import { masterworkStats } from '../../content/professions/masterwork';
import { reagentNeeds, takeReagents } from '../../content/professions/reagents';
import type { RecipeDef } from '../../content/professions/recipe';
import { recipeById } from '../../content/professions/recipeIndex';
import { craftFee, trainerFee } from '../../content/professions/workshop';
import type { Id } from '../../content/shared/constants';
import { emptyMoveInput } from '../../content/shared/moveInput';
import { SeededRandom } from '../../content/shared/random';
import { addItem, addItemInstance } from '../items/bags';
import { unbindFee } from '../items/locks';
import { dealHazardDamage } from '../movement/jumping';
import { characterKey, playerWithKey } from '../world/characterKey';
import type { CommandName } from '../world/commands';
import type { PlayerRecord } from '../world/playerRecord';
import { wrongArguments } from '../world/testCommands';
import { teleport } from '../world/testWorld';
import type { WorldEvent } from '../world/worldEvent';
import { professionMessages } from './messages';
import { workshop } from './testWorkshop';

const NAMES = ['Ada', 'Bo', 'Cy', 'Di', 'Ed', 'Flo'];
const RECIPES = ['ironedge_longsword', 'eastbrook_chain_vest', 'tough_jerky', 'artisans_eye'].map(
  (id) => `recipe_${id}`,
);
const ENCHANTS = ['enchant_mainhand_str_0', 'enchant_mainhand_agi_1', 'enchant_chest_sta_0'];
// biome-ignore format: a list
const GOODS = ['iron_ore', 'fine_iron_ore', 'copper_ore', 'smithing_flux', 'rough_hide', 'spider_leg', 'arcane_dust',
  'arcane_essence', 'arcane_shard', 'thorium_warblade', 'copper_mining_pick'];

type Books = { copper: number; stacks: InventoryEntry[] };

/** One line a copy, with all that it carries. */
function copiesOf(stacks: readonly InventoryEntry[]): string[] {
  const sorted = (_: string, value: unknown) =>
    value && typeof value === 'object' && !Array.isArray(value)
      ? Object.fromEntries(Object.entries(value).sort())
      : value;
  return stacks.flatMap(({ count, ...copy }) => Array(count).fill(JSON.stringify(copy, sorted))).sort();
}

function booksOf({ copper, inventory }: PlayerRecord): Books {
  return { copper, stacks: structuredClone(inventory) };
}

/** The one copy of this item that has left the bags. */
function takeMissing({ stacks }: Books, now: PlayerRecord, itemId: string): InventoryEntry {
  const count = (list: InventoryEntry[], like: InventoryEntry) =>
    copiesOf(list).filter((copy) => copy === copiesOf([like])[0]).length;
  const index = stacks.findIndex((each) => each.itemId === itemId && count(stacks, each) > count(now.inventory, each));
  expect(index, `a ${itemId} is gone`).toBeGreaterThanOrEqual(0);
  return stacks.splice(index, 1)[0];
}

it('six players work, move, sort, lock, sell, die and leave, with a third of their commands spoiled', () => {
  const { world } = workshop([], ['forgemistress_darva']);
  const { ctx } = world;
  Object.assign(zoneAt(0, 0).hub, { x: 0, z: 0, radius: 10 });
  const rng = new SeededRandom(27);
  const record = (pid: Id) => ctx.players.get(pid) ?? expect.unreachable();
  const enter = (name: string, saved?: unknown) => {
    const pid = world.addPlayer('warrior', name);
    world.loadCharacter(
      pid,
      saved ?? {
        ...world.saveCharacter(world.playerId),
        copper: 50_000,
        craftSkills: { weaponcrafting: 100, enchanting: 25 },
      },
    );
    Object.assign(record(pid), { characterId: 100 + NAMES.indexOf(name), bags: Array(4).fill('linen_pouch') });
    teleport(world, world.seat(pid).player, { x: 0, z: 0 });
    return pid;
  };
  const pids = NAMES.map((name) => enter(name));
  const books = new Map<Id, Books>();
  const commissioned = new Map<Id, boolean>();
  const seen: Record<string, number> = {};

  /** What each has agreed to pay when his re-spec falls due, by name: it outlasts his leaving. */
  const respecs = new Map<string, RespecCost>();
  const payRespec = (pid: Id, cost: RespecCost | undefined, kind: string) => {
    const his = books.get(pid) as Books;
    his.copper -= cost?.coin ?? Number.NaN;
    takeReagents(his.stacks, [{ itemId: FOCUS_MATERIAL, count: cost?.materials ?? 0 }]);
    if (cost?.coin) seen[kind] = (seen[kind] ?? 0) + 1;
  };

  /** Enters one result into his books. */
  const post = (event: WorldEvent, player: PlayerRecord, his: Books, skills: Map<string, number>) => {
    const add = (itemId = '', count = 0, instance?: ItemInstance, craftedRecipeId?: string) =>
      his.stacks.push({
        itemId,
        count,
        ...(instance && Object.keys(instance).length > 0 && { instance }),
        craftedRecipeId,
      });
    const destroy = (itemId: string) => expect(takeMissing(his, player, itemId).instance?.locked).toBeUndefined();
    if (event.type === 'trainResult') his.copper -= trainerFee(recipeById(event.recipeId) as RecipeDef);
    else if (event.type === 'craftResult') {
      const recipe = recipeById(event.recipeId) as RecipeDef;
      const gear = isWearable(itemDefs[recipe.resultItemId]);
      his.copper = Math.max(0, his.copper - craftFee(recipe));
      takeReagents(his.stacks, reagentNeeds(recipe, his.stacks, { name: player.name, craftSkills: skills }));
      const instance = {
        ...((event.masterwork || event.quality === 'rare') && { signer: player.name }),
        ...(event.masterwork && {
          rolled: { masterwork: true, stats: masterworkStats(recipe, player.archetype) ?? {} },
        }),
        ...(gear && commissioned.get(player.entityId) && { bindOnTrade: true }),
      };
      add(event.itemId, event.count, instance, gear ? recipe.id : undefined);
    } else if (event.type === 'salvageResult' || event.type === 'disenchantResult') {
      destroy(event.itemId);
      add(event.materialItemId, event.count);
      if (event.type === 'disenchantResult') add(event.secondaryItemId, event.secondaryCount, { bindOnTrade: true });
    } else if (event.type === 'enchantResult') {
      const enchant = enchantDefs.get(event.enchantId) as EnchantDef;
      const { instance, craftedRecipeId } = takeMissing(his, player, event.itemId);
      takeReagents(his.stacks, enchant.reagents);
      add(event.itemId, 1, replaceEnchantment(instance, enchant), craftedRecipeId);
    } else if (event.type === 'toolEffectResult') {
      if (event.action === 'slot') destroy(event.effectId ?? '');
      else takeReagents(his.stacks, [{ itemId: event.materialItemId ?? '', count: event.count ?? 0 }]);
    }
  };
  const audit = (act: () => WorldEvent[]) => {
    const skills = new Map(pids.map((pid) => [pid, new Map(record(pid).craftSkills)]));
    for (const pid of pids) books.set(pid, booksOf(record(pid)));
    for (const event of act()) {
      if ('text' in event && event.text === professionMessages.focusDone && event.pid)
        payRespec(event.pid, respecs.get(record(event.pid).name), 'respecLater');
      if (!('ok' in event) || !event.pid || !books.has(event.pid)) continue;
      const kind = event.ok
        ? `${event.type}${'action' in event ? event.action : ''}${'masterwork' in event ? '!' : ''}`
        : 'refused';
      seen[kind] = (seen[kind] ?? 0) + 1;
      if (event.ok)
        post(event, record(event.pid), books.get(event.pid) as Books, skills.get(event.pid) as Map<string, number>);
    }
    for (const pid of pids) {
      const { copper, stacks } = books.get(pid) as Books;
      const { inventory } = record(pid);
      const untouched = JSON.stringify(stacks) === JSON.stringify(inventory);
      if (!untouched || copper !== record(pid).copper)
        expect([record(pid).copper, copiesOf(inventory)]).toEqual([copper, copiesOf(stacks)]);
    }
  };

  /** What players do beside the crafts, which has its own tests; between the audits. */
  const meddle = (pid: Id, index: number) => {
    const seat = world.seat(pid);
    const slotIndex = rng.int(0, seat.inventory.length);
    const { itemId = 'none', instance } = seat.inventory[slotIndex] ?? {};
    const good = rng.pick(GOODS);
    const leave = () => {
      const { name } = record(pid);
      const saved = JSON.parse(JSON.stringify(world.saveCharacter(pid)));
      const before = copiesOf(seat.inventory);
      world.removePlayer(pid);
      pids[index] = enter(name, { ...saved, death: null, hp: 1 });
      expect(copiesOf(record(pids[index]).inventory)).toEqual(before);
    };
    if (seat.player.dead || rng.chance(0.02)) return leave();
    if (rng.chance(0.01)) return dealHazardDamage(ctx, seat.player, 1e6, 'A fall');
    const count = isWearable(itemDefs[good]) || itemDefs[good].kind === 'tool' ? 1 : 12;
    rng.pick<() => unknown>([
      () => seat.sortInventory(),
      () => seat.setItemLocked(itemId, !instance?.locked && rng.chance(0.5), { slotIndex }),
      () => seat.inventory.length > 28 && seat.sellItem(itemId, 20, { slotIndex }),
      () => seat.inventory.length < 38 && addItem(ctx, pid, good, count),
      () => seat.inventory.length < 38 && addItemInstance(ctx, pid, good, { signer: rng.pick(NAMES) }, count),
      () => seat.setMoveInput({ ...emptyMoveInput(), jump: rng.chance(0.2) }, null),
      () => Object.assign(record(pid).toolEffectSlots.get('mining') ?? {}, { durability: 3 }),
    ])();
  };

  const command = (pid: Id) => {
    const { inventory } = record(pid);
    const piece = rng.pick(inventory.filter(({ itemId }) => isWearable(itemDefs[itemId])));
    const copy = [piece?.itemId ?? 'none', rng.chance(0.5) ? { slotIndex: inventory.indexOf(piece) } : undefined];
    const [name, sound] = rng.pick<[CommandName, unknown[]]>([
      ['craftItem', [rng.pick(RECIPES), rng.chance(0.5), rng.int(-1, 3)]],
      ['craftItem', [RECIPES[0]]],
      ['trainRecipe', [rng.pick(RECIPES)]],
      ['salvageItem', copy],
      ['disenchantItem', copy],
      ['enchantItem', [copy[0], rng.pick(ENCHANTS), { confirmReplace: rng.chance(0.5) }]],
      ['slotToolEffect', ['mining', 'artisans_eye']],
      ['rechargeToolEffect', ['mining']],
    ]);
    const args = (rng.chance(1 / 3) && rng.pick(wrongArguments(name))) || sound;
    if (world.run(pid, name, args as never) === true && name === 'craftItem') commissioned.set(pid, args[1] === true);
  };

  /** The board answers with sentences, so a delivery is entered from the order's status. */
  const commission = (pid: Id) => {
    const running = ctx.commissionOrderBoard.filter(({ settledAt }) => settledAt === undefined);
    const order = rng.pick(running);
    const taken = rng.pick(running.filter(({ acceptedBy }) => acceptedBy === characterKey(record(pid))));
    const [name, sound] = rng.pick<[CommandName, unknown[]]>([
      ['openCommissionOrder', [rng.pick(RECIPES), 'open']],
      ['acceptCommissionOrder', [order?.id ?? 0]],
      ['cancelCommissionOrder', [order?.id ?? 0]],
      ['deliverCommissionOrder', [(taken ?? order)?.id ?? 0]],
    ]);
    const args = (rng.chance(1 / 3) && rng.pick(wrongArguments(name))) || sound;
    world.run(pid, name, args as never);
    const delivered = running.find(({ status }) => status === 'delivered');
    if (!delivered) return;
    const { itemId, requesterId } = delivered;
    const piece = takeMissing(books.get(pid) as Books, record(pid), itemId);
    expect(piece.instance).toMatchObject({ bindOnTrade: true });
    expect(piece.instance?.locked).toBeUndefined();
    books
      .get(playerWithKey(ctx, requesterId)?.entityId ?? -1)
      ?.stacks.push({ ...piece, instance: { ...piece.instance, boundTo: requesterId } });
    seen.delivery = (seen.delivery ?? 0) + 1;
  };

  const refocus = (pid: Id) => {
    const { name, townFocus, pendingTownFocus } = record(pid);
    // Mostly he waits for it, or none would ever fall due.
    if (pendingTownFocus && rng.chance(0.9)) return;
    const hide = rng.int(0, 2);
    const sound = [{ hide, silk: rng.pick([2 - hide, 11]) }, rng.pick(RESPEC_TIERS)] as const;
    const args = (rng.chance(1 / 3) && rng.pick(wrongArguments('setTownFocus'))) || sound;
    if (world.run(pid, 'setTownFocus', args as never) !== true) return;
    const cost = townFocusRespecCost(townFocus, ...(args as typeof sound));
    if (cost.durationMs > 0) respecs.set(name, cost);
    else payRespec(pid, cost, 'respecAtOnce');
  };

  const release = (pid: Id) => {
    const his = books.get(pid) as Books;
    const piece = his.stacks.find(({ instance }) => isBound(instance));
    const args = (rng.chance(1 / 3) && rng.pick(wrongArguments('unbindItem'))) || [piece?.itemId ?? 'none'];
    if (world.run(pid, 'unbindItem', args as never) !== true || !piece) return;
    his.copper -= unbindFee(itemDefs[piece.itemId]);
    delete piece.instance?.boundTo;
    seen.release = (seen.release ?? 0) + 1;
  };

  for (let beat = 0; beat < 600; beat++) {
    for (const act of [commission, commission, rng.pick([refocus, refocus, release])])
      audit(() => {
        act(rng.pick(pids));
        return [];
      });
    for (const [index, pid] of pids.entries()) if (rng.chance(0.5)) meddle(pid, index);
    audit(() => {
      for (const pid of pids) if (rng.chance(0.5)) command(pid);
      return world.tick();
    });
    // No cast is this short, so each player has one result at most.
    audit(() => Array.from({ length: 19 }, () => world.tick()).flat());
  }
  // biome-ignore format: a list
  expect(Object.keys(seen).sort()).toEqual(['craftResult', 'craftResult!', 'delivery', 'disenchantResult', 'enchantResult', 'refused',
    'release', 'respecAtOnce', 'respecLater', 'salvageResult', 'toolEffectResultrecharge', 'toolEffectResultslot', 'trainResult']);
});
