import '../../game/language/en/meters';
import { classDefs } from '../../game/content/classes/classDefs';
import { cssColor } from '../../game/content/shared/colors';
import { clamp } from '../../game/content/shared/numbers';
import { contentText } from '../../game/language/contentText';
import { type TextKey, translate } from '../../game/language/translate';
import type { Entity } from '../../game/sim/world/entity';
import { MeterFrame } from '../frames/meterFrame';
import type { HudServices } from '../hud/services';
import { append, byId, makeElement } from '../kit/elements';
import { cssPercent } from '../kit/frameText';
import { type UiIconName, uiIconHtml } from '../kit/uiIcons';
import type { Encounter, EncounterTally } from './encounterTally';
import {
  hasLiveThreat,
  METER_TABS,
  type MeterRow,
  type MeterTab,
  meterRows,
  threatSubject,
  viewedEncounter,
} from './meterModel';
import { amountText, amountWithRate, breakdownHtml, durationText, TAB_LABELS, tabLabel } from './meterWords';

const NARROWEST_BAR = 0.04;
const CLASSLESS = '#888888';
const LARGEST = { w: 560, h: 720 };

/** By the tab that a window starts with; the two that separate keep theirs. */
const WINDOWS = {
  dmg: { id: 'meters-window', storageKey: 'qel_frame_meters', smallest: { w: 180, h: 110 } },
  heal: { id: 'heal-window', storageKey: 'qel_frame_healing', smallest: { w: 150, h: 96 } },
  threat: { id: 'threat-window', storageKey: 'qel_frame_threat', smallest: { w: 150, h: 96 } },
} as const;

export interface MeterHost {
  hud: HudServices;
  data: EncounterTally;
  onClose(window: MeterWindow): void;
  openTabMenu(tab: MeterTab, x: number, y: number): void;
}

const mobName = ({ templateId, name }: Pick<Entity, 'templateId' | 'name'>) =>
  contentText({ kind: 'mob', id: templateId, field: 'name', source: name });

const barColor = ({ cls }: MeterRow) => `${cls ? cssColor(classDefs[cls].color) : CLASSLESS}cc`;

/** A row keeps its element, so that tooltip and focus stay while the numbers run. */
class Bar {
  readonly root = makeElement('div', { class: 'mt-row', tabindex: '0' });
  readonly fill = append(this.root, 'i', 'mt-fill');
  readonly label = append(this.root, 'span', 'mt-label');
  readonly number = append(this.root, 'span', 'mt-num');
  row: MeterRow | null = null;
}

/** One meter: the main one with its three tabs, or one that was separated from it. */
export class MeterWindow {
  readonly root: HTMLElement;
  readonly frame: MeterFrame;
  isOpen = false;
  private viewIdx = 0;
  private readonly tabs = new Map<MeterTab, HTMLElement>();
  private readonly buttons: { button: HTMLElement; label: TextKey }[] = [];
  private readonly view;
  private readonly sub;
  private readonly hint;
  private readonly rows;
  private readonly bars: Bar[] = [];

  constructor(
    private readonly host: MeterHost,
    public tab: MeterTab,
  ) {
    const { id, storageKey, smallest } = WINDOWS[tab];
    const isMain = tab === 'dmg';
    this.root = byId('ui').appendChild(makeElement('section', { id, class: 'panel mt-panel', hidden: '' }));
    const title = append(this.root, 'div', 'panel-title');
    if (isMain) for (const each of METER_TABS) this.addTab(title, each);
    else this.tabs.set(tab, append(title, 'span', 'mt-title-label'));
    this.addButton(title, 'close', isMain ? 'hud.meters.close' : 'hudChrome.meters.dock', () => host.onClose(this));
    const pager = append(this.root, 'div', 'mt-pager');
    this.addButton(pager, 'prev', 'hud.meters.olderSegment', () => this.page(1));
    this.view = append(pager, 'div', 'mt-view');
    this.addButton(pager, 'next', 'hud.meters.newerSegment', () => this.page(-1));
    this.sub = append(this.root, 'div', 'mt-sub');
    this.rows = append(this.root, 'div', 'mt-rows');
    this.hint = append(this.rows, 'div', 'mt-hint');
    this.frame = new MeterFrame(
      {
        el: this.root,
        handles: [title, this.view, this.sub],
        storageKey,
        fallbackSize: smallest,
        limits: { min: smallest, max: LARGEST },
      },
      host.hud,
    ).init();
  }

  setOpen(open: boolean): void {
    this.isOpen = open;
    this.root.hidden = !open;
    this.frame.refresh();
    this.render();
  }

  showTab(tab: MeterTab): void {
    this.tab = tab;
    this.render();
  }

