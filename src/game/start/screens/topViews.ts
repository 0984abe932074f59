import { byId } from '../../../ui/kit/elements';
import { mediaMatches } from '../../settings/device';
import { syncStartTrailer } from './trailer';

/** Each view with its button in the header. */
const NAV_BUTTONS = {
  '#hero-view': 'nav-btn-play',
  '#highscores-view': 'nav-btn-highscores',
  '#news-view': 'nav-btn-news',
  '#download-view': 'nav-btn-download',
  '#account-view': 'nav-btn-account',
};
export type TopView = keyof typeof NAV_BUTTONS;

export const FADE_MS = 150;
export const prefersNoFades = (): boolean => mediaMatches('(prefers-reduced-motion: reduce)');

let wanted: TopView = '#hero-view';
let fading: ReturnType<typeof setTimeout> | undefined;

/** Where a character is shown, he stands in the town square and the panels take the screen's edges. */
export function syncStage(): void {
  const stage = document.querySelector('#hero-view:not([hidden]) > .stage-panel:not([hidden])');
  byId('start-screen').classList.toggle('on-stage', stage !== null);
  void syncStartTrailer();
}

export function showTopView(view: TopView): void {
  if (view === wanted) return;
  wanted = view;
  for (const link of document.querySelectorAll('.nav-link')) {
    link.classList.toggle('active', link.id === NAV_BUTTONS[view]);
    link.setAttribute('aria-pressed', String(link.id === NAV_BUTTONS[view]));
  }
  const views = [...document.querySelectorAll<HTMLElement>('.top-view')];
  const swap = (): void => {
    for (const each of views) {
      each.hidden = `#${each.id}` !== view;
      each.setAttribute('aria-hidden', String(each.hidden));
      each.classList.remove('view-leaving');
      each.classList.toggle('view-arriving', !each.hidden && !prefersNoFades());
    }
    byId('start-screen-backdrop').classList.toggle('trailer-off', view !== '#hero-view');
    document.body.dataset.topView = view.slice(1);
    syncStage();
  };
  clearTimeout(fading);
  const shown = views.find((each) => !each.hidden);
  if (!shown || prefersNoFades()) swap();
  else {
    shown.classList.add('view-leaving');
    fading = setTimeout(swap, FADE_MS);
  }
}
