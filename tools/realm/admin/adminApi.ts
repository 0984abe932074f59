// The way of a request from the console. Its tokens are of their own kind, and its rights are read anew each time.
import { hasAdminPermission } from '../../../src/admin/rights';
import { refusals } from '../../../src/game/session/api/refusals';
import { Download } from '../download';
import type { Bounds } from '../routes/bounds';
import { type Exchange, MAX_BODY_BYTES, parseBody, readBytes, tokenIn } from '../routes/request';
import { Refusal } from '../routes/route';
import type { App } from '../routes/router';
import type { Services } from '../routes/services';
import { accountRoutes } from './accounts';
import { addressRoutes } from './addresses';
import type { AdminCall, AdminRoute } from './adminRoute';
import { characterRoutes } from './characters';
import { chatFilterRoutes } from './chatFilter';
import { detectionRoutes } from './detection';
import { guildRoutes } from './guilds';
import { moderationRoutes } from './moderation';
import { adminSignInRoutes } from './signIn';
import { statisticsRoutes } from './statistics';

export const adminRoutes: AdminRoute[] = [
  ...adminSignInRoutes,
  ...statisticsRoutes,
  ...accountRoutes,
  ...characterRoutes,
  ...moderationRoutes,
  ...chatFilterRoutes,
  ...addressRoutes,
  ...guildRoutes,
  ...detectionRoutes,
];

export function serveAdminApi(app: App, services: Services, bounds: Bounds): void {
  const { store, log } = services;

  function callerOf(route: AdminRoute, exchange: Exchange): Pick<AdminCall, 'admin' | 'tokenId' | 'can'> | undefined {
    if (route.access === 'open') return undefined;
    const token = tokenIn(exchange);
    const found = token ? store.tokens.find('admin', token) : undefined;
    const admin = found?.accountId ? store.accounts.byId(found.accountId) : undefined;
    if (!found || !admin) throw new Refusal(401, refusals.notAuthenticated);
    const granted = store.accounts.rightsOf(admin.id)?.permissions ?? [];
    const can = (permission: string) => hasAdminPermission(granted, permission);
    if (route.access !== 'staff' && !can(route.access)) throw new Refusal(403, refusals.notPermitted);
    return { admin, tokenId: found.id, can };
  }

  async function answer(route: AdminRoute, exchange: Exchange): Promise<Response> {
    const { address } = exchange.env;
    let caller = callerOf(route, exchange);
    bounds.admitCall(route, address, caller?.admin.id);
    let body: unknown;
    if (route.body) {
      body = parseBody(await readBytes(exchange, MAX_BODY_BYTES), route.body);
      caller = callerOf(route, exchange);
    }
    const { req } = exchange;
    const call = { ...services, ...caller, body, params: req.param(), query: req.query(), address } as AdminCall;
    const data = await route.handle(call);
    if (data instanceof Download) return exchange.env.sendFile(data);
    return data instanceof Response ? data : exchange.json({ success: true, data: data ?? {} });
  }

  for (const route of adminRoutes) {
    app.on(route.method, `/admin/api/${route.path}`, async (exchange) => {
      exchange.header('Cache-Control', 'no-store');
      try {
        return await answer(route, exchange);
      } catch (error) {
        if (!(error instanceof Refusal))
          log(`Console: ${route.method} ${route.path} failed: ${(error as Error).stack}`);
        const { status, message } = error instanceof Refusal ? error : new Refusal(500, refusals.serverFault);
        return exchange.json({ success: false, error: message }, status as 400);
      }
    });
  }
  app.all('/admin/api/*', (exchange) => exchange.json({ success: false, error: refusals.notFound }, 404));
}