  page(delta: number): void {
    this.viewIdx = clamp(this.viewIdx + delta, 0, this.host.data.history.length + 1);
    this.render();
  }

  /** Says every text anew, of which the page gets only those that differ; so it follows the language by itself. */
  render(): void {
    if (!this.isOpen) return;
    const { tab } = this;
    const { hud, data } = this.host;
    const { writer } = hud;
    const { encounter, name } = viewedEncounter(data, this.viewIdx);
    const subject = tab === 'threat' ? threatSubject(hud.world(), encounter) : undefined;
    const rows = meterRows(hud.world(), tab, encounter, subject);
    const view = translate(`hud.meters.${name}`, { index: this.viewIdx });
    const counted = encounter?.tallies.size ? encounter : null;
    const explains = !counted && this.viewIdx === 0 && tab !== 'threat';

    this.paintControls();
    writer.setText(this.view, translate('hud.meters.title', { tab: tabLabel(tab), view }));
    writer.setText(this.sub, this.subtitle(counted, view, subject));
    writer.setText(this.hint, explains ? translate('hudChrome.meters.autoShowHint') : '');
    while (this.bars.length < rows.length) this.addBar();
    for (const [index, bar] of this.bars.entries()) this.paintBar(bar, rows[index] ?? null, encounter?.duration ?? 1);
  }

  private subtitle(encounter: Encounter | null, view: string, subject?: Entity): string {
    if (hasLiveThreat(subject)) return translate('hud.meters.target', { name: mobName(subject) });
    if (!encounter) return translate('hud.meters.noCombat');
    const name = encounter.mainMob && mobName(encounter.mainMob);
    if (this.tab !== 'threat') {
      return translate('hud.meters.segmentSummary', {
        label: name ?? view,
        duration: durationText(encounter.duration),
      });
    }
    return name ? translate('hudChrome.meters.threatFallback', { name }) : translate('hud.meters.noTargetEngaged');
  }

  private paintControls(): void {
    const { writer } = this.host.hud;
    const isMain = this.tabs.size > 1;
    writer.setAttr(this.root, 'aria-label', tabLabel(this.tab));
    for (const [tab, element] of this.tabs) {
      writer.setText(element, translate(TAB_LABELS[tab][isMain ? 'short' : 'full']));
      if (!isMain) continue;
      writer.toggleClass(element, 'on', tab === this.tab);
      writer.setAttr(element, 'aria-pressed', String(tab === this.tab));
      writer.setAttr(element, 'title', tab === 'dmg' ? null : translate('hudChrome.meters.separateHint'));
    }
    for (const { button, label } of this.buttons) {
      writer.setAttr(button, 'title', translate(label));
      writer.setAttr(button, 'aria-label', translate(label));
    }
  }

  private paintBar(bar: Bar, row: MeterRow | null, seconds: number): void {
    const { writer } = this.host.hud;
    bar.row = row;
    writer.setDisplay(bar.root, row ? 'flex' : 'none');
    if (!row) return;
    writer.setWidth(bar.fill, cssPercent(Math.max(NARROWEST_BAR, row.fill)));
    writer.setStyleProp(bar.fill, 'background-color', barColor(row));
    writer.setText(bar.label, row.petName ?? row.name);
    writer.setText(bar.number, this.tab === 'threat' ? amountText(row.value) : amountWithRate(row.value, seconds));
    writer.toggleClass(bar.root, 'aggro', row.aggro);
    writer.setAttr(bar.root, 'aria-description', row.aggro ? translate('hudChrome.meters.holdsAggro') : null);
  }

  private addBar(): void {
    const bar = new Bar();
    const { hud, data } = this.host;
    hud.attachTooltip(bar.root, () =>
      bar.row ? breakdownHtml(bar.row, this.tab, viewedEncounter(data, this.viewIdx).encounter) : '',
    );
    this.rows.append(bar.root);
    this.bars.push(bar);
  }

  private addTab(title: HTMLElement, tab: MeterTab): void {
    const button = title.appendChild(makeElement('button', { type: 'button', class: 'mt-tab', 'data-tab': tab }));
    button.addEventListener('click', () => this.showTab(tab));
    button.addEventListener('contextmenu', ({ clientX, clientY }) => this.host.openTabMenu(tab, clientX, clientY));
    this.tabs.set(tab, button);
  }

  private addButton(parent: HTMLElement, icon: UiIconName, label: TextKey, act: () => void): void {
    const button = parent.appendChild(makeElement('button', { type: 'button', class: `x-btn mt-${icon}` }));
    button.innerHTML = uiIconHtml(icon);
    button.addEventListener('click', act);
    this.buttons.push({ button, label });
  }
}
