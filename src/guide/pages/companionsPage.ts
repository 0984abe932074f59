import { kal7MountCatalog, kal7SpiritCatalog } from '../facts';
import { guideText } from '../language/guideText';
import { formatLocaleNumber, proseHtml } from '../prose';
import { guideArticle, guidePageHeader, guideSection, guideTextSection } from './markup';
import type { GuidePage } from './page';

function collection(kind: 'spirits' | 'mounts', catalog: readonly { readonly gradeKey: string }[]): string {
  const grades = new Set(catalog.map(({ gradeKey }) => gradeKey)).size;
  const count = (value: number) => ({ count: formatLocaleNumber(value) });
  return guideSection(
    kind,
    guideText(`companions.${kind}`),
    `<p>${proseHtml(`companions.${kind}Body`, count(catalog.length))}</p>
     <p>${proseHtml('companions.gradeCount', count(grades))}</p>`,
  );
}

export const GuideCompanionsPage: GuidePage = {
  render: () =>
    guideArticle(
      guidePageHeader('companions') +
        collection('spirits', kal7SpiritCatalog) +
        collection('mounts', kal7MountCatalog) +
        guideTextSection('companions', 'summon'),
    ),
};
