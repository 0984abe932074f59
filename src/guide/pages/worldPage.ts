import type { Kal7ArcPerson } from '../../game/content/kal7/arc/people';
import { kal7CreatureKey } from '../../game/content/kal7/creatureKeys';
import type { MobTemplate } from '../../game/content/zones/mob';
import { artAddress } from '../../game/files/artAddress';
import { escapeHtml } from '../../game/language/format';
import { type GuideRegion, kal7CampaignRegions } from '../facts';
import { guideText, guideTextOptional } from '../language/guideText';
import { creatureName, materialName, personId, personName, questTitle, regionName } from '../names';
import { formatLocaleNumber } from '../prose';
import { guidePagePath } from '../routes';
import { fetchStories, guideArticle, guidePageHeader, guideSection, storyHtml } from './markup';
import type { GuidePage } from './page';

/** As the art tools make them. */
const MAP_PIXELS = { width: 280, height: 240 };

function overview({ environment, levelMin, levelMax, isCity }: GuideRegion): string {
  const levels = { first: formatLocaleNumber(levelMin), last: formatLocaleNumber(levelMax) };
  return [
    guideText('world.levels', levels),
    guideTextOptional(`world.land.${environment}`),
    isCity && guideText('world.city'),
  ]
    .filter(Boolean)
    .join(' · ');
}

function questLinks({ quests }: GuideRegion): string {
  return quests
    .map((quest) => `<a href="${guidePagePath('quests')}#quest-${quest.questId}">${escapeHtml(questTitle(quest))}</a>`)
    .join(', ');
}

const personTitleHtml = (person: Kal7ArcPerson): string =>
  storyHtml({ kind: 'npc', id: personId(person), field: 'title' }, person.title);

const creatureHtml = (creature: MobTemplate): string =>
  `<span data-i18n="${kal7CreatureKey(creature.name)}">${escapeHtml(creatureName(creature))}</span>`;

function regionSection(region: GuideRegion): string {
  const { mapId, people, creatures, metals } = region;
  const name = regionName(region);
  const names = (all: readonly string[]): string => escapeHtml([...new Set(all)].join(', '));
  const rows: [label: Parameters<typeof guideText>[0], html: string][] = [
    [
      'world.people',
      people.map((person) => `${escapeHtml(personName(person))} (${personTitleHtml(person)})`).join(', '),
    ],
    ['world.creatures', [...new Set(creatures.map(creatureHtml))].join(', ')],
    ['world.metals', names(metals.map(materialName))],
    ['world.quests', questLinks(region)],
  ];
  const facts = rows.map(([label, html]) => `<dt>${escapeHtml(guideText(label))}</dt><dd>${html}</dd>`);
  const alt = escapeHtml(guideText('world.mapAlt', { region: name }));
  const map = `<img class="guide-region-map" src="${artAddress(`/textures/regions/${mapId}.webp`)}" alt="${alt}" width="${MAP_PIXELS.width}" height="${MAP_PIXELS.height}" loading="lazy">`;
  const told = `<p class="guide-card-meta">${escapeHtml(overview(region))}</p><p>${escapeHtml(guideTextOptional(`world.region.${mapId}`) ?? '')}</p>`;
  return guideSection(
    `map-${mapId}`,
    name,
    `<div class="guide-region">${map}<div>${told}</div><dl>${facts.join('')}</dl></div>`,
  );
}

export const GuideWorldPage: GuidePage = {
  mount: fetchStories,
  render: () => guideArticle(guidePageHeader('world') + kal7CampaignRegions.map(regionSection).join('')),
};
