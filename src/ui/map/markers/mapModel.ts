// Everything that a view of the overworld shows above its ground, as plain data for painter, hover and screen reader.

import { travelPortalsOf, zoneContaining, zonesOf } from '../../../game/content/activeWorld';
import { classDefs } from '../../../game/content/classes/classDefs';
import { FLAG_TEMPLATE, fieldTeams } from '../../../game/content/contests/battleground';
import { devuFamiliarId } from '../../../game/content/contests/devu';
import { delveList } from '../../../game/content/instances/delves/delveDefs';
import { isInstanceSpace, spaceAt } from '../../../game/content/instances/space';
import { resourceNodesOf } from '../../../game/content/professions/worldNodes';
import { cssColor } from '../../../game/content/shared/colors';
import { distXZ, type Point } from '../../../game/content/shared/geometry';
import type { WorldAssembly } from '../../../game/content/zones/assembly';
import { contentText } from '../../../game/language/contentText';
import { translate } from '../../../game/language/translate';
import { hasSpoils } from '../../../game/sim/loot/harvest';
import { questGuide } from '../../../game/sim/quests/questGuide';
import type { Friend } from '../../../game/sim/social/socialInfo';
import type { Entity } from '../../../game/sim/world/entity';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import { unitName } from '../../frames/unitWords';
import { npcName } from '../../quests/questWords';
import { gatherNodeTooltipModel } from '../../tooltips/gatherNode';
import { placeMapLabel } from '../labels';
import { isShown, type MapPoint, type MapView, pixelsApart, toMap } from '../projection';
import {
  byUrgency,
  type ObjectiveArea,
  type ObjectiveRef,
  openDoorsOf,
  type QuestOffer,
  questGiverMarkers,
  questObjectiveAreas,
  questObjectivesForMob,
} from '../questPlaces';
import type { MarkerArtId } from './glyphs';
import { type MapMarkerSemantic, type MapSurface, type MarkerLabel, mapObjectSemantic } from './semantics';

/** In pixels to a yard. Farther out a town is no larger than the signs of its workshops. */
const TOWN_SIGNS_FROM = 3;
const SIGN_SPACING = { edgeInset: 0, separation: 17 };
const RIM_INSET = 12; // pixels
const SOUGHT: readonly MarkerLabel[] = ['readyQuest', 'corpse', 'questObjective', 'ball'];
/** Marks of the story that lie closer than this hide one another, and the town. */
const JOINED_WITHIN = 14; // pixels
/** A passage this near to a place goes by that place's name, any other by the land behind it. */
const AT_A_PLACE = 25; // yards
const STORY: readonly MarkerArtId[] = ['quest-ready', 'quest-available'];
const NODE_WORDS = { ore: 'Ore', wood: 'Wood', herb: 'Herb' } as const;

interface Mark extends MapMarkerSemantic {
  pos: Point;
  name?: string;
  quests?: QuestOffer[];
  nodeId?: string;
  /** Radians, clockwise. */
  turn?: number;
  tint?: string;
}
export interface MapMarker extends Mark, MapPoint {
  /** Shown on the rim, since it lies farther out. */
  isPinned?: boolean;
  /** Those for which it stands as well. */
  joined?: MapMarker[];
}

export interface QuestArea extends MapPoint {
  radius: number;
  objectives: ObjectiveRef[];
  /** The places of its quests in the log, from 1. */
  numbers: number[];
}

export interface PlaceName extends MapPoint {
  name: string;
  /** A town's, in pixels; 0 for any other place. */
  radius: number;
}

export interface MapModel {
  view: MapView;
  /** Its top is the south. */
  turned?: boolean;
  questAreas: QuestArea[];
  /** From the bottom to the top. */
  markers: MapMarker[];
  places: PlaceName[];
  /** Drawn with the ground of a rift, and here only to be spoken of. */
  deathZones?: MapPoint[];
}

export const zoneName = (id: string): string => contentText({ kind: 'zone', id, field: 'name' });
export const classColor = (cls: keyof typeof classDefs): string => cssColor(classDefs[cls].color);

function gatherMarks(world: GameWorld, view: MapView): Mark[] {
  return resourceNodesOf(world.cfg.world).flatMap(({ id, type, pos }): Mark[] => {
    const node = isShown(view, toMap(view, pos)) && gatherNodeTooltipModel(world, id);
    if (!node) return [];
    const { state, locked } = node;
    const label = `${state}${locked ? 'Locked' : ''}${NODE_WORDS[type]}` as const;
    const art = { id: `gather-${type}`, locked, state: state === 'cooldown' ? state : undefined } as const;
    return [{ pos, nodeId: id, label, group: 'gather', art }];
  });
}

