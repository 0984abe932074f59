// The road to the royal door: three graves that remember, three relics with a guardian each, and the ritual circle.
import { itemDefs } from '../../../content/items/itemDefs';
import { LOG_COLORS } from '../../../content/shared/colors';
import type { Id } from '../../../content/shared/constants';
import { distXZ, type Point } from '../../../content/shared/geometry';
import { own } from '../../../content/shared/records';
import { questDefs } from '../../../content/zones/allQuests';
import type { QuestObjective } from '../../../content/zones/quest';
import { turnOn } from '../../combat/engagement';
import { partyOf } from '../../groups/party';
import { countItem } from '../../items/bags';
import { mobTemplateOf } from '../../mobs/templates';
import type { Entity } from '../../world/entity';
import type { PlayerRecord } from '../../world/playerRecord';
import { createMob } from '../../world/population/units';
import { refuse } from '../../world/replies';
import type { WorldContext } from '../../world/worldContext';
import { instanceAt } from '../copies';
import { relicMessages, visionLines } from './messages';

const CRYPT_QUEST = 'q_nythraxis_sealed_crypt';
const CIRCLE = 'crypt_ritual_circle';
const KEYSTONE = 'crypt_keystone';
const RELIC_RESPAWN = 30; // seconds
const GUARDIAN_NEAR = 18; // yards
const VISION = { near: 10, aside: 2.4, seconds: 22, lineEvery: 4 };
const SHARE_RADIUS = 30; // yards
const VISION_COLOR = '#b8d7ff';
const YELL_COLOR = '#ff9999';

const relicGuardians: Record<string, string> = {
  captains_crest: 'fallen_captain_aldren',
  priests_sigil: 'corrupted_priest_malric',
  royal_seal: 'deathstalker_voss',
};

export const guardianYells: Record<string, string> = {
  fallen_captain_aldren: "None shall disturb the king's rest! For Thornpeak!",
  corrupted_priest_malric: 'Death shall never claim my king! The ritual must endure!',
  deathstalker_voss: 'You will not reach him! The king must endure!',
};

/** Who appears beside the grave. */
const visionFigures: Record<string, string> = {
  grave_sir_aldren: 'vision_aldren_warrior',
  grave_high_priest_malric: 'vision_malric_mage',
  grave_captain_voss: 'vision_deathstalker_voss',
};
const linesOf: Readonly<Record<string, readonly string[]>> = visionLines;

const isAlive = (unit: Entity): boolean => !unit.dead;

function findNear(
  ctx: WorldContext,
  templateId: string,
  at: Point,
  radius: number,
  accepts = isAlive,
): Entity | undefined {
  let found: Entity | undefined;
  ctx.grid.forEachInRadius(at.x, at.z, radius, (unit) => {
    if (unit.templateId === templateId && distXZ(unit.pos, at) <= radius && accepts(unit)) found = unit;
  });
  return found;
}

/** Not a second one while the first still stands guard, or lies there with what this player came for. */
export function awakenCryptGuardian(ctx: WorldContext, templateId: string, at: Point, awakenerId: Id): void {
  const template = mobTemplateOf(templateId);
  const isMet = (unit: Entity) =>
    isAlive(unit) || !!unit.loot?.items.some(({ personalFor }) => personalFor?.includes(awakenerId));
  if (!template || findNear(ctx, templateId, at, GUARDIAN_NEAR, isMet)) return;
  const guardian = createMob(ctx.nextId++, template, template.maxLevel, ctx.groundPos(at.x, at.z + 3));
  guardian.facing = guardian.prevFacing = Math.PI;
  guardian.tappedById = awakenerId;
  // Whoever has been called doesn't come back by himself.
  guardian.summonedAdd = true;
  ctx.addEntity(guardian);
  const awakener = ctx.entities.get(awakenerId);
  if (awakener && !awakener.dead) turnOn(guardian, awakener);
  instanceAt(ctx, at)?.mobIds.push(guardian.id);
  const { id: entityId, name } = guardian;
  ctx.emit({ type: 'log', text: relicMessages.awakens.replace('{name}', name), color: LOG_COLORS.danger, entityId });
  const words = own(guardianYells, templateId);
  if (!words) return;
  const chat = { channel: 'yell', fromId: entityId, from: name, words } as const;
  ctx.emit({ type: 'log', text: `${name} yells, "${words}"`, color: YELL_COLOR, chat, entityId });
}

