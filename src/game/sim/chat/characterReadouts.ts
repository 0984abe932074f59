// Slash commands that tell about the character and where he is.

import { hasCustomTopology, zoneAt, zonesOf } from '../../content/activeWorld';
import { talentDefs } from '../../content/classes/talentDefs';
import { SPECIALIZATION_LEVEL } from '../../content/classes/talents';
import type { RatedFormat } from '../../content/contests/arenas';
import { MARKET } from '../../content/economy/counters';
import { dungeonDefs } from '../../content/instances/dungeonDefs';
import { qualityRank } from '../../content/items/item';
import { itemDefs, itemNameOf } from '../../content/items/itemDefs';
import { type EquipSlot, TIMER_EPSILON } from '../../content/shared/constants';
import { distXZ, type Point } from '../../content/shared/geometry';
import { moneyText } from '../../content/shared/money';
import { fillPlaceholders as fill, type TextValues } from '../../content/shared/placeholders';
import { questDefs } from '../../content/zones/allQuests';
import { objectiveTargetCount, type QuestLogEntry } from '../../content/zones/quest';
import { zoneMinX } from '../../content/zones/zoneDef';
import { isHiddenFrom } from '../combat/relations';
import { graveyardFor } from '../combat/spirit';
import { listingsOf } from '../economy/market';
import { dungeonDifficultyOf } from '../instances/difficulty';
import { placeOutside } from '../instances/outside';
import { standingOf } from '../pvp/arena/queue';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import { itemWithCount } from '../world/replies';
import type { Asker, Readouts } from './chat';
import { readoutEntries as entryText, readoutMessages as text } from './readoutMessages';

const NEARBY_RADIUS = 40; // yards
const NEARBY_NAMES = 8;
const GEAR_SLOTS: [EquipSlot, label: string][] = [
  ['mainhand', 'Main Hand'],
  ['offhand', 'Off Hand'],
  ['helmet', 'Helmet'],
  ['shoulder', 'Shoulder'],
  ['chest', 'Chest'],
  ['waist', 'Waist'],
  ['legs', 'Legs'],
  ['gloves', 'Gloves'],
  ['feet', 'Feet'],
];

/** "Things (2): a, b.", or the other sentence when there are none. */
export function listing(entries: string[], some: string, none: string, values?: TextValues, separator = ', '): string {
  return fill(entries.length > 0 ? some : none, { count: entries.length, entries: entries.join(separator), ...values });
}

/** In its two largest units, or in seconds. */
function timeLeft(seconds: number): string {
  const minutes = Math.floor(seconds / 60);
  if (minutes === 0) return `${seconds}s`;
  const hours = Math.floor(minutes / 60);
  return hours > 0 ? `${hours}h ${minutes % 60}m` : `${minutes}m`;
}

function standingIn(record: PlayerRecord, bracket: RatedFormat): string {
  const standing = standingOf(record, bracket);
  const matches = standing.wins + standing.losses + standing.draws;
  const percent = Math.round((100 * standing.wins) / matches);
  return fill(matches > 0 ? text.arenaRecord : text.arenaUnranked, { bracket, percent, ...standing });
}

