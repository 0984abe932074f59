// Which emotes sit on the wheel, and which of them a point on it means.
import { EMOTE_IDS, type EmoteId, isEmoteId } from '../../game/content/shared/emotes';
import { FULL_TURN } from '../../game/content/shared/numbers';
import { read, readJson, write, writeJson } from '../../game/settings/storage';

export const WHEEL_SLOTS = 8;
const emoteWheelKey = 'qel_emote_wheel';
const emoteWheelVersionKey = 'qel_emote_wheel_version';

// Style pixels from the centre.
const HUB_RADIUS = 44;
const SLOTS_BEGIN = 58;
const SLOTS_END = 0.58; // of the wheel's width

export type WheelChoice = EmoteId | 'edit';

export function saveEmoteWheelSlots(slots: readonly EmoteId[]): void {
  writeJson(emoteWheelKey, slots);
  // Or who has taken "question" off his wheel would find it there again.
  write(emoteWheelVersionKey, '1');
}

export function loadEmoteWheelSlots(): EmoteId[] {
  const stored = readJson(emoteWheelKey);
  const slots = [...new Set(Array.isArray(stored) ? stored.filter(isEmoteId) : [])].slice(0, WHEEL_SLOTS);
  if (slots.length === 0) return EMOTE_IDS.slice(0, WHEEL_SLOTS);
  if (read(emoteWheelVersionKey) === '1' || slots.includes('question')) return slots;
  // A wheel from before there was that emote.
  const migrated = slots.toSpliced(2, 0, 'question').slice(0, WHEEL_SLOTS);
  saveEmoteWheelSlots(migrated);
  return migrated;
}

/** The first slot is at the top, and the others follow clockwise. */
export function choiceAt(slots: readonly EmoteId[], dx: number, dy: number, wheelWidth: number): WheelChoice | null {
  const distance = Math.hypot(dx, dy);
  if (distance <= HUB_RADIUS) return 'edit';
  if (distance < SLOTS_BEGIN || distance > SLOTS_END * wheelWidth) return null;
  const turns = (Math.atan2(dx, -dy) / FULL_TURN + 1) % 1;
  return slots[Math.round(turns * slots.length) % slots.length] ?? null;
}
