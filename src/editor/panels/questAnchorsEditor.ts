// Where the stages of the campaign's quests are played, put by hand. The plans belong to this browser, not to the map.

import { kal7ArcMaps } from '../../game/content/kal7/arc/arcMaps';
import { type Kal7ArcQuestDef, type Kal7ArcStage, kal7StagePointCount } from '../../game/content/kal7/arc/arcQuest';
import { kal7ArcQuests } from '../../game/content/kal7/arc/arcQuests';
import { kal7StageObjectivePoint } from '../../game/content/kal7/arc/objectivePoints';
import type { Kal7ArcMapProjection } from '../../game/content/kal7/arc/projection';
import type { Point } from '../../game/content/shared/geometry';
import { spreadOverlappingPoints } from '../../game/content/shared/spreadPoints';
import type { EntityTextRef } from '../../game/content/textKeys';
import { contentTranslation } from '../../game/language/contentTranslation';
import { translate } from '../../game/language/translate';
import {
  coordField,
  editorButton,
  editorChosen,
  editorElement,
  editorHint,
  editorMuted,
  editorRow,
  editorSelect,
  shownCoordinate,
} from '../kit/elements';
import { chooseFile, offerDownload } from '../kit/files';
import {
  type AnchorIssue,
  type AnchorPlan,
  addAnchorPlan,
  anchorDocumentOf,
  checkAnchorPlan,
  findAnchorPlan,
  maxAnchorPoints,
  parseAnchorDocument,
  type QuestAnchorDocument,
  removeAnchorPoint,
  setAnchorPoint,
} from '../model/anchorPlans';

export interface QuestAnchorsEditorDeps {
  projections: readonly Kal7ArcMapProjection[];
  storage: Storage | null;
  onOverlay(points: readonly Point[], selected: number | null): void;
  onPositionMode(isActive: boolean): void;
  onFocus(point: Point): void;
  onVisibilityChange(isVisible: boolean): void;
  toast(text: string): void;
  error(text: string): void;
}

const STORAGE_KEY = 'qel_editor_anchors';
const FILE_NAME = 'ostravel-quest-anchors.json';
const NEXT_TO = 5; // yards

const named = (ref: EntityTextRef, english: string): string => contentTranslation(ref) ?? english;

export class QuestAnchorsEditor {
  readonly root = editorElement('aside', 'ed-quest-editor');
  private document: QuestAnchorDocument;
  private visible = false;
  private mapId = kal7ArcQuests[0]?.mapId ?? '';
  private questId = kal7ArcQuests[0]?.questId ?? '';
  private stageIndex = 0;
  private selectedPoint = 0;
  private positioning = false;
  private readonly warnings = editorElement('div', 'ed-anchor-warnings');

  constructor(
    parent: HTMLElement,
    private readonly deps: QuestAnchorsEditorDeps,
  ) {
    this.root.id = 'quest-spatial-editor';
    this.root.setAttribute('aria-label', translate('editor.questEditor.label'));
    parent.append(this.root);
    this.document = this.restored() ?? anchorDocumentOf([]);
    this.render();
    this.setVisible(false);
    // From another tab, whose plans the next change here would otherwise replace.
    window.addEventListener('storage', ({ key }) => {
      if (key !== STORAGE_KEY) return;
      this.document = this.restored() ?? this.document;
      this.render();
      this.syncOverlay();
    });
  }

  get isVisible(): boolean {
    return this.visible;
  }
  get isPositioning(): boolean {
    return this.visible && this.positioning;
  }

  readonly toggle = (): void => this.setVisible(!this.visible);
  readonly open = (): void => this.setVisible(true);

  setVisible(isShown: boolean): void {
    const changed = isShown !== this.visible;
    this.visible = isShown;
    this.root.classList.toggle('visible', isShown);
    this.root.setAttribute('aria-hidden', String(!isShown));
    this.root.inert = !isShown;
    if (!isShown) this.cancelPositioning();
    if (changed) this.deps.onVisibilityChange(isShown);
    if (changed && isShown) this.render();
    this.syncOverlay();
  }

