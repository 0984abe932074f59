import { kal7MobTemplate } from '../../game/content/kal7/mobTemplates';
import { WATER_LEVEL } from '../../game/content/terrain/water';
import { hasOwnBody, placementReach } from '../../game/content/towns/placements';
import { mobTemplates } from '../../game/content/zones/allMobs';
import { contentText } from '../../game/language/contentText';
import { contentTranslation } from '../../game/language/contentTranslation';
import { translate } from '../../game/language/translate';
import { maxBlockers, maxTerrainEdits } from '../document/mapDocument';
import { withinMap } from '../document/normalizeMapDocument';
import { layerKinds } from '../model/markers';
import { markerColours } from '../overview/drawEditorOverview';
import { placementLabel } from '../palette/assetCatalog';
import type { InspectorDeps } from '../panels/inspector';
import { deleteSelectedCamp, selectedCampDef, updateSelectedCamp } from './camps';
import type { EditorApp } from './editorApp';
import { frameAll, frameZone, markerMoved, pushMarkerUndo } from './overviewInput';
import {
  duplicateSelectedPlacement,
  removePlacementAt,
  setPlaceCollide,
  syncFootprintOverlay,
  updateSelectedPlacement,
} from './placements';
import { copyRegion, pasteBeside, runHills, runScatter, scatterKind } from './regions';
import { clearSpawn } from './spawn';
import { commitWater, confirmClearBiomePaint, previewWater } from './terrainTools';

/** Everything that the panels show and change. */
export function inspectorDeps(app: EditorApp): InspectorDeps {
  const marker = () => app.entities.find(({ key }) => key === app.selectedKey);
  let mobs: { id: string; label: string }[] | undefined;
  return {
    getTool: () => app.tool,
    getViewMode: () => app.viewMode,
    getBrushRadius: () => app.brushRadius,
    setBrushRadius(yards) {
      app.brushRadius = yards;
      app.canvasDirty = true;
    },
    getBrushStrength: () => app.brushStrength,
    setBrushStrength(strength) {
      app.brushStrength = strength;
    },
    getTerrainEditStats: () => ({ count: app.map.terrainEdits.length, max: maxTerrainEdits }),
    getBlockerStats: () => ({ count: app.map.blockers?.length ?? 0, max: maxBlockers }),
    getPaintBiome: () => app.paintBiome,
    setPaintBiome(biome) {
      app.paintBiome = biome;
    },
    clearBiomePaint: () => void confirmClearBiomePaint(app),
    getFlattenHardEdge: () => app.flattenHardEdge,
    setFlattenHardEdge(isHard) {
      app.flattenHardEdge = isHard;
    },
    getWaterLevel: () => app.map.waterLevel ?? WATER_LEVEL,
    previewWaterLevel: (level) => previewWater(app, level),
    commitWaterLevel: (level) => commitWater(app, level),
    resetWaterLevel: () => commitWater(app, WATER_LEVEL),
    getPlaceScale: () => app.placeScale,
    setPlaceScale(scale) {
      app.placeScale = scale;
    },
    getPlaceCollide: () => app.placeCollide,
    setPlaceCollide: (collides) => setPlaceCollide(app, collides),
    getPlaceRandomRot: () => app.placeRandomRot,
    setPlaceRandomRot(isRandom) {
      app.placeRandomRot = isRandom;
    },
    getPlaceAssetLabel: () => app.placeAssetLabel,
    mobOptions() {
      mobs ??= Object.keys(mobTemplates).map((id) => ({ id, label: contentText({ kind: 'mob', id, field: 'name' }) }));
      // The land's own camps are the campaign's, whose creatures aren't in the table.
      const id = selectedCampDef(app)?.mobId ?? '';
      const source = Object.hasOwn(mobTemplates, id) ? undefined : kal7MobTemplate(id)?.name;
      return source ? [{ id, label: contentText({ kind: 'mob', id, field: 'name', source }) }, ...mobs] : mobs;
    },
    getSelectedCamp() {
      const camp = selectedCampDef(app);
      const { mobId, count, radius } = camp ?? {};
      return camp && { index: app.selectedCamp ?? 0, mobId: mobId ?? '', count: count ?? 0, radius: radius ?? 0 };
    },
    updateCamp: (patch) => updateSelectedCamp(app, patch),
    deleteCamp: () => deleteSelectedCamp(app),
    getSpawn: () => app.map.playerStart ?? null,
    clearSpawn: () => clearSpawn(app),
    copyRegion: () => copyRegion(app),
    pasteBeside: () => pasteBeside(app),
    getSelection() {
      const index = app.selectedPlacement;
      const placement = index === null ? undefined : app.map.placements[index];
      if (index === null || !placement) return null;
      const { assetId, collideRadius, ...rest } = placement;
      const ownReach = hasOwnBody(assetId) ? placementReach({ ...rest, assetId }, app.map.meta.seed) : undefined;
      return { ...rest, collideRadius, index, assetLabel: placementLabel(assetId), ownReach };
    },
    updateSelection: (patch, commit) => updateSelectedPlacement(app, patch, commit),
    duplicateSelection: () => duplicateSelectedPlacement(app),
    deleteSelection() {
      if (app.selectedPlacement !== null) removePlacementAt(app, app.selectedPlacement);
    },
    getFootprints: () => app.footprintsOn,
    setFootprints(areShown) {
      app.footprintsOn = areShown;
      syncFootprintOverlay(app);
    },
    getMarkerSelection() {
      const chosen = marker();
      return chosen ? { label: chosen.label, x: chosen.point.x, z: chosen.point.z } : null;
    },
    updateMarker(axis, typed) {
      const chosen = marker();
      const value = withinMap(typed);
      if (!chosen || chosen.point[axis] === value) return;
      const from = { x: chosen.point.x, z: chosen.point.z };
      chosen.point[axis] = value;
      markerMoved(app);
      pushMarkerUndo(app, chosen.key, from, { x: chosen.point.x, z: chosen.point.z });
    },
    resetMarker() {
      const chosen = marker();
      const base = chosen && app.base.get(chosen.point);
      if (!chosen || !base || (base.x === chosen.point.x && base.z === chosen.point.z)) return;
      const from = { x: chosen.point.x, z: chosen.point.z };
      Object.assign(chosen.point, { x: base.x, z: base.z });
      markerMoved(app);
      pushMarkerUndo(app, chosen.key, from, base);
    },
    getScatterCount: () => app.scatterCount,
    setScatterCount(count) {
      app.scatterCount = count;
    },
    getScatterName: () => scatterKind(app).category || (app.placeAssetLabel ?? ''),
    runScatter: () => runScatter(app),
    runHills: () => runHills(app),
    layers: () => [
      ...layerKinds.map((kind) => ({
        kind,
        label: translate(`editor.layers.${kind}`),
        visible: app.visible.has(kind),
        colour: markerColours[kind],
      })),
      { kind: 'blocker', label: translate('editor.layers.blocker'), visible: app.blockersVisible2d },
    ],
    toggleLayer(kind, isVisible) {
      if (kind === 'blocker') app.blockersVisible2d = isVisible;
      else if (isVisible) app.visible.add(kind);
      else app.visible.delete(kind);
      app.canvasDirty = true;
    },
    frameAll: () => frameAll(app),
    zones: () =>
      app.content.zones.map(({ id, name }) => ({
        id,
        name: contentTranslation({ kind: 'zone', id, field: 'name' }) ?? name,
      })),
    frameZone: (id) => frameZone(app, id),
  };
}
