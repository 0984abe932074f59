// The side panel: what the tool at hand can be set to, and what is selected. It knows no map; every value comes from and
// goes to the application.

import { clamp } from '../../game/content/shared/numbers';
import { autoCollideRadius } from '../../game/content/towns/placements';
import type { Placement } from '../../game/content/zones/assembly';
import { translate } from '../../game/language/translate';
import {
  campCounts,
  campRadii,
  maxCollideRadius,
  minCollideRadius,
  placeScales,
  waterLevels,
} from '../document/mapDocument';
import {
  coordField,
  editorButton,
  editorChosen,
  editorElement,
  editorHint,
  editorMuted,
  editorRow,
  editorSection,
  editorSelect,
  editorSlider,
  editorToggle,
  formatEditorNumber,
} from '../kit/elements';
import { brushSizes, brushStrengths } from '../model/stamps';
import type { ToolId } from '../tools';
import { ERASE_PAINT, editorBiomePalette } from './biomePalette';

export type ViewMode = '2d' | '3d';
interface Share {
  count: number;
  max: number;
}
export interface CampView {
  index: number;
  mobId: string;
  count: number;
  radius: number;
}
export interface SelectionView extends Omit<Placement, 'assetId'> {
  index: number;
  assetLabel: string;
  /** Yards, of a thing whose own body blocks the way unless a width is set. */
  ownReach?: number;
}
export type PlacementPatch = Partial<Omit<Placement, 'assetId' | 'collideRadius'>> & { collideRadius?: number | null };

export interface InspectorDeps {
  getTool(): ToolId;
  getViewMode(): ViewMode;
  getBrushRadius(): number;
  setBrushRadius(yards: number): void;
  getBrushStrength(): number;
  setBrushStrength(strength: number): void;
  getTerrainEditStats(): Share;
  getBlockerStats(): Share;
  getPaintBiome(): number;
  setPaintBiome(biome: number): void;
  clearBiomePaint(): void;
  getFlattenHardEdge(): boolean;
  setFlattenHardEdge(isHard: boolean): void;
  getWaterLevel(): number;
  previewWaterLevel(level: number): void;
  commitWaterLevel(level: number): void;
  resetWaterLevel(): void;
  getPlaceScale(): number;
  setPlaceScale(scale: number): void;
  getPlaceCollide(): boolean;
  setPlaceCollide(collides: boolean): void;
  getPlaceRandomRot(): boolean;
  setPlaceRandomRot(isRandom: boolean): void;
  getPlaceAssetLabel(): string | null;
  mobOptions(): readonly { id: string; label: string }[];
  getSelectedCamp(): CampView | null;
  updateCamp(patch: Partial<Omit<CampView, 'index'>>): void;
  deleteCamp(): void;
  getSpawn(): { x: number; z: number } | null;
  clearSpawn(): void;
  copyRegion(): void;
  pasteBeside(): void;
  getSelection(): SelectionView | null;
  updateSelection(patch: PlacementPatch, commit: boolean): void;
  duplicateSelection(): void;
  deleteSelection(): void;
  getFootprints(): boolean;
  setFootprints(areShown: boolean): void;
  getMarkerSelection(): { label: string; x: number; z: number } | null;
  updateMarker(axis: 'x' | 'z', value: number): void;
  resetMarker(): void;
  getScatterCount(): number;
  setScatterCount(count: number): void;
  getScatterName(): string;
  runScatter(): void;
  runHills(): void;
  layers(): readonly { kind: string; label: string; visible: boolean; colour?: string }[];
  toggleLayer(kind: string, visible: boolean): void;
  frameAll(): void;
  zones(): readonly { id: string; name: string }[];
  frameZone(id: string): void;
}

const FULL_TURN = 2 * Math.PI;
const degreesOf = (radians: number): number =>
  Math.round(((((radians % FULL_TURN) + FULL_TURN) % FULL_TURN) * 360) / FULL_TURN) % 360;

type Panel = (inspector: EditorInspector) => void;
const brush: Panel = (inspector) => inspector.brushPanel(true);
const plainBrush: Panel = (inspector) => inspector.brushPanel(false);

