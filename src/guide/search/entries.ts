// What can be found, and how: by each word of it, whatever its case and accents.

import { plainText } from '../../game/language/plainText';
import { kal7ArcQuestCatalog, kal7CampaignRegions, kal7ClassCatalog } from '../facts';
import { type FrameTextKey, frameText, searchWords } from '../language/guideText';
import { className, questPurpose, questTitle, regionName, skillName } from '../names';
import { guidePagePath, guidePath, guideSequence } from '../routes';
import { answersTo, wordsAskedFor } from './answers';
import { normalizeGuideSearchText } from './plainText';

export interface GuideSearchEntry {
  readonly label: string;
  /** What kind of thing it is, in the reader's language. */
  readonly type: string;
  readonly href: string;
  readonly haystack: string;
  /** What is explained there. It answers questions, and isn't searched for parts of words. */
  readonly text?: string;
  /** What players call it. It leads here, and nobody sees it. */
  readonly words?: string;
  /** What a quest tells explains little of the game. */
  readonly isStory?: boolean;
  /** The card that shows it, for what has no address of its own. */
  readonly cardId?: string;
}

/** As they are compared. */
export const playersWords = (place: string): string => normalizeGuideSearchText(searchWords(place));

type SearchType = Extract<FrameTextKey, `guide.search.type${string}`>;
type More = Pick<GuideSearchEntry, 'cardId' | 'text' | 'words' | 'isStory'> & { readonly extra?: string };

function entry(label: string, type: SearchType, href: string, { extra = '', ...more }: More = {}): GuideSearchEntry[] {
  if (!label) return [];
  return [{ label, type: frameText(type), href, haystack: normalizeGuideSearchText(`${label} ${extra}`), ...more }];
}

export function buildGuideSearchIndex(): GuideSearchEntry[] {
  const [classes, world, quests] = (['classes', 'world', 'quests'] as const).map(guidePagePath);
  return [
    ...guideSequence.flatMap(({ id, navKey, descKey, sub }) => {
      const text = descKey && normalizeGuideSearchText(frameText(descKey));
      return entry(frameText(navKey), 'guide.search.typePage', guidePath(sub), { words: playersWords(id), text });
    }),
    ...kal7ClassCatalog.flatMap((row) => {
      const [name, cardId] = [className(row), `class-${row.key}`];
      const words = playersWords(`class.${row.key}`);
      return [
        ...entry(name, 'guide.search.typeClass', classes, { extra: row.key, cardId, words }),
        ...row.skills.flatMap((skill) =>
          entry(skillName(skill), 'guide.search.typeAbility', classes, { extra: name, cardId }),
        ),
      ];
    }),
    ...kal7CampaignRegions.flatMap((region) => {
      const { mapId, environment } = region;
      const words = playersWords(`land.${environment}`);
      return entry(regionName(region), 'guide.search.typeZone', `${world}#map-${mapId}`, { extra: environment, words });
    }),
    ...kal7ArcQuestCatalog.flatMap((quest) => {
      const { questId } = quest;
      const extra = `${questId} ${questPurpose(quest)}`;
      return entry(questTitle(quest), 'guide.search.typePage', `${quests}#quest-${questId}`, { extra, isStory: true });
    }),
  ];
}

const MOST_RESULTS = 20;

/** From 0 for a label that begins with the query to 3 for one that doesn't hold it. */
function rankOf(label: string, query: string): number {
  if (label.startsWith(query)) return 0;
  if (label.includes(` ${query}`)) return 1;
  return label.includes(query) ? 2 : 3;
}

export function searchGuideIndex(entries: readonly GuideSearchEntry[], query: string): GuideSearchEntry[] {
  const wanted = normalizeGuideSearchText(query);
  if (!wanted) return [];
  const words = wanted.split(' ');
  const found = entries
    .filter(({ haystack }) => words.every((word) => haystack.includes(word)))
    .map((entry) => ({ entry, label: normalizeGuideSearchText(entry.label) }))
    .sort((a, b) => rankOf(a.label, wanted) - rankOf(b.label, wanted));
  // Many a quest has a word such as "scroll" in its title, but several words name it, as does its number.
  const named = found.filter(({ label }) =>
    words.length > 1 ? label.includes(wanted) : label === wanted || /\d/.test(wanted),
  );
  const results = [named, answersTo(entries, wanted).map((entry) => ({ entry })), found].flat();
  return [...new Set(results.map(({ entry }) => entry))].slice(0, MOST_RESULTS);
}

export interface GuideResultGroup {
  readonly type: string;
  readonly entries: readonly GuideSearchEntry[];
}

/** In the order of their best entries. */
export function groupGuideResults(results: readonly GuideSearchEntry[]): GuideResultGroup[] {
  return [...new Set(results.map(({ type }) => type))].map((type) => ({
    type,
    entries: results.filter((result) => result.type === type),
  }));
}

/** Where the query, or else its words, stand in the label as it is written: pairs of start and end. */
export function guideMatches(label: string, query: string): [start: number, end: number][] {
  // Accents may have been taken off, so each plain letter remembers where it comes from.
  const letters = Array.from(label.matchAll(/\P{M}\p{M}*/gu), ({ 0: letter, index }) => ({ index, letter }));
  const plain = letters.map(({ letter }) => plainText(letter));
  const starts: number[] = [];
  const ends: number[] = [];
  for (const [place, { index, letter }] of letters.entries()) {
    for (let n = 0; n < plain[place].length; n++) {
      starts.push(index);
      ends.push(index + letter.length);
    }
  }
  const text = plain.join('');
  const wanted = normalizeGuideSearchText(query);
  const words = wanted.split(' ');
  // Of a question only what may have led here: an "a" is in every label.
  const marked = words.every((word) => text.includes(word)) ? words : wordsAskedFor(text, wanted);
  const parts = text.includes(wanted) ? [wanted] : marked;
  const found = parts.flatMap((part): [number, number][] => {
    const at = part ? text.indexOf(part) : -1;
    return at < 0 ? [] : [[starts[at], ends[at + part.length - 1]]];
  });
  return found.sort(([a], [b]) => a - b).filter(([start], i, all) => i === 0 || start >= all[i - 1][1]);
}
