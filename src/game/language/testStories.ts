import { gameLetters } from '../content/economy/gameLetters';
import { delveCompanions } from '../content/instances/delves/companions';
import { type EntityTextRef, entityTextKey, wordsId } from '../content/textKeys';
import { entityTextFallback } from '../content/texts';
import { mobTemplates } from '../content/zones/allMobs';
import { questDefs } from '../content/zones/allQuests';
import { escortDefs, npcDefs } from '../content/zones/allZones';
import { guardianYells } from '../sim/instances/raid/relics';
import { speeches, yells } from '../sim/instances/raid/speech';
import { contentText } from './contentText';
import { localizeSpeech, localizeSystemText } from './worldText';

/** What somebody says in a story, and how the page comes by it in the player's language. */
export interface StoryText {
  key: string;
  english: string;
  shown: () => string;
}

/** The keys of what a player reads in English all the same. A single word may be alike in two languages. */
export const stillEnglish = (stories: readonly StoryText[]): string[] =>
  stories.filter(({ english, shown }) => english.includes(' ') && shown() === english).map(({ key }) => key);

export const storyText = (ref: EntityTextRef): StoryText => ({
  key: entityTextKey(ref),
  english: entityTextFallback(ref),
  shown: () => contentText(ref),
});

const spoken = (english: string): StoryText => ({
  key: `said.${wordsId(english)}`,
  english,
  shown: () => localizeSpeech({ channel: 'yell', words: english }),
});
const told = (english: string): StoryText => ({ ...spoken(english), shown: () => localizeSystemText(english) });

/** Wherever a creature's record has something to say. */
function linesOf(record: object): StoryText[] {
  return Object.entries(record).flatMap(([field, value]) => {
    if (field === 'yells') return Object.values<string>(value).map(spoken);
    if (field === 'battleYells') return value.lines.map(spoken);
    if (field === 'yell') return spoken(value);
    if (field === 'detonateText') return told(value);
    return typeof value === 'object' && value !== null ? linesOf(value) : [];
  });
}

export const classicStories = (): StoryText[] => [
  ...Object.keys(questDefs).flatMap((id) =>
    ['text', 'completion'].map((field) => storyText({ kind: 'quest', id, field })),
  ),
  ...Object.values(npcDefs).flatMap(({ id, greeting }) =>
    greeting ? storyText({ kind: 'npc', id, field: 'greeting' }) : [],
  ),
  ...Object.keys(gameLetters).map((id) => storyText({ kind: 'letter', id, field: 'body' })),
  ...linesOf(mobTemplates),
  ...[
    ...Object.values(guardianYells),
    ...Object.values(yells),
    ...Object.values(speeches).flatMap((lines) => lines.map(({ text }) => text)),
    ...Object.values(delveCompanions).flatMap(({ barks }) => Object.values(barks).flat()),
    ...Object.values(escortDefs).flatMap((def) => [def.startText, def.successText, def.failText]),
  ].map(spoken),
];
