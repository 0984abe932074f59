import '../../game/language/en/auraWindows';
import { formatNumber } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import { isHarmfulAura } from '../../game/sim/auras/auraKinds';
import type { Aura } from '../../game/sim/world/aura';
import { isListedOnOthers } from '../frames/auraIcons';
import { MeterFrame } from '../frames/meterFrame';
import { unitName } from '../frames/unitWords';
import type { HudPanel } from '../hud/panels';
import type { HudServices } from '../hud/services';
import { append, byId, makeElement } from '../kit/elements';
import { numberText } from '../kit/frameText';
import { uiIconHtml } from '../kit/uiIcons';
import { AuraRow } from './auraRow';
import { type Choices, readChoices, storeChoice } from './choices';
import { addButton, ChoicesControl, nameControl } from './choicesControl';
import './targetAuras.css';

// Style pixels, as in the style sheet.
const WIDTH = { all: 330, single: 220 };
const HEAD_HEIGHT = 48;
const ROW_HEIGHT = { plain: 24, withSource: 34 };
const LIMITS = { min: { w: 170, h: 100 }, max: { w: 640, h: 720 } };
const NO_AURAS: readonly Aura[] = [];

/** The debuffs or the buffs. Its rows are made once and filled anew, so tooltip and focus stay where they are. */
class Section {
  readonly root: HTMLElement;
  shown = 0;
  private readonly title: HTMLElement;
  private readonly count: HTMLElement;
  private readonly list: HTMLElement;
  private readonly rows: AuraRow[] = [];
  private readonly countText = numberText((shown, total) =>
    shown < total ? `${formatNumber(shown)}/${formatNumber(total)}` : formatNumber(total),
  );

  constructor(
    private readonly hud: HudServices,
    parent: HTMLElement,
    private readonly kind: 'debuff' | 'buff',
  ) {
    this.root = append(parent, 'section', `ta-${kind}-section`);
    const head = append(this.root, 'h3', 'ta-section-head');
    this.title = append(head, 'span', '');
    this.count = append(head, 'span', `ta-${kind}-count`);
    this.list = append(this.root, 'div', `ta-rows ta-${kind}-rows`);
  }

  relocalize(): void {
    this.title.textContent = translate(`hudChrome.targetAuras.${this.kind}s`);
  }

  paint(auras: readonly Aura[], filteredOut: boolean): void {
    const { writer } = this.hud;
    const { playerId } = this.hud.world();
    let total = 0;
    this.shown = 0;
    // The player's own come first: those are the ones he has to keep up.
    for (let pass = 0; pass < 2; pass++) {
      for (const aura of auras) {
        if ((aura.sourceId === playerId) !== (pass === 0) || !this.holds(aura)) continue;
        total++;
        if (!filteredOut) this.nextRow().paint(aura);
      }
    }
    for (let spare = this.shown; spare < this.rows.length; spare++) this.rows[spare].paint(null);
    writer.setText(this.count, this.countText(this.shown, total, 0));
    writer.toggleClass(this.root, 'empty-section', this.shown === 0);
  }

  private holds(aura: Aura): boolean {
    return isListedOnOthers(aura) && isHarmfulAura(aura) === (this.kind === 'debuff');
  }

  private nextRow(): AuraRow {
    if (this.shown === this.rows.length) {
      const row = new AuraRow(this.hud);
      this.list.append(row.root);
      this.rows.push(row);
    }
    return this.rows[this.shown++];
  }
}

/** What lies on the target, by name, with who put it there and how long it lasts. */
export class TargetAurasWindow implements HudPanel {
  private readonly root = makeElement('section', { id: 'target-auras-window', hidden: '' });
  private readonly choices = readChoices();
  private readonly title: HTMLElement;
  private readonly target: HTMLElement;
  private readonly lock: HTMLElement;
  private readonly sections: HTMLElement;
  private readonly debuffs: Section;
  private readonly buffs: Section;
  private readonly control: ChoicesControl;
  private readonly frame: MeterFrame;
  private unlocked = false;

