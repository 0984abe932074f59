import { CARRIED_FLAG_AURA } from '../../game/content/contests/battleground';
import { escapeHtml, formatNumber } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import { localizeSimLabel } from '../../game/language/worldText';
import { canCancelAura, isForm, isHarmfulAura, isStance } from '../../game/sim/auras/auraKinds';
import type { Aura } from '../../game/sim/world/aura';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import { auraIconKey } from '../../icons/auraIconKey';
import { iconImageUrl } from '../../icons/images';
import { warmIcon } from '../../icons/warming';
import type { HudServices } from '../hud/services';
import { append } from '../kit/elements';
import { numberText, shortDuration } from '../kit/frameText';
import { auraTooltipBodyHtml } from '../tooltips/ability';

const ORDINARY_CAP = 16;
export const EXPIRING_SECONDS = 5;

/** As an aura's source: it is known from a party's row alone, which tells nothing of its strength. */
export const HEARSAY = -1;

export type AuraCategory = 'buffs' | 'debuffs' | 'all';

/** Shapes and stances last until they are left, whatever their clock says. */
export const isToggle = ({ permanent, kind, remaining }: Aura) =>
  permanent ||
  !Number.isFinite(remaining) ||
  (remaining > 120 && (isForm(kind) || isStance(kind) || kind === 'stealth'));

export function stackCount({ charges, stacks = 0 }: Aura): number {
  return charges ?? (stacks > 1 ? stacks : 0);
}

/** The death echo only tells the picture where a corpse lay. */
const isListed = ({ kind }: Aura): boolean => kind !== 'necromancy_death_echo';

/** How long a talent rests on somebody else would look like his blessing. */
export const isListedOnOthers = (aura: Aura): boolean => isListed(aura) && aura.kind !== 'internal_cd';

const tooltipLine = (className: string, text: string) => `<div class="${className}">${escapeHtml(text)}</div>`;

export function auraTooltipHtml(aura: Aura, world: GameWorld): string {
  const remaining = () => translate('hud.aura.remaining', { time: shortDuration(aura.remaining) });
  return (
    tooltipLine(isHarmfulAura(aura) ? 'tt-title tt-red' : 'tt-title', localizeSimLabel(aura.name)) +
    auraTooltipBodyHtml(aura, world) +
    (isToggle(aura) ? '' : tooltipLine('tt-sub', remaining()))
  );
}

/** A new picture is left to the worker and comes a frame or two late: painted here, it would stall the fight. */
export class AuraPicture {
  private pictured = '';

  constructor(private readonly element: HTMLElement) {}

  show({ id, kind }: Aura): void {
    if (id === this.pictured) return;
    this.pictured = id;
    const key = auraIconKey(id, kind);
    const show = () => {
      if (id === this.pictured) this.element.style.backgroundImage = `url("${iconImageUrl('aura', key)}")`;
    };
    this.element.style.backgroundImage = '';
    const painting = warmIcon('aura', key);
    if (painting) painting.then(show, show);
    else show();
  }
}

class AuraIcon {
  readonly root = document.createElement('div');
  readonly icon = append(this.root, 'span', 'icon');
  readonly stacks = append(this.root, 'b', 'bi-count');
  readonly time = append(this.root, 'span', 'aura-time');
  readonly stacksText = numberText((count) => (count > 0 ? formatNumber(count) : ''));
  readonly timeText = numberText(shortDuration);
  aura: Aura | null = null;
  seenIn = 0;
  readonly picture = new AuraPicture(this.icon);
}

/** A strip of effects. An aura keeps its element for as long as it lasts, so its tooltip stays under the pointer. */
export class PooledAuraIcons {
  private readonly shown: AuraIcon[] = [];
  private readonly spare: AuraIcon[] = [];
  private pass = 0;
  private placed = 0;
  private next: Element | null = null;
  private pools: ReadonlyMap<Aura, number> | undefined;

  constructor(
    private readonly hud: HudServices,
    private readonly container: HTMLElement,
    private readonly category: AuraCategory,
  ) {}

  /** `pools`: what shields still hold, in percent, where that is told. */
  paint(auras: readonly Aura[], pools?: ReadonlyMap<Aura, number>): void {
    const { playerId } = this.hud.world();
    this.pools = pools;
    this.pass++;
    this.placed = 0;
    this.next = this.container.firstElementChild;
    // On another unit the player's own effects come first: those are the ones he has to keep up.
    const ownFirst = this.category === 'all';
    for (const aura of auras) if (!ownFirst || aura.sourceId === playerId) this.place(aura, ownFirst);
    if (ownFirst) for (const aura of auras) if (aura.sourceId !== playerId) this.place(aura, false);

    for (let index = this.shown.length - 1; index >= 0; index--) {
      const icon = this.shown[index];
      if (icon.seenIn === this.pass) continue;
      icon.root.remove();
      icon.aura = null;
      this.shown.splice(index, 1);
      this.spare.push(icon);
    }
  }

