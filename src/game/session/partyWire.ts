// How a party travels: once whole, and after that only the fields that have changed, of the rows that have.
import type { Id } from '../content/shared/constants';
import type { PartyInfoView, PartyMemberView } from '../sim/groups/partyView';
import { isSame } from './wireValues';

export interface PartyNews extends Partial<Omit<PartyInfoView, 'members'>> {
  /** The members in their order, when that has changed. */
  order?: Id[];
  rows?: ({ pid: Id } & Partial<PartyMemberView>)[];
}

function changedFields<Fields extends object>(now: Fields, before: Fields | undefined): Partial<Fields> | null {
  let changed: Partial<Fields> | null = null;
  for (const name in now) {
    if (before && isSame(now[name], before[name])) continue;
    changed ??= {};
    changed[name] = now[name];
  }
  return changed;
}

function headOf({ members, ...settings }: PartyInfoView) {
  return { ...settings, order: members.map(({ pid }) => pid) };
}

/** Null when nothing has changed. */
export function partyNews(now: PartyInfoView, before: PartyInfoView | null): PartyNews | null {
  const head = changedFields(headOf(now), before ? headOf(before) : undefined);
  const rows = now.members.flatMap((row) => {
    const changed = changedFields(
      row,
      before?.members.find(({ pid }) => pid === row.pid),
    );
    return changed ? { pid: row.pid, ...changed } : [];
  });
  return rows.length > 0 ? { ...head, rows } : head;
}

/** A row that hasn't changed stays the same object. */
export function withPartyNews(before: PartyInfoView | null, { order, rows, ...settings }: PartyNews): PartyInfoView {
  const known = before?.members ?? [];
  const members = (order ?? known.map(({ pid }) => pid)).map((pid) => {
    const row = known.find((member) => member.pid === pid);
    const changed = rows?.find((member) => member.pid === pid);
    return changed ? { ...row, ...changed } : row;
  });
  return { ...before, ...settings, members } as PartyInfoView;
}
