// The pieces of music, by the keys that places ask for. The art tools make a file for each.

export const TITLE_TRACK = 'main-theme';
export const BOSS_TRACK = 'dungeon-boss-fight';
export const SOWFIELD_TRACKS = { waiting: 'sowfield-waiting', match: 'sowfield-match' } as const;
export const COMBAT_TRACKS = ['combat_1', 'combat_2'] as const;
/** A music zone that isn't listed has no stream, and is silent. */
export const ZONE_TRACKS: ReadonlySet<string> = new Set([
  'vale',
  'marsh',
  'peaks',
  'fen',
  'night',
  'frost',
  'gale',
  'garden',
  'jungle',
  'amber',
  'farshore',
  'town_eastbrook',
  'town_fenbridge',
  'town_highwatch',
  'dungeon_hollow_crypt',
  'dungeon_sunken_bastion',
  'dungeon_gravewyrm_sanctum',
]);

const OUTSIDE_THE_FOLDER: readonly string[] = [TITLE_TRACK, BOSS_TRACK, ...Object.values(SOWFIELD_TRACKS)];

export function musicUrl(track: string): string {
  return `/audio/${OUTSIDE_THE_FOLDER.includes(track) ? '' : 'music/'}${track}.mp3`;
}
