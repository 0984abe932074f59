import { translate } from '../../../language/translate';
import { type ClassCatalog, classCatalogOf } from '../../screens/classCatalog';
import { api } from '../api';

/** Those of the game that the chosen realm plays. Rejects with a sentence for the player. */
export async function realmClasses(): Promise<ClassCatalog> {
  try {
    return await classCatalogOf(api.profile);
  } catch (error) {
    console.warn('The other game could not be loaded', error);
    throw new Error(translate('auth.game.notLoaded'));
  }
}
