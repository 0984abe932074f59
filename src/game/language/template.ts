export type Values = Readonly<Record<string, string | number | undefined>>;

/** A template cut at its placeholders: one more static piece than there are names. */
interface TemplatePlan {
  statics: string[];
  names: string[];
}

/** A text that remembers its last filling, so that a label asked for in every frame is built once. */
export interface TemplateEntry {
  template: string;
  /** Null for a text without placeholders. */
  plan?: TemplatePlan | null;
  lastValues?: Values[string][];
  lastResult?: string;
}

function planOf(template: string): TemplatePlan | null {
  const pieces = template.split(/\{(\w+)\}/);
  if (pieces.length === 1) return null;
  return { statics: pieces.filter((_, i) => i % 2 === 0), names: pieces.filter((_, i) => i % 2 === 1) };
}

/** A placeholder without a value stays as it is written. The result is text, never markup. */
export function interpolateTemplate(entry: TemplateEntry, values?: Values): string {
  if (entry.plan === undefined) entry.plan = planOf(entry.template);
  if (!entry.plan) return entry.template;
  const { statics, names } = entry.plan;
  entry.lastValues ??= [];
  const last = entry.lastValues;

  let same = 0;
  while (same < names.length && values?.[names[same]] === last[same]) same++;
  if (same === names.length && entry.lastResult !== undefined) return entry.lastResult;

  let text = statics[0];
  for (let i = 0; i < names.length; i++) {
    last[i] = values?.[names[i]];
    text += `${last[i] ?? `{${names[i]}}`}${statics[i + 1]}`;
  }
  entry.lastResult = text;
  return text;
}