  constructor(private readonly hud: HudServices) {
    const { root, choices } = this;
    const titleBar = append(byId('ui').appendChild(root), 'div', 'panel panel-title');
    this.title = append(titleBar, 'span', 'ta-title');
    this.target = append(titleBar, 'span', 'ta-target');
    this.sections = append(root, 'div', 'ta-sections');
    this.debuffs = new Section(hud, this.sections, 'debuff');
    this.buffs = new Section(hud, this.sections, 'buff');
    this.control = new ChoicesControl(
      { choices, choose: (name, value) => this.choose(name, value), uiScale: () => hud.uiScale() },
      root,
      titleBar,
    );
    this.lock = addButton(titleBar, 'x-btn ta-move-btn', () => this.setUnlocked(!this.unlocked));
    this.frame = new MeterFrame(
      {
        el: root,
        handles: [titleBar],
        storageKey: 'qel_frame_target_auras',
        fallbackSize: { w: WIDTH.all, h: this.preferredHeight },
        limits: LIMITS,
        canInteract: () => this.unlocked,
      },
      hud,
    ).init();
    if (!this.frame.isFramed) this.takePreferredSize();
    this.relocalize();
  }

  get isOpen(): boolean {
    return this.choices.visible && !this.hud.isMobileLayout();
  }

  toggle(): void {
    this.control.setOpen(false);
    this.setUnlocked(false);
    if (!this.hud.isMobileLayout()) this.choose('visible', !this.choices.visible);
  }

  everyTenth(): void {
    if (!this.isOpen) return;
    const { debuffs, buffs } = this;
    const { writer } = this.hud;
    const { player, entities } = this.hud.world();
    const target = entities.get(player.targetId ?? -1);
    debuffs.paint(target?.auras ?? NO_AURAS, this.choices.filter === 'buffs');
    buffs.paint(target?.auras ?? NO_AURAS, this.choices.filter === 'debuffs');
    writer.setText(this.target, target ? unitName(target) : '');
    writer.toggleClass(this.root, 'empty', debuffs.shown + buffs.shown === 0);
    writer.toggleClass(this.sections, 'only-one', debuffs.shown === 0 || buffs.shown === 0);
  }

  dismiss(): boolean {
    return this.control.setOpen(false);
  }

  layOut(): void {
    this.frame.refresh();
    this.showChoices();
  }

  relocalize(): void {
    this.title.textContent = translate('hudChrome.targetAuras.title');
    this.root.setAttribute('aria-label', this.title.textContent);
    this.debuffs.relocalize();
    this.buffs.relocalize();
    this.setUnlocked(this.unlocked);
    this.showChoices();
  }

  resetFrames(): void {
    this.frame.reset();
    this.takePreferredSize();
    this.setUnlocked(false);
  }

  private get rowHeight(): number {
    return this.choices.sources ? ROW_HEIGHT.withSource : ROW_HEIGHT.plain;
  }

  private get preferredHeight(): number {
    return HEAD_HEIGHT + this.choices.rows * this.rowHeight;
  }

  private get preferredWidth(): number {
    return this.choices.filter === 'all' ? WIDTH.all : WIDTH.single;
  }

  private takePreferredSize(): void {
    this.frame.setWidth(this.preferredWidth);
    this.frame.setHeight(this.preferredHeight);
  }

  private choose<Name extends keyof Choices>(name: Name, value: Choices[Name]): void {
    if (this.choices[name] === value) return;
    this.choices[name] = value;
    storeChoice(name, value);
    if (name === 'filter') this.frame.setWidth(this.preferredWidth);
    if (name === 'rows' || name === 'sources') this.frame.setHeight(this.preferredHeight);
    this.showChoices();
  }

  private showChoices(): void {
    const { root, choices } = this;
    root.hidden = !this.isOpen;
    root.classList.toggle('ta-show-sources', choices.sources);
    root.style.setProperty('--ta-row-height', `${this.rowHeight}px`);
    root.style.setProperty('--ta-row-opacity', String(choices.opacity / 100));
    this.control.refresh();
    this.everyTenth();
  }

  private setUnlocked(unlocked: boolean): void {
    this.unlocked = unlocked;
    this.root.classList.toggle('ta-unlocked', unlocked);
    this.lock.setAttribute('aria-pressed', String(unlocked));
    this.lock.innerHTML = uiIconHtml(unlocked ? 'unlock' : 'lock');
    nameControl(this.lock, translate(`hudChrome.targetAuras.${unlocked ? 'lock' : 'unlock'}`));
  }
}
