import { soundEffects } from '../../../game/audio/soundEffects';
import type { TalentAllocation } from '../../../game/content/classes/talents';
import type { HudServices } from '../../hud/services';
import { repaint } from '../../kit/repaint';
import { focusSelectedTab, tabKeyTarget, wireTabStrip } from '../../kit/tabs';
import { classDisplayName } from '../../tooltips/phrases';
import { previewResolvedAbility } from '../../tooltips/reader';
import { FollowingWindow } from '../followingWindow';
import { LoadoutMenu } from './loadoutMenu';
import { type RowView, type SpecView, talentRowsModel, withOptionToggled } from './talentRowsModel';
import { optionTooltipHtml, type TalentsTab, talentsHtml } from './talentsMarkup';
import './talents.css';

/** Longer than a realm takes to answer. */
const ANSWER_PATIENCE_MS = 1000;

/** Holds no talents of its own: it sends each change as a command and paints what the world then reports. */
export class TalentsWindow extends FollowingWindow {
  protected readonly titleId = 'talents-title';
  private readonly menu: LoadoutMenu;
  private tab: TalentsTab = 'spec';
  private asked: { allocation: TalentAllocation; until: number } | null = null;

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    this.menu = new LoadoutMenu(hud, () => this.refreshIfChanged());
  }

  override close(): void {
    this.menu.close();
    super.close();
  }

  refreshIfChanged(): void {
    if (this.signature() !== this.lastSig) this.render();
  }

  render(): void {
    if (!this.isOpen) return;
    const world = this.hud.world();
    const model = talentRowsModel(world.talents, world.cfg.playerClass, world.player.level);
    const tabHadFocus = document.activeElement?.matches('.tal-tab');
    this.lastSig = this.signature();
    this.menu.close();
    const html = talentsHtml({
      className: classDisplayName(world.cfg.playerClass),
      tab: this.tab,
      model,
      loadoutName: world.loadouts[world.activeLoadout]?.name,
      reader: world,
    });
    repaint(this.root, html);
    if (tabHadFocus) focusSelectedTab(this.root, 'tal-tab', 'active');

    wireTabStrip(this.root, 'tal-tab', (tab) => this.showTab(tab as TalentsTab));
    if (this.tab === 'spec') this.wireSpecs(model.specs);
    else for (const row of model.rows) this.wireRow(row);
    const menuButton = this.root.querySelector<HTMLElement>('.tal-loadout-btn');
    menuButton?.addEventListener('click', () => this.menu.toggle(menuButton, model));
  }

  private signature(): string {
    const { talents, player, loadouts, activeLoadout } = this.hud.world();
    return JSON.stringify([talents, player.level, activeLoadout, loadouts.map(({ name }) => name)]);
  }

  private showTab(tab: TalentsTab): void {
    this.tab = tab;
    this.hud.hideTooltip();
    this.render();
    focusSelectedTab(this.root, 'tal-tab', 'active');
  }

  private apply(allocation: TalentAllocation): void {
    soundEffects.click();
    const world = this.hud.world();
    const before = world.talents;
    const unanswered = world.applyTalents(allocation) && world.talents === before;
    this.asked = unanswered ? { allocation, until: performance.now() + ANSWER_PATIENCE_MS } : null;
    this.refreshIfChanged();
  }

  /** What the next pick is made on top of: a quick hand doesn't wait for a realm to confirm the last. */
  private latestTalents(): TalentAllocation {
    return this.asked && performance.now() < this.asked.until ? this.asked.allocation : this.hud.world().talents;
  }

  private selectSpec({ spec, selected }: SpecView): void {
    if (!selected) this.apply({ spec: spec.id, rows: { ...this.latestTalents().rows } });
  }

  private wireSpecs(specs: SpecView[]): void {
    for (const [index, panel] of this.root.querySelectorAll<HTMLElement>('.ts-panel').entries()) {
      panel.addEventListener('click', ({ target }) => {
        if (this.hud.consumePeek()) return;
        this.selectSpec(specs[index]);
        if ((target as Element).closest('.ts-view-talents')) this.showTab('rows');
      });
      panel.querySelector<HTMLElement>('.ts-panel-head')?.addEventListener('keydown', (event) => {
        const pressed = event.key === 'Enter' || event.key === ' ';
        const next = pressed ? index : tabKeyTarget(event.key, index, specs.length, 'both');
        if (next === null) return;
        event.preventDefault();
        event.stopPropagation();
        this.selectSpec(specs[next]);
        this.root.querySelectorAll<HTMLElement>('.ts-panel-head')[next].focus();
      });
    }
    for (const example of this.root.querySelectorAll<HTMLElement>('.ts-ex')) {
      this.hud.attachTooltip(example, () => {
        const ability = previewResolvedAbility(example.dataset.ability ?? '', this.hud.world());
        return ability ? this.hud.abilityTooltip(ability) : '';
      });
    }
  }

  private wireRow(row: RowView): void {
    for (const [index, button] of this.root
      .querySelectorAll<HTMLElement>(`[data-row-level="${row.level}"]`)
      .entries()) {
      const view = row.options[index];
      this.hud.attachTooltip(button, () => optionTooltipHtml(view, row, this.hud.world()));
      button.addEventListener('click', () => {
        if (this.hud.consumePeek() || view.disabled) return;
        this.apply(withOptionToggled(this.latestTalents(), row.level, view.option.id));
      });
    }
  }
}
