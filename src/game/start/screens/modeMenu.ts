import { byId, within } from '../../../ui/kit/elements';
import { markText } from '../../language/page';
import { isLoopback, packagedOrigin } from '../../settings/siteOrigin';
import { read, write } from '../../settings/storage';
import { ListMenu } from './listMenu';

export type PlayMode = 'online' | 'offline';

const LABELS = { online: 'mode.serverOnline', offline: 'mode.serverOffline' } as const;

/** Plain files have none behind them. */
const hasRealm = (): Promise<boolean> =>
  fetch('/api/status').then(
    ({ ok }) => ok,
    () => false,
  );

/** The list in which one chooses where Play leads. `onMode` hears the remembered choice at once, and each later one. */
export function wireModeMenu(onMode: (mode: PlayMode) => void): void {
  const panel = byId('mode-select');
  const show = (mode: PlayMode): void => {
    panel.dataset.mode = mode;
    markText(within(panel, '.mode-desc'), `mode.${mode}Desc`);
    onMode(mode);
  };
  // The page at /play has no menu: it is for the realm alone.
  if (!document.getElementById('server-select')) {
    show('online');
    return;
  }
  const choose = (mode: PlayMode): void => {
    for (const option of [byId('server-opt-online'), byId('server-opt-offline')])
      option.setAttribute('aria-selected', String(option.dataset.mode === mode));
    markText(within(panel, '.trigger b'), LABELS[mode]);
    show(mode);
  };
  new ListMenu({
    trigger: within(panel, '.trigger'),
    list: within(panel, '[role=listbox]'),
    onChoose({ dataset }) {
      write('qel_play_mode', dataset.mode as PlayMode);
      choose(dataset.mode as PlayMode);
    },
  });
  const remembered = read('qel_play_mode');
  const isGuest = !packagedOrigin && !isLoopback(location.hostname);
  choose(remembered === 'online' || (!remembered && isGuest) ? 'online' : 'offline');
  if (!remembered && isGuest) void hasRealm().then((has) => has || read('qel_play_mode') || choose('offline'));
}
