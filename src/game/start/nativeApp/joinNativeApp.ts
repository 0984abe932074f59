/*
 * Sets up update recovery for the mobile app, then offers a store update if there is one. Recovery
 * is stored before the awaited call, so it is in place while that call is pending and also if it
 * fails.
 */
import { localizeApiError } from '../../session/api/errorText';
import { refusals } from '../../session/api/refusals';
import { showDisconnectOverlay } from '../arrival/fatalOverlay';
import { type NativeApp, otaRecovery } from './nativeApp';
import { createOtaRecovery } from './otaUpdates';
import { hideOtaUpdateDialog, showNativeStoreUpdateDialog, showOtaUpdateDialog } from './updateDialogs';

/** What the pages do for the mobile app. A browser fetches none of this. */
export async function joinNativeApp({ storeUpdate }: NativeApp): Promise<void> {
  otaRecovery.current = createOtaRecovery({
    isInWorld: () => document.body.classList.contains('game-active'),
    overlay: { render: showOtaUpdateDialog, hide: hideOtaUpdateDialog },
    onFatalRecoveryFailed: () => showDisconnectOverlay(localizeApiError(refusals.incompatible)),
  });
  // Without a storeUpdate function this gives undefined, and no dialog appears.
  const offer = await storeUpdate?.();
  if (offer) showNativeStoreUpdateDialog(offer);
}
