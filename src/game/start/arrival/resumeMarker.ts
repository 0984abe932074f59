import { isRecord } from '../../content/shared/records';
import { read, remove, writeJson } from '../../settings/storage';

/** Who was in the world when the page last went, so that the way back to him is short. */
export interface LastCharacterRecord {
  characterId: number;
  realm: string;
  savedAt: number;
  attempts: number;
}

const isWholeFrom = (least: number, value: unknown): value is number =>
  Number.isInteger(value) && Number(value) >= least;

export function parseLastCharacter(text: string | null): LastCharacterRecord | null {
  let stored: unknown;
  try {
    stored = JSON.parse(text ?? 'null');
  } catch {
    return null;
  }
  if (!isRecord(stored)) return null;
  const { characterId, realm, savedAt, attempts = 0 } = stored;
  if (!isWholeFrom(1, characterId) || !isWholeFrom(0, attempts)) return null;
  if (typeof realm !== 'string' || !realm || typeof savedAt !== 'number' || !Number.isFinite(savedAt)) return null;
  return { characterId, realm, savedAt, attempts };
}

export const readResumeMarker = (): LastCharacterRecord | null => parseLastCharacter(read('qel_last_character'));
export const clearResumeMarker = (): void => remove('qel_last_character');

export function writeResumeMarker(characterId: number, realm: string): void {
  writeJson('qel_last_character', { characterId, realm, savedAt: Date.now() });
}
