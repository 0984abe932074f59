/** In the order of the wheel and its editor. Each is a slash command, two lines, an icon and a clip. */
// biome-ignore format: a list of names
export const EMOTE_IDS = [
  'wave', 'bow', 'question', 'cheer', 'dance', 'laugh', 'point', 'clap', 'salute', 'kneel', 'cry', 'shrug',
] as const;

export type EmoteId = (typeof EMOTE_IDS)[number];

export const isEmoteId = (id: unknown): id is EmoteId => EMOTE_IDS.includes(id as EmoteId);