  /** For a play test: later changes don't reach it. */
  snapshotDocument(): QuestAnchorDocument {
    return anchorDocumentOf(this.document.plans);
  }

  currentQuest(): Kal7ArcQuestDef | undefined {
    return kal7ArcQuests.find(({ questId }) => questId === this.questId);
  }
  currentStage(): Kal7ArcStage | undefined {
    return this.currentQuest()?.stages[this.stageIndex];
  }

  /** The game's own points. */
  currentDefaultPlan(): AnchorPlan | null {
    const { questId, stageIndex } = this;
    const quest = this.currentQuest();
    const stage = this.currentStage();
    if (!quest || !stage) return null;
    const points: Point[] = [];
    for (let i = 0; i < Math.min(maxAnchorPoints, kal7StagePointCount(stage)); i++) {
      const point = kal7StageObjectivePoint(questId, stage, i, this.deps.projections);
      if (point) points.push({ x: point.x, z: point.z });
    }
    return points.length > 0 ? { mapId: quest.mapId, questId, stageIndex, points } : null;
  }

  currentPlan(): AnchorPlan | null {
    return findAnchorPlan(this.document, this.questId, this.stageIndex) ?? this.currentDefaultPlan();
  }

  /**
   * The first change of a stage begins with the game's points, so that the others stay where they were. Only those that
   * lie on top of each other are moved apart, as a plan may not have such.
   */
  ensureCurrentPlan(): AnchorPlan {
    const { questId, stageIndex } = this;
    const own = findAnchorPlan(this.document, questId, stageIndex);
    if (own) return own;
    const given = this.currentDefaultPlan();
    if (!given) throw new Error('Selected quest stage has no world anchor');
    const plan = { ...given, points: spreadOverlappingPoints(`${questId}:${stageIndex}`, given.points) };
    this.document = addAnchorPlan(this.document, plan);
    return plan;
  }

  beginPositioning(index: number): void {
    if (!this.currentPlan()?.points[index]) return;
    this.selectedPoint = index;
    this.positioning = true;
    this.deps.onPositionMode(true);
    this.render();
    this.syncOverlay();
  }

  /** Answers whether somebody waited for it. */
  placeSelectedPoint({ x, z }: Point): boolean {
    if (!this.isPositioning) return false;
    this.positioning = false;
    this.setPoint(this.selectedPoint, { x, z });
    return true;
  }

  cancelPositionMode(): void {
    this.cancelPositioning();
    this.render();
    this.syncOverlay();
  }

  addPoint(): void {
    const { points } = this.ensureCurrentPlan();
    if (points.length >= maxAnchorPoints) return;
    const last = points.at(-1);
    this.selectedPoint = points.length;
    this.setPoint(points.length, { x: (last?.x ?? 0) + NEXT_TO, z: last?.z ?? 0 });
  }

  removePoint(index: number): void {
    const { questId, stageIndex, points } = this.ensureCurrentPlan();
    this.document = removeAnchorPoint(this.document, questId, stageIndex, index);
    this.selectedPoint = Math.max(0, Math.min(this.selectedPoint, points.length - 2));
    this.cancelPositioning();
    this.changed();
  }

  /**
   * Comes from a field that is just being left, often for a button of this panel. That button must still be there when
   * the pointer is released, and so must the focus: only texts change.
   */
  updateCoordinate(index: number, axis: 'x' | 'z', text: string): void {
    const value = text.trim() === '' ? Number.NaN : Number(text);
    const point = this.currentPlan()?.points[index];
    if (!point || !Number.isFinite(value)) return;
    this.movePoint(index, { ...point, [axis]: value });
    this.keep();
    // The first change may also have moved apart what lay on top of each other.
    for (const input of this.root.querySelectorAll<HTMLInputElement>('[data-coordinate] input')) {
      const [shown, at] = input.closest<HTMLElement>('[data-coordinate]')?.dataset.coordinate?.split('-') ?? [];
      const moved = this.currentPlan()?.points[Number(at)];
      if (moved) input.value = shownCoordinate(moved[shown as 'x' | 'z']);
    }
    this.warn();
    this.syncOverlay();
  }

