import '../../game/language/en/auraWindows';
import { localizeTalentName } from '../../game/language/contentNames';
import { contentText } from '../../game/language/contentText';
import { type TextKey, translate } from '../../game/language/translate';
import { buildDropdown } from '../hud/popups/dropdown';
import type { HudServices } from '../hud/services';
import { capturePointer } from '../hud/windowGestures';
import { byId, makeElement } from '../kit/elements';
import { type FocusHandle, setDialogA11y } from '../kit/focus';
import { focusByKey } from '../kit/repaint';
import { choiceRow, optionButton, rangeRow } from '../windows/options/rows';
import type { AlertFrame } from './alertFrame';
import type { AuraOverlayFrames } from './auraOverlayFrames';
import { type AuraOverlayLayout, SIZE_RANGE } from './configStore';
import type { AuraOverlayDef } from './procDefs';

const PARTS = ['icon', 'arcs', 'groundRing'] as const;
type Part = (typeof PARTS)[number];

const NUDGE = 0.01; // of the screen
/** Style pixels at a size of 1, from a point a little below the middle of the screen. */
const CRESCENT = { centreY: 0.56, out: 130, halfHeight: 100, grab: 24 };
const DIRECTIONS = [
  { key: 'ArrowLeft', sign: '←', name: 'left', dx: -1, dy: 0 },
  { key: 'ArrowUp', sign: '↑', name: 'up', dx: 0, dy: -1 },
  { key: 'ArrowDown', sign: '↓', name: 'down', dx: 0, dy: 1 },
  { key: 'ArrowRight', sign: '→', name: 'right', dx: 1, dy: 0 },
] as const;

export function procLabel({ labelKey, talentChoice, iconAbilityId }: AuraOverlayDef): string {
  if (labelKey) return translate(labelKey);
  if (talentChoice) return localizeTalentName(talentChoice.name);
  return contentText({ kind: 'ability', id: iconAbilityId, field: 'name' });
}

/** The nearest pair of crescents within reach of a point, which is counted from their common centre. */
export function crescentAt({ frames, layout }: AuraOverlayFrames, x: number, y: number): AlertFrame | undefined {
  const hits = frames.flatMap((frame) => {
    const size = frame.config.arcsScale * layout.crescentBlockScale;
    const beyond = Math.max(0, Math.abs(y) - CRESCENT.halfHeight * size);
    const distance = Math.hypot(Math.abs(x) - CRESCENT.out * size, beyond);
    return frame.config.showArcs && distance <= CRESCENT.grab * Math.max(1, size) ? { frame, distance } : [];
  });
  return hits.sort((a, b) => a.distance - b.distance).at(0)?.frame;
}

/** While it stands, all alerts are lit and take the pointer. It lives from "Reposition" to "Done". */
export class PlacementToolbar {
  private readonly root = makeElement('div', { id: 'aura-placement', class: 'panel' });
  private readonly alerts: AuraOverlayFrames;
  private readonly focus: FocusHandle;
  private readonly listening = new AbortController();
  private frame: AlertFrame;
  private part: Part = 'icon';
  private dragged: { pointerId: number; x: number; y: number } | null = null;

  constructor(
    private readonly hud: HudServices,
    private readonly onDone: () => void,
  ) {
    const { signal } = this.listening;
    this.alerts = hud.overlays.procAlerts;
    this.frame = this.alerts.frames[0];
    const screen = this.alerts.root;
    screen.classList.add('placement');
    screen.addEventListener('pointerdown', (event) => this.onPress(event), { signal });
    screen.addEventListener('pointermove', (event) => this.onMove(event), { signal });
    screen.addEventListener('lostpointercapture', () => this.drop(), { signal });
    // The keys stay with the toolbar.
    screen.addEventListener('mousedown', (event) => event.preventDefault(), { signal });
    this.root.addEventListener('keydown', (event) => this.onKey(event));
    byId('ui').append(this.root);
    this.render();
    this.focus = hud.focus.open({ root: () => this.root, returnFocusTo: null });
    this.focus.focusFirst('.aura-nudge');
  }

  close(): void {
    this.listening.abort();
    this.alerts.root.classList.remove('placement');
    this.focus.release(false);
    this.root.remove();
  }

