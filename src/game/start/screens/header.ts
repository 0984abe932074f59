import { byId } from '../../../ui/kit/elements';
import { showTopView, type TopView } from './topViews';

function setMenuOpen(open: boolean): void {
  document.querySelector('.homepage-header')?.classList.toggle('menu-open', open);
  byId('mobile-menu-toggle').setAttribute('aria-expanded', String(open));
}

/** On a small screen the header's entries fold behind one button. */
export function wireHeaderMenu(): void {
  const toggle = byId('mobile-menu-toggle');
  toggle.addEventListener('click', () => setMenuOpen(toggle.getAttribute('aria-expanded') !== 'true'));
  byId('start-screen').addEventListener('pointerdown', ({ target }) => {
    if (!(target as Element).closest('.homepage-header')) setMenuOpen(false);
  });
}

/** An entry runs its action, or without one shows its view. A page may lack the entry. */
export function bindMobileMenuItem(element: Element | null, view: TopView, action?: () => void): void {
  element?.addEventListener('click', (event) => {
    event.preventDefault();
    setMenuOpen(false);
    if (action) action();
    else showTopView(view);
  });
}

export function showSignedIn(signedIn: boolean): void {
  byId('nav-item-login').hidden = signedIn;
  for (const item of document.querySelectorAll<HTMLElement>('#nav-item-account, #nav-item-logout'))
    item.hidden = !signedIn;
}