  exportDocument(): void {
    offerDownload(FILE_NAME, JSON.stringify(this.document, null, 2));
    this.deps.toast(translate('editor.questEditor.exported'));
  }

  async importDocument(): Promise<void> {
    const text = await (await chooseFile('application/json,.json'))?.text().catch(() => '');
    if (text === undefined) return;
    const read = this.parsed(text);
    if (!read) {
      this.deps.error(translate('editor.questEditor.importFailed'));
      return;
    }
    this.document = read;
    this.selectedPoint = 0;
    this.cancelPositioning();
    this.changed();
    this.deps.toast(translate('editor.questEditor.imported'));
  }

  /** A drop-down whose letters choose no tool. */
  select(focusKey: string, options: { id: string; label: string }[], chosen: string, onChange: (id: string) => void) {
    const select = editorSelect(options, chosen, (id) => {
      onChange(id);
      this.restoreFocus(focusKey);
    });
    select.dataset.questFocus = focusKey;
    return select;
  }

  restoreFocus(key: string): void {
    this.root.querySelector<HTMLElement>(`[data-quest-focus="${key}"]`)?.focus();
  }

  private movePoint(index: number, point: Point): void {
    const { questId, stageIndex } = this.ensureCurrentPlan();
    this.document = setAnchorPoint(this.document, questId, stageIndex, index, point);
  }

  private setPoint(index: number, point: Point): void {
    this.movePoint(index, point);
    this.changed();
  }

  private keep(): void {
    try {
      this.deps.storage?.setItem(STORAGE_KEY, JSON.stringify(this.document));
    } catch {
      // It stays in memory, and can still be exported.
    }
  }

  private changed(): void {
    this.keep();
    this.render();
    this.syncOverlay();
  }

  private cancelPositioning(): void {
    if (!this.positioning) return;
    this.positioning = false;
    this.deps.onPositionMode(false);
  }

  private syncOverlay(): void {
    const plan = this.visible ? this.currentPlan() : null;
    this.deps.onOverlay(plan?.points ?? [], plan ? this.selectedPoint : null);
  }

  private restored(): QuestAnchorDocument | null {
    try {
      return this.parsed(this.deps.storage?.getItem(STORAGE_KEY) ?? '');
    } catch {
      return null;
    }
  }

  private parsed(text: string): QuestAnchorDocument | null {
    try {
      return parseAnchorDocument(JSON.parse(text));
    } catch {
      return null;
    }
  }

  private choose(mapId: string, questId: string, stageIndex: number): void {
    Object.assign(this, { mapId, questId, stageIndex, selectedPoint: 0 });
    this.cancelPositioning();
    this.render();
    this.syncOverlay();
  }

  private render(): void {
    const { mapId, questId, stageIndex } = this;
    const quests = kal7ArcQuests.filter((quest) => quest.mapId === mapId);
    const firstOf = (id: string): string => kal7ArcQuests.find((quest) => quest.mapId === id)?.questId ?? '';
    const maps = kal7ArcMaps.map(({ mapId: id, name }) => ({
      id,
      label: named({ kind: 'zone', id: `kal7_${id}`, field: 'name' }, name),
    }));
    const stages = this.currentQuest()?.stages ?? [];
    const head = editorElement('div', 'ed-quest-head');
    head.append(
      editorElement('h2', 'ed-section-title', translate('editor.questEditor.title')),
      editorButton(translate('editor.questEditor.close'), () => this.setVisible(false), 'small'),
    );
    const field = (caption: string, control: HTMLElement): HTMLElement => {
      const label = editorElement('label', 'ed-field');
      control.className = '';
      label.append(editorElement('span', '', caption), control);
      return label;
    };
    this.root.replaceChildren(
      head,
      editorHint(translate('editor.questEditor.hint')),
      field(
        translate('editor.questEditor.map'),
        this.select('map', maps, mapId, (id) => this.choose(id, firstOf(id), 0)),
      ),
      field(
        translate('editor.questEditor.quest'),
        this.select(
          'quest',
          quests.map(({ questId: id, title }) => ({
            id,
            label: `${id} ${named({ kind: 'quest', id, field: 'title' }, title)}`,
          })),
          questId,
          (id) => this.choose(mapId, id, 0),
        ),
      ),
      field(
        translate('editor.questEditor.stage'),
        this.select(
          'stage',
          stages.map(({ text }, index) => ({
            id: String(index),
            label: `${index + 1}. ${named({ kind: 'questObjective', questId, objectiveIndex: index }, text)}`,
          })),
          String(stageIndex),
          (id) => this.choose(mapId, questId, Number(id)),
        ),
      ),
      ...this.points(),
      editorRow(
        editorButton(translate('editor.questEditor.export'), () => this.exportDocument(), 'small'),
        editorButton(translate('editor.questEditor.import'), () => void this.importDocument(), 'small'),
      ),
    );
  }

