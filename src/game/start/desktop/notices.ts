// Notices beside the game. The shell shows them only while its window isn't in use.
import '../../language/en/desktop';
import { translate } from '../../language/translate';
import type { DesktopBridge } from '../../session/desktopBridge';
import type { GameWorld } from '../../sim/world/gameWorld';
import { firstUpdateState, reduceDesktopUpdate, updateToAnnounce } from './desktopUpdate';

let stopListening: (() => void) | undefined;

/** Called again, it takes the place of its first call. */
export function wireDesktopNotifications({ showNotification, onUpdateEvent }: DesktopBridge): void {
  if (!showNotification || !onUpdateEvent) return;
  stopListening?.();
  let state = { ...firstUpdateState };
  stopListening = onUpdateEvent((event) => {
    const { mode } = state;
    state = reduceDesktopUpdate(state, event);
    const update = updateToAnnounce(mode, state);
    if (!update) return;
    const { version } = update;
    showNotification({
      kind: 'update-ready',
      title: version
        ? translate('desktop.notify.updateReadyTitle', { version })
        : translate('desktop.notify.updateReadyTitleNoVersion'),
      body: translate('desktop.notify.updateReadyBody'),
    });
  });
}

/** To be called now and then: it tells each invitation once. */
export function createInvitationWatch({ showNotification }: DesktopBridge) {
  let known = 0;
  return ({ partyInvitation }: GameWorld): void => {
    const expiresAt = partyInvitation?.expiresAt ?? 0;
    if (expiresAt === known) return;
    known = expiresAt;
    if (!partyInvitation) return;
    showNotification?.({
      kind: 'party-invite',
      title: translate('desktop.notify.partyInviteTitle'),
      body: translate('desktop.notify.partyInviteBody', { name: partyInvitation.fromName }),
    });
  };
}
