// What the update toast shows, and when an update is worth a notice.
import { isRecord } from '../../content/shared/records';
import type { UpdateEvent } from '../../session/desktopBridge';

export interface DesktopUpdateToastState {
  mode: 'hidden' | 'checking' | 'downloading' | 'uptodate' | 'ready';
  version: string;
  /** Never goes back during a download. */
  percent: number;
  dismissed: boolean;
  /** Only the first look of a run is shown; those every few hours aren't worth a word. */
  checkedOnce: boolean;
}

export const firstUpdateState: Readonly<DesktopUpdateToastState> = {
  mode: 'hidden',
  version: '',
  percent: 0,
  dismissed: false,
  checkedOnce: false,
};

const KEPT_KEY = 'qel_desktop_update';

/** The shell says each thing once, and a logout reloads the page. */
export function keepUpdateState(state: DesktopUpdateToastState): void {
  try {
    sessionStorage.setItem(KEPT_KEY, JSON.stringify(state));
  } catch {
    // Then the card is forgotten with the page.
  }
}

export function keptUpdateState(): DesktopUpdateToastState {
  try {
    const kept: unknown = JSON.parse(sessionStorage.getItem(KEPT_KEY) ?? 'null');
    const state: DesktopUpdateToastState = { ...firstUpdateState, ...(isRecord(kept) && kept) };
    // A look may have ended while no page listened, and would seem to go on for ever.
    return state.mode === 'downloading' || state.mode === 'ready' ? state : { ...state, mode: 'hidden' };
  } catch {
    return { ...firstUpdateState };
  }
}

/** The same object when nothing has changed. */
export function reduceDesktopUpdate(
  state: DesktopUpdateToastState,
  { type, version, percent }: UpdateEvent,
): DesktopUpdateToastState {
  const { mode, dismissed, checkedOnce } = state;
  if (type === 'downloaded')
    return { ...state, mode: 'ready', version: version || state.version, percent: 100, dismissed: false };
  if (mode === 'ready') return state;
  switch (type) {
    case 'checking':
      if (checkedOnce || dismissed) return checkedOnce ? state : { ...state, checkedOnce: true };
      return { ...state, mode: 'checking', checkedOnce: true };
    case 'available':
      if (dismissed) return state;
      if (mode === 'downloading') return { ...state, version: version || state.version };
      return { ...state, mode: 'downloading', version: version ?? '', percent: 0 };
    case 'progress': {
      if (mode !== 'downloading' || !Number.isFinite(percent)) return state;
      const reached = Math.max(state.percent, Math.min(100, Math.max(0, Math.round(Number(percent)))));
      return reached === state.percent ? state : { ...state, percent: reached };
    }
    case 'not-available':
      return mode === 'checking' ? { ...state, mode: 'uptodate' } : state;
    case 'error':
      return mode === 'checking' || mode === 'downloading' ? { ...state, mode: 'hidden' } : state;
    default:
      return state;
  }
}

export function dismissUpdate(state: DesktopUpdateToastState): DesktopUpdateToastState {
  return { ...state, mode: 'hidden', dismissed: true };
}

/** The update to announce: each becomes ready once. */
export function updateToAnnounce(
  modeBefore: DesktopUpdateToastState['mode'],
  { mode, version }: DesktopUpdateToastState,
): { version: string } | null {
  return mode === 'ready' && modeBefore !== 'ready' ? { version } : null;
}
