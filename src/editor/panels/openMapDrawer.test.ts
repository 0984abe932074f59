// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import '../../game/language/en/editor';
import { OpenMapDrawer, type OpenMapDrawerDeps } from './openMapDrawer';

it('goes back to the last page that there is when maps have been withdrawn', async () => {
  let total = 21;
  vi.stubGlobal('fetch', async (address: string) => {
    const page = Number(new URL(address, 'http://o').searchParams.get('page'));
    const rows = (page - 1) * 20 < total ? [{ id: page, name: `Map ${page}`, updatedAt: 1 }] : [];
    return Response.json({ rows, total, limit: 20 });
  });
  const drawer = new OpenMapDrawer(document.body, {
    listLocal: () => [],
    hasDraft: () => false,
  } as never as OpenMapDrawerDeps);
  const press = (selector: string) => document.querySelector<HTMLElement>(selector)?.click();
  const shows = (name: string) => vi.waitFor(() => expect(document.body.textContent).toContain(name));
  drawer.open();
  press('.ed-drawer-tab:last-child');
  await shows('Map 1');
  press('.ed-drawer-pager button:last-child');
  await shows('Map 2');
  total = 20;
  drawer.close();
  drawer.open();
  await shows('Map 1');
  drawer.close();
  vi.unstubAllGlobals();
});

it('links one’s own map even if another tab is shown before it comes', async () => {
  localStorage.setItem('qel_session', '{"token":"ada"}');
  const map = { id: 1, name: 'Mine', updatedAt: 1 };
  vi.stubGlobal('fetch', async (address: string) => Response.json(address.endsWith('/maps') ? { maps: [map] } : map));
  const onOpenServer = vi.fn();
  const hooks = { listLocal: () => [], hasDraft: () => false, onOpenServer };
  new OpenMapDrawer(document.body, hooks as never as OpenMapDrawerDeps).open();
  const press = (selector: string) => document.querySelector<HTMLElement>(selector)?.click();
  press('.ed-drawer-tab:nth-child(2)');
  await vi.waitFor(() => expect(document.body.textContent).toContain('Mine'));
  press('.ed-map-actions button');
  press('.ed-drawer-tab');
  await vi.waitFor(() => expect(onOpenServer).toHaveBeenCalledWith(map, true));
  vi.unstubAllGlobals();
});
