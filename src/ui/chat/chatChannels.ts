export const CHANNEL_TABS = ['say', 'yell', 'party', 'general', 'world', 'lfg', 'guild', 'officer', 'whisper'] as const;

export type ChannelTab = (typeof CHANNEL_TABS)[number];
export type ChatTab = 'all' | 'combat' | ChannelTab;
type SpokenChannel = Exclude<ChannelTab, 'whisper'> | 'battleground';

/** The words after the slash that send a line to a channel; the first is the one the client uses itself. */
const COMMAND_WORDS: Record<SpokenChannel, readonly string[]> = {
  party: ['p', 'party'],
  battleground: ['bg'],
  yell: ['y', 'yell'],
  say: ['s', 'say'],
  guild: ['gu', 'guild'],
  officer: ['o', 'officer'],
  general: ['general', '1'],
  world: ['world'],
  lfg: ['lfg'],
};

export const isChannelTab = (id: unknown): id is ChannelTab => CHANNEL_TABS.includes(id as ChannelTab);

/** Channels that one has to join in order to read them. */
export const isOptionalChannel = (id: ChatTab): boolean => id === 'world' || id === 'lfg';

export function chatChannelForCommand(typed: string): SpokenChannel | null {
  const text = typed.trim();
  if (!text || text.startsWith('!')) return null;
  if (!text.startsWith('/')) return 'say';
  const word = /^\/(\S+)\s/.exec(text)?.[1].toLowerCase() ?? '';
  return (Object.keys(COMMAND_WORDS) as SpokenChannel[]).find((id) => COMMAND_WORDS[id].includes(word)) ?? null;
}

/** Plain words go to the channel of the open tab; a command always wins over the tab. */
export function composeChatSend(typed: string, tab: ChatTab): string | null {
  const text = typed.replace(/\s+/g, ' ').trim();
  if (!text) return null;
  if (/^[/!]/.test(text) || !isChannelTab(tab)) return text;
  return `/${tab === 'whisper' ? 'r' : COMMAND_WORDS[tab][0]} ${text}`;
}

const RUDE_WORDS = /\b(?:motherf|f)uck\w*|\b(?:bull)?shit\w*|\b(?:cunt|bitch|asshole|arsehole|wanker)\w*/gi;

export const maskRudeWords = (text: string): string => text.replace(RUDE_WORDS, (word) => '*'.repeat(word.length));
