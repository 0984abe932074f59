export type NameCheck =
  { ok: true; name: string } | { ok: false; error: 'errors.characterNameRequired' | 'errors.characterNameInvalid' };

/** Two to sixteen letters of any script; the first becomes a capital. */
export function checkCharacterName(typed: string): NameCheck {
  const text = typed.trim().normalize('NFC');
  if (!text) return { ok: false, error: 'errors.characterNameRequired' };
  // Some letters show as nothing, and would make two names look alike.
  if (!/^\p{L}{2,16}$/u.test(text) || /\p{Default_Ignorable_Code_Point}/u.test(text))
    return { ok: false, error: 'errors.characterNameInvalid' };
  const [first, ...rest] = text;
  // The small form of a dotted capital I has a second dot of its own, which is no letter.
  const small = rest.join('').toLowerCase().replaceAll('i\u0307', 'i');
  return { ok: true, name: first.toUpperCase() + small };
}
