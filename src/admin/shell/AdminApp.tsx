import type { ComponentChildren, ComponentType } from 'preact';
import { useEffect, useMemo, useState } from 'preact/hooks';
import { lookupAdminText } from '../language/adminText';
import { adminSession } from '../session/adminSession';
import { AdminFrame } from './AdminFrame';
import { AdminLoginPage } from './AdminLoginPage';
import { loadPage, resolveAdminRoute } from './pageTable';
import { type AdminRoute, adminRouteHref, currentAdminRoute, isPlainClick } from './route';
import { type AdminNavigator, NavigatorContext } from './services';

function StatusView({ children }: { children: ComponentChildren }) {
  return <main class="status-view">{children}</main>;
}

function PageContent({ route }: { route: AdminRoute }) {
  const [shown, setShown] = useState<{ page: string; Page: ComponentType<{ route: AdminRoute }> } | null>(null);
  const [failed, setFailed] = useState(false);
  useEffect(() => {
    let isWanted = true;
    setFailed(false);
    loadPage(route.page).then(
      ({ default: Page }) => isWanted && setShown({ page: route.page, Page }),
      () => isWanted && setFailed(true),
    );
    return () => {
      isWanted = false;
    };
  }, [route.page]);
  if (failed)
    return (
      <p>
        {lookupAdminText('common.pageFailed')}{' '}
        {/* After an update its file has another name, which only a new page knows. */}
        <button type="button" onClick={() => location.reload()}>
          {lookupAdminText('auth.retry')}
        </button>
      </p>
    );
  // One page a subject: what was typed about one address never shows on another's.
  return shown?.page === route.page ? <shown.Page key={adminRouteHref(route)} route={route} /> : null;
}

export function AdminApp() {
  const [route, setRoute] = useState(currentAdminRoute);
  useEffect(() => {
    void adminSession.hydrate();
    const follow = () => setRoute(currentAdminRoute());
    addEventListener('popstate', follow);
    return () => removeEventListener('popstate', follow);
  }, []);

  const navigator = useMemo<AdminNavigator>(
    () => ({
      navigate(event, target) {
        if (!isPlainClick(event)) return;
        event.preventDefault();
        const href = adminRouteHref(target);
        if (href === location.pathname + location.search + location.hash) return;
        history.pushState({ ...history.state, adminRoute: true }, '', href);
        setRoute(target);
      },
      back(event) {
        if (!isPlainClick(event) || !history.state?.adminRoute) return;
        event.preventDefault();
        history.back();
      },
    }),
    [],
  );

  const { hydrateFailed, permissionsLoaded } = adminSession.current;
  if (!adminSession.authed) return <AdminLoginPage />;
  const resolved = permissionsLoaded ? resolveAdminRoute(route, (permission) => adminSession.can(permission)) : null;
  if (resolved)
    return (
      <NavigatorContext.Provider value={navigator}>
        <AdminFrame route={resolved}>
          <PageContent route={resolved} />
        </AdminFrame>
      </NavigatorContext.Provider>
    );
  if (hydrateFailed)
    return (
      <StatusView>
        <p>{lookupAdminText('auth.sessionLoadFailed')}</p>
        <button type="button" onClick={() => adminSession.hydrate()}>
          {lookupAdminText('auth.retry')}
        </button>
      </StatusView>
    );
  if (permissionsLoaded)
    return (
      <StatusView>
        <p>{lookupAdminText('auth.noAccess')}</p>
        <button type="button" onClick={() => adminSession.logout()}>
          {lookupAdminText('auth.signOut')}
        </button>
      </StatusView>
    );
  return <StatusView>{lookupAdminText('auth.loadingSession')}</StatusView>;
}
