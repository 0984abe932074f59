import { kal7RankRequiredLevel } from '../../game/content/kal7/gear/equipment';
import type { Kal7EquipmentRank } from '../../game/content/kal7/gear/ranks';
import { translateOptional } from '../../game/language/translate';
import { guideFacts, kal7EquipmentRanks, kal7MiningSteps, kal7RarityKeys } from '../facts';
import { guideText } from '../language/guideText';
import { materialName } from '../names';
import { formatLocaleNumber, proseHtml } from '../prose';
import { guideArticle, guideCard, guideGrid, guidePageHeader, guideSection, guideTextSection } from './markup';
import type { GuidePage } from './page';

const COMMON = 'itemUi.quality.common';

function rankCard({
  catalogRank,
  rarity,
  metal,
  metalCount,
  darksteelCost,
  previousCatalogRank,
}: Kal7EquipmentRank): string {
  const rarityName = translateOptional(kal7RarityKeys[catalogRank - 1] ?? COMMON) ?? translateOptional(COMMON) ?? '';
  const requirement = previousCatalogRank ? 'previousItemRequirement' : 'commonRequirement';
  const level = formatLocaleNumber(kal7RankRequiredLevel(catalogRank));
  return guideCard(
    guideText('gear.rankTitle', { rarity: rarityName }),
    guideText('gear.rankMeta', {
      metal: materialName(metal),
      metalCount: formatLocaleNumber(metalCount),
      darksteel: formatLocaleNumber(darksteelCost),
    }),
    `<p>${proseHtml(`gear.${requirement}`, { level })}</p>`,
    { quality: rarity },
  );
}

export interface MiningBand {
  readonly first: number;
  last: number;
  readonly metals: readonly string[];
}

/** Steps in a row that yield the same are one band. */
export function miningBands(steps: readonly { sequence: number; metals: readonly string[] }[]): MiningBand[] {
  const bands: MiningBand[] = [];
  for (const { sequence, metals } of steps) {
    const band = bands.at(-1);
    if (band?.metals.join('|') === metals.join('|')) band.last = sequence;
    else bands.push({ first: sequence, last: sequence, metals });
  }
  return bands;
}

function bandCard({ first, last, metals }: MiningBand): string {
  const title = first === last ? 'gear.miningBandSingle' : 'gear.miningBandTitle';
  return guideCard(
    guideText(title, { first: formatLocaleNumber(first), last: formatLocaleNumber(last) }),
    guideText('gear.miningBandBody', { metals: metals.map(materialName).join(', ') }),
  );
}

export const GuideGearPage: GuidePage = {
  render() {
    const level = formatLocaleNumber(guideFacts.codexUnlockLevel);
    return guideArticle(
      guidePageHeader('gear') +
        guideTextSection('gear', 'inventory') +
        guideTextSection('gear', 'progression') +
        `<p>${proseHtml('gear.campaignGate')}</p>` +
        guideSection('ranks', guideText('gear.progression'), guideGrid(kal7EquipmentRanks.map(rankCard))) +
        guideTextSection('gear', 'metalConversion') +
        guideTextSection('gear', 'miningSources') +
        guideSection(
          'miningBands',
          guideText('gear.miningBands'),
          guideGrid(miningBands(kal7MiningSteps).map(bandCard)),
        ) +
        guideSection('codex', guideText('gear.codex'), `<p>${proseHtml('gear.codexBody', { level })}</p>`),
    );
  },
};
