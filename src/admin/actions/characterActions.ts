import { lookupAdminText } from '../language/adminText';
import { MAX_RESTORED } from '../records';
import { type Checked, type ConfirmRow, noteRow, row } from './pendingAction';

const moderation = (id: number, deed: string): string => `/admin/api/moderation/characters/${id}/${deed}`;

export const isRestoredCount = (count: number): boolean =>
  Number.isInteger(count) && count >= 1 && count <= MAX_RESTORED;

export const restoredItemRow = (itemEntry: string, count: number): ConfirmRow =>
  row('dialog.item', `${itemEntry.trim()} x${count}`);
export const restoredSlotRow = (profession: string, effect: string): ConfirmRow =>
  row('dialog.slot', lookupAdminText('profInspect.slotPair', { profession, effect }));

export function restoreItemAction(id: number, name: string, itemEntry: string, count: number, note: string): Checked {
  const itemId = itemEntry.trim();
  if (!note.trim()) return { errorKey: 'alert.noteRequired' };
  if (!itemId) return { errorKey: 'alert.itemIdRequired' };
  if (!isRestoredCount(count)) return { errorKey: 'alert.restoreCountRange' };
  return {
    pending: {
      title: lookupAdminText('dialog.confirmRestoreItem'),
      rows: [row('dialog.character', name), restoredItemRow(itemId, count), noteRow(note)],
      endpoint: moderation(id, 'restore-item'),
      body: { itemId, count, reason: note },
    },
  };
}

export function restoreSlotAction(
  id: number,
  name: string,
  professionId: string,
  effectId: string,
  note: string,
): Checked {
  if (!note.trim()) return { errorKey: 'alert.noteRequired' };
  if (!professionId || !effectId) return { errorKey: 'alert.restoreSlotSelection' };
  return {
    pending: {
      title: lookupAdminText('dialog.confirmRestoreSlot'),
      rows: [row('dialog.character', name), restoredSlotRow(professionId, effectId), noteRow(note)],
      endpoint: moderation(id, 'restore-slot'),
      body: { professionId, effectId, reason: note },
    },
  };
}

export function forceRenameAction(id: number, name: string, note: string): Checked {
  if (!note) return { errorKey: 'alert.noteRequired' };
  return {
    pending: {
      title: lookupAdminText('dialog.confirmForceRename'),
      rows: [row('dialog.character', name), noteRow(note)],
      endpoint: moderation(id, 'force-rename'),
      body: { reason: note },
    },
  };
}
