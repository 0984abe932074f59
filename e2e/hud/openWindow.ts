import type { Page } from 'playwright-core';
import type { WindowName, windowRows } from '../../src/ui/hud/windows';

type Rows = typeof windowRows;
type CounterName = { [Name in WindowName]: Rows[Name] extends { tiedToNpc: true } ? Name : never }[WindowName];

/** With whom one deals at each window that closes by itself when nobody is there; a trade takes another player. */
const KEEPERS: Record<Exclude<CounterName, 'trade'>, string> = {
  vendor: 'trader_wilkes',
  bank: 'bursar_fernando',
  mailbox: 'mailbox',
  market: 'auctioneer_voss',
  heroicShop: 'heroic_quartermaster',
  warfareShop: 'warmarshal_draven_kole',
  delveBoard: 'brother_halven',
  questDialog: 'marshal_redbrook',
  trainer: 'forgemistress_darva',
  unbind: 'forgemistress_darva',
};

/** Opens a window of the HUD. Answers whether it is open now: some open only upon their occasion. */
export function openWindow(page: Page, name: WindowName): Promise<boolean> {
  return page.evaluate(
    async ([wanted, keepers]) => {
      const { hud, world } = window.__game;
      const { ctx, entities, playerId, player } = world;
      const withId = (id?: string) => [...entities.values()].find(({ templateId }) => templateId === id);
      const put = (unit: typeof player, { x, z }: { x: number; z: number }): void => {
        Object.assign(unit.pos, ctx.groundPos(x, z));
        Object.assign(unit.prevPos, unit.pos);
        ctx.rebucket(unit);
      };
      // Whoever came for the window before goes home again.
      for (const pid of [...ctx.players.keys()]) if (pid !== playerId) world.removePlayer(pid);
      for (const keeper of Object.values(keepers).map(withId)) if (keeper) put(keeper, keeper.spawnPos);

      let partner = withId(keepers[wanted]);
      if (wanted === 'trade') {
        const pid = world.addPlayer('warrior', 'Wenna');
        partner = entities.get(pid);
      }
      // He comes to the player, who would have to cross half the world to some.
      if (partner) put(partner, { x: player.pos.x + 1.5, z: player.pos.z });
      if (partner && wanted === 'trade') {
        world.tradeRequest(partner.id);
        world.seat(partner.id).tradeAccept();
      }
      await new Promise<void>((resolve) => {
        hud.withWindow(wanted, (view) => {
          if (partner) (Reflect.get(view, 'openFor') ?? Reflect.get(view, 'open')).call(view, partner.id);
          else if ('toggle' in view) view.toggle();
          resolve();
        });
      });
      for (let frame = 0; frame < 3; frame++) await new Promise(requestAnimationFrame);
      return document.querySelector('[data-window-open]') !== null;
    },
    [name, KEEPERS as Partial<Record<WindowName, string>>] as const,
  );
}
