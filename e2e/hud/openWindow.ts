import type { Page } from 'playwright-core';
import type { WindowName, windowRows } from '../../src/ui/hud/windows';
import type { kal7WindowRows } from '../../src/ui/kal7/systems/kal7HudSystems';

type Rows = typeof windowRows;
type CounterName = { [Name in WindowName]: Rows[Name] extends { tiedToNpc: true } ? Name : never }[WindowName];

/** With whom one deals at each counter; a trade takes another player. */
const KEEPERS: Record<Exclude<CounterName, 'trade'>, string[]> = {
  vendor: ['trader_wilkes', 'kal7_m01_vila_do_vau_sara_das_ervas'],
  bank: ['bursar_fernando'],
  mailbox: ['mailbox'],
  market: ['auctioneer_voss'],
  heroicShop: ['heroic_quartermaster'],
  warfareShop: ['warmarshal_draven_kole'],
  delveBoard: ['brother_halven'],
  questDialog: ['marshal_redbrook', 'kal7_m01_vila_do_vau_maela_do_vau'],
  trainer: ['forgemistress_darva'],
  unbind: ['forgemistress_darva'],
};

/** Of either game. */
export type AnyWindow = WindowName | keyof typeof kal7WindowRows;

/** Opens a window of the HUD. Answers whether it is open now: some open only upon their occasion. */
export function openWindow(page: Page, name: AnyWindow): Promise<boolean> {
  return page.evaluate(
    async ([wanted, keepers]) => {
      const { hud, world } = window.__game;
      const { ctx, entities, playerId, player } = world;
      const oneOf = (ids: string[] = []) => [...entities.values()].find(({ templateId }) => ids.includes(templateId));
      const put = (unit: typeof player, { x, z }: { x: number; z: number }): void => {
        Object.assign(unit.pos, ctx.groundPos(x, z));
        Object.assign(unit.prevPos, unit.pos);
        ctx.rebucket(unit);
      };
      // Whoever came for the window before goes home again.
      for (const pid of [...ctx.players.keys()]) if (pid !== playerId) world.removePlayer(pid);
      for (const keeper of Object.values(keepers).map(oneOf)) if (keeper) put(keeper, keeper.spawnPos);

      let partner = oneOf(keepers[wanted]);
      if (keepers[wanted] && !partner) return false;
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
      if (wanted.startsWith('kal7')) {
        hud.toggleWindow(wanted);
        while (!hud.isOpen(wanted)) await new Promise(requestAnimationFrame);
      } else
        await new Promise<void>((resolve) => {
          hud.withWindow(wanted as WindowName, (view) => {
            if (partner) (Reflect.get(view, 'openFor') ?? Reflect.get(view, 'open')).call(view, partner.id);
            else if ('toggle' in view) view.toggle();
            resolve();
          });
        });
      for (let frame = 0; frame < 3; frame++) await new Promise(requestAnimationFrame);
      return document.querySelector('[data-window-open]') !== null;
    },
    [name, KEEPERS as Partial<Record<AnyWindow, string[]>>] as const,
  );
}