function townMarks({ cfg, stationPlacements }: GameWorld): Mark[] {
  const service = (kind: 'mailbox' | 'noticeboard') => (pos: Point) => {
    const name = translate(`worldContent.${kind}Name`);
    return { pos, name, label: 'service', group: 'service', art: { id: `service-${kind}` } } as const;
  };
  return [
    ...stationPlacements.map(({ pos, type }): Mark => {
      const name = translate(`hud.core.mapStations.${type}`);
      return { pos, name, label: 'station', group: 'station', art: { id: `station-${type}` } };
    }),
    ...cfg.world.services.mailboxes.map(service('mailbox')),
    ...cfg.world.services.noticeboards.map(service('noticeboard')),
  ];
}

/** Both ends of each, with the land that it leads to. */
function passagesIn(content: WorldAssembly): { pos: Point; to: string }[] {
  return travelPortalsOf(content).flatMap(({ a, b }) => {
    const [zoneA, zoneB] = [a, b].map(({ x, z }) => zoneContaining(x, z));
    return zoneA && zoneB
      ? [
          { pos: a, to: zoneB.id },
          { pos: b, to: zoneA.id },
        ]
      : [];
  });
}

function wayMarks({ cfg }: GameWorld): Mark[] {
  const doors = openDoorsOf(cfg.world).map(({ id, doorPos }): Mark => {
    const name = contentText({ kind: 'dungeon', id, field: 'name' });
    return { pos: doorPos, name, label: 'dungeonEntrance', group: 'navigation', art: { id: 'dungeon-entrance' } };
  });
  // One gets in by its keeper, and not every world has him.
  const kept = delveList.filter(({ boardNpcId }) => Object.hasOwn(cfg.world.npcs, boardNpcId));
  const delves = kept.map(({ id, doorPos }): Mark => {
    const name = contentText({ kind: 'delve', id, field: 'name' });
    return { pos: doorPos, name, label: 'delveEntrance', group: 'navigation', art: { id: 'delve-entrance' } };
  });
  const passages = passagesIn(cfg.world).map(({ pos, to }): Mark => {
    return { pos, name: zoneName(to), label: 'worldPassage', group: 'navigation', art: { id: 'world-passage' } };
  });
  return [...doors, ...delves, ...passages];
}

function mobSemantic(world: GameWorld, mob: Entity): MapMarkerSemantic | null {
  if (mob.dead) {
    const isWorthIt = mob.lootable && hasSpoils(world, mob);
    return isWorthIt ? { label: 'lootableEnemy', group: 'live', art: { id: 'enemy-lootable' } } : null;
  }
  if (!mob.hostile) return null;
  if (mob.aggroTargetId === world.playerId)
    return { label: 'aggressiveEnemy', group: 'live', art: { id: 'enemy-aggressive' } };
  const wanted = questObjectivesForMob(world.questLog, mob.templateId).length > 0;
  return { label: 'hostileEnemy', group: 'live', art: { id: wanted ? 'enemy-wanted' : 'enemy-hostile' } };
}

/** The banners of a battle and the cats of a maze, wherever they are. */
function contestSemantic(
  { bgInfo, arenaInfo }: GameWorld,
  { id, templateId, color }: Entity,
): (MapMarkerSemantic & { tint?: string }) | null {
  if (templateId === FLAG_TEMPLATE && bgInfo?.match) {
    const isOurs = color === fieldTeams[bgInfo.match.myTeam].color;
    const art = { id: 'team-flag' } as const;
    return { label: isOurs ? 'ownFlag' : 'enemyFlag', group: 'live', art, tint: cssColor(color) };
  }
  const devu = templateId === devuFamiliarId ? arenaInfo?.match?.devu : undefined;
  if (!devu) return null;
  const isOurs = (devu.team === 'A' ? devu.devuA : devu.devuB).entityId === id;
  return isOurs
    ? { label: 'ownDevu', group: 'live', art: { id: 'ally-friend' } }
    : { label: 'enemyDevu', group: 'live', art: { id: 'enemy-aggressive' } };
}

function entityMarks(world: GameWorld, view: MapView, surface: MapSurface): Mark[] {
  const marks: Mark[] = [];
  const reach = view.size / 2 / view.scale;
  const run = world.delveRun ?? undefined;
  // The plan of a room is small enough to show who waits in it.
  const showsMobs = surface === 'minimap' || run !== undefined || spaceAt(world.player.pos.x) === 'rift';
  for (const entity of world.entities.values()) {
    const { pos, kind } = entity;
    if (Math.abs(pos.x - view.center.x) > reach || Math.abs(pos.z - view.center.z) > reach) continue;
    const semantic =
      contestSemantic(world, entity) ??
      (kind === 'mob' && showsMobs ? mobSemantic(world, entity) : mapObjectSemantic(entity, run));
    // The world's dungeon doors come from the content, which also knows those that are out of sight.
    if (semantic && (semantic.label !== 'dungeonEntrance' || isInstanceSpace(pos.x)))
      marks.push({ ...semantic, pos, name: unitName(entity) });
  }
  return marks;
}

