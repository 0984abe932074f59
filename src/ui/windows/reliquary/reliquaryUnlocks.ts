// What a batch of finds has to say: a rank beats a full page, and that beats a find.
interface Unlock {
  itemId?: string;
  markId?: string;
  illuminatedPageId?: string;
  curatorRank?: number;
  retro?: boolean;
}

type Banner =
  { kind: 'unlock'; id: string } | { kind: 'illuminate'; pageId: string } | { kind: 'rankUp'; rank: number };

export function summarizeReliquaryUnlocks(events: readonly Unlock[]) {
  const relics = events.filter(({ itemId, markId }) => itemId ?? markId);
  const fresh = relics.filter(({ retro }) => !retro);
  const logs = fresh.map(({ itemId, markId }) => itemId ?? markId ?? '');
  const curatorRank = fresh.findLast((event) => event.curatorRank)?.curatorRank ?? null;
  const illuminatedPageId = fresh.findLast((event) => event.illuminatedPageId)?.illuminatedPageId ?? null;
  const last = logs.at(-1);
  let banner: Banner | null = last === undefined ? null : { kind: 'unlock', id: last };
  if (illuminatedPageId) banner = { kind: 'illuminate', pageId: illuminatedPageId };
  if (curatorRank) banner = { kind: 'rankUp', rank: curatorRank };
  return {
    logs,
    banner,
    curatorRank,
    illuminatedPageId,
    playSound: logs.length > 0,
    retroCount: relics.length - fresh.length,
  };
}
