import { expect, test } from 'vitest';
import { chatChannelForCommand, composeChatSend } from './chatChannels';

test.each([
  ['  hello ', 'say'],
  ['/P ready', 'party'],
  ['/1 anyone', 'general'],
  ['/party', null],
  ['/g hello', null],
  ['/share now', null],
  ['!help', null],
])('%j goes to %s', (line, channel) => expect(chatChannelForCommand(line)).toBe(channel));

test.each([
  ['on my way', 'party', '/p on my way'],
  ['thanks', 'whisper', '/r thanks'],
  ['/y help', 'party', '/y help'],
  ['two\nlines', 'combat', 'two lines'],
  ['  ', 'party', null],
] as const)('%j typed on the tab %s is sent as %j', (line, tab, sent) => expect(composeChatSend(line, tab)).toBe(sent));
