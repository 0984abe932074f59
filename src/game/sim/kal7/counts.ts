// Materials, tickets and currencies as counts that never go below 0 or past their cap.
import { KAL7_COUNT_CAP, type Kal7MaterialKey, type Kal7Materials } from '../../content/kal7/materials';
import type { Kal7ArcRewards, Kal7Currencies } from '../../content/kal7/playerState';
import type { Kal7PlayerFields } from './playerFields';

/** A piece of the last rank alone costs ten million. */
const DARKSTEEL_CAP = Number.MAX_SAFE_INTEGER;

export function materialCount(record: Kal7PlayerFields, key: Kal7MaterialKey): number {
  return record.kal7Materials?.[key] ?? 0;
}

export function addMaterial(record: Kal7PlayerFields, key: Kal7MaterialKey, count: number): void {
  const sum = Math.min(KAL7_COUNT_CAP, materialCount(record, key) + count);
  record.kal7Materials = { ...record.kal7Materials, [key]: sum };
}

export function hasMaterials(record: Kal7PlayerFields, needed: Kal7Materials): boolean {
  return entriesOf(needed).every(([key, count]) => materialCount(record, key) >= count);
}

/** The caller has seen that they are there. */
export function spendMaterials(record: Kal7PlayerFields, spent: Kal7Materials): void {
  const left = { ...record.kal7Materials };
  for (const [key, count] of entriesOf(spent)) left[key] = (left[key] ?? 0) - count;
  record.kal7Materials = left;
}

function entriesOf(materials: Kal7Materials): [Kal7MaterialKey, number][] {
  return Object.entries(materials) as [Kal7MaterialKey, number][];
}

export function currenciesOf(record: Kal7PlayerFields): Kal7Currencies {
  return record.kal7Currencies ?? { energy: 0, darksteel: 0 };
}

export function addCurrency(record: Kal7PlayerFields, kind: keyof Kal7Currencies, amount: number): void {
  const held = currenciesOf(record);
  const cap = kind === 'darksteel' ? DARKSTEEL_CAP : KAL7_COUNT_CAP;
  record.kal7Currencies = { ...held, [kind]: Math.min(cap, held[kind] + amount) };
}

type LedgerCounts = 'items' | 'tickets' | 'guarantees';

/** Of the reward ledger. What has run out is no entry any more, and an empty list no list. */
export function addToLedger(record: Kal7PlayerFields, list: LedgerCounts, key: string, amount: number): void {
  const ledger: Kal7ArcRewards = { ...record.kal7ArcRewards };
  const counts = { ...ledger[list] };
  const sum = Math.min(KAL7_COUNT_CAP, (Object.hasOwn(counts, key) ? counts[key] : 0) + amount);
  if (sum > 0) counts[key] = sum;
  else delete counts[key];
  if (Object.keys(counts).length > 0) ledger[list] = counts;
  else delete ledger[list];
  record.kal7ArcRewards = ledger;
}

export function ledgerCount(record: Kal7PlayerFields, list: LedgerCounts, key: string): number {
  const counts = record.kal7ArcRewards?.[list];
  return counts && Object.hasOwn(counts, key) ? counts[key] : 0;
}

/** Takes goods whose key is accepted, in the keys' order; null and nothing taken when there are too few. */
export function takeKal7LedgerItems(
  record: Kal7PlayerFields,
  quantity: number,
  accepts: (key: string) => boolean,
): [key: string, count: number][] | null {
  const items = record.kal7ArcRewards?.items ?? {};
  const keys = Object.keys(items).filter(accepts).sort();
  if (keys.reduce((sum, key) => sum + items[key], 0) < quantity) return null;
  const taken: [string, number][] = [];
  let missing = quantity;
  for (const key of keys) {
    const count = Math.min(items[key], missing);
    if (count === 0) break;
    taken.push([key, count]);
    missing -= count;
  }
  for (const [key, count] of taken) addToLedger(record, 'items', key, -count);
  return taken;
}
