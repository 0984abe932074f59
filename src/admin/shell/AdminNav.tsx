import { useEffect, useRef } from 'preact/hooks';
import { lookupAdminText } from '../language/adminText';
import { adminSession } from '../session/adminSession';
import { adminNavigation } from './pageTable';
import { type AdminRoute, adminRouteHref, isPlainClick } from './route';
import { useNavigator } from './services';

/** One address belongs to the list of the shared ones. */
export const activePageOf = ({ page }: AdminRoute) => (page === 'ip' ? 'shared-ips' : page);

interface AdminNavProps {
  route: AdminRoute;
  open?: boolean;
  onSelect: () => void;
  onClose: () => void;
}

export function AdminNav({ route, open = false, onSelect, onClose }: AdminNavProps) {
  const { navigate } = useNavigator();
  const nav = useRef<HTMLElement>(null);
  const active = activePageOf(route);
  useEffect(() => {
    if (open) nav.current?.querySelector<HTMLElement>('button, a')?.focus();
  }, [open]);

  const link = (page: AdminRoute['page'], label: string, className: string, isCurrent = false) => (
    <a
      href={adminRouteHref({ page })}
      class={className}
      aria-current={isCurrent ? 'page' : undefined}
      onClick={(event) => {
        if (isPlainClick(event)) onSelect();
        navigate(event, { page });
      }}
    >
      {label}
    </a>
  );

  return (
    <nav ref={nav} class={open ? 'admin-nav open' : 'admin-nav'} aria-label={lookupAdminText('nav.primaryLabel')}>
      <header>
        <strong>{lookupAdminText('app.shortTitle')}</strong>
        <button type="button" class="nav-close" aria-label={lookupAdminText('nav.closeMenu')} onClick={onClose}>
          ×
        </button>
      </header>
      {adminNavigation.map(({ id, labelKey, defaultPage, items }) => {
        const shown = items.filter(({ permission }) => adminSession.can(permission));
        if (shown.length === 0) return null;
        const isActive = shown.some((item) => item.id === active);
        // The heading leads on even for who may not see the page that it usually leads to.
        const heading = shown.find((item) => item.id === defaultPage) ?? shown[0];
        return (
          <section key={id}>
            {labelKey &&
              link(heading.id, lookupAdminText(labelKey), `nav-section-title${isActive ? ' active-section' : ''}`)}
            <ul class={labelKey ? '' : 'standalone'}>
              {shown.map((item) => (
                <li key={item.id}>
                  {link(
                    item.id,
                    lookupAdminText(item.labelKey),
                    `nav-page${item.id === active ? ' active' : ''}`,
                    item.id === active,
                  )}
                </li>
              ))}
            </ul>
          </section>
        );
      })}
    </nav>
  );
}
