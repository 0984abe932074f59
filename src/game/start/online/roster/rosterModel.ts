import { sanitizeAppearance } from '../../../content/models/appearance';
import { wornArmorOf } from '../../../content/models/worn';
import { languageTag, type TextKey } from '../../../language/translate';
import type { Character } from '../../../session/api/records';
import type { Figure } from '../../screens/panelPreview';

/** Mode → what puts a character first: the more of it, the earlier. In the order of the menu. */
const SORT_KEYS = {
  recent: ({ lastPlayedAt }) => lastPlayedAt ?? 0,
  level: ({ level }) => level,
  name: () => 0,
  playtime: ({ playtimeSeconds }) => playtimeSeconds ?? 0,
} satisfies Record<string, (character: Character) => number>;

export type CharacterSortMode = keyof typeof SORT_KEYS;
export const SORT_MODES = Object.keys(SORT_KEYS) as CharacterSortMode[];

export function sortCharacters(characters: readonly Character[], mode: CharacterSortMode): Character[] {
  const key: (character: Character) => number = SORT_KEYS[mode];
  return characters.toSorted((a, b) => key(b) - key(a) || a.name.localeCompare(b.name, languageTag()) || a.id - b.id);
}

export interface EnterButtonState {
  kind: 'disabled' | 'enter' | 'takeOver' | 'rename';
  labelKey: TextKey;
  titleKey?: TextKey;
}

export function enterButtonState(selected: Character | null): EnterButtonState {
  if (selected?.mustRename) return { kind: 'rename', labelKey: 'renameCharacter.title' };
  if (selected?.online) return { kind: 'takeOver', labelKey: 'character.takeOver', titleKey: 'character.takeOverHint' };
  return { kind: selected ? 'enter' : 'disabled', labelKey: 'auth.enterWorld' };
}

/** As he left the world: his own face, and what he wears and holds. */
export function figureOf(character: Character, helmHidden = character.helmHidden): Figure {
  const { equipped } = character;
  return {
    playerClass: character.class,
    look: sanitizeAppearance(character.appearance),
    worn: wornArmorOf(character.class, equipped, helmHidden),
    mainhand: equipped.mainhand ?? null,
    offhand: equipped.offhand ?? null,
    weaponSkinId: character.weaponSkinId,
  };
}
