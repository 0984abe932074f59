import type { PendingAdminAction } from '../actions/pendingAction';
import { type AdminTextKey, type AdminTextValues, lookupAdminText } from '../language/adminText';
import { adminPost } from '../session/adminApi';
import { adminSession } from '../session/adminSession';
import { adminErrorText } from '../session/errorText';

/** The words of a failure, in a box that has to be closed. */
export function showFailure(error: unknown): void {
  if (adminSession.handleAuthFailure(error)) return;
  alert(error instanceof Error ? adminErrorText(error.message) : lookupAdminText('alert.actionFailed'));
}

export function showRefusal(key: AdminTextKey, values?: AdminTextValues): void {
  alert(lookupAdminText(key, values));
}

export type Submit = (action: Pick<PendingAdminAction, 'endpoint' | 'body'>) => Promise<boolean>;

/** Sends an action, and has the page look again. False: it failed, and whatever was typed is still needed. */
export function submitTo(refresh: () => unknown): Submit {
  return async ({ endpoint, body }) => {
    try {
      await adminPost(endpoint, body);
      await refresh();
      return true;
    } catch (error) {
      showFailure(error);
      return false;
    }
  };
}