/** The most pressing last, to lie on top; of equals, who comes first in the land's story. */
function questMarks(world: GameWorld): Mark[] {
  const guide = questGuide();
  return questGiverMarkers(world, world.cfg.world, guide ? (npcId) => [...guide.offersOf(world, npcId)] : undefined)
    .sort(byUrgency)
    .reverse()
    .map(({ npcId, pos, kind, quests }): Mark => {
      const art = { id: `quest-${kind}`, state: kind === 'cooldown' ? kind : undefined } as const;
      return { pos, quests, name: npcName(world, npcId), label: `${kind}Quest`, group: 'quest', art };
    });
}

/** Friends and guild mates who aren't in the party. Of those out of sight only the rough place is known. */
function allyMarks({ socialInfo, partyInfo, player, entities }: GameWorld): Mark[] {
  if (!socialInfo) return [];
  const marked = new Set([player.name, ...(partyInfo?.members.map(({ name }) => name) ?? [])]);
  const inSight = new Map<string, Point>();
  for (const { kind, name, pos } of entities.values()) if (kind === 'player') inSight.set(name, pos);
  const marksOf = (people: readonly Friend[], label: 'friend' | 'guildMember', id: 'ally-friend' | 'ally-guild') =>
    people.flatMap(({ name, online, x, z }): Mark[] => {
      if (!online || marked.has(name)) return [];
      marked.add(name);
      return [{ pos: inSight.get(name) ?? { x, z }, name, label, group: 'live', art: { id } }];
    });
  return [
    ...marksOf(socialInfo.friends, 'friend', 'ally-friend'),
    ...marksOf(socialInfo.guild?.members ?? [], 'guildMember', 'ally-guild'),
  ];
}

/** The ball of the match that he plays or watches, wherever it is: a pitch is longer than the minimap. */
function ballMarks({ cupInfo, entities }: GameWorld): Mark[] {
  const ballId = (cupInfo?.match ?? cupInfo?.spectate)?.ballId ?? null;
  const ball = ballId === null ? undefined : entities.get(ballId);
  return ball ? [{ pos: ball.pos, label: 'ball', group: 'live', art: { id: 'ball' } }] : [];
}

export function peopleMarks({ player, partyInfo, wayToBody }: GameWorld): Mark[] {
  const others = (partyInfo?.members ?? []).filter(({ pid }) => pid !== player.id);
  const marks = others.map(({ x, z, name, cls, dead }): Mark => {
    const art = { id: 'party-member', state: dead ? 'jammed' : undefined } as const;
    return {
      pos: { x, z },
      name,
      tint: classColor(cls),
      label: dead ? 'deadPartyMember' : 'partyMember',
      group: 'live',
      art,
    };
  });
  if (wayToBody) marks.push({ pos: wayToBody, label: 'corpse', group: 'live', art: { id: 'own-corpse' } });
  return [...marks, { pos: player.pos, turn: -player.facing, label: 'you', group: 'live', art: { id: 'own-arrow' } }];
}

const isSought = ({ label, quests }: Mark, followed?: string): boolean =>
  SOUGHT.includes(label) || quests?.some(({ questId }) => questId === followed) === true;

/** Whoever waits for the player in another land is looked for at the passage to it. */
function onTheWay(world: GameWorld, mark: Mark, followed?: string): Mark {
  const guide = mark.quests && isSought(mark, followed) ? questGuide() : null;
  return guide ? { ...mark, pos: guide.wayTo(world, mark.pos) } : mark;
}

/** What the player is on his way to stays in sight, on the rim of the round map. */
function pinToRim(marker: MapMarker, { size, center, scale }: MapView, followed?: string): MapMarker {
  const share = (size / 2 - RIM_INSET) / (distXZ(marker.pos, center) * scale);
  if (share >= 1 || !isSought(marker, followed)) return marker;
  const drawnIn = (at: number) => size / 2 + (at - size / 2) * share;
  return { ...marker, mx: drawnIn(marker.mx), my: drawnIn(marker.my), isPinned: true };
}

const isOfStory = ({ art }: MapMarker): boolean => STORY.includes(art.id);

/** The most pressing of those that meet stands for all. They come, and are given back, from the bottom to the top. */
function joinStory(markers: readonly MapMarker[]): MapMarker[] {
  const apart: MapMarker[] = [];
  for (const marker of markers.toReversed()) {
    const meets = (other: MapMarker) => isOfStory(other) && pixelsApart(other, marker) < JOINED_WITHIN;
    const first = isOfStory(marker) ? apart.find(meets) : undefined;
    if (first) {
      first.joined = [...(first.joined ?? []), marker];
      first.art = { ...first.art, count: first.joined.length + 1 };
    } else apart.push(marker);
  }
  return apart.reverse();
}

