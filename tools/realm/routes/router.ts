// The way of a request from the door: who is calling, how often, is its body in shape; and only then the route.

import { Hono } from 'hono';
import { PROFILE_HEADER } from '../../../src/game/session/api/records';
import { refusals } from '../../../src/game/session/api/refusals';
import { serveAdminApi } from '../admin/adminApi';
import type { Holding } from '../bodies/bodyDesk';
import { Download } from '../download';
import { standInOf, standInRoutes } from '../standIns/standIns';
import { isDiskFull, NoRoom } from '../store/room';
import { accountRoutes } from './account';
import { boardRoutes } from './boards';
import { Bounds } from './bounds';
import { cardRoutes } from './cards';
import { characterRoutes } from './characters';
import { communityRoutes } from './community';
import { dailyRewardRoutes } from './dailyRewards';
import { deedRoutes } from './deeds';
import { mapRoutes } from './maps';
import { realmRoutes } from './realm';
import { bugReportRoutes } from './reports/bugReports';
import { perfReportRoutes } from './reports/perfReports';
import { playerReportRoutes } from './reports/playerReports';
import { type Caller, type Exchange, MAX_BODY_BYTES, parseBody, readBytes, tokenIn } from './request';
import { HARMLESS_BYTES, Refusal, type Route } from './route';
import type { Services } from './services';
import { desktopLoginRoutes } from './signingIn/desktopLogin';
import { passwordRoutes } from './signingIn/passwords';
import { secondFactorRoutes } from './signingIn/secondFactor';
import { signInRoutes } from './signingIn/signIn';
import { barOf } from './standing';
import { walletRoutes } from './wallets';

export type App = Hono<{ Bindings: Caller }>;

/** Most of their routes ask nothing of anybody outside, so the books count the realm's own calls. */
const COUNTED_IN_THE_BOOKS: ReadonlySet<string> = new Set(['sorvium', 'wallet']);

export function allRoutes({ standIns }: { standIns: boolean }): Route[] {
  return [
    ...realmRoutes,
    ...signInRoutes,
    ...passwordRoutes,
    ...accountRoutes,
    ...secondFactorRoutes,
    ...characterRoutes,
    ...boardRoutes,
    ...deedRoutes,
    ...desktopLoginRoutes,
    ...cardRoutes,
    ...communityRoutes,
    ...bugReportRoutes,
    ...playerReportRoutes,
    ...perfReportRoutes,
    ...walletRoutes,
    ...dailyRewardRoutes,
    ...mapRoutes,
    ...(standIns ? standInRoutes : []),
  ];
}

function sessionOf(exchange: Exchange, { store }: Services) {
  const token = tokenIn(exchange);
  const session = token ? store.tokens.find('session', token) : undefined;
  const account = session?.accountId ? store.accounts.byId(session.accountId) : undefined;
  return session && account ? { account, sessionId: session.id } : undefined;
}

const wantsPage = ({ req }: Exchange): boolean => req.header('Accept')?.includes('text/html') ?? false;

export function createApp(services: Services): App {
  const { settings, log } = services;
  const app: App = new Hono();
  const bounds = new Bounds(services.now);
  const routes = allRoutes(settings);
  for (const route of routes) services.usage.expect(standInOf(route));

  async function answer(route: Route, exchange: Exchange, holding: Holding): Promise<Response> {
    const { req, env } = exchange;
    const { address } = env;
    const provider = standInOf(route);
    if (provider && !COUNTED_IN_THE_BOOKS.has(provider)) services.usage.note(provider);
    const caller = () => {
      const session = sessionOf(exchange, services);
      const bar = session && barOf(session.account, services.now());
      if (route.open) return bar ? undefined : session;
      if (!session) throw new Refusal(401, refusals.notAuthenticated);
      if (bar) throw bar;
      return session;
    };
    let session = caller();
    bounds.admitCall(route, address, route.open ? undefined : session?.account.id);

    let body: unknown;
    let bytes: Buffer | undefined;
    if (route.body || route.takesBytes) {
      bytes = await readBytes(exchange, route.maxBodyBytes ?? MAX_BODY_BYTES);
      const isLarge = bytes.length > HARMLESS_BYTES;
      if (route.reader && isLarge) body = await services.bodies.read(route.reader, bytes, address, holding);
      else if (route.body) body = parseBody(bytes, route.body);
      // A body can be held back until its token has been withdrawn.
      session = caller();
    }
    const realm = services.realms.ofProfile(req.header(PROFILE_HEADER) ?? 'qel-classic');
    if (!realm) throw new Refusal(404, refusals.notFound);
    const call = {
      ...services,
      ...session,
      realm,
      body,
      bytes,
      params: req.param(),
      query: req.query(),
      address,
      holding,
      wantsPage: wantsPage(exchange),
    };
    const result = await route.handle(call);
    if (result instanceof Download) return env.sendFile(result);
    return result instanceof Response ? result : exchange.json(result ?? { ok: true });
  }

  for (const route of routes) {
    app.on(route.method, `/api/${route.path}`, async (exchange) => {
      const holding = services.bodies.hold();
      try {
        return await answer(route, exchange, holding);
      } finally {
        holding.release();
      }
    });
  }
  serveAdminApi(app, services, bounds);

  app.notFound((exchange) => exchange.json({ error: refusals.notFound }, 404));
  app.onError((error, exchange) => {
    if (error instanceof Refusal) return exchange.json({ error: error.message, ...error.coded }, error.status as 400);
    if (error instanceof NoRoom || isDiskFull(error)) return exchange.json({ error: refusals.noRoom }, 507);
    // The path alone: a query may hold a token.
    log(`${exchange.req.method} ${exchange.req.path} failed: ${error.stack}`);
    return exchange.json({ error: refusals.serverFault }, 500);
  });
  return app;
}