export const characterReadouts: Readouts = {
  played: ({ ctx, record }) => fill(text.played, { time: clock(ctx.time - record.joinedAt) }),
  playtime: ({ record }) => fill(text.playtime, { time: clock(record.playtimeSeconds) }),
  gold: ({ record }) => fill(text.purse, { money: moneyText(record.copper) }),
  session: ({ record }) => fill(text.session, record.counters),
  arena: ({ record }) => fill(text.arena, { solo: standingIn(record, '1v1'), pair: standingIn(record, '2v2') }),
  listings({ ctx, record }) {
    const entries = listingsOf(ctx, record).map(({ itemId, count, price, expiresAt }) => {
      const left = Math.ceil(Math.max(0, expiresAt - ctx.time - TIMER_EPSILON));
      return fill(entryText.marketListing, {
        item: itemWithCount(itemId, count),
        money: moneyText(price),
        time: timeLeft(left),
      });
    });
    return listing(entries, text.listings, text.listingsEmpty, { most: MARKET.listings });
  },
  abilities: ({ record }) =>
    listing(
      record.known.map(({ def }) => def.name),
      text.abilities,
      text.abilitiesEmpty,
    ),
  completed: ({ ctx, record }) =>
    listing(
      ctx.rules.journal(record)?.completed ?? [...record.questsDone].map((id) => questDefs[id]?.name ?? id),
      text.completed,
      text.completedEmpty,
    ),
  quest: ({ ctx, record }) =>
    listing(
      ctx.rules.journal(record)?.underway ?? [...record.questLog.values()].flatMap(questLine),
      text.questLog,
      text.questLogEmpty,
      {},
      ' | ',
    ),
  xp({ ctx: { rules }, unit: { level }, record }) {
    if (level >= rules.maxLevel) return fill(text.xpAtCap, { level, xp: record.lifetimeXp });
    const needed = rules.xpToNextLevel(level);
    return fill(text.xp, { level, xp: record.xp, needed, percent: Math.floor((100 * record.xp) / needed) });
  },
  stats({ ctx, unit, record }) {
    return fill(text.stats, {
      level: unit.level,
      className: ctx.rules.className(record.cls),
      hp: Math.round(unit.hp),
      maxHp: unit.maxHp,
      resource: unit.resourceType?.replace(/^./, (first) => first.toUpperCase()),
      now: Math.round(unit.resource),
      max: unit.maxResource,
      power: Math.round(unit.attackPower),
      crit: (unit.critChance * 100).toFixed(1),
      armor: Math.round(unit.stats.armor),
    });
  },
  bags({ record }) {
    const rank = (itemId: string) => qualityRank(itemDefs[itemId]?.quality ?? 'common');
    const stacks = record.inventory.toSorted((a, b) => rank(b.itemId) - rank(a.itemId));
    const entries = stacks.map(({ itemId, count }) => itemWithCount(itemId, count));
    return listing(entries, text.bags, text.bagsEmpty, { money: moneyText(record.copper) });
  },
  gear({ ctx, record }) {
    const { equipment } = record;
    const pieces =
      ctx.rules.wornPieces(record) ??
      GEAR_SLOTS.map(([slot, label]) => [label, equipment[slot] && itemNameOf(equipment[slot])] as const);
    const worn = pieces.filter(([, name]) => name).length;
    const entries = pieces.map(([label, name]) => `${label}: ${name || text.gearEmptySlot}`);
    return listing(worn > 0 ? entries : [], text.gearReadout, text.nothingEquipped, { worn, total: pieces.length });
  },
  buyback({ record }) {
    const sold = record.vendorBuyback.filter(({ itemId, count }) => itemDefs[itemId] && count > 0);
    const entries = sold.map(({ itemId, count }) =>
      fill(entryText.buyback, {
        item: itemWithCount(itemId, count),
        money: moneyText(itemDefs[itemId].sellValue),
      }),
    );
    return listing(entries, text.buyback, text.buybackEmpty);
  },
  talents({ ctx, unit, record }) {
    if (!ctx.rules.hasTalents) return text.talentsNone;
    if (unit.level < SPECIALIZATION_LEVEL) return fill(text.talentsLocked, { level: SPECIALIZATION_LEVEL });
    const { specs, rows } = talentDefs[record.cls];
    const spec = specs.find(({ id }) => id === record.talents.spec)?.name ?? text.noSpecialization;
    const unlocked = rows.filter(({ level }) => level <= unit.level).length;
    const chosen = Object.keys(record.talents.rows).length;
    return fill(chosen < unlocked ? text.talentsUnspent : text.talents, {
      spec,
      chosen,
      unlocked,
      unspent: unlocked - chosen,
    });
  },

  where({ ctx, unit }) {
    const { x, z } = placeOutside(ctx, unit);
    const { name, levelRange } = zoneAt(x, z);
    return fill(text.where, {
      zone: name,
      min: levelRange[0],
      max: levelRange[1],
      x: Math.round(x),
      z: Math.round(z),
    });
  },
  zones({ ctx, unit }) {
    const { x, z } = placeOutside(ctx, unit);
    const here = zoneAt(x, z);
    const zones = zonesOf(ctx.worldContent).toSorted((a, b) => a.zMin - b.zMin || zoneMinX(a) - zoneMinX(b));
    const entries = zones.map((zone) => {
      const [min, max] = zone.levelRange;
      return fill(zone === here ? entryText.zoneHere : entryText.zone, { zone: zone.name, min, max });
    });
    return listing(entries, text.zones, text.zonesEmpty);
  },
  nearby,
  pois({ ctx, unit }) {
    const here = placeOutside(ctx, unit);
    const pois = zoneAt(here.x, here.z).pois.toSorted((a, b) => distXZ(a, here) - distXZ(b, here));
    const landmarks = pois.map((poi) => fill(entryText.landmark, { place: poi.label, distance: yards(here, poi) }));
    return listing(landmarks, text.pois, text.poisEmpty, { landmarks: landmarks.join(', ') });
  },
  graveyard({ ctx, unit }) {
    const graveyard = graveyardFor(ctx, unit);
    return graveyard
      ? fill(text.graveyard, { name: graveyard.name, distance: yards(placeOutside(ctx, unit), graveyard) })
      : text.graveyardEmpty;
  },
  dungeons({ ctx, record }) {
    // Their doors stand in the built-in land alone.
    const open = Object.values(dungeonDefs).filter(({ internalOnly }) => !internalOnly);
    const entries = (hasCustomTopology(ctx.worldContent) ? [] : open).map(({ name, doorPos, suggestedPlayers }) =>
      fill(entryText.dungeon, {
        place: name,
        zone: zoneAt(doorPos.x, doorPos.z).name,
        count: suggestedPlayers,
      }),
    );
    return listing(entries, text.dungeons, text.dungeonsEmpty, { difficulty: dungeonDifficultyOf(ctx, record) });
  },
};

