// What a relic is called, where it comes from, and its picture.
import { deedCrestId } from '../../../game/content/deeds/deed';
import { deedTable } from '../../../game/content/deeds/deedTable';
import { gatherMarks, type Relic, type RelicSource } from '../../../game/content/deeds/relics';
import { itemDefs } from '../../../game/content/items/itemDefs';
import { mountDefOf } from '../../../game/content/riding/mountDefs';
import { own } from '../../../game/content/shared/records';
import { mobTemplates } from '../../../game/content/zones/allMobs';
import { titleName } from '../../../game/language/communityText';
import { contentText } from '../../../game/language/contentText';
import { translate, translateOptional } from '../../../game/language/translate';
import { iconImageUrl } from '../../../icons/images';

export type RelicRef = Pick<Relic, 'kind' | 'id'>;

const mobName = (id: string) => contentText({ kind: 'mob', id, field: 'name' });
const craftName = (id: string) => translateOptional(`hudChrome.professions.${id}`) ?? id[0].toUpperCase() + id.slice(1);

export function relicName({ kind, id }: RelicRef): string {
  if (kind === 'item') return contentText({ kind: 'item', id, field: 'name' });
  if (kind === 'mount') return mountDefOf(id)?.name ?? id;
  if (kind === 'title') return titleName(id) || translate('hudChrome.reliquary.unknownRelic');
  const [family, of] = id.split(':');
  if (family === 'slain') return translate('hudChrome.reliquary.markSlain', { name: mobName(of) });
  if (family === 'masterwork') return translate('hudChrome.reliquary.markMasterwork', { craft: craftName(of) });
  if (family === 'gather_event')
    return translateOptional(`hudChrome.reliquary.find.${of}`) ?? translate('hudChrome.reliquary.unknownRelic');
  return translate('hudChrome.reliquary.unknownRelic');
}

export function relicSourceText(source: RelicSource | undefined): string {
  if (!source) return '';
  const { sourceKind, sourceId: id } = source;
  switch (sourceKind) {
    case 'boss':
      return translate('hudChrome.reliquary.sourceBoss', { boss: mobName(id) });
    case 'profession':
      return translate('hudChrome.reliquary.sourceProfession', { profession: craftName(id) });
    case 'deed':
      return translate('hudChrome.reliquary.sourceDeed', { deed: contentText({ kind: 'deed', id, field: 'name' }) });
    case 'vendor':
      return translate('hudChrome.reliquary.sourceVendor', { vendor: contentText({ kind: 'npc', id, field: 'name' }) });
    case 'delve':
      return translate('hudChrome.reliquary.sourceDelve', { delve: contentText({ kind: 'delve', id, field: 'name' }) });
    case 'rift':
      return translate('hudChrome.reliquary.sourceRift');
  }
}

export function relicQuality({ kind, id }: RelicRef): string {
  if (kind === 'item') return own(itemDefs, id)?.quality ?? 'common';
  if (kind === 'mark') return id.startsWith('masterwork:') ? 'epic' : 'rare';
  return 'epic';
}

export function relicImageUrl({ kind, id }: RelicRef): string {
  if (kind === 'item') return iconImageUrl('item', id);
  if (kind === 'mount') return iconImageUrl('item', `reins_${id}`);
  const deed = kind === 'title' && own(deedTable, id);
  if (deed) return iconImageUrl('crest', deedCrestId(deed));
  const [family, of] = id.split(':');
  if (family === 'slain') return iconImageUrl('crest', `family_${own(mobTemplates, of)?.family ?? 'beast'}`);
  if (family !== 'gather_event') return iconImageUrl('crest', `prof_${of}`);
  const craft = gatherMarks[of];
  return iconImageUrl('crest', craft === 'leatherworking' ? `prof_${craft}` : `gather_${craft}`);
}