/** Null when the object is no relic. The relic itself is what its guardian carries. */
export function pickupCryptRelic(ctx: WorldContext, object: Entity, player: PlayerRecord): boolean | null {
  const itemId = object.objectItemId ?? '';
  const guardian = own(relicGuardians, itemId);
  if (!guardian) return null;
  const pid = player.entityId;
  const item = itemDefs[itemId];
  if (player.questLog.get(CRYPT_QUEST)?.state !== 'active')
    return refuse(ctx, pid, item.pickupDeny ?? relicMessages.relicBound);
  const objective = questDefs[CRYPT_QUEST].objectives.find((wanted) => wanted.itemId === itemId);
  if (objective && countItem(ctx, pid, itemId) >= objective.count)
    return refuse(ctx, pid, item.pickupEnough ?? relicMessages.relicRecovered);
  awakenCryptGuardian(ctx, guardian, object.pos, pid);
  object.lootable = false;
  object.respawnTimer = RELIC_RESPAWN;
  return true;
}

/** What the circle asks before it answers. Null: let it be used like any other. */
export function readyCircle(ctx: WorldContext, object: Entity, player: PlayerRecord): boolean | null {
  if (object.objectItemId !== CIRCLE) return null;
  const pid = player.entityId;
  const entry = player.questLog.get('q_nythraxis_bound_guardian');
  if (!entry) return null;
  if (countItem(ctx, pid, KEYSTONE) === 0) return refuse(ctx, pid, relicMessages.silentCircle);
  const { objectives } = questDefs[entry.questId];
  const isOpen = (wanted: (objective: QuestObjective) => boolean) =>
    objectives.some((objective, index) => wanted(objective) && entry.counts[index] < objective.count);
  // His ring can be left lying, and lost.
  if (isOpen(({ targetObjectItemId }) => targetObjectItemId !== CIRCLE))
    awakenCryptGuardian(ctx, 'bound_guardian', object.pos, pid);
  // Who lost to the guardian has used the circle already; it only calls him back.
  return isOpen(({ targetObjectItemId }) => targetObjectItemId === CIRCLE) ? null : true;
}

/** Friends who stand by see it too, and need not touch the stone again. */
export function sharersOf(ctx: WorldContext, object: Entity, player: PlayerRecord): PlayerRecord[] {
  if (!own(linesOf, object.objectItemId ?? '')) return [player];
  const members = partyOf(ctx, player.entityId)?.members ?? [player.entityId];
  const sharers = members.flatMap((pid) => {
    const who = ctx.resolve(pid);
    return who && !who.e.dead && distXZ(who.e.pos, object.pos) <= SHARE_RADIUS ? [who.meta] : [];
  });
  return sharers.includes(player) ? sharers : [player];
}

export function showVision(ctx: WorldContext, object: Entity, sharers: readonly PlayerRecord[]): void {
  const itemId = object.objectItemId ?? '';
  const lines = own(linesOf, itemId);
  if (!lines || sharers.length === 0) return;
  const figureId = own(visionFigures, itemId);
  const figure = figureId ? visionAt(ctx, figureId, object.pos) : undefined;
  for (const { entityId: pid } of sharers) {
    for (const [index, text] of lines.entries()) {
      const event = { type: 'log', text, color: VISION_COLOR, pid, ...(figure && { entityId: figure.id }) } as const;
      if (index === 0) ctx.emit(event);
      else ctx.delayedEvents.push({ at: ctx.time + index * VISION.lineEvery, event });
    }
  }
}

function visionAt(ctx: WorldContext, templateId: string, at: Point): Entity | undefined {
  const template = mobTemplateOf(templateId);
  const standing = findNear(ctx, templateId, at, VISION.near);
  if (standing || !template) return standing;
  const place = ctx.groundPos(at.x + VISION.aside, at.z + VISION.aside);
  const figure = createMob(ctx.nextId++, template, template.maxLevel, place);
  figure.facing = figure.prevFacing = Math.PI;
  figure.hostile = false;
  figure.despawnTimer = VISION.seconds;
  ctx.addEntity(figure);
  return figure;
}
