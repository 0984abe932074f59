// @vitest-environment happy-dom
// Whoever has a question finds its place in the guide as first or second answer.
import { expect, it } from 'vitest';
import type { Language } from '../../game/language/languages';
import { loadAllTexts, setLanguage, speakAlso } from '../../game/language/translate';
import { groupGuideResults, searchGuideIndex } from './entries';
import { allThatCanBeFound } from './searchBox';

let everything = allThatCanBeFound();

/** As players type them, each with the places that answer it, of which one is enough. */
const QUESTIONS: [question: string, ...places: string[]][] = [
  ['enhance', 'gear#progression'],
  ['darksteel', 'gear#miningSources', 'gear#progression'],
  ['codex', 'gear#codex'],
  ['ticket', 'companions#summon', 'dungeons#ticketed'],
  ['what does combat power mean', 'dungeons#ticketed'],
  ['how do I get a mount', 'companions#summon'],
  ['where can i buy a horse', 'companions#summon'],
  ['which class heals', 'classes'],
  ['can I lose my gear when I enhance it', 'gear#progression'],
  ['how to play with friends', 'faq#q4'],
  ['is my character saved', 'faq#q3'],
  ['what happens when I die', 'how-to-play#dying'],
  ['controller', 'how-to-play#devices'],
  ['where do I find ore', 'gear#miningSources', 'gear#miningBands'],
  ['how do I change my keys', 'how-to-play#keys'],
  ['pick up items', 'how-to-play#moving'],
  ['auto battle', 'how-to-play#auto'],
  ['game is slow', 'faq#q5'],
  ['max level', 'faq#q1', '#facts'],
  ['how to learn new skills', 'classes#skillUnlocks'],
  ['daily quests', 'quests#repeatable', 'quests#campaign'],
  ['spirit fusion chance', 'companions#summon'],
  ['good class for a noob', 'how-to-play#choosing'],
  ['best class for beginners', 'how-to-play#choosing'],
  ['what do the item colors mean', 'gear#ranks'],
  ['fps drops', 'faq#q5'],
  ['where is the shop', 'gear#inventory'],
  ['snow area', 'world#map-m17-tundra-dos-uivos', 'world#map-m18-passo-do-jarl'],
  ['which mode is better', 'faq#q1', 'how-to-play#modes'],
  // Of words that say nothing, these say the most.
  ['what is this', '#systems'],
];

function places(question: string): string[] {
  const found = groupGuideResults(searchGuideIndex(everything, question));
  return found.flatMap(({ entries }) => entries.map(({ href }) => href.replace(/^\/wiki\/?/, '')));
}
async function speak(code: Language): Promise<void> {
  await speakAlso('guide');
  await loadAllTexts(code);
  setLanguage(code);
  everything = allThatCanBeFound();
}
const isAnswered = (question: string, wanted: readonly string[]): boolean =>
  places(question)
    .slice(0, 2)
    .some((place) => wanted.includes(place));

it('answers what players ask', () => {
  const lost = QUESTIONS.filter(([question, ...wanted]) => !isAnswered(question, wanted)).map(
    ([question]) => `${question}: ${places(question).slice(0, 3).join(' | ')}`,
  );
  expect(lost).toEqual([]);
});

it.each([
  ['how to sell', 'gear#inventory'],
  ['pvp', 'classes#all'],
  ['is it pay to win', 'faq#q2'],
  ['delete character', 'how-to-play#modes'],
])('doesn’t promise for "%s" what %s leaves out', (question, place) => {
  expect(places(question)).not.toContain(place);
});

it('knows what players call each page and section', () => {
  const unnamed = everything.filter(({ words, cardId, isStory }) => !words && !cardId && !isStory);
  expect(unnamed.map(({ href }) => href)).toEqual([]);
});

it.each([
  ['de_DE', 'Was ist Kampfkraft?', 'dungeons#ticketed'],
  ['es', 'quiero jugar', 'how-to-play'],
  ['es', '¿Qué es el poder de combate?', 'dungeons#ticketed'],
  ['it_IT', 'cos’è il codex', 'gear#codex'],
  ['ja_JP', '戦闘力とは何ですか', 'dungeons#ticketed'],
  ['ja_JP', 'スマホで遊べますか', 'how-to-play#devices'],
  ['ko_KR', '전투력이 뭐예요', 'dungeons#ticketed'],
  ['ko_KR', '폰으로 할 수 있나요', 'how-to-play#devices'],
  ['ru_RU', 'как быстро качаться', 'quests#campaign'],
  ['tr_TR', 'at nasıl alınır', 'companions#summon'],
  ['zh_CN', '怎么获得马', 'companions#summon'],
  ['zh_CN', '矿在哪里', 'gear#miningSources'],
] as const)('answers in %s: %s', async (code, question, place) => {
  await speak(code);
  expect(places(question).slice(0, 2)).toContain(place);
});

it('doesn’t take one verb for another that is a part of it', async () => {
  await speak('de_DE');
  expect(places('kaufen')).toContain('gear#inventory');
  expect(places('verkaufen')).toEqual([]);
});