const panels: Record<ToolId, readonly Panel[]> = {
  select: [(inspector) => inspector.selectionPanel()],
  raise: [brush],
  lower: [brush],
  smooth: [brush],
  flatten: [plainBrush, (inspector) => inspector.flattenPanel()],
  paint: [plainBrush, (inspector) => inspector.biomePanel()],
  water: [(inspector) => inspector.waterPanel()],
  place: [(inspector) => inspector.placePanel(), (inspector) => inspector.proceduralPanel()],
  blocker: [(inspector) => inspector.wallPanel()],
  camp: [(inspector) => inspector.campPanel()],
  spawn: [(inspector) => inspector.spawnPanel()],
  region: [(inspector) => inspector.regionPanel()],
  erase: [plainBrush, (inspector) => inspector.erasePanel()],
  quest: [],
};

export class EditorInspector {
  readonly root = editorElement('aside', 'ed-inspector');

  constructor(
    parent: HTMLElement,
    private readonly deps: InspectorDeps,
  ) {
    this.root.setAttribute('aria-label', translate('editor.inspector.label'));
    parent.append(this.root);
    this.refresh();
  }

  refresh(): void {
    const { root, deps } = this;
    const tool = deps.getTool();
    const is3d = deps.getViewMode() === '3d';
    root.replaceChildren();
    root.dataset.tool = tool;
    for (const panel of panels[tool]) panel(this);
    if (!is3d) this.layersPanel();
    const hint = editorHint(translate(is3d ? 'editor.hints.nav3d' : 'editor.hints.nav2d'));
    hint.classList.add('ed-nav-hint');
    root.append(hint);
  }

  brushPanel(hasStrength: boolean): void {
    const { deps } = this;
    const { count, max } = deps.getTerrainEditStats();
    this.section(
      translate('editor.brush.title'),
      editorSlider(translate('editor.brush.size'), {
        ...brushSizes,
        step: 1,
        value: deps.getBrushRadius(),
        onInput: deps.setBrushRadius,
      }).root,
      ...(hasStrength
        ? [
            editorSlider(translate('editor.brush.strength'), {
              ...brushStrengths,
              step: 1,
              value: deps.getBrushStrength(),
              onInput: deps.setBrushStrength,
            }).root,
          ]
        : []),
      editorHint(translate('editor.brush.sizeHint')),
      editorHint(translate('editor.brush.editCount', { count, max })),
    );
  }

  flattenPanel(): void {
    const { deps } = this;
    this.section(
      translate('editor.tool.flatten'),
      editorHint(translate('editor.flatten.hint')),
      editorToggle(translate('editor.flatten.hardEdge'), deps.getFlattenHardEdge(), deps.setFlattenHardEdge).root,
    );
  }

  biomePanel(): void {
    const { deps } = this;
    const group = editorElement('div', 'ed-biomes');
    group.setAttribute('role', 'radiogroup');
    group.setAttribute('aria-label', translate('editor.biome.paletteLabel'));
    const painted = deps.getPaintBiome();
    for (const { id, labelKey, swatch } of editorBiomePalette) {
      const button = editorButton('', () => {
        deps.setPaintBiome(id);
        this.refresh();
      });
      button.className = id === painted ? 'ed-biome active' : 'ed-biome';
      button.setAttribute('role', 'radio');
      button.setAttribute('aria-checked', String(id === painted));
      const colour = editorElement('span', 'ed-biome-swatch');
      if (id === ERASE_PAINT) colour.classList.add('ed-biome-erase');
      else colour.style.background = swatch;
      button.append(colour, translate(labelKey));
      group.append(button);
    }
    this.section(
      translate('editor.biome.title'),
      group,
      editorHint(translate('editor.biome.hint')),
      editorButton(translate('editor.biome.clear'), deps.clearBiomePaint, 'small danger'),
    );
  }

  waterPanel(): void {
    const { deps } = this;
    const bounds = { min: formatEditorNumber(waterLevels.min), max: formatEditorNumber(waterLevels.max) };
    this.section(
      translate('editor.water.title'),
      editorSlider(translate('editor.water.level'), {
        ...waterLevels,
        step: 0.5,
        value: deps.getWaterLevel(),
        format: formatEditorNumber,
        onInput: deps.previewWaterLevel,
        onChange: deps.commitWaterLevel,
      }).root,
      editorHint(translate('editor.water.hint', bounds)),
      this.refreshing(translate('editor.water.reset'), deps.resetWaterLevel, 'small'),
    );
  }

  placePanel(): void {
    const { deps } = this;
    const name = deps.getPlaceAssetLabel();
    this.section(
      translate('editor.place.title'),
      name === null
        ? editorHint(translate('editor.place.none'))
        : editorChosen(translate('editor.place.chosen', { name })),
      this.scaleSlider(translate('editor.place.scale'), deps.getPlaceScale(), deps.setPlaceScale),
      editorToggle(translate('editor.place.collide'), deps.getPlaceCollide(), deps.setPlaceCollide).root,
      editorHint(translate('editor.place.collideHint')),
      editorToggle(translate('editor.place.randomRotation'), deps.getPlaceRandomRot(), deps.setPlaceRandomRot).root,
    );
  }

