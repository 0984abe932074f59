import { activeWorld } from '../../game/content/activeWorld';
import { kal7ArcMaps } from '../../game/content/kal7/arc/arcMaps';
import { type Kal7Beat, kal7StageFamily, kal7StageTargets } from '../../game/content/kal7/arc/arcQuest';
import { kal7ArcQuests } from '../../game/content/kal7/arc/arcQuests';
import { kal7LegacyQuest } from '../../game/content/kal7/arc/legacyQuest';
import { kal7LegacyWorld } from '../../game/content/kal7/arc/legacyWorld';
import { kal7Chapters } from '../../game/content/kal7/arc/quests/chapters';
import { kal7CreatureKey } from '../../game/content/kal7/creatureKeys';
import { kal7Equipment } from '../../game/content/kal7/gear/equipment';
import { kal7MobRosters } from '../../game/content/kal7/mobTables';
import { kal7MobTemplate } from '../../game/content/kal7/mobTemplates';
import { type StoryText, storyText } from '../../game/language/testStories';
import { kal7LegacyWords, kal7QuestLines } from './quests/questTexts';

/** All that KAL7 tells a player; his world must be installed. */
export const kal7Stories = (): StoryText[] => [
  ...kal7ArcQuests.flatMap((quest) => {
    const { questId, stages, dialogue } = quest;
    return [
      storyText({ kind: 'quest', id: questId, field: 'text' }),
      ...stages.map((_, objectiveIndex) => storyText({ kind: 'questObjective', questId, objectiveIndex })),
      ...dialogue.map(({ text: english }, index) => ({
        key: `entities.quests.${questId}.dialogue.${index}`,
        english,
        shown: () => kal7QuestLines(quest)[index].text,
      })),
    ];
  }),
  ...Object.entries(kal7LegacyQuest.words).map(([beat, english]) => ({
    key: `entities.quests.${kal7LegacyQuest.id}.${beat === 'accept' ? 'text' : beat}`,
    english,
    shown: () => kal7LegacyWords(beat as Kal7Beat),
  })),
  ...Object.values(kal7LegacyWorld().npcs).flatMap(({ id, title, greeting }) =>
    Object.entries({ title, greeting }).map(([field, english]) => ({
      ...storyText({ kind: 'npc', id, field }),
      english,
    })),
  ),
  ...Object.keys(activeWorld().npcs).flatMap((id) =>
    ['title', 'greeting'].map((field) => storyText({ kind: 'npc', id, field })),
  ),
  ...activeWorld().zones.flatMap(({ id, pois }) => [
    storyText({ kind: 'zone', id, field: 'welcome' }),
    ...pois.map((_, poiIndex) => storyText({ kind: 'zonePoi', zoneId: id, poiIndex })),
  ]),
];

const ROAMING = kal7ArcMaps.flatMap(({ mapId }, index) =>
  kal7MobRosters[index].map((mobId) => kal7MobTemplate(`kal7_${mapId}_${mobId}`)?.name ?? mobId),
);
/** Whom a step sends against the player, or lets him bring home. */
const SENT = kal7ArcQuests.flatMap(({ stages }) =>
  stages.flatMap((stage) => {
    const isMet = /combat|dungeon|escort/.test(kal7StageFamily(stage.kind)) || stage.kind === 'collect-quest-wallet';
    return [...(isMet ? kal7StageTargets(stage) : []), ...(stage.guardian ? [stage.guardian] : [])];
  }),
);
export const kal7CreatureKeys = (): string[] => [...ROAMING, ...SENT].map(kal7CreatureKey);

/** Names may be alike in two languages. */
export const kal7NameKeys = (): string[] => [
  ...kal7CreatureKeys(),
  ...[...kal7Equipment, ...kal7Chapters.map(({ goods }) => goods)].map(({ name }) => `entities.things.${name}`),
];
