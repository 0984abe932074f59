import { type ItemDef, qualityOf } from '../../game/content/items/item';
import {
  checkTool,
  gatherToolOf,
  type LandProfession,
  type NodeKind,
  nodeKinds,
  nodeYieldItem,
  wieldProficiencyFor,
} from '../../game/content/items/materials';
import {
  BASE_REEL_SECONDS,
  FISHING_BANDS,
  longestBiteSeconds,
  reelSeconds,
  rodBand,
} from '../../game/content/professions/angling';
import { resourceNode } from '../../game/content/professions/worldNodes';
import { formatNumber } from '../../game/language/format';
import { type TextKey, translate, translateOptional, type Values } from '../../game/language/translate';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import type { WorldEventOf } from '../../game/sim/world/worldEvent';
import { tooltipLine } from './itemParts';

export interface GatherNodeTooltip {
  type: NodeKind;
  professionId: LandProfession;
  tier: number;
  locked: boolean;
  wieldSkill?: number; // what a carried tool that would do asks for
  state: 'ready' | 'cooldown';
  respawnSeconds?: number;
  fineUpgrade?: boolean;
}
type Gatherer = Pick<GameWorld, 'inventory' | 'gatheringProficiency' | 'nodeRespawnSeconds'>;
type Denial = Omit<WorldEventOf<'gatherDenied'>, 'type'>;

export function professionName(professionId: string): string | null {
  return translateOptional(`hudChrome.gathering.profession.${professionId}`);
}

export function gatherNodeTooltipModel(world: Gatherer, nodeId: string): GatherNodeTooltip | null {
  const node = resourceNode(nodeId);
  if (!node) return null;
  const { type, tier } = node;
  const { professionId } = nodeKinds[type];
  const tool = checkTool(world.inventory, professionId, world.gatheringProficiency.get(professionId) ?? 0, tier);
  const respawnSeconds = world.nodeRespawnSeconds(nodeId);
  return {
    type,
    professionId,
    tier,
    locked: !tool.enough,
    ...(tool.enough
      ? { fineUpgrade: nodeYieldItem(node, tool.tier) !== nodeYieldItem(node, 0) }
      : { wieldSkill: tool.wieldProficiency }),
    ...(respawnSeconds > 0 ? { state: 'cooldown', respawnSeconds } : { state: 'ready' }),
  };
}

function stateLine({ state, respawnSeconds = 0 }: GatherNodeTooltip): string {
  if (state === 'ready') return tooltipLine('tt-green', 'hudChrome.gathering.stateReady');
  if (respawnSeconds <= 0) return tooltipLine('tt-sub', 'hudChrome.gathering.stateCooldown');
  const time =
    respawnSeconds > 60
      ? translate('hudChrome.gathering.minutes', { minutes: Math.ceil(respawnSeconds / 60) })
      : translate('hudChrome.gathering.seconds', { seconds: Math.ceil(respawnSeconds) });
  return tooltipLine('tt-sub', 'hudChrome.gathering.stateCooldownTimed', { time });
}

export function gatherNodeTooltipHtml(model: GatherNodeTooltip, yields = ''): string {
  const { type, professionId, tier, locked, wieldSkill: skill = 0 } = model;
  const tool = tier > 1 ? 'needsTier' : 'needsTool';
  return (
    tooltipLine('tt-title', `hudChrome.gathering.node.${type}`) +
    tooltipLine(
      locked ? 'tt-red' : 'tt-sub',
      `hudChrome.gathering.${skill > 0 ? 'needsSkill' : tool}.${professionId}`,
      { tier, skill },
    ) +
    (model.fineUpgrade ? tooltipLine('tt-green', 'hudChrome.gathering.fineGradePreview') : '') +
    yields +
    stateLine(model)
  );
}

let otherYield: (nodeId: string) => string = () => '';

/** What another game's nodes give besides. */
export function wordNodeYield(line: typeof otherYield): void {
  otherYield = line;
}

export function gatherNodeTooltip(world: Gatherer, { id }: { id: string }): string {
  const model = gatherNodeTooltipModel(world, id);
  return model ? gatherNodeTooltipHtml(model, otherYield(id)) : '';
}

export function gatheringErrorKey({ surface, professionId, requiredTier, wieldProficiency }: Denial): TextKey {
  const lack = requiredTier > 1 ? 'toolTierUnmet' : 'toolRequired';
  if (surface === 'fishing') return `hudChrome.gathering.${lack}.fishing`;
  const land = Object.values(nodeKinds).find((kind) => surface === 'node' && kind.professionId === professionId);
  if (land) return `hudChrome.gathering.${wieldProficiency ? 'wieldUnmet' : lack}.${land.professionId}`;
  return wieldProficiency ? 'hudChrome.gathering.wieldUnmetCorpse' : 'hudChrome.gathering.toolTierUnmetCorpse';
}

export function gatherDeniedText(denial: Denial): string {
  return translate(gatheringErrorKey(denial), { tier: denial.requiredTier, skill: denial.wieldProficiency ?? 0 });
}

/** The skill that a tool asks for; null for other items and for tools that anybody can wield. */
export function toolRequirement(item: ItemDef): { professionId: string; skill: number } | null {
  const tool = gatherToolOf(item);
  const skill = tool && tool.professionId !== 'fishing' ? wieldProficiencyFor(tool.tier) : 0;
  return tool && skill > 0 ? { professionId: tool.professionId, skill } : null;
}

function rodRows(item: ItemDef, tier: number): string {
  const row = (name: 'Waters' | 'Bite' | 'Reel' | 'Band', values: Values) =>
    tooltipLine('tt-desc', `hudChrome.gathering.toolTooltip.rod${name}`, values);
  const longerReel = reelSeconds(qualityOf(item)) - BASE_REEL_SECONDS;
  return [
    tooltipLine('tt-desc', 'itemUi.tooltip.useFishing'),
    tooltipLine('tt-desc', 'hudChrome.gathering.toolTooltip.rodRequired'),
    item.use?.type === 'gatherTool' && row('Waters', { tier }),
    tier > 1 && row('Bite', { seconds: longestBiteSeconds(tier) }),
    longerReel > 0 && row('Reel', { seconds: formatNumber(longerReel) }),
    rodBand(tier) > rodBand(tier - 1) && row('Band', { skill: FISHING_BANDS[rodBand(tier)] }),
  ]
    .filter(Boolean)
    .join('');
}

export function toolTooltipRows(item: ItemDef, proficiency: ReadonlyMap<string, number>): string {
  const tool = gatherToolOf(item);
  if (!tool) return '';
  const { professionId, tier } = tool;
  const profession = professionName(professionId) ?? professionId;
  const head = tooltipLine('tt-sub', 'hudChrome.gathering.toolTooltip.tier', { profession, tier });
  if (professionId === 'fishing') return (item.use?.type === 'fishing' ? '' : head) + rodRows(item, tier);
  const skill = toolRequirement(item)?.skill;
  const unmet = (proficiency.get(professionId) ?? 0) < (skill ?? 0);
  return (
    head +
    tooltipLine('tt-desc', 'hudChrome.gathering.toolTooltip.carry', { tier }) +
    (skill
      ? tooltipLine(unmet ? 'tt-red' : 'tt-sub', 'hudChrome.crafting.skillReqLine', { craft: profession, skill })
      : '') +
    (tier > 1 ? tooltipLine('tt-desc', 'hudChrome.gathering.toolTooltip.speed', { tier }) : '')
  );
}