  proceduralPanel(): void {
    const { deps } = this;
    const buttons = editorRow(
      editorButton(translate('editor.procgen.scatter', { category: deps.getScatterName() }), deps.runScatter, 'small'),
      editorButton(translate('editor.procgen.hills'), deps.runHills, 'small'),
    );
    buttons.classList.add('ed-wrap');
    this.section(
      translate('editor.procgen.title'),
      editorSlider(translate('editor.procgen.count'), {
        min: 10,
        max: 400,
        step: 10,
        value: deps.getScatterCount(),
        onInput: deps.setScatterCount,
      }).root,
      buttons,
    );
  }

  wallPanel(): void {
    const { count, max } = this.deps.getBlockerStats();
    this.section(
      translate('editor.blockerTool.title'),
      editorHint(translate('editor.blockerTool.hint')),
      editorHint(translate('editor.blockerTool.count', { count, max })),
    );
  }

  campPanel(): void {
    const { deps } = this;
    const hints = [editorHint(translate('editor.camp.hint')), editorHint(translate('editor.camp.playtestNote'))];
    const camp = deps.getSelectedCamp();
    const title = translate('editor.camp.title');
    if (!camp) {
      this.section(title, ...hints, editorMuted(translate('editor.camp.none')));
      return;
    }
    const options = deps.mobOptions();
    const mob = options.find(({ id }) => id === camp.mobId)?.label ?? camp.mobId;
    const field = editorElement('label', 'ed-field');
    const known = options.some(({ id }) => id === camp.mobId) ? options : [{ id: camp.mobId, label: mob }, ...options];
    const select = editorSelect(known, camp.mobId, (mobId) => {
      deps.updateCamp({ mobId });
      this.refresh();
    });
    select.className = '';
    field.append(editorElement('span', '', translate('editor.camp.mob')), select);
    const slider = (label: string, key: 'count' | 'radius', range: { min: number; max: number }) =>
      editorSlider(label, {
        ...range,
        step: 1,
        value: camp[key],
        format: formatEditorNumber,
        onInput() {},
        onChange: (value) => deps.updateCamp({ [key]: value }),
      }).root;
    this.section(
      title,
      ...hints,
      editorChosen(translate('editor.camp.selected', { mob })),
      field,
      slider(translate('editor.camp.count'), 'count', campCounts),
      slider(translate('editor.camp.radius'), 'radius', campRadii),
      this.refreshing(translate('editor.camp.delete'), deps.deleteCamp, 'danger small'),
    );
  }

  spawnPanel(): void {
    const { deps } = this;
    const spawn = deps.getSpawn();
    this.section(
      translate('editor.spawn.title'),
      editorHint(translate('editor.spawn.hint')),
      ...(spawn
        ? [
            editorChosen(
              translate('editor.spawn.position', { x: formatEditorNumber(spawn.x), z: formatEditorNumber(spawn.z) }),
            ),
            this.refreshing(translate('editor.spawn.clear'), deps.clearSpawn, 'small'),
          ]
        : [editorMuted(translate('editor.spawn.unset'))]),
    );
  }

  regionPanel(): void {
    const { deps } = this;
    this.section(
      translate('editor.region.title'),
      editorHint(translate('editor.region.hint')),
      ...(deps.getViewMode() === '3d' ? [editorHint(translate('editor.region.hint3d'))] : []),
      editorRow(
        editorButton(translate('editor.region.copy'), deps.copyRegion),
        editorButton(translate('editor.region.pasteBeside'), deps.pasteBeside),
      ),
    );
  }

  erasePanel(): void {
    this.section(
      translate('editor.eraseTool.title'),
      editorHint(translate('editor.eraseTool.hint')),
      editorHint(translate('editor.eraseTool.blockerHint')),
    );
  }

