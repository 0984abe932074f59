import '../../../language/en/onlineScreens';
import { sanitizeAppearance } from '../../../content/models/appearance';
import { wornArmorOf } from '../../../content/models/worn';
import { languageTag, type TextKey } from '../../../language/translate';
import type { Character } from '../../../session/api/records';
import type { ClassCatalog, ClassChoice } from '../../screens/classCatalog';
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

/** With his class, where the realm's game has classes of its own. */
export type RosterCharacter = Character & { choice?: ClassChoice };

export function withChoice(character: Character, { profile, choices }: ClassCatalog): RosterCharacter {
  const choice = choices.find(({ visualClass }) => visualClass === character.class);
  return profile === 'qel-classic' || !choice ? character : { ...character, choice };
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

/** Who stands there while nobody has been made yet: one of the first class, in his first clothes. */
export function newcomerFigure({ choices: [first] }: ClassCatalog): Figure {
  return { playerClass: first.visualClass, look: sanitizeAppearance(), worn: first.worn, mainhand: first.mainhand };
}

/** As he left the world: his own face, and what he wears and holds. */
export function figureOf(character: RosterCharacter, helmHidden = character.helmHidden): Figure {
  const { equipped, choice } = character;
  const own = { playerClass: character.class, look: sanitizeAppearance(character.appearance) };
  if (choice) return { ...own, worn: choice.worn, mainhand: choice.mainhand };
  return {
    ...own,
    worn: wornArmorOf(character.class, equipped, helmHidden),
    mainhand: equipped.mainhand ?? null,
    offhand: equipped.offhand ?? null,
    weaponSkinId: character.weaponSkinId,
  };
}
