// @vitest-environment happy-dom
// Whoever has a question finds its place in the guide as first or second answer.
import { expect, it } from 'vitest';
import { loadAllTexts, setLanguage, speakAlso } from '../../game/language/translate';
import { groupGuideResults, searchGuideIndex } from './entries';
import { allThatCanBeFound } from './searchBox';

let everything = allThatCanBeFound();

/** As players type them, each with the pages on which it is answered. */
const QUESTIONS: [question: string, ...places: string[]][] = [
  ['enhance', 'gear#progression'],
  ['darksteel', 'gear'],
  ['codex', 'gear#codex'],
  ['ticket', 'companions#summon', 'dungeons#ticketed'],
  ['what does combat power mean', 'dungeons#ticketed'],
  ['how do I get a mount', 'companions'],
  ['which class heals', 'classes'],
  ['can I lose my gear when I enhance it', 'gear#progression'],
  ['how to play with friends', 'faq#q4'],
  ['is my character saved', 'faq#q3'],
  ['what happens when I die', 'how-to-play#dying'],
  ['controller', 'how-to-play#devices'],
  ['where do I find ore', 'gear#miningSources', 'gear#miningBands'],
  ['how do I change my keys', 'how-to-play#keys'],
  ['auto battle', 'how-to-play#auto'],
  ['game is slow', 'faq#q5'],
  ['max level', 'faq#q1', '#facts'],
  ['how to learn new skills', 'classes#skillUnlocks'],
  ['daily quests', 'quests'],
  ['spirit fusion chance', 'companions#summon'],
  ['best class for beginners', 'classes', 'how-to-play#choosing'],
  ['what do the item colors mean', 'gear#ranks'],
  ['fps drops', 'faq#q5'],
  ['where is the shop', 'gear#inventory'],
  ['snow area', 'world#map-m17', 'world#map-m18'],
];

function places(question: string): string[] {
  const found = groupGuideResults(searchGuideIndex(everything, question));
  return found.flatMap(({ entries }) => entries.map(({ href }) => href.replace(/^\/wiki\/?/, '')));
}

it('answers what players ask', () => {
  const lost = QUESTIONS.filter(
    ([question, ...wanted]) =>
      !places(question)
        .slice(0, 2)
        .some((place) => wanted.some((each) => place.startsWith(each))),
  ).map(([question]) => `${question}: ${places(question).slice(0, 3).join(' | ')}`);
  expect(lost.length, lost.join('\n')).toBeLessThanOrEqual(QUESTIONS.length / 10);
});

it('knows what players call each page and section', () => {
  const unnamed = everything.filter(({ words, cardId, isStory }) => !words && !cardId && !isStory);
  expect(unnamed.map(({ href }) => href)).toEqual([]);
});

it.each([
  ['de_DE', 'Was ist Kampfkraft?', 'dungeons#ticketed'],
  ['ja_JP', '戦闘力とは何ですか', 'dungeons#ticketed'],
  ['ko_KR', '전투력이 뭐예요', 'dungeons#ticketed'],
  ['ru_RU', 'как быстро качаться', 'quests#campaign'],
  ['tr_TR', 'at nasıl alınır', 'companions#mounts'],
  ['zh_CN', '怎么获得马', 'companions#mounts'],
] as const)('answers in %s', async (code, question, place) => {
  await speakAlso('guide');
  await loadAllTexts(code);
  setLanguage(code);
  everything = allThatCanBeFound();
  expect(places(question).slice(0, 2)).toContain(place);
});