function yards(from: Point, to: Point): number {
  return Math.round(distXZ(from, to));
}

function clock(seconds: number): string {
  const minutes = Math.floor(seconds / 60);
  return minutes >= 60 ? `${Math.floor(minutes / 60)}h ${minutes % 60}m` : `${minutes}m ${Math.floor(seconds % 60)}s`;
}

function questLine(entry: QuestLogEntry): string[] {
  const quest = questDefs[entry.questId];
  if (!quest) return [];
  const objectives = quest.objectives.map(({ label }, index) => {
    const required = objectiveTargetCount(quest, entry, index);
    return `${label} ${Math.min(entry.counts[index] ?? 0, required)}/${required}`;
  });
  return [`${quest.name}${entry.state === 'ready' ? ' (ready)' : ''} — ${objectives.join(', ')}`];
}

function nearby({ ctx, unit }: Asker): string {
  const others: Entity[] = [];
  ctx.grid.forEachInRadius(unit.pos.x, unit.pos.z, NEARBY_RADIUS, (other) => {
    if (other !== unit && other.kind !== 'object' && other.hp > 0 && !isHiddenFrom(ctx, unit, other))
      others.push(other);
  });
  others.sort((a, b) => distXZ(a.pos, unit.pos) - distXZ(b.pos, unit.pos));
  const entries = others
    .slice(0, NEARBY_NAMES)
    .map((other) => fill(entryText.nearby, { unit: other.name, distance: yards(unit.pos, other.pos) }));
  if (others.length > NEARBY_NAMES) entries.push(fill(entryText.nearbyMore, { count: others.length - NEARBY_NAMES }));
  return listing(entries, text.nearby, text.nearbyEmpty, { count: others.length });
}
