// What a relic is called, and its picture.

import { deedCrestId } from '../../../game/content/deeds/deed';
import { deedTable } from '../../../game/content/deeds/deedTable';
import { gatherMarks, type Relic, type RelicCollection } from '../../../game/content/deeds/relics';
import { itemDefs } from '../../../game/content/items/itemDefs';
import { weaponSkinsById } from '../../../game/content/items/weaponSkins';
import { own } from '../../../game/content/shared/records';
import { mobTemplates } from '../../../game/content/zones/allMobs';
import { artAddress } from '../../../game/files/artAddress';
import { mountName, titleName } from '../../../game/language/communityText';
import { contentText } from '../../../game/language/contentText';
import { translate, translateOptional } from '../../../game/language/translate';
import { iconImageUrl } from '../../../icons/images';
import { craftName } from '../../tooltips/craftWords';

export type RelicRef = Pick<Relic, 'kind' | 'id'>;

export const mobName = (id: string): string => contentText({ kind: 'mob', id, field: 'name' });

function markName(id: string): string | null {
  const [family, of] = id.split(':');
  if (family === 'slain') return translate('hudChrome.reliquary.markSlain', { name: mobName(of) });
  if (family === 'masterwork') return translate('hudChrome.reliquary.markMasterwork', { craft: craftName(of) });
  return family === 'gather_event' ? translateOptional(`hudChrome.reliquary.find.${of}`) : null;
}

const names: Record<Relic['kind'], (id: string) => string | null | undefined> = {
  item: (id) => own(itemDefs, id) && contentText({ kind: 'item', id, field: 'name' }),
  mark: markName,
  mount: mountName,
  // Its words come with the window that shows it.
  weapon_skin: (id) => translateOptional(`hudChrome.qelStore.skin.${id}.name`),
  title: titleName,
};

export const relicName = ({ kind, id }: RelicRef): string =>
  names[kind](id) || translate('hudChrome.reliquary.unknownRelic');

/** What a page is named after, if it has no name of its own. */
function placeOf({ clearSource }: RelicCollection): string | null {
  if (clearSource?.kind === 'dungeon')
    return contentText({ kind: 'dungeon', id: clearSource.dungeonId, field: 'name' });
  return clearSource?.kind === 'delve' ? contentText({ kind: 'delve', id: clearSource.delveId, field: 'name' }) : null;
}

const isHeroic = ({ clearSource }: RelicCollection) =>
  clearSource?.kind === 'dungeon' && clearSource.difficulty === 'heroic';

export function pageName(page: RelicCollection): string {
  const name = placeOf(page);
  if (name === null) return translateOptional(`entities.relicPages.${page.id}.name`) ?? page.name ?? '';
  return isHeroic(page) ? translate('hudChrome.reliquary.heroicPage', { name }) : name;
}

export function pageDescription(page: RelicCollection): string {
  const name = placeOf(page);
  if (name === null) return translateOptional(`entities.relicPages.${page.id}.description`) ?? page.description ?? '';
  if (isHeroic(page)) return translate('hudChrome.reliquary.heroicPageDescription');
  const kind = page.clearSource?.kind === 'delve' ? 'delve' : 'dungeon';
  return translate(`hudChrome.reliquary.${kind}PageDescription`, { name });
}

const MARK_QUALITIES: Record<string, string> = { masterwork: 'epic', gather_event: 'rare' };

export function cellQuality({ kind, id }: RelicRef): string {
  if (kind === 'item') return own(itemDefs, id)?.quality ?? 'common';
  if (kind === 'mark') return own(MARK_QUALITIES, id.split(':')[0]) ?? 'common';
  if (kind === 'mount') return own(itemDefs, `reins_${id}`)?.quality ?? 'epic';
  return kind === 'weapon_skin' ? (own(weaponSkinsById, id)?.rarity ?? 'common') : 'epic';
}

export function relicImageUrl({ kind, id }: RelicRef): string {
  if (kind === 'item') return iconImageUrl('item', id);
  if (kind === 'mount') return iconImageUrl('item', `reins_${id}`);
  if (kind === 'weapon_skin') return artAddress(`/ui/armory/${id}.webp`);
  const deed = kind === 'title' && own(deedTable, id);
  if (deed) return iconImageUrl('crest', deedCrestId(deed));
  const [family, of] = id.split(':');
  if (family === 'slain') return iconImageUrl('crest', `family_${own(mobTemplates, of)?.family ?? 'beast'}`);
  if (family !== 'gather_event') return iconImageUrl('crest', `prof_${of}`);
  const craft = gatherMarks[of];
  return iconImageUrl('crest', craft === 'leatherworking' ? `prof_${craft}` : `gather_${craft}`);
}
