import {
  type EntityTextRef,
  entityTextFallback,
  entityTextKey,
  fillTextTemplate,
  type TextValues,
} from '../content/texts';
import { getLanguage, templateIn } from './translate';

/** English stays in the content's own records; other languages have a table `entities.*`. */
function templateOf(ref: EntityTextRef): string {
  const language = getLanguage();
  return (language === 'en' ? undefined : templateIn(language, entityTextKey(ref))) ?? entityTextFallback(ref);
}

/** A name or text of something in the world, with its tokens filled. */
export function contentText(ref: EntityTextRef, values?: TextValues): string {
  return fillTextTemplate(templateOf(ref), values);
}

/** Null where the record has no such field; `contentText` would answer the id. */
export function contentTextOptional(ref: EntityTextRef, values?: TextValues): string | null {
  const template = templateOf(ref);
  const missing = template === '' || ('id' in ref && template === ref.id);
  return missing ? null : fillTextTemplate(template, values);
}