  private points(): HTMLElement[] {
    const plan = this.currentPlan();
    const stage = this.currentStage();
    if (!plan || !stage) return [editorMuted(translate('editor.questEditor.noAnchor'))];
    const list = editorElement('div', 'ed-anchor-list');
    for (const [index, point] of plan.points.entries()) list.append(this.pointRow(index, point));
    const add = editorButton(
      translate('editor.questEditor.add'),
      () => this.refocus('add', () => this.addPoint()),
      'small',
    );
    add.dataset.questFocus = 'add';
    this.warn();
    const actions = [add];
    if (this.positioning)
      actions.push(
        editorButton(translate('editor.questEditor.cancelPosition'), () => this.cancelPositionMode(), 'small primary'),
      );
    return [
      ...(this.positioning ? [editorChosen(translate('editor.questEditor.positioning'))] : []),
      list,
      this.warnings,
      editorRow(...actions),
    ];
  }

  private warn(): void {
    const plan = this.currentPlan();
    const stage = this.currentStage();
    if (!plan || !stage) return;
    const issues = checkAnchorPlan(plan, Math.min(maxAnchorPoints, kal7StagePointCount(stage)));
    this.warnings.replaceChildren(...issues.map((issue) => editorElement('p', 'ed-hint ed-warning', wordsFor(issue))));
  }

  private pointRow(index: number, point: Point): HTMLElement {
    const row = editorElement('div', index === this.selectedPoint ? 'ed-anchor active' : 'ed-anchor');
    const coordinate = (axis: 'x' | 'z') => {
      const change = (value: number): void => this.updateCoordinate(index, axis, String(value));
      const field = coordField(axis.toUpperCase(), point[axis], change);
      field.dataset.coordinate = `${axis}-${index}`;
      return field;
    };
    const button = (key: string, label: string, act: () => void, classes = ''): HTMLElement => {
      const element = editorButton(label, () => this.refocus(`${key}-${index}`, act), `small ${classes}`);
      element.dataset.questFocus = `${key}-${index}`;
      return element;
    };
    row.append(
      editorElement('span', 'ed-anchor-number', String(index + 1)),
      coordinate('x'),
      coordinate('z'),
      button('position', translate('editor.questEditor.position'), () => this.beginPositioning(index)),
      button('focus', translate('editor.questEditor.focus'), () =>
        this.deps.onFocus(this.currentPlan()?.points[index] ?? point),
      ),
      button('remove', translate('editor.questEditor.remove'), () => this.removePoint(index), 'danger'),
    );
    return row;
  }

  private refocus(key: string, act: () => void): void {
    act();
    this.restoreFocus(key);
  }
}

function wordsFor(issue: AnchorIssue): string {
  if (issue.code === 'point_count') {
    const { expected, actual } = issue;
    return translate('editor.questEditor.issueCount', { expected, actual });
  }
  const index = issue.pointIndex + 1;
  if (issue.code === 'invalid_coordinate') return translate('editor.questEditor.issueCoordinate', { index });
  return translate('editor.questEditor.issueOverlap', { index, other: issue.otherPointIndex + 1 });
}