  selectionPanel(): void {
    const { deps } = this;
    const placement = deps.getSelection();
    const marker = placement ? null : deps.getMarkerSelection();
    const footprints = editorToggle(
      translate('editor.selection.footprints'),
      deps.getFootprints(),
      deps.setFootprints,
    ).root;
    const content = placement
      ? this.placementControls(placement)
      : marker
        ? [
            editorChosen(marker.label),
            coordField(translate('editor.selection.x'), marker.x, (value) => deps.updateMarker('x', value)),
            coordField(translate('editor.selection.z'), marker.z, (value) => deps.updateMarker('z', value)),
            this.refreshing(translate('editor.marker.reset'), deps.resetMarker, 'small'),
          ]
        : [editorMuted(translate('editor.selection.none'))];
    this.section(translate('editor.selection.title'), ...content, footprints);
  }

  private placementControls(placement: SelectionView): HTMLElement[] {
    const { deps } = this;
    const { assetLabel, x, z, rotY, scale, collide, collideRadius, ownReach } = placement;
    const commit = (patch: PlacementPatch) => deps.updateSelection(patch, true);
    const preview = (patch: PlacementPatch) => deps.updateSelection(patch, false);
    const toRadians = (degrees: number) => (degrees * FULL_TURN) / 360;
    const radius = collide
      ? [
          editorSlider(translate('editor.selection.radius'), {
            min: minCollideRadius,
            max: maxCollideRadius,
            step: 0.1,
            format: formatEditorNumber,
            value: collideRadius ?? ownReach ?? autoCollideRadius(scale),
            onInput: (value) => preview({ collideRadius: value }),
            onChange: (value) => commit({ collideRadius: value }),
          }).root,
          editorButton(
            translate('editor.selection.radiusAuto'),
            () => {
              commit({ collideRadius: null });
              this.refresh();
            },
            'small',
            translate('editor.selection.radiusAutoTitle'),
          ),
          editorHint(translate('editor.selection.radiusHint')),
          ...(ownReach === undefined ? [] : [editorHint(translate('editor.selection.ownBodyHint'))]),
        ]
      : [];
    return [
      editorChosen(translate('editor.selection.asset', { name: assetLabel })),
      coordField(translate('editor.selection.x'), x, (value) => commit({ x: value })),
      coordField(translate('editor.selection.z'), z, (value) => commit({ z: value })),
      editorSlider(translate('editor.selection.rotation'), {
        min: 0,
        max: 360,
        step: 1,
        value: degreesOf(rotY),
        onInput: (degrees) => preview({ rotY: toRadians(degrees) }),
        onChange: (degrees) => commit({ rotY: toRadians(degrees) }),
      }).root,
      this.scaleSlider(
        translate('editor.selection.scale'),
        scale,
        (value) => preview({ scale: value }),
        (value) => commit({ scale: value }),
      ),
      editorToggle(translate('editor.selection.collide'), collide, (isOn) => {
        commit({ collide: isOn });
        this.refresh();
      }).root,
      ...radius,
      editorRow(
        editorButton(translate('editor.selection.duplicate'), deps.duplicateSelection),
        editorButton(translate('editor.selection.delete'), deps.deleteSelection, 'danger'),
      ),
      editorHint(translate('editor.selection.moveHint')),
      editorHint(translate('editor.selection.wheelHint')),
      editorHint(translate('editor.selection.deleteHint')),
    ];
  }

  private layersPanel(): void {
    const { deps } = this;
    const layers = editorElement('div', 'ed-layers');
    for (const { kind, label, visible, colour = '' } of deps.layers()) {
      const { root } = editorToggle(label, visible, (isOn) => deps.toggleLayer(kind, isOn));
      // As its marks on the map.
      root.style.accentColor = colour;
      layers.append(root);
    }
    this.section(translate('editor.layers.title'), layers);
    const zones = deps.zones().map(({ id, name }) => editorButton(name, () => deps.frameZone(id), 'small'));
    const row = editorRow(editorButton(translate('editor.frame.all'), deps.frameAll, 'small'), ...zones);
    row.classList.add('ed-wrap');
    this.section(translate('editor.frame.title'), row);
  }

  private scaleSlider(
    label: string,
    scale: number,
    onInput: (scale: number) => void,
    onChange?: (scale: number) => void,
  ): HTMLElement {
    return editorSlider(label, {
      ...placeScales,
      step: 0.1,
      format: formatEditorNumber,
      value: clamp(scale, placeScales.min, placeScales.max),
      onInput,
      onChange,
    }).root;
  }

  private refreshing(label: string, action: () => void, classes: string): HTMLElement {
    const act = (): void => {
      action();
      this.refresh();
    };
    return editorButton(label, act, classes);
  }

  private section(title: string, ...content: HTMLElement[]): void {
    const section = editorSection(title);
    section.append(...content);
    this.root.append(section);
  }
}