  private place(aura: Aura, own: boolean): void {
    if (!(this.category === 'all' ? isListedOnOthers : isListed)(aura)) return;
    const harmful = isHarmfulAura(aura);
    if (this.category === (harmful ? 'buffs' : 'debuffs')) return;
    // The flag is dropped by its icon.
    if (!harmful && this.placed >= ORDINARY_CAP && aura.id !== CARRIED_FLAG_AURA) return;
    if (this.category === 'all' && !own && aura.kind === 'temporal_echo') return;
    this.placed++;
    const icon = this.iconFor(aura);
    icon.aura = aura;
    icon.seenIn = this.pass;

    const { writer } = this.hud;
    icon.picture.show(aura);
    const lasting = isToggle(aura);
    writer.toggleClass(icon.root, 'debuff', harmful);
    writer.setAttr(icon.root, 'data-school', harmful ? aura.school : null);
    writer.toggleClass(icon.root, 'own', own);
    writer.toggleClass(icon.root, 'expiring', !lasting && aura.remaining < EXPIRING_SECONDS);
    writer.setAttr(icon.root, 'aria-label', localizeSimLabel(aura.name));
    writer.setText(icon.time, lasting ? '' : icon.timeText(Math.ceil(aura.remaining)));
    writer.setText(icon.stacks, icon.stacksText(this.pools?.get(aura) ?? stackCount(aura)));

    if (icon.root === this.next) this.next = icon.root.nextElementSibling;
    else this.container.insertBefore(icon.root, this.next);
  }

  private iconFor(aura: Aura): AuraIcon {
    for (const icon of this.shown) if (icon.aura?.id === aura.id && icon.seenIn !== this.pass) return icon;
    const icon = this.spare.pop() ?? this.createIcon();
    this.shown.push(icon);
    return icon;
  }

  private createIcon(): AuraIcon {
    const icon = new AuraIcon();
    icon.root.className = 'aura';
    icon.root.setAttribute('role', 'img');
    this.hud.attachTooltip(icon.root, () => (icon.aura ? this.tooltipHtml(icon.aura) : ''));
    icon.root.addEventListener('contextmenu', (event) => {
      if (!icon.aura || !this.isCancelable(icon.aura)) return;
      event.preventDefault();
      event.stopPropagation();
      this.hud.hideTooltip();
      this.cancel(icon.aura);
    });
    icon.root.addEventListener('click', ({ clientX, clientY }) => {
      if (icon.aura && this.hud.isMobileLayout() && this.isCancelable(icon.aura))
        this.offerCancel(icon.aura, clientX, clientY);
    });
    if (this.category === 'all') return icon;
    // A pad's focus comes here; a pointer's press leaves it where it was.
    icon.root.tabIndex = -1;
    icon.root.addEventListener('mousedown', (event) => event.preventDefault());
    return icon;
  }

  /** Thumbs have no second button, and a stray tap shouldn't cost a blessing. */
  private offerCancel(aura: Aura, x: number, y: number): void {
    const run = () => this.cancel(aura);
    if (aura.id === CARRIED_FLAG_AURA) run();
    else this.hud.openMenu(localizeSimLabel(aura.name), [{ label: translate('hud.aura.cancel'), run }], x, y);
  }

  /** Nor should it cost the banner. */
  private cancel({ id }: Aura): void {
    const drop = () => this.hud.world().cancelAura(id);
    if (id !== CARRIED_FLAG_AURA || !this.hud.isMobileLayout()) {
      drop();
      return;
    }
    const [title, body, ok] = (['Title', 'Body', 'Accept'] as const).map((part) =>
      translate(`hudChrome.bg.dropFlagConfirm${part}`),
    );
    this.hud.confirmDialog(title, body, ok, translate('hud.chat.context.cancel'), drop);
  }

  private isCancelable(aura: Aura): boolean {
    // Nobody can dispel the flag from its bearer, but he may drop it.
    return (
      this.category === 'buffs' && (aura.id === CARRIED_FLAG_AURA || canCancelAura(aura, this.hud.world().playerId))
    );
  }

  private tooltipHtml(aura: Aura): string {
    const isByMouse = this.isCancelable(aura) && !this.hud.isMobileLayout();
    const hint = isByMouse ? tooltipLine('tt-sub', translate('hud.aura.cancelHint')) : '';
    return auraTooltipHtml(aura, this.hud.world()) + hint;
  }
}