  render(): void {
    const { root, alerts } = this;
    const focused = root.contains(document.activeElement) ? (document.activeElement as HTMLElement) : null;
    if (!alerts.frames.includes(this.frame)) this.frame = alerts.frames[0];
    alerts.root.dataset.part = this.part;
    for (const frame of alerts.frames) frame.root.classList.toggle('placement-target', frame === this.frame);
    setDialogA11y(root, { label: translate('hudChrome.auraOverlay.reposition') });

    const parts = PARTS.map((value) => ({ value, labelKey: `hudChrome.auraOverlay.${value}` as const }));
    const row = (...controls: HTMLElement[]) => makeElement('div', { class: 'aura-placement-row' }, ...controls);
    root.replaceChildren(
      row(
        this.procChooser(),
        choiceRow('hudChrome.auraOverlay.part', parts, this.part, (part) => this.select(this.frame, part)),
        ...DIRECTIONS.map((direction) => this.nudgeButton(direction)),
      ),
      row(
        this.blockSize('hudChrome.auraOverlay.arcs', 'crescentBlockScale'),
        this.blockSize('hudChrome.auraOverlay.groundRing', 'groundRingBlockScale'),
      ),
      row(
        makeElement('p', { class: 'set-note' }, translate('hudChrome.auraOverlay.placementHint')),
        optionButton(translate('hudChrome.auraOverlay.reset'), 'reset', '', () => alerts.reset(this.frame)),
        optionButton(translate('hudChrome.auraOverlay.done'), 'done', 'btn-primary', this.onDone),
      ),
    );
    if (focused) focusByKey(root, focused.dataset.focusKey, 'proc');
  }

  private procChooser(): HTMLElement {
    const { frames } = this.alerts;
    const options = frames.map(({ def }) => ({ value: def.id, label: procLabel(def) }));
    const choose = (id: string) => this.select(frames.find(({ def }) => def.id === id) ?? this.frame, this.part);
    const ariaLabel = translate('hudChrome.auraOverlay.proc');
    const chooser = buildDropdown(options, this.frame.def.id, choose, '', { ariaLabel });
    chooser.firstElementChild?.setAttribute('data-focus-key', 'proc');
    return chooser;
  }

  private nudgeButton({ key, sign, name, dx, dy }: (typeof DIRECTIONS)[number]): HTMLElement {
    const reorders = this.part !== 'icon';
    const button = optionButton(sign, key, 'aura-nudge', () => this.nudge(dx, dy), reorders && dx === 0);
    const order = dx < 0 ? 'moveEarlier' : 'moveLater';
    button.title = translate(reorders && dx ? `hudChrome.auraOverlay.${order}` : `hudChrome.auraOverlay.nudge.${name}`);
    button.setAttribute('aria-label', button.title);
    return button;
  }

  private blockSize(labelKey: TextKey, field: keyof AuraOverlayLayout): HTMLElement {
    const { alerts } = this;
    return rangeRow(labelKey, SIZE_RANGE, alerts.layout[field], (size) => alerts.patchLayout({ [field]: size }));
  }

  private select(frame: AlertFrame, part: Part): void {
    this.frame = frame;
    this.part = part;
    this.render();
  }

  /** An icon moves; crescents and rings change places with their neighbours. */
  private nudge(dx: number, dy: number): void {
    const { alerts, frame } = this;
    const { iconPosX, iconPosY } = frame.config;
    if (this.part === 'icon') alerts.patch(frame, { iconPosX: iconPosX + dx * NUDGE, iconPosY: iconPosY + dy * NUDGE });
    else if (dx !== 0) alerts.reorder(frame, dx);
  }

  private onKey(event: KeyboardEvent): void {
    const direction = DIRECTIONS.find(({ key }) => key === event.key);
    if (event.key === 'Escape') this.onDone();
    else if (direction && !(event.target instanceof HTMLInputElement)) this.nudge(direction.dx, direction.dy);
    else return;
    event.preventDefault();
    event.stopPropagation();
  }

  private onPress({ button, target, pointerId, clientX, clientY }: PointerEvent): void {
    if (button !== 0) return;
    const scale = this.hud.uiScale();
    const byIcon = this.alerts.frames.find(({ icon }) => icon === target);
    const x = (clientX - innerWidth / 2) / scale;
    const frame = byIcon ?? crescentAt(this.alerts, x, (clientY - innerHeight * CRESCENT.centreY) / scale);
    if (frame) this.select(frame, byIcon ? 'icon' : 'arcs');
    if (!byIcon) return;
    const { iconPosX, iconPosY } = byIcon.config;
    this.dragged = { pointerId, x: clientX - iconPosX * innerWidth, y: clientY - iconPosY * innerHeight };
    this.frame.root.classList.add('dragging');
    capturePointer(this.alerts.root, pointerId);
  }

  private onMove({ pointerId, clientX, clientY }: PointerEvent): void {
    if (pointerId !== this.dragged?.pointerId) return;
    const { x, y } = this.dragged;
    this.alerts.patch(this.frame, { iconPosX: (clientX - x) / innerWidth, iconPosY: (clientY - y) / innerHeight });
  }

  private drop(): void {
    this.dragged = null;
    this.frame.root.classList.remove('dragging');
  }
}
