import type { Kal7ArcQuestDef } from '../../game/content/kal7/arc/arcQuest';
import { escapeHtml } from '../../game/language/format';
import { kal7ArcQuestCatalog, kal7QuestGroups } from '../facts';
import { guideText } from '../language/guideText';
import { questTitle } from '../names';
import { formatLocaleNumber } from '../prose';
import {
  fetchStories,
  guideArticle,
  guideCard,
  guideGrid,
  guidePageHeader,
  guideSection,
  guideTextSection,
  storyHtml,
} from './markup';
import type { GuidePage } from './page';

function questCard(quest: Kal7ArcQuestDef): string {
  const { questId, purpose } = quest;
  const told = storyHtml({ kind: 'quest', id: questId, field: 'text' }, purpose);
  const body = `<p class="guide-card-meta">${told}</p><p class="guide-quest-id">${escapeHtml(questId)}</p>`;
  return guideCard(questTitle(quest), '', body, { id: `quest-${questId}` });
}

export const GuideQuestsPage: GuidePage = {
  mount: fetchStories,
  render() {
    const groups = kal7QuestGroups.map(({ id, labelKey, count }) => ({
      id,
      name: guideText(labelKey),
      count: formatLocaleNumber(count),
      quests: kal7ArcQuestCatalog.filter(({ group }) => group === id),
    }));
    const counts = groups.map(({ name, count }) => guideCard(name, count));
    const lists = groups.map(({ id, name, count, quests }) =>
      guideSection(id, `${name} · ${count}`, guideGrid(quests.map(questCard))),
    );
    return guideArticle(
      guidePageHeader('quests') +
        guideSection('catalog', guideText('quests.catalog'), guideGrid(counts)) +
        guideTextSection('quests', 'campaign') +
        guideTextSection('quests', 'objectives') +
        lists.join(''),
    );
  },
};
