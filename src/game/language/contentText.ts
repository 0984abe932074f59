import type { TextValues } from '../content/shared/placeholders';
import type { EntityTextRef } from '../content/textKeys';
import { entityTextFallback, fillTextTemplate } from '../content/texts';
import { contentTranslation } from './contentTranslation';
import { type TextKey, templateIn, translate } from './translate';

/** What another game calls the classes whose bodies it borrows: the text that holds each one's name. */
const otherClassNames = new Map<string, TextKey>();

export function renameClasses(names: Iterable<readonly [id: string, name: TextKey]>): void {
  for (const [id, name] of names) otherClassNames.set(id, name);
}

/** What another game's players call a creature of this name; its rules may know it by one that they never read. */
let otherCreatureName: ((name: string) => string | undefined) | undefined;

export function renameCreatures(nameOf: typeof otherCreatureName): void {
  otherCreatureName = nameOf;
}

export const hasRenamedCreatures = (): boolean => otherCreatureName !== undefined;

function templateOf(ref: EntityTextRef): string {
  const renamed = ref.kind === 'class' && otherClassNames.get(ref.id);
  if (renamed) return translate(renamed);
  const creature = ref.kind === 'mob' && ref.source && otherCreatureName?.(ref.source);
  if (creature) return creature;
  return contentTranslation(ref) ?? entityTextFallback(ref);
}

export function englishClassName(id: string): string {
  const renamed = otherClassNames.get(id);
  return (renamed && templateIn('en', renamed)) ?? entityTextFallback({ kind: 'class', id, field: 'name' });
}

/** What nobody has translated yet is English to its last word. */
function valuesFor(ref: EntityTextRef, values?: TextValues): TextValues | undefined {
  const isEnglish = values?.englishClassLower !== undefined && contentTranslation(ref) === undefined;
  return isEnglish ? { ...values, classNameLower: values.englishClassLower } : values;
}

/** A name or text of something in the world, with its tokens filled. */
export function contentText(ref: EntityTextRef, values?: TextValues): string {
  return fillTextTemplate(templateOf(ref), valuesFor(ref, values));
}

/** Null where the record has no such field; `contentText` would answer the id. */
export function contentTextOptional(ref: EntityTextRef, values?: TextValues): string | null {
  const template = templateOf(ref);
  const missing = template === '' || ('id' in ref && template === ref.id);
  return missing ? null : fillTextTemplate(template, valuesFor(ref, values));
}
