import type { ComponentChildren } from 'preact';
import { lazy, Suspense } from 'preact/compat';
import { useEffect, useMemo, useRef, useState } from 'preact/hooks';
import { lookupAdminText } from '../language/adminText';
import { adminSession } from '../session/adminSession';
import { AdminNav, activePageOf } from './AdminNav';
import { LanguageMenu } from './LanguageMenu';
import { adminPages } from './pageTable';
import { type AdminRoute, adminRouteHref } from './route';
import { AccountDetailContext, type AccountDetailOpener } from './services';
import { currentAdminTheme, setAdminTheme } from './theme';

const AccountDetailModal = lazy(() => import('../panels/AccountDetailModal'));

export function AdminFrame({ route, children }: { route: AdminRoute; children: ComponentChildren }) {
  const [menuOpen, setMenuOpen] = useState(false);
  const [detail, setDetail] = useState<{ accountId: number; onChange?: () => void } | null>(null);
  const menuButton = useRef<HTMLButtonElement>(null);
  const title = adminPages.find(({ id }) => id === activePageOf(route));
  const opener = useMemo<AccountDetailOpener>(
    () => ({ open: (accountId, onChange) => setDetail({ accountId, onChange }), close: () => setDetail(null) }),
    [],
  );
  const closeMenu = () => {
    setMenuOpen(false);
    menuButton.current?.focus();
  };

  useEffect(() => {
    setMenuOpen(false);
    setDetail(null);
  }, [adminRouteHref(route)]);
  useEffect(() => {
    if (!menuOpen) return;
    const leave = ({ key }: KeyboardEvent) => key === 'Escape' && closeMenu();
    addEventListener('keydown', leave);
    return () => removeEventListener('keydown', leave);
  }, [menuOpen]);

  const isLight = currentAdminTheme() === 'light';
  return (
    <AccountDetailContext.Provider value={opener}>
      <div class="admin-frame">
        <AdminNav route={route} open={menuOpen} onSelect={() => setMenuOpen(false)} onClose={closeMenu} />
        {menuOpen && (
          <button
            type="button"
            class="nav-backdrop"
            aria-label={lookupAdminText('nav.closeMenu')}
            onClick={closeMenu}
          />
        )}
        <div class="admin-body">
          <header class="top-bar">
            <button
              type="button"
              class="menu-button"
              ref={menuButton}
              aria-expanded={menuOpen}
              aria-label={lookupAdminText(menuOpen ? 'nav.closeMenu' : 'nav.openMenu')}
              onClick={() => setMenuOpen(!menuOpen)}
            >
              ☰
            </button>
            <strong>{lookupAdminText('app.shortTitle')}</strong>
            <span class="signed-in">
              {lookupAdminText('auth.signedInAs')} <b>{adminSession.current.name}</b>
            </span>
            <LanguageMenu />
            <button type="button" onClick={() => setAdminTheme(isLight ? 'dark' : 'light')}>
              {lookupAdminText(isLight ? 'app.darkTheme' : 'app.lightTheme')}
            </button>
            <button type="button" onClick={() => adminSession.logout()}>
              {lookupAdminText('auth.signOut')}
            </button>
          </header>
          <main>
            {route.page !== 'ip' && title && <h1>{lookupAdminText(title.labelKey)}</h1>}
            {children}
          </main>
        </div>
        {detail && (
          <Suspense fallback={null}>
            <AccountDetailModal key={detail.accountId} {...detail} onClose={opener.close} />
          </Suspense>
        )}
      </div>
    </AccountDetailContext.Provider>
  );
}
