import { own } from './records';

export type TextValues = Readonly<Record<string, string | number | null | undefined>>;

/** Fills `{name}` placeholders; one without a value stays as written. */
export function fillPlaceholders(template: string, values?: TextValues): string {
  if (!values) return template;
  return template.replace(/\{(\w+)\}/g, (written, name: string) => String(own(values, name) ?? written));
}
