import type { LocaleTable } from '../../languages';
import { fr_FR } from '../fr_FR/game';

export const fr_CA: LocaleTable = {
  ...fr_FR,
  'itemUi.bags.splitTitle': '{item} : combien en séparer?',
  'itemUi.bags.destroyTitle': 'Détruire {item}?',
  'itemUi.vendor.buyQuantityTitle': '{item} : combien en acheter? (1 à {max})',
  'itemUi.vendor.sellQuantityTitle': '{item} : combien en vendre?',
  'itemUi.vendor.sellRolledTitle': 'Vendre {item}? Cet objet n’a pas son pareil.',
  'hud.core.chatChannels.all': 'Clavardage',
  'hud.core.chatChannels.addTitle': 'Onglets de clavardage',
  'hudChrome.itemShare.linkHint': 'Maj + clic pour en faire un lien dans le clavardage.',
  'hud.keybinds.actions.chat': 'Ouvrir le clavardage',
  'hudChrome.interfaceTabs.chat': 'Clavardage',
  'hud.options.chatFontScale': 'Taille du texte de clavardage',
  'hud.options.chatOpacity': 'Fond du clavardage',
  'hud.options.compactChat': 'Clavardage compact',
  'seo.operatingSystem': 'Navigateur Web',
  'questUi.log.abandonConfirmBody': 'Abandonner « {name} »? Votre progression sera perdue.',
  'hudChrome.questShare.linkTitle': 'Maj + clic pour mettre cette quête en lien dans le clavardage.',
  'game.talents.deleteBuildTitle': 'Supprimer cette configuration?',
};
