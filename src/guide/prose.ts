// Sentences with what the game's tables put into them: numbers, names, keys and links.

import type { Kal7ArcQuestDef } from '../game/content/kal7/arc/arcQuest';
import { kal7ArcQuest } from '../game/content/kal7/arc/arcQuests';
import { kal7ArcPerson } from '../game/content/kal7/arc/people';
import {
  KAL7_CONFIRMED_GRADE,
  KAL7_FUSION_CHANCE,
  KAL7_FUSION_COPIES,
  KAL7_GRADE_KEYS,
} from '../game/content/kal7/collections/grades';
import { kal7TicketOdds } from '../game/content/kal7/collections/tickets';
import { KAL7_BREAKING_LEVEL, KAL7_CERTAIN, kal7EnhanceChanceTable } from '../game/content/kal7/gear/enhancing';
import { KAL7_EQUIP_SLOTS } from '../game/content/kal7/gear/equipment';
import { kal7MaterialRecipes } from '../game/content/kal7/growth/recipes';
import { KAL7_MAX_SKILL_LEVEL } from '../game/content/kal7/levelScale';
import { kal7SkillLearnLevel } from '../game/content/kal7/skills/skill';
import { MAX_LEVEL, SICKNESS_LEVEL } from '../game/content/shared/formulas';
import { keybindActionList } from '../game/input/keyActions';
import { keyLabel } from '../game/input/keyCodes';
import { escapeHtml, formatList, formatNumber } from '../game/language/format';
import { translateOptional, type Values } from '../game/language/translate';
import {
  guideFacts,
  kal7ArcQuestCatalog,
  kal7CampaignRegions,
  kal7ClassCatalog,
  kal7EquipmentRanks,
  kal7MainQuests,
  ticketFreeQuests,
} from './facts';
import { frameText, type GuideTextKey, guideText, guideTextOptional } from './language/guideText';
import { className, materialName, personName, questTitle, regionName } from './names';
import { guidePagePath, guideRoutes } from './routes';

/** Numbers as the reader's language writes them. */
export const formatLocaleNumber = (value: number): string => formatNumber(value);
const formatShare = (share: number): string => formatNumber(share, { style: 'percent', maximumFractionDigits: 1 });

const textOf = (key: string): string => translateOptional(key) ?? key;
const gradeName = (grade: number): string => textOf(`itemUi.quality.${KAL7_GRADE_KEYS[grade - 1]}`).toLowerCase();
const questLink = ({ questId }: Kal7ArcQuestDef): string => `[[quest:${questId}]]`;

function questThatUnlocks(system: string): string {
  const quest = kal7ArcQuestCatalog.find(({ rewards }) => rewards?.systemUnlocks?.includes(system));
  return quest ? questLink(quest) : '';
}

function ticketOddsText(): string {
  return Object.values(kal7TicketOdds)
    .flatMap((tickets) => Object.entries(tickets))
    .map(([ticketId, shares]) => {
      const odds = shares.flatMap((share, index) =>
        share > 0
          ? guideText('companions.odd', { chance: formatShare(share / 1000), grade: gradeName(index + 1) })
          : [],
      );
      const ticket = guideTextOptional(`companions.${ticketId}`) ?? '';
      return guideText('companions.ticket', { ticket, odds: formatList(odds) });
    })
    .join('\n');
}

/** Of the steps that may fail. */
function enhanceOddsText(): string {
  const odds = kal7EnhanceChanceTable.flatMap((chance, index) =>
    chance < KAL7_CERTAIN ? `+${formatLocaleNumber(index + 1)} (${formatShare(chance / KAL7_CERTAIN)})` : [],
  );
  return formatList(odds);
}

