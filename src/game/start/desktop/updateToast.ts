import '../../language/en/desktop';
import './updateToast.css';
import { makeElement, within } from '../../../ui/kit/elements';
import { uiIconHtml } from '../../../ui/kit/uiIcons';
import { formatPercent } from '../../language/format';
import { LANGUAGE_CHANGE_EVENT } from '../../language/page';
import { type TextKey, translate } from '../../language/translate';
import type { DesktopBridge } from '../../session/desktopBridge';
import { siteOrigin } from '../../settings/siteOrigin';
import {
  type DesktopUpdateToastState,
  dismissUpdate,
  keepUpdateState,
  keptUpdateState,
  reduceDesktopUpdate,
} from './desktopUpdate';

const ID = 'desktop-update-toast';
const UP_TO_DATE_SHOWS_MS = 4000;

type Shown = Exclude<DesktopUpdateToastState['mode'], 'hidden'>;

const MODES: Record<Shown, { title: TextKey; body?: TextKey; icon: 'spinner' | 'download' | 'check' }> = {
  checking: { title: 'desktop.update.checkingTitle', body: 'desktop.update.checkingBody', icon: 'spinner' },
  downloading: { title: 'desktop.update.downloadingTitle', body: 'desktop.update.downloadingBody', icon: 'download' },
  uptodate: { title: 'desktop.update.uptodateTitle', icon: 'check' },
  ready: { title: 'desktop.update.readyTitle', body: 'desktop.update.readyBody', icon: 'check' },
};

const MARKUP = `<span class="desktop-update-icon" aria-hidden="true"></span>
<div>
  <div id="desktop-update-title"></div>
  <p class="desktop-update-body"></p>
  <div class="desktop-update-progress" role="progressbar" aria-valuemin="0" aria-valuemax="100"
    aria-labelledby="desktop-update-title" aria-live="off"><i><b></b></i><span></span></div>
  <a id="desktop-update-whats-new" target="_blank" rel="noopener noreferrer"></a>
  <div class="desktop-update-actions">
    <button type="button" class="btn btn-primary desktop-update-restart"></button>
    <button type="button" class="btn desktop-update-later"></button>
  </div>
</div>
<button type="button" class="x-btn desktop-update-close">${uiIconHtml('close')}</button>`;

/** A screen reader would say again whatever is written again. */
function write(element: HTMLElement, text: string): void {
  if (element.textContent !== text) element.textContent = text;
}

function writeAttribute(element: HTMLElement, name: string, value: string): void {
  if (element.getAttribute(name) !== value) element.setAttribute(name, value);
}

export function mountDesktopUpdateToast({ onUpdateEvent, installUpdate }: DesktopBridge): void {
  if (!onUpdateEvent || document.getElementById(ID)) return;
  let state = keptUpdateState();
  let hideTimer: ReturnType<typeof setTimeout> | undefined;

  const root = makeElement('div', { id: ID, role: 'status', 'aria-live': 'polite', hidden: '' });
  root.innerHTML = MARKUP;
  document.body.classList.add('desktop-update-card');
  document.body.append(root);
  const part = <Part extends HTMLElement = HTMLElement>(selector: string) => within<Part>(root, selector);
  const icon = part('.desktop-update-icon');
  const title = part('#desktop-update-title');
  const body = part('.desktop-update-body');
  const progress = part('.desktop-update-progress');
  const whatsNew = part<HTMLAnchorElement>('#desktop-update-whats-new');
  const actions = part('.desktop-update-actions');
  const restart = part('.desktop-update-restart');
  const later = part('.desktop-update-later');
  const close = part('.desktop-update-close');
  whatsNew.href = `${siteOrigin()}/?view=news`;

  function take(next: DesktopUpdateToastState): void {
    if (next !== state) keepUpdateState(next);
    state = next;
    paint();
  }

  function stopHiding(): void {
    clearTimeout(hideTimer);
    hideTimer = undefined;
  }

  function hideSoon(): void {
    hideTimer ??= setTimeout(() => {
      hideTimer = undefined;
      if (state.mode === 'uptodate' && !root.contains(document.activeElement)) take({ ...state, mode: 'hidden' });
    }, UP_TO_DATE_SHOWS_MS);
  }

  function paintProgress(percent: number): void {
    const text = formatPercent(percent);
    writeAttribute(progress, 'aria-valuenow', String(percent));
    within(progress, 'b').style.width = `${percent}%`;
    write(within(progress, 'span'), text);
  }

  function paint(): void {
    const { mode, version, percent } = state;
    if (mode !== 'uptodate') stopHiding();
    root.hidden = mode === 'hidden';
    if (mode === 'hidden') return;
    const texts = MODES[mode];
    if (root.dataset.mode !== mode) {
      root.dataset.mode = mode;
      icon.innerHTML = uiIconHtml(texts.icon);
    }
    write(title, translate(texts.title, { version }));
    write(body, texts.body ? translate(texts.body) : '');
    body.hidden = !texts.body;
    progress.hidden = mode !== 'downloading';
    if (!progress.hidden) paintProgress(percent);
    const isReady = mode === 'ready';
    actions.hidden = whatsNew.hidden = !isReady;
    close.hidden = isReady;
    write(whatsNew, translate('desktop.update.whatsNew'));
    write(restart, translate('desktop.update.restart'));
    write(later, translate('desktop.update.later'));
    writeAttribute(close, 'aria-label', translate('desktop.update.dismiss'));
    if (mode === 'uptodate') hideSoon();
  }

  const dismiss = () => take(dismissUpdate(state));
  close.addEventListener('click', dismiss);
  later.addEventListener('click', dismiss);
  restart.addEventListener('click', () => void installUpdate?.());
  root.addEventListener('focusout', ({ relatedTarget }) => {
    if (state.mode === 'uptodate' && !root.contains(relatedTarget as Node | null)) hideSoon();
  });
  document.addEventListener(LANGUAGE_CHANGE_EVENT, paint);
  onUpdateEvent((event) => take(reduceDesktopUpdate(state, event)));
  paint();
}
