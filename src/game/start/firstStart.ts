import { graphicsRecoveryFor } from '../perf/createEntryDiagnostics';
import { isOnPhone, uiScaleFor } from '../settings/device';
import { readGraphicsInputs } from '../settings/graphics';
import { isPageAlive } from '../settings/pageLife';
import { type GraphicsTier, PRESET_NUMBERS, pickGraphicsPreset, tierOfPreset } from '../settings/presets';
import type { SettingsStore } from '../settings/settings';
import { readRecord, remove } from '../settings/storage';
import { parseRebuildJournal } from './graphicsRebuild/journal';

/** Style pixels that the making of a character needs. */
const START_ROOM = { width: 1260, height: 760 };

export function startScaleFor(width: number, height: number): number {
  if (isOnPhone()) return 1;
  return Math.min(uiScaleFor(height), width / START_ROOM.width, height / START_ROOM.height);
}

/** Two settings depend on the machine; they are chosen once, and are the player's from then on. */
export function settleFirstStart(settings: SettingsStore): void {
  const stored = readRecord('qel_settings') ?? {};
  if (typeof stored.uiScale !== 'number') settings.set('uiScale', uiScaleFor(innerHeight));
  if (typeof stored.graphicsPreset !== 'number') {
    settings.set('graphicsPreset', PRESET_NUMBERS[pickGraphicsPreset(readGraphicsInputs(settings.values))]);
  }
}

/** What a page left behind when it died. One that lives in another tab keeps its record. */
async function takeLeftRecord(key: 'qel_graphics_journal' | 'qel_entry_guard'): Promise<unknown> {
  const record = readRecord(key);
  if (record && (await isPageAlive(record.lock))) return null;
  remove(key);
  return record;
}

/** Undoes what killed the last page: a change of graphics, or a preset too high to enter with. Answers the lowered preset. */
export async function recoverGraphics(settings: SettingsStore): Promise<GraphicsTier | null> {
  const journal = parseRebuildJournal(await takeLeftRecord('qel_graphics_journal'));
  const advice = graphicsRecoveryFor(await takeLeftRecord('qel_entry_guard'), Date.now());
  if (journal) settings.patch(journal.from);
  if (advice) console.info('[entry-diag] the last entry did not survive', advice);
  return advice && tierOfPreset(settings.set('graphicsPreset', advice.to));
}
