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

it.each([
  ['de_DE', 'Was ist Kampfkraft?'],
  ['ja_JP', '戦闘力とは何ですか'],
  ['ko_KR', '전투력이 뭐예요'],
  ['ru_RU', 'что такое боевая мощь'],
] as const)('answers in %s', async (code, question) => {
  await speakAlso('guide');
  await loadAllTexts(code);
  setLanguage(code);
  everything = allThatCanBeFound();
  expect(places(question).slice(0, 2)).toContain('dungeons#ticketed');
});