/** Where the quest goes on that he follows. From near, its area shows it. */
function nextPlaceOnRim(world: GameWorld, view: MapView, followed: string | undefined): MapMarker[] {
  const guide = questGuide();
  const next = guide?.areas(world).find(({ questId }) => questId === followed);
  if (!guide || !next || isInstanceSpace(view.center.x)) return [];
  const art = { id: 'quest-place' } as const;
  const pos = guide.wayTo(world, next.center);
  const mark: Mark = { pos, label: 'questObjective', group: 'objective', art };
  return [pinToRim({ ...mark, ...toMap(view, pos) }, view)].filter(({ isPinned }) => isPinned);
}

/** The areas of another game, whose tracker counts its quests in the same order. */
function guidedAreas(world: GameWorld): { order: string[]; areas: ObjectiveArea[] } | null {
  const areas = questGuide()
    ?.areas(world)
    .map(({ questId, ...area }) => ({ ...area, objectives: [{ questId, objectiveIndex: 0 }] }));
  return areas ? { areas, order: world.kal7QuestTrackerEntries().map(({ id }) => id) } : null;
}

function questAreasIn(world: GameWorld, view: MapView): QuestArea[] {
  const { questLog, cfg } = world;
  const guided = guidedAreas(world);
  const order = guided?.order ?? [...questLog.keys()];
  return (guided?.areas ?? questObjectiveAreas(questLog, cfg.world))
    .map(({ center, radius, objectives }) => ({
      ...toMap(view, center),
      radius: radius * view.scale,
      objectives,
      numbers: [...new Set(objectives.map(({ questId }) => order.indexOf(questId) + 1))],
    }))
    .filter((area) => isShown(view, area, area.radius));
}

/** Those of the land that the map shows come first, and so find room before those beyond its borders. */
function placesIn({ cfg }: GameWorld, view: MapView): PlaceName[] {
  const shown = zoneContaining(view.center.x, view.center.z);
  const lands = zonesOf(cfg.world).toSorted((a, b) => Number(b === shown) - Number(a === shown));
  const places = lands.flatMap(({ id: zoneId, pois, hub }) =>
    pois.map((poi, poiIndex) => {
      const radius = poi.label === hub.name ? hub.radius * view.scale : 0;
      return { ...toMap(view, poi), radius, name: contentText({ kind: 'zonePoi', zoneId, poiIndex }) };
    }),
  );
  const named = zonesOf(cfg.world).flatMap(({ pois }) => pois);
  const ways = passagesIn(cfg.world)
    .filter(({ pos }) => named.every((poi) => distXZ(poi, pos) > AT_A_PLACE))
    .map(({ pos, to }) => ({ ...toMap(view, pos), radius: 0, name: zoneName(to) }));
  return [...places, ...ways].filter((place) => isShown(view, place));
}

export function overworldMapModel(world: GameWorld, view: MapView, surface: MapSurface): MapModel {
  const followed = surface === 'minimap' ? questGuide()?.followed(world) : undefined;
  const project = (marks: Mark[]) =>
    marks
      .map((mark) => (surface === 'minimap' ? onTheWay(world, mark, followed) : mark))
      .map((mark) => ({ ...mark, ...toMap(view, mark.pos) }))
      .map((marker) => (surface === 'minimap' ? pinToRim(marker, view, followed) : marker))
      .filter((marker) => isShown(view, marker));
  const showsTownSigns = view.scale >= TOWN_SIGNS_FROM;
  const offers = project(questMarks(world));
  const quests = surface === 'map' ? joinStory(offers) : offers;
  // A workshop's sign steps aside for the mark of the master who stands at it.
  const signs: MapMarker[] = [];
  for (const sign of showsTownSigns ? project(townMarks(world)) : []) {
    signs.push({ ...sign, ...placeMapLabel(sign, [...quests, ...signs], view.size, SIGN_SPACING) });
  }
  const below = project([...gatherMarks(world, view), ...wayMarks(world), ...entityMarks(world, view, surface)]);
  return {
    view,
    questAreas: questAreasIn(world, view),
    markers: [
      ...below,
      ...signs,
      ...nextPlaceOnRim(world, view, followed),
      ...quests,
      ...project([...allyMarks(world), ...peopleMarks(world), ...ballMarks(world)]),
    ],
    places: surface === 'map' ? placesIn(world, view) : [],
    deathZones: world
      .riftBossDeathZones()
      .map((zone) => toMap(view, zone))
      .filter((at) => isShown(view, at)),
  };
}
