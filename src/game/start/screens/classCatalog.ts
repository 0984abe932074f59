// The classes that a game offers, as the panels in which a character is made show them.
import type { WornArmor } from '../../content/models/bodyParts';
import type { PlayerClass } from '../../content/shared/constants';
import { SECOND_PROFILE } from '../../content/shared/profileClasses';
import type { TextKey } from '../../language/translate';
import type { GameProfile } from '../../sim/world/worldContext';
import { classicClasses } from './classicClasses';

export interface ClassChoice {
  readonly key: string;
  readonly name: TextKey;
  /** The classic class whose body he has. */
  readonly visualClass: PlayerClass;
  /** What he starts in. */
  readonly worn: WornArmor;
  /** Absent: the first weapon of the visual class. */
  readonly mainhand?: string;
}

export interface ClassCatalog {
  readonly profile: GameProfile;
  readonly choices: readonly ClassChoice[];
  /** Fills the panel beside the buttons. */
  renderDetails(panel: HTMLElement, key: string): void;
}

/** Rejects when the other game's can't be fetched. */
export async function classCatalogOf(profile: GameProfile): Promise<ClassCatalog> {
  if (profile !== SECOND_PROFILE) return classicClasses;
  const { loadClasses } = await import('../secondGame');
  return (await loadClasses()).kal7Catalog;
}
