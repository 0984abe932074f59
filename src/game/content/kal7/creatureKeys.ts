// Creatures are made under names by which their bodies are chosen. In ids, and in the key of what players call them, such
// a name stands in its plain form.

/** Without accents, in lower case, with underscores. */
export function kal7NormalName(name: string): string {
  return name
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '_')
    .replace(/^_|_$/g, '');
}

/** Nameplates ask again and again. */
const keys = new Map<string, string>();

export function kal7CreatureKey(name: string): string {
  let key = keys.get(name);
  if (!key) {
    // Guardians of one kind are numbered.
    key = `kal7.creatures.${kal7NormalName(name).replace(/_\d+$/, '')}`;
    keys.set(name, key);
  }
  return key;
}
