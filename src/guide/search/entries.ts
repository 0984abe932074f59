// What can be found, and how: by each word of it, whatever its case and accents.

import { kal7ArcQuestCatalog, kal7CampaignRegions, kal7ClassCatalog } from '../facts';
import { type FrameTextKey, frameText } from '../language/guideText';
import { className, questPurpose, questTitle, regionName, skillName } from '../names';
import { guidePagePath, guidePath, guideSequence } from '../routes';
import { answersTo, wordsAskedFor } from './answers';
import { normalizeGuideSearchText, plainLetter } from './plainText';

export interface GuideSearchEntry {
  readonly label: string;
  /** What kind of thing it is, in the reader's language. */
  readonly type: string;
  readonly href: string;
  readonly haystack: string;
  /** What is explained there. It answers questions, and isn't searched for parts of words. */
  readonly text?: string;
  /** The card that shows it, for what has no address of its own. */
  readonly cardId?: string;
}

type SearchType = Extract<FrameTextKey, `guide.search.type${string}`>;

function entry(label: string, type: SearchType, href: string, extra = '', cardId?: string): GuideSearchEntry[] {
  if (!label) return [];
  return [{ label, type: frameText(type), href, haystack: normalizeGuideSearchText(`${label} ${extra}`), cardId }];
}

export function buildGuideSearchIndex(): GuideSearchEntry[] {
  const [classes, world, quests] = (['classes', 'world', 'quests'] as const).map(guidePagePath);
  return [
    ...guideSequence.flatMap(({ navKey, sub }) => entry(frameText(navKey), 'guide.search.typePage', guidePath(sub))),
    ...kal7ClassCatalog.flatMap((row) => {
      const [name, cardId] = [className(row), `class-${row.key}`];
      return [
        ...entry(name, 'guide.search.typeClass', classes, row.key, cardId),
        ...row.skills.flatMap((skill) => entry(skillName(skill), 'guide.search.typeAbility', classes, name, cardId)),
      ];
    }),
    ...kal7CampaignRegions.flatMap((region) =>
      entry(regionName(region), 'guide.search.typeZone', `${world}#map-${region.mapId}`, region.environment),
    ),
    ...kal7ArcQuestCatalog.flatMap((quest) => {
      const { questId } = quest;
      const words = `${questId} ${questPurpose(quest)}`;
      return entry(questTitle(quest), 'guide.search.typePage', `${quests}#quest-${questId}`, words);
    }),
  ];
}

const MOST_RESULTS = 20;

/** From 0 for a label that begins with the query to `UNNAMED` for one that doesn't hold it. */
const UNNAMED = 3;

function rankOf(label: string, query: string): number {
  if (label.startsWith(query)) return 0;
  if (label.includes(` ${query}`)) return 1;
  return label.includes(query) ? 2 : UNNAMED;
}

export function searchGuideIndex(entries: readonly GuideSearchEntry[], query: string): GuideSearchEntry[] {
  const wanted = normalizeGuideSearchText(query);
  if (!wanted) return [];
  const words = wanted.split(' ');
  const found = entries
    .filter(({ haystack }) => words.every((word) => haystack.includes(word)))
    .map((entry) => ({ entry, rank: rankOf(normalizeGuideSearchText(entry.label), wanted) }))
    .sort((a, b) => a.rank - b.rank);
  // A quest's number names it as well as its title does.
  const named = found.filter(({ rank }) => rank < UNNAMED || /\d/.test(wanted));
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
  const plain = letters.map(({ letter }) => plainLetter(letter));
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
