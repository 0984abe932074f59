import { escapeHtml } from '../../game/language/format';
import { crestFallbackAttributes, crestFileUrl } from '../../icons/crestMarkup';
import { type GuideClass, kal7ClassCatalog } from '../facts';
import { guideText } from '../language/guideText';
import { className, skillName } from '../names';
import {
  guideArticle,
  guideCard,
  guideGrid,
  guidePageHeader,
  guideSection,
  guideTextSection,
  guideValueLabel,
} from './markup';
import type { GuidePage } from './page';

const CREST_PIXELS = 64;

function crest({ crestId }: GuideClass): string {
  const fallback = crestFallbackAttributes(crestId, CREST_PIXELS, { decorative: true });
  return `<img class="guide-crest" src="${crestFileUrl(crestId)}" alt="" width="${CREST_PIXELS}" height="${CREST_PIXELS}" ${fallback}>`;
}

function classCard(row: GuideClass): string {
  const meta = [
    `${guideText('classes.weapon')}: ${guideValueLabel('weapons', row.weapon)}`,
    `${guideText('classes.damage')}: ${guideValueLabel('damage', row.damageChannel)}`,
    `${guideText('classes.range')}: ${guideValueLabel('range', row.rangeBand)}`,
  ].join(' · ');
  const skills = escapeHtml(row.skills.map(skillName).join(', '));
  const body = `<p><b>${escapeHtml(guideText('classes.skills'))}:</b> ${skills}</p>`;
  return guideCard(className(row), meta, body, { id: `class-${row.key}`, figure: crest(row) });
}

export const GuideClassesPage: GuidePage = {
  render: () =>
    guideArticle(
      guidePageHeader('classes') +
        guideSection('all', guideText('classes.title'), guideGrid(kal7ClassCatalog.map(classCard))) +
        guideTextSection('classes', 'skillUnlocks'),
    ),
};
