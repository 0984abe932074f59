import '../../language/en/desktop';
import './updateDialogs.css';
import { makeElement, within } from '../../../ui/kit/elements';
import { setDialogA11y } from '../../../ui/kit/focus';
import { formatNumber } from '../../language/format';
import { markText } from '../../language/page';
import { translate } from '../../language/translate';
import { read, write } from '../../settings/storage';
import { findNativeApp, type StoreUpdateOffer } from './nativeApp';
import type { OtaState } from './otaUpdates';

const backdrop = (panel: HTMLElement, attributes = {}): HTMLElement =>
  makeElement('div', { class: 'native-update-backdrop', role: 'presentation', ...attributes }, panel);

const dialogPanel = (classes: string, ...children: HTMLElement[]): HTMLElement =>
  makeElement('div', { class: `panel ridge ${classes}` }, ...children);

let otaDialog: HTMLElement | null = null;
let lastStatus = '';
let lastPercent = -1;

export function buildOtaDialog(): HTMLElement {
  const title = makeElement('h2', { id: 'ota-update-title' });
  markText(title, 'hudChrome.otaUpdate.title');
  const bar = makeElement(
    'div',
    {
      class: 'ota-update-progress',
      role: 'progressbar',
      'aria-valuemin': '0',
      'aria-valuemax': '100',
      'aria-label': translate('hudChrome.otaUpdate.progressLabel'),
    },
    makeElement('i', { class: 'ota-update-fill' }),
  );
  const status = makeElement('p', { id: 'ota-update-status', role: 'status' });
  const panel = dialogPanel('native-update-dialog ota-update-dialog', title, status, bar);
  setDialogA11y(panel, { modal: true, labelledBy: title.id });
  lastStatus = '';
  lastPercent = -1;
  return document.body.appendChild(backdrop(panel, { id: 'ota-update-backdrop' }));
}

function statusText({ phase, fatal, percent }: OtaState): string {
  if (phase === 'applying') return translate('hudChrome.otaUpdate.applying');
  if (fatal) return translate('hudChrome.otaUpdate.incompatible');
  const share = Math.min(100, Math.max(0, percent)) / 100;
  const shown = formatNumber(share, { style: 'percent', maximumFractionDigits: 0 });
  return translate('hudChrome.otaUpdate.downloading', { percent: shown });
}

export function showOtaUpdateDialog(view: OtaState): void {
  const isNew = !otaDialog?.isConnected;
  if (isNew) otaDialog = buildOtaDialog();
  const dialog = otaDialog as HTMLElement;
  const text = statusText(view);
  if (text !== lastStatus) within(dialog, '#ota-update-status').textContent = text;
  lastStatus = text;
  const percent = Math.round(Math.min(100, Math.max(0, view.percent)));
  if (percent !== lastPercent) {
    within(dialog, '.ota-update-fill').style.width = `${percent}%`;
    within(dialog, '.ota-update-progress').setAttribute('aria-valuenow', String(percent));
  }
  lastPercent = percent;
  if (isNew) setTimeout(() => dialog.isConnected && within(dialog, '.native-update-dialog').focus());
}

export function hideOtaUpdateDialog(): void {
  otaDialog?.remove();
  otaDialog = null;
}

let storeDialogShown = false;

/** Once a page, and not again for a version that was declined. */
export function showNativeStoreUpdateDialog({ storeVersion = '', storeUrl }: StoreUpdateOffer): void {
  if (storeDialogShown || (storeVersion && read('qel_declined_update') === storeVersion)) return;
  storeDialogShown = true;
  const title = makeElement('h2', { id: 'native-update-title' }, translate('hudChrome.nativeUpdate.title'));
  const body = makeElement(
    'p',
    { id: 'native-update-body' },
    storeVersion
      ? translate('hudChrome.nativeUpdate.bodyWithVersion', { version: storeVersion })
      : translate('hudChrome.nativeUpdate.body'),
  );
  const later = makeElement(
    'button',
    { type: 'button', class: 'btn native-update-later' },
    translate('hudChrome.nativeUpdate.notNow'),
  );
  const update = makeElement(
    'button',
    { type: 'button', class: 'btn btn-primary native-update-cta' },
    translate('hudChrome.nativeUpdate.update'),
  );
  const actions = makeElement('div', { class: 'native-update-actions' }, later, update);
  const panel = dialogPanel('native-update-dialog', title, body, actions);
  setDialogA11y(panel, { modal: true, labelledBy: title.id });
  panel.setAttribute('aria-describedby', body.id);
  const dialog = document.body.appendChild(backdrop(panel));
  later.addEventListener('click', () => {
    write('qel_declined_update', storeVersion);
    dialog.remove();
  });
  update.addEventListener('click', async () => {
    try {
      await findNativeApp()?.openStore?.(storeUrl);
    } catch (error) {
      console.error('[native-update] failed to open store update', error);
    }
  });
  setTimeout(() => update.focus());
}
