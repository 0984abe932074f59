// The map in words, for those who can't see it: markers that would read alike are counted, each with its place.
import { getLanguage, translate } from '../../../game/language/translate';
import { type CompassPoint, compassPointOf, type MapPoint, pixelsApart } from '../projection';
import type { MapMarker, MapModel } from './mapModel';
import { type MarkerGroup, type MarkerLabel, markerGroups } from './semantics';

const MOST_GROUPS = 48;
const MOST_READ = 12;
/** Shares of the map's side. */
const [HERE, NEAR, FAR] = [0.015, 0.15, 0.35];

type Named = Pick<MapMarker, 'label' | 'name'> & { art?: MapMarker['art'] };
type Sheet = Pick<MapModel, 'view' | 'turned'>;
type Spoken = Named & MapPoint & { group: MarkerGroup };

interface Whereabouts {
  direction: CompassPoint | 'here';
  distance: 'near' | 'far' | 'edge';
}

interface MarkerLabelGroup extends Whereabouts {
  marker: Spoken;
  count: number;
}

export function markerText({ label, name = '', art }: Named): string {
  const labelled = (key: MarkerLabel, values: Record<string, string>) =>
    translate(`hud.core.mapMarkerLabels.${key}`, values);
  const plain = labelled(label, { name });
  const marker = art?.rank ? labelled('ranked', { marker: plain, rank: art.rank }) : plain;
  return art?.bountiful ? labelled('bountiful', { marker }) : marker;
}

/** Only the pointer is told which enemy it is. */
const withoutUnsaid = (marker: MapMarker): Spoken =>
  marker.label.endsWith('Enemy') ? { ...marker, name: '' } : marker;

/** The most telling first, so that they find room among the groups. */
function spokenOf({ markers, questAreas, places, deathZones = [] }: MapModel): Spoken[] {
  const each = markers.flatMap((marker) => [marker, ...(marker.joined ?? [])]);
  const all: Spoken[] = [
    ...each.flatMap(
      (marker) =>
        marker.quests?.map(({ kind }): Spoken => ({ ...marker, label: `${kind}Quest`, name: '' })) ??
        withoutUnsaid(marker),
    ),
    ...questAreas.map(({ mx, my }): Spoken => ({ mx, my, label: 'questObjective', group: 'objective' })),
    ...deathZones.map(({ mx, my }): Spoken => ({ mx, my, label: 'deathZone', group: 'objective' })),
    ...places.map((place): Spoken => ({ ...place, label: 'pointOfInterest', group: 'navigation' })),
  ];
  const rank = ({ label, group }: Spoken) => (label === 'you' ? -1 : markerGroups.indexOf(group));
  return all.sort((a, b) => rank(a) - rank(b));
}

/** As the player sees it, or from the middle of a map without him. */
function whereabouts({ mx, my }: MapPoint, around: readonly Spoken[], { view, turned }: Sheet): Whereabouts {
  const { size } = view;
  const origin = around.find(({ label }) => label === 'you') ?? { mx: size / 2, my: size / 2 };
  const away = pixelsApart({ mx, my }, origin) / size;
  return {
    direction:
      away < HERE ? 'here' : compassPointOf(Math.atan2(mx - origin.mx, origin.my - my) + (turned ? Math.PI : 0)),
    distance: away < NEAR ? 'near' : away < FAR ? 'far' : 'edge',
  };
}

function tally(spoken: readonly Spoken[], sheet: Sheet): Map<string, MarkerLabelGroup> {
  const groups = new Map<string, MarkerLabelGroup>();
  for (const marker of spoken) {
    const { direction, distance } = whereabouts(marker, spoken, sheet);
    const key = [marker.label, marker.name, marker.art?.rank, marker.art?.bountiful, direction, distance].join();
    const group = groups.get(key) ?? { marker, direction, distance, count: 0 };
    group.count++;
    if (groups.size < MOST_GROUPS) groups.set(key, group);
  }
  return groups;
}

/** One of every kind before a second of any, and a new label before the same one in another place. */
function chooseRead(groups: readonly MarkerLabelGroup[]): MarkerLabelGroup[] {
  const firstOfEach = (alike: (marker: Spoken) => string) =>
    groups.filter((group) => group === groups.find(({ marker }) => alike(marker) === alike(group.marker)));
  const wanted = [...firstOfEach(({ group }) => group), ...firstOfEach(({ label }) => label), ...groups];
  const chosen = [...new Set(wanted)].slice(0, MOST_READ);
  return groups.filter((group) => chosen.includes(group));
}

function locatedText({ marker, direction, distance, count }: MarkerLabelGroup): string {
  return translate(count === 1 ? 'hud.core.mapMarkerLocated' : 'hud.core.mapMarkerLocatedCount', {
    marker: markerText(marker),
    direction: translate(`hud.core.mapMarkerDirections.${direction}`),
    distance: translate(`hud.core.mapMarkerDistances.${distance}`),
    count,
  });
}

export function locatedMarkerText(marker: MapMarker, model: MapModel): string {
  return locatedText({ marker, count: 1, ...whereabouts(marker, model.markers, model) });
}

export class MapMarkerLabels {
  private signature = '';
  private description = '';

  /** Without a model: a map that has no markers. */
  describe(area: string, model?: MapModel): string {
    const spoken = model ? spokenOf(model) : [];
    const groups = model ? tally(spoken, model) : new Map<string, MarkerLabelGroup>();
    const signature = [
      getLanguage(),
      area,
      spoken.length,
      ...[...groups].map(([key, { count }]) => key + count),
    ].join();
    if (signature === this.signature) return this.description;

    const read = chooseRead([...groups.values()]);
    const count = read.reduce((left, group) => left - group.count, spoken.length);
    const entries = read.map(locatedText);
    if (count > 0) entries.push(translate('hud.core.mapMarkerMore', { count }));
    const markers = entries.join(' ') || translate('hud.core.mapMarkerEmpty');
    this.signature = signature;
    this.description = translate('hud.core.mapMarkerDescription', { area, markers });
    return this.description;
  }
}
