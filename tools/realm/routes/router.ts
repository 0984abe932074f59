// The way of a request: whose page sent it, who is calling, how often, is its body in shape; and only then the route.

import type { HttpBindings } from '@hono/node-server';
import { type Context, Hono } from 'hono';
import { cors } from 'hono/cors';
import * as v from 'valibot';
import { refusals } from '../../../src/game/session/api/refusals';
import { standInRoutes } from '../standIns/standIns';
import { accountRoutes } from './account';
import { boardRoutes } from './boards';
import { bugReportRoutes } from './bugReports';
import { cardRoutes } from './cards';
import { characterRoutes } from './characters';
import { communityRoutes } from './community';
import { deedRoutes } from './deeds';
import { desktopLoginRoutes } from './desktopLogin';
import { isAllowedOrigin, isOwnHost } from './origins';
import { passwordRoutes } from './passwords';
import { perfReportRoutes } from './perfReports';
import { playerReportRoutes } from './playerReports';
import { realmRoutes } from './realm';
import { Refusal, type Route, rateLimited } from './route';
import { secondFactorRoutes } from './secondFactor';
import type { Services } from './services';
import { signInRoutes } from './signIn';
import { Throttle } from './throttle';

export type App = Hono<{ Bindings: HttpBindings }>;
type Exchange = Context<{ Bindings: HttpBindings }>;

const MAX_BODY_BYTES = 16 * 1024;
const OPEN_POSTS_A_MINUTE = 20;
const MINUTE_MS = 60_000;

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
    ...(standIns ? standInRoutes : []),
  ];
}

function sessionOf({ req }: Exchange, { store }: Services) {
  const token = /^Bearer (\S+)$/.exec(req.header('Authorization') ?? '')?.[1];
  const session = token ? store.tokens.find('session', token) : undefined;
  const account = session?.accountId ? store.accounts.byId(session.accountId) : undefined;
  return session && account ? { account, sessionId: session.id } : undefined;
}

async function readBytes({ env }: Exchange, maxBytes: number): Promise<Buffer> {
  const chunks: Buffer[] = [];
  let bytes = 0;
  try {
    // The connection must outlive a body that is given up, or the refusal couldn't be sent.
    for await (const chunk of env.incoming.iterator({ destroyOnReturn: false })) {
      bytes += chunk.length;
      if (bytes > maxBytes) break;
      chunks.push(chunk);
    }
  } catch {
    // Broken off.
    throw new Refusal(400, refusals.invalidRequest);
  }
  if (bytes > maxBytes) throw new Refusal(413, refusals.requestTooLarge);
  return Buffer.concat(chunks);
}

function parseBody(bytes: Buffer, schema: v.GenericSchema): unknown {
  let json: unknown;
  try {
    json = JSON.parse(bytes.toString());
  } catch {
    // Refused below, like any other wrong shape.
  }
  const checked = v.safeParse(schema, json, { abortEarly: true });
  if (!checked.success || Array.isArray(json)) throw new Refusal(400, refusals.invalidRequest);
  return checked.output;
}

export function createApp(services: Services): App {
  const { settings, log } = services;
  const app: App = new Hono();
  const openPosts = new Throttle(OPEN_POSTS_A_MINUTE, MINUTE_MS, services.now);
  const routes = allRoutes(settings);
  const ownThrottles = new Map(
    routes.flatMap((route) =>
      route.ownLimit ? [[route, new Throttle(route.ownLimit, MINUTE_MS, services.now)] as const] : [],
    ),
  );

  async function answer(route: Route, exchange: Exchange): Promise<Response> {
    const { req, env } = exchange;
    const address = env.incoming.socket.remoteAddress?.replace(/^::ffff:/, '') ?? '';
    const caller = () => {
      const session = sessionOf(exchange, services);
      if (!session && !route.open) throw new Refusal(401, refusals.notAuthenticated);
      return session;
    };
    let session = caller();
    const throttle = ownThrottles.get(route) ?? openPosts;
    const waitMs = route.open && route.method === 'POST' && !route.unmetered ? throttle.take(address) : 0;
    if (waitMs > 0) throw rateLimited(waitMs);

    let body: unknown;
    let bytes: Buffer | undefined;
    if (route.body || route.takesBytes) {
      bytes = await readBytes(exchange, route.maxBodyBytes ?? MAX_BODY_BYTES);
      if (route.body) body = parseBody(bytes, route.body);
      // A body can be held back until its token has been withdrawn.
      session = caller();
    }
    const wantsPage = req.header('Accept')?.includes('text/html') ?? false;
    const call = { ...services, ...session, body, bytes, params: req.param(), query: req.query(), address, wantsPage };
    const result = await route.handle(call);
    return result instanceof Response ? result : exchange.json(result ?? { ok: true });
  }

  app.use(async (exchange, next) => {
    const { headers } = exchange.env.incoming;
    if (!isOwnHost(headers, settings) || !isAllowedOrigin(headers, settings))
      throw new Refusal(403, refusals.foreignOrigin);
    await next();
  });
  // Whatever origin has come this far is allowed.
  app.use('/api/*', cors({ origin: (origin) => origin, allowHeaders: ['Authorization', 'Content-Type'], maxAge: 600 }));
  app.use('/api/*', (exchange, next) => {
    exchange.header('Cache-Control', 'no-store');
    return next();
  });
  for (const route of routes) app.on(route.method, `/api/${route.path}`, (c) => answer(route, c));

  app.notFound((exchange) => exchange.json({ error: refusals.notFound }, 404));
  app.onError((error, exchange) => {
    if (error instanceof Refusal) return exchange.json({ error: error.message, ...error.coded }, error.status as 400);
    // The path alone: a query may hold a token.
    log(`${exchange.req.method} ${exchange.req.path} failed: ${error.stack}`);
    return exchange.json({ error: 'the server could not do that' }, 500);
  });
  return app;
}
