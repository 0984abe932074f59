// The few texts that the shell itself shows. The page sends them in the player's language.
import { flattenControlChars } from './diagnostics';
import { isRecord } from './records';

export const MAX_SHELL_STRING_LENGTH = 300;

export const DEFAULT_SHELL_STRINGS = {
  crashTitle: 'Ostravel',
  crashBody: 'The game view stopped working. Reload it?',
  crashReload: 'Reload',
  crashQuit: 'Quit',
  fatalTitle: 'Ostravel',
  fatalBody: 'Ostravel hit an unexpected error and needs to close.',
};

export type ShellStrings = typeof DEFAULT_SHELL_STRINGS;

/** `current`, with what is usable of `input`. */
export function sanitizeShellStrings(input: unknown, current: ShellStrings = DEFAULT_SHELL_STRINGS): ShellStrings {
  const strings = { ...current };
  if (!isRecord(input)) return strings;
  for (const key of Object.keys(DEFAULT_SHELL_STRINGS) as (keyof ShellStrings)[]) {
    const given = Object.hasOwn(input, key) ? input[key] : undefined;
    const text = typeof given === 'string' ? flattenControlChars(given).trim() : '';
    if (text !== '' && text.length <= MAX_SHELL_STRING_LENGTH) strings[key] = text;
  }
  return strings;
}
