import { formatNumber } from '../../language/format';
import { readRecord, writeJson } from '../../settings/storage';
import { api } from './api';

const CACHE_LIFETIME_MS = 60_000;

async function countOfCharacters(): Promise<unknown> {
  const cached = readRecord('qel_project_stats');
  const age = Date.now() - Number(cached?.timestamp);
  if (typeof cached?.characters_created === 'number' && age >= 0 && age < CACHE_LIFETIME_MS)
    return cached.characters_created;
  try {
    const stats = await api.projectStats();
    writeJson('qel_project_stats', { ...stats, timestamp: Date.now() });
    return stats.characters_created;
  } catch {
    return cached?.characters_created;
  }
}

export async function showCharactersCreated(): Promise<void> {
  const places = document.querySelectorAll('.js-stat-characters');
  if (places.length === 0) return;
  const count = await countOfCharacters();
  for (const place of places) place.textContent = typeof count === 'number' ? formatNumber(count) : '-';
}
