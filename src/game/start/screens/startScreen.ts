import { byId, makeElement } from '../../../ui/kit/elements';
import { isSupportedLanguage, languageLabels } from '../../language/languages';
import { registerRelocalizer, switchLanguage } from '../../language/page';
import { getLanguage, translate } from '../../language/translate';
import type { GraphicsTier } from '../../settings/presets';
import { showBuildFailure } from '../arrival/fatalOverlay';
import { type PlayMode, wireModeMenu } from './modeMenu';

/** The classes and their abilities come with the second panel, so that the first stands at once. */
const loadOfflineSelect = () => import('./offlineSelect');

const FLOWS: Record<PlayMode, () => void> = {
  offline() {
    loadOfflineSelect().then(({ openOfflineSelect }) => openOfflineSelect(), showBuildFailure);
  },
  online: () => {},
};

function wireLanguageMenu(): void {
  const menu = byId<HTMLSelectElement>('lang-select');
  const status = byId('lang-select-status');
  menu.append(...Object.entries(languageLabels).map(([value, label]) => makeElement('option', { value }, label)));
  menu.value = getLanguage();
  let switching = false;
  menu.addEventListener('change', async () => {
    if (switching) return;
    switching = true;
    // Arrow keys change the choice faster than a language loads; the last choice wins.
    while (isSupportedLanguage(menu.value) && menu.value !== getLanguage()) {
      const switched = await switchLanguage(menu.value, (text) => status.replaceChildren(text));
      if (!switched) menu.value = getLanguage();
    }
    switching = false;
  });
}

/** Tells the player that the graphics were lowered because the last entry took the page down. */
export function showEntryGuardBanner(preset: GraphicsTier): void {
  const banner = byId('entry-guard-banner');
  const write = (): void => {
    const text = translate('entryGuard.body', { preset: translate(`entryGuard.preset.${preset}`) });
    banner.querySelector('.body')?.replaceChildren(text);
  };
  write();
  registerRelocalizer('entry-guard', write);
  banner.hidden = false;
  byId('entry-guard-dismiss').addEventListener('click', () => banner.remove());
}

export function wireStartScreen(): void {
  let mode: PlayMode = 'offline';
  wireModeMenu((chosen) => {
    mode = chosen;
  });
  const play = byId<HTMLButtonElement>('btn-play');
  play.addEventListener('click', () => FLOWS[mode]());
  play.disabled = false;
  play.focus({ preventScroll: true });
  byId('btn-online').addEventListener('click', FLOWS.online);
  byId('btn-offline').addEventListener('click', FLOWS.offline);
  wireLanguageMenu();
  // While the player reads the first panel. Play reports a failure, should it come again.
  loadOfflineSelect().catch(() => {});
}
