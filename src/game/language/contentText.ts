import type { EntityTextRef } from '../content/textKeys';
import { entityTextFallback, fillTextTemplate, type TextValues } from '../content/texts';
import { contentTranslation } from './contentTranslation';

function templateOf(ref: EntityTextRef): string {
  return contentTranslation(ref) ?? entityTextFallback(ref);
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
