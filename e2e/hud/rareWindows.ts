// Windows that no button opens: each brings about what has to have happened first. These run in the page, whose own world
// lends the others who are needed.
import { delveDefs } from '../../src/game/content/instances/delves/delveDefs';
import { delveModuleIds } from '../../src/game/content/instances/delves/delveSpace';
import { lockTiers } from '../../src/game/content/instances/delves/lockTables';
import { type LockHolder, lockViewOf, startLock } from '../../src/game/sim/instances/delves/lock';
import { freeRun } from '../../src/game/sim/instances/delves/run';
import type { DelveRunView } from '../../src/game/sim/instances/delves/views';
import type { LockpickState } from '../../src/game/sim/world/views';
import type { WorldContext } from '../../src/game/sim/world/worldContext';

const holder: LockHolder = { lockpick: null };
startLock({ tickCount: 0, emit() {} } as unknown as WorldContext, holder, {
  prefix: 'lp',
  chestId: 1,
  ownerId: 1,
  ante: 2,
  tier: lockTiers.normal,
  baseSeed: 7,
});
if (!holder.lockpick) throw new Error('no lock');
const modules = delveModuleIds(delveDefs.drowned_litany);
/** A lock that somebody has just begun to pick, and a run whose rite waits for a choice. */
export const lent: { lock: LockpickState; run: DelveRunView } = {
  lock: lockViewOf(holder.lockpick),
  run: {
    delveId: 'drowned_litany',
    tierId: 'normal',
    slot: 0,
    origin: { x: 0, z: 0 },
    modules,
    moduleIndex: modules.length - 1,
    moduleCount: modules.length,
    exitPortalOpen: false,
    completed: false,
    objective: freeRun(delveDefs.drowned_litany).objective,
    affixes: [],
    bountiful: false,
    solids: [],
    rite: { phase: 'choose', current: 0, total: 0 },
  },
};

/** By the window's name; where it has several faces, also by `name-face`. */
export const occasions: Record<string, (given: typeof lent) => void> = {
  skinEvent: () => window.__game.hud.handleEvents([{ type: 'skinEvent', rank: 'epic' }]),
  professionTutorial: () => window.__game.hud.handleEvents([{ type: 'profTierTutorial' }]),
  // A chest must be near, or its window closes: he himself is.
  lockpick() {
    const { hud, world } = window.__game;
    hud.handleEvents([{ type: 'lockpickOffer', objectId: world.playerId, bountiful: true }]);
  },
  // Not a method: its name couldn't be read in the page.
  'lockpick-begun': ({ lock }) => {
    const { hud, sim } = window.__game;
    let state: typeof lock | null = lock;
    Object.defineProperty(sim, 'lockpickState', { configurable: true, get: () => state });
    // Whoever withdraws has left it.
    sim.lockpickAction = () => {
      state = null;
      hud.handleEvents([{ type: 'lockpickEnd', sessionId: lock.sessionId, outcome: 'abandoned' }]);
      return true;
    };
    hud.handleEvents([{ type: 'lockpickSession', ...lock }]);
  },
  delveRite({ run }) {
    const { hud, sim } = window.__game;
    Object.defineProperty(sim, 'delveRun', { configurable: true, get: () => run });
    hud.handleEvents([{ type: 'delveRiteChoosePrompt', reliquaryId: 1 }]);
  },
  delveLoot() {
    const { hud, world } = window.__game;
    const items = [
      { itemId: 'militia_vest', count: 1 },
      { itemId: 'baked_bread', count: 3 },
    ];
    const chest = { chestId: world.playerId, delveId: 'collapsed_reliquary', tierId: 'normal', lootTier: 'good' };
    hud.handleEvents([{ type: 'delveChestLoot', ...chest, bountiful: false, items }]);
  },
  loot() {
    const { hud, sim } = window.__game;
    const beast = [...sim.entities.values()].find(({ kind, hostile, dead }) => kind === 'mob' && hostile && !dead);
    if (!beast) return;
    const items = ['wolf_fang', 'keen_dirk', 'linen_scrap'].map((itemId, at) => ({ itemId, count: at + 1 }));
    Object.assign(beast, {
      dead: true,
      hp: 0,
      aiState: 'dead',
      corpseTimer: 90,
      lootable: true,
      tappedById: sim.playerId,
      pos: { ...sim.player.pos },
      prevPos: { ...sim.player.pos },
      loot: { copper: 1234, items },
    });
    sim.ctx.rebucket(beast);
    hud.withWindow('loot', (window) => window.openCorpse(beast.id));
  },
  cardDuel() {
    const { sim } = window.__game;
    const master = [...sim.entities.values()].find(({ templateId }) => templateId === 'card_master');
    const pid = sim.addPlayer('warrior', 'Wenna');
    for (const unit of [master, sim.entities.get(pid)]) {
      if (!unit) continue;
      Object.assign(unit.pos, sim.ctx.groundPos(sim.player.pos.x + 1.5, sim.player.pos.z));
      sim.ctx.rebucket(unit);
    }
    sim.joinCardDuelQueue();
    sim.seat(pid).joinCardDuelQueue();
  },
  inspect() {
    const { hud, sim } = window.__game;
    const other = sim.entities.get(sim.addPlayer('paladin', 'Maelis'));
    if (!other) return;
    Object.assign(other.pos, sim.ctx.groundPos(sim.player.pos.x + 2, sim.player.pos.z));
    sim.ctx.rebucket(other);
    hud.withWindow('inspect', (window) => window.openFor(other.name, other));
  },
  report() {
    const { hud } = window.__game;
    // Only a realm takes reports.
    const lend = (reports: object | null) => Object.assign(hud.optionsHooks ?? {}, { reports });
    hud.withWindow('report', (window) => {
      lend({});
      window.open({ name: 'Maelis', pid: null });
      lend(null);
    });
  },
  emoteEditor: () => window.__game.hud.withWindow('emoteEditor', (window) => window.open()),
  lootSettings() {
    const { hud, sim } = window.__game;
    for (const name of ['Tobb', 'Wren']) {
      const pid = sim.addPlayer('rogue', name);
      sim.partyInvite(pid);
      sim.seat(pid).partyAccept();
    }
    sim.setLootMethod(true, 0, 'rare');
    hud.withWindow('lootSettings', (window) => window.open());
  },
  enchanting: () => window.__game.hud.withWindow('enchanting', (window) => window.open('arcane_dust')),
};

/** The world answers for itself again. Runs in the page, too. */
export function endOccasion(): void {
  for (const lent of ['lockpickState', 'lockpickAction', 'delveRun']) Reflect.deleteProperty(window.__game.sim, lent);
}
