import { type EntityTextRef, entityTextKey } from '../content/textKeys';
import { getLanguage, templateIn } from './translate';

/**
 * Undefined in English, which stays in the content's own records; other languages have a table `entities.*`. For a
 * page that has the record at hand, and must not fetch the whole world as `contentText` does.
 */
export function contentTranslation(ref: EntityTextRef): string | undefined {
  const language = getLanguage();
  return language === 'en' ? undefined : templateIn(language, entityTextKey(ref));
}
