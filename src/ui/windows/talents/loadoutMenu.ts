import '../../../game/language/en/talentsWindow';
import { validateTalentAllocation } from '../../../game/content/classes/allocation';
import { encodeTalentBuildString, parseTalentBuildString } from '../../../game/content/classes/buildString';
import type { Loadout } from '../../../game/content/classes/talents';
import { translate } from '../../../game/language/translate';
import type { HudServices } from '../../hud/services';
import { makeElement } from '../../kit/elements';
import { tabKeyTarget } from '../../kit/tabs';
import { uiIconHtml } from '../../kit/uiIcons';
import type { TalentRowsModel } from './talentRowsModel';

/** The footer's menu: saved builds, and saving, sharing and clearing the current one. */
export class LoadoutMenu {
  private shown: { menu: HTMLElement; button: HTMLElement; listeners: AbortController } | null = null;

  constructor(
    private readonly hud: HudServices,
    private readonly afterCommand: () => void,
  ) {}

  toggle(button: HTMLElement, model: TalentRowsModel): void {
    if (this.shown) this.close();
    else this.open(button, model);
  }

  close(): void {
    if (!this.shown) return;
    const { menu, button, listeners } = this.shown;
    this.shown = null;
    listeners.abort();
    if (menu.contains(document.activeElement)) button.focus();
    menu.remove();
    button.setAttribute('aria-expanded', 'false');
  }

  private open(button: HTMLElement, { valid, pickedCount }: TalentRowsModel): void {
    const { loadouts, activeLoadout } = this.hud.world();
    const active: Loadout | undefined = loadouts[activeLoadout];
    const saved = loadouts.map((loadout, index) => this.loadoutRow(loadout, index, loadout === active));
    const menu = makeElement(
      'div',
      { class: 'tal-loadout-menu panel', role: 'menu', 'aria-label': translate('game.talents.loadouts') },
      ...(saved.length > 0
        ? saved
        : [makeElement('div', { class: 'tal-lo-empty' }, translate('game.talents.noBuilds'))]),
      makeElement('div', { class: 'tal-lo-sep', role: 'separator' }),
      this.item(
        'tal-lo-save',
        translate('game.talents.saveBuild'),
        () => (active ? this.save(active.name) : this.askName()),
        valid,
      ),
      this.item('tal-lo-new', translate('game.talents.newBuild'), () => this.askName(), valid),
      this.item('tal-lo-new', translate('hudChrome.talents.newBuildWithGear'), () => this.askName(true), valid),
      this.item('tal-lo-import', translate('game.talents.import'), () => this.askImport()),
      this.item('tal-lo-export', translate('game.talents.export'), () => this.showExport(active)),
      this.item('tal-lo-clear', translate('game.talents.clear'), () => this.hud.world().respec(), pickedCount > 0),
    );
    const listeners = new AbortController();
    this.shown = { menu, button, listeners };
    menu.addEventListener('keydown', (event) => this.onKey(event, menu));
    const closeIfOutside = ({ target }: Event) => {
      if (!menu.contains(target as Node) && !button.contains(target as Node)) this.close();
    };
    document.addEventListener('pointerdown', closeIfOutside, { capture: true, signal: listeners.signal });
    button.after(menu);
    button.setAttribute('aria-expanded', 'true');
    menu.querySelector<HTMLElement>('button:enabled')?.focus();
  }

  private onKey(event: KeyboardEvent, menu: HTMLElement): void {
    const items = [...menu.querySelectorAll<HTMLElement>('button:enabled')];
    const next = tabKeyTarget(event.key, items.indexOf(event.target as HTMLElement), items.length, 'both');
    if (next === null && event.key !== 'Escape') return;
    event.preventDefault();
    event.stopPropagation();
    if (next === null) this.close();
    else items[next].focus();
  }

  private item(className: string, label: string, run: () => void, enabled = true): HTMLButtonElement {
    const item = makeElement('button', { type: 'button', class: `tal-lo-item ${className}`, role: 'menuitem' }, label);
    item.disabled = !enabled;
    item.addEventListener('click', () => {
      this.close();
      run();
      this.afterCommand();
    });
    return item;
  }

  private loadoutRow(loadout: Loadout, index: number, active: boolean): HTMLElement {
    const pick = this.item('tal-lo-pick', loadout.name, () => {
      this.hud.world().switchLoadout(index);
      this.hud.actionBars.followLoadout(loadout);
    });
    const remove = this.item('tal-lo-del', '', () => this.askDelete(loadout.name));
    remove.innerHTML = uiIconHtml('close');
    remove.setAttribute('aria-label', `${translate('game.talents.deleteBuild')}: ${loadout.name}`);
    return makeElement('div', { class: active ? 'tal-lo-row active' : 'tal-lo-row' }, pick, remove);
  }

  private askDelete(name: string): void {
    this.hud.confirmDialog(
      translate('game.talents.deleteBuildTitle'),
      translate('game.talents.deleteBuildBody', { name }),
      translate('game.talents.deleteBuildConfirm'),
      translate('game.talents.cancel'),
      () => {
        // By name: the list may have changed while the question stood.
        const { loadouts, activeLoadout } = this.hud.world();
        const index = loadouts.findIndex((loadout) => loadout.name === name);
        if (index < 0) return;
        // In place of the active build its neighbour comes into force.
        const successor = index === activeLoadout ? (loadouts[index + 1] ?? loadouts[index - 1]) : undefined;
        this.hud.world().deleteLoadout(index);
        if (successor) this.hud.actionBars.followLoadout(successor);
        this.afterCommand();
      },
    );
  }

  private askName(withGear = false): void {
    const names = this.hud.world().loadouts.map(({ name }) => name);
    const numbered = (n: number) => translate('hudChrome.talents.defaultBuildName', { n });
    // Saving under a name that is taken replaces that build, so never suggest one.
    let n = names.length + 1;
    while (names.includes(numbered(n))) n++;
    this.hud.inputDialog({
      title: translate('game.talents.saveBuildAs'),
      label: translate('game.talents.namePrompt'),
      okText: translate('game.talents.save'),
      value: numbered(n),
      selectText: true,
      onOk: (name) => this.save(name.trim(), withGear),
    });
  }

  private save(name: string, withGear = false): void {
    if (!name) return;
    const world = this.hud.world();
    if (!validateTalentAllocation(world.cfg.playerClass, world.talents, world.player.level).ok) {
      this.hud.showError(translate('game.talents.buildInvalid'));
      return;
    }
    world.saveLoadout(name, this.hud.actionBars.loadoutBar(), withGear);
    this.afterCommand();
  }

  private askImport(): void {
    this.hud.inputDialog({
      title: translate('game.talents.import'),
      label: translate('game.talents.importPrompt'),
      okText: translate('game.talents.import'),
      placeholder: 'eyJ2Ijox...',
      multiline: true,
      onOk: (code) => {
        const world = this.hud.world();
        const build = parseTalentBuildString(code.trim());
        if (build.ok && build.cls === world.cfg.playerClass) world.applyTalents(build.alloc);
        else this.hud.showError(translate('game.talents.invalidBuild'));
        this.afterCommand();
      },
    });
  }

  private showExport(active: Loadout | undefined): void {
    const { cfg, talents } = this.hud.world();
    this.hud.inputDialog({
      title: translate('game.talents.export'),
      label: translate('game.talents.exportTitle'),
      cancelText: translate('game.talents.close'),
      value: encodeTalentBuildString(cfg.playerClass, active?.alloc ?? talents),
      multiline: true,
      readOnly: true,
      selectText: true,
      copy: true,
    });
  }
}