/** Whatever a sentence of the guide may name in braces. */
function proseValues(): Values {
  const [firstRegion] = kal7CampaignRegions;
  const lastRegion = kal7CampaignRegions.at(-1) ?? firstRegion;
  const [firstQuest] = kal7MainQuests;
  const [firstClass] = kal7ClassCatalog;
  const giver = kal7ArcPerson(firstQuest.giverNpcId);
  const learnLevels = firstClass.skills.map(kal7SkillLearnLevel);
  const board = kal7ArcQuestCatalog.find(({ group }) => group === 'repeatable');
  const metals: readonly string[] = kal7EquipmentRanks.map(({ metal }) => metal);
  const refining = kal7MaterialRecipes.find(({ output }) => output === metals[1]);
  const numbers = {
    classes: guideFacts.classCount,
    regions: guideFacts.mapCount,
    levelCap: guideFacts.levelCap,
    classicCap: MAX_LEVEL,
    weakFrom: SICKNESS_LEVEL,
    slots: Object.keys(KAL7_EQUIP_SLOTS).length,
    startingSkills: learnLevels.filter((level) => level === 1).length,
    lastSkillLevel: Math.max(...learnLevels),
    skillCap: KAL7_MAX_SKILL_LEVEL,
    maxEnhancement: kal7EnhanceChanceTable.length,
    safeSteps: kal7EnhanceChanceTable.findIndex((chance) => chance < KAL7_CERTAIN),
    breakingStep: KAL7_BREAKING_LEVEL,
    conversion: refining?.materials[refining && (metals[0] as keyof typeof refining.materials)] ?? 0,
    copies: KAL7_FUSION_COPIES,
    boardPicks: board?.objectivePoolSelection ?? 0,
  };
  return {
    ...Object.fromEntries(Object.entries(numbers).map(([name, value]) => [name, formatLocaleNumber(value)])),
    firstRegion: regionName(firstRegion),
    lastRegion: regionName(lastRegion),
    firstClass: className(firstClass),
    firstQuest: questLink(firstQuest),
    firstGiver: giver ? personName(giver) : '',
    scroll: materialName('solarScroll'),
    ward: materialName('solarWard'),
    fusionChance: formatShare(KAL7_FUSION_CHANCE),
    confirmedGrade: gradeName(KAL7_CONFIRMED_GRADE),
    lowestGrade: gradeName(1),
    highestGrade: gradeName(KAL7_GRADE_KEYS.length),
    mountQuest: questThatUnlocks('mount-summon'),
    spiritQuest: questThatUnlocks('spirit-summon'),
    freeQuests: formatList(ticketFreeQuests.map(questLink)),
    ticketOdds: ticketOddsText(),
    enhanceOdds: enhanceOddsText(),
  };
}

export const defaultKeyLabel = (actionId: string): string =>
  keyLabel(keybindActionList.find(({ id }) => id === actionId)?.defaults[0] ?? null);

interface Mention {
  readonly text: string;
  readonly html: string;
}

const link = (href: string, text: string): Mention => ({ text, html: `<a href="${href}">${escapeHtml(text)}</a>` });

/** What stands between [[ and ]] in a sentence. */
function mention(name: string): Mention {
  const [kind, id] = name.split(':');
  if (kind === 'key') {
    const text = defaultKeyLabel(id);
    return { text, html: `<kbd>${escapeHtml(text)}</kbd>` };
  }
  if (kind === 'editor') return link('/editor', guideText('faq.editor'));
  if (kind === 'switch') return { text: `?${id}`, html: `<code>?${escapeHtml(id)}</code>` };
  if (kind === 'quest') {
    const quest = kal7ArcQuest(id);
    return link(`${guidePagePath('quests')}#quest-${id}`, quest ? questTitle(quest) : id);
  }
  const route = guideRoutes.find((each) => each.id === kind);
  return route ? link(guidePagePath(route.id), frameText(route.navKey)) : { text: name, html: escapeHtml(name) };
}

const MENTION = /\[\[([\w:-]+)\]\]/g;

/** A text with its links and keys as markup; everything else in it is escaped. */
export function proseHtml(key: GuideTextKey, values?: Values): string {
  const text = guideText(key, { ...proseValues(), ...values });
  return escapeHtml(text).replace(MENTION, (_, name: string) => mention(name).html);
}

/** The same without markup, for search engines. */
export function prosePlain(key: GuideTextKey, values?: Values): string {
  return guideText(key, { ...proseValues(), ...values }).replace(MENTION, (_, name: string) => mention(name).text);
}

/** Each line is a paragraph, or with a dash before it a line of a list. */
export function paragraphsHtml(key: GuideTextKey, values?: Values): string {
  return proseHtml(key, values)
    .split('\n')
    .map((line) => (line.startsWith('- ') ? `<li>${line.slice(2)}</li>` : `<p>${line}</p>`))
    .join('')
    .replace(/(?:<li>.*?<\/li>)+/g, '<ul>$&</ul>');
}
