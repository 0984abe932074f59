import '../../language/en/onlineScreens';
import { markText } from '../../language/page';
import { translate } from '../../language/translate';
import { currentEntryDiagnostics } from '../../perf/createEntryDiagnostics';
import { LoadProfile } from '../../perf/loadProfile';
import { localizeApiError } from '../../session/api/errorText';
import type { Character } from '../../session/api/records';
import type { GameSession } from '../../session/gameSession';
import { nextPaint } from '../../settings/pageHidden';
import { showBuildFailure, showDisconnectOverlay } from '../arrival/fatalOverlay';
import { loadingScreen } from '../arrival/loadingScreen';
import { writeResumeMarker } from '../arrival/resumeMarker';
import { followAppState } from '../nativeApp/appState';
import { otaRecovery } from '../nativeApp/nativeApp';
import { profileWorld } from '../profile';
import { leaveStartScreens } from '../screens/leaving';
import { showMobilePreflight } from '../screens/mobilePreflight';
import { api } from './api';
import { createSpectateBadge, hideReconnectingOverlay, showReconnectingOverlay } from './connectionOverlays';

const READY_TEST_MS = 50;
const ARRIVAL_PATIENCE_MS = 10_000;

/** Every entry ends in a world or in a reload, so a page has one at most. */
let entered = false;

/** Shows what becomes of the connection. Answers a reader of whether it has ended for good. */
function watchConnection(session: GameSession, resumableReason: string): () => boolean {
  let ended = false;
  session.onSpectate = createSpectateBadge().update;
  void followAppState(session);
  session.onConnectionLost = (attempt, maxAttempts, nextAttemptAt) => {
    console.warn(`[entry-diag] connection lost attempt=${attempt}/${maxAttempts}`);
    currentEntryDiagnostics()?.checkpoint('connection-lost', { attempt, maxAttempts });
    showReconnectingOverlay(attempt, maxAttempts, nextAttemptAt);
  };
  session.onReconnected = () => {
    console.info('[entry-diag] connection restored');
    currentEntryDiagnostics()?.checkpoint('connection-restored');
    hideReconnectingOverlay();
  };
  session.onDisconnect = (reason) => {
    ended = true;
    currentEntryDiagnostics()?.checkpoint('connection-lost', { fatal: true });
    console.warn('[entry-diag] connection ended; entry probe cleared');
    currentEntryDiagnostics()?.stop();
    hideReconnectingOverlay();
    if (otaRecovery.current?.handleIncompatibleDisconnect(reason)) return;
    showDisconnectOverlay(localizeApiError(reason), { keepResumeMarker: reason === resumableReason });
  };
  return () => ended;
}

async function awaitOwnUnit(session: GameSession, hasEnded: () => boolean): Promise<'arrived' | 'ended' | 'late'> {
  const since = performance.now();
  while (!hasEnded()) {
    if (session.connected && session.entities.has(session.playerId)) return 'arrived';
    if (performance.now() - since > ARRIVAL_PATIENCE_MS) return 'late';
    await new Promise((resolve) => setTimeout(resolve, READY_TEST_MS));
  }
  return 'ended';
}

/** Ends in a running world or in a message with a way back, and never leaves the character standing in the world. */
export async function enterWorldOnline(
  character: Pick<Character, 'id' | 'class'>,
  button?: HTMLButtonElement,
): Promise<void> {
  if (!api.token) throw new Error('online world entry requires an auth token');
  if (entered) return;
  entered = true;
  if (button) {
    button.disabled = true;
    markText(button, 'loading.enteringWorld');
  }
  leaveStartScreens();
  let session: GameSession | undefined;
  try {
    await showMobilePreflight();
    const load = new LoadProfile();
    loadingScreen.show(translate('loading.connectingRealm'));
    // The code first: fetching it must not eat the realm's ten seconds.
    const [{ GameSession }, { newClientSeed }, { CONNECTION_LOST }, { startWorld }, game] = await Promise.all([
      import('../../session/gameSession'),
      import('../../session/connection'),
      import('../../session/protocol'),
      import('../startWorld'),
      profileWorld(api.profile),
      nextPaint(),
    ]);
    load.begin('realm-connect');
    session = new GameSession(api.token, character.id, character.class, api.base, newClientSeed(), api.profile, game);
    const outcome = await awaitOwnUnit(session, watchConnection(session, CONNECTION_LOST));
    if (outcome === 'late') {
      session.close();
      hideReconnectingOverlay();
      showDisconnectOverlay(translate('loading.enterTimeout'));
    }
    if (outcome !== 'arrived') return;
    if (api.realm) writeResumeMarker(character.id, api.realm);
    loadingScreen.setPercent(2);
    await startWorld(session, `char:${character.id}`, load, session);
  } catch (error) {
    session?.logout();
    hideReconnectingOverlay();
    showBuildFailure(error);
  }
}
