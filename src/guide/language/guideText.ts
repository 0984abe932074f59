// The guide's own texts. What a language hasn't translated yet shows in English.
import '../../game/language/en/kal7/names';
import { addEnglish, templateIn, translateOptional, type Values } from '../../game/language/translate';
import { beginTexts } from './en/begin';
import { characterTexts } from './en/character';
import { frameTexts } from './en/frame';
import { helpTexts } from './en/help';
import { searchWordTexts } from './en/searchWords';
import { worldTexts } from './en/world';

const english = { ...frameTexts, ...beginTexts, ...characterTexts, ...worldTexts, ...helpTexts };
addEnglish({ ...english, ...searchWordTexts });

export type FrameTextKey = keyof typeof frameTexts;
type ContentKey<Key = keyof typeof english> = Key extends `guide.ostravel.${infer Name}` ? Name : never;
export type GuideTextKey = ContentKey;

/** What stands round the pages: menu, search, names of pages. */
export const frameText = (key: FrameTextKey, values?: Values): string => translateOptional(key, values) ?? key;

/** What stands on them. */
export function guideText(key: GuideTextKey, values?: Values): string {
  return translateOptional(`guide.ostravel.${key}`, values) ?? key;
}

/** For keys that are put together from the game's tables. */
export const guideTextOptional = (key: string, values?: Values): string | null =>
  translateOptional(`guide.ostravel.${key}`, values);

/** What stands in any question, or says in it what somebody would do with the thing that he asks for. */
export const commonWords = (kind: 'idle' | 'verbs'): string => translateOptional(`guide.words.${kind}`) ?? '';

/** Players everywhere also use the English words. */
export function searchWords(place: string): string {
  const key = `guide.words.${place}`;
  return [...new Set([translateOptional(key), templateIn('en', key)])].join(' ');
}
