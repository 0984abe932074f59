// One member's frame. It is made once, and shows whichever member it is given.
import '../../game/language/en/groupWindows';
import { abilityDefs } from '../../game/content/abilities/abilityDefs';
import { classDefs } from '../../game/content/classes/classDefs';
import { cssColor } from '../../game/content/shared/colors';
import type { Id } from '../../game/content/shared/constants';
import { own } from '../../game/content/shared/records';
import { formatNumber, formatPercent } from '../../game/language/format';
import { type TextKey, translate } from '../../game/language/translate';
import type { PartyAuraView, PartyMemberView } from '../../game/sim/groups/partyView';
import type { Aura } from '../../game/sim/world/aura';
import type { Entity } from '../../game/sim/world/entity';
import { setCrestImage } from '../../icons/crests';
import { DEFAULT_ICON_SIZE } from '../../icons/recipe';
import { HEARSAY, PooledAuraIcons } from '../frames/auraIcons';
import { UnitFramePainter, UnitFrameView } from '../frames/unitFrame';
import type { HudServices } from '../hud/services';
import { makeElement, onActivateKey, within } from '../kit/elements';
import { cssScaleX, numberText } from '../kit/frameText';
import { uiIconHtml } from '../kit/uiIcons';
import type { PartyFrameOptions } from './partyRows';

const LOW_HEALTH = 0.35;
const MOST_AURAS = { classic: 6, raid: 4 };

const BADGE_TITLES: Record<string, TextKey> = {
  '.pfm-badge.dead': 'hud.social.status.dead',
  '.pfm-badge.combat': 'hud.social.status.combat',
  '.pfm-badge.oor': 'hud.errors.outOfRange',
  '.pfm-badge.offline': 'hud.social.status.offline',
  '.lead-star': 'hudChrome.party.leader',
};

const MARKUP = `
  <div class="pfm-name">
    <span class="pfm-id"><img class="pfm-crest" alt="" draggable="false"><span class="pfm-role"></span><span class="pfm-name-text uf-name"></span></span>
    <span class="pfm-meta">
      <span class="pfm-badge dead">${uiIconHtml('skull')}</span><span class="pfm-badge combat">${uiIconHtml('arena')}</span>
      <span class="pfm-badge oor">${uiIconHtml('out-of-range')}</span><span class="pfm-badge offline">!</span>
      <span class="lead"><span class="lead-star" aria-hidden="true">${uiIconHtml('crown')}</span><span class="lead-num"></span></span>
    </span>
    <span class="pfm-group visually-hidden"></span>
  </div>
  <div class="bar hp">
    <i class="bar-fill"></i><i class="pfm-incoming"></i><i class="pfm-rewind"></i><i class="bar-absorb"></i>
    <span class="pfm-hp-text bar-text"></span>
  </div>
  <div class="bar pfm-resource"><i class="bar-fill"></i></div>
  <div class="pfm-pet bar"><i class="pfm-pet-fill bar-fill"></i><span class="pfm-pet-label visually-hidden"></span></div>
  <div class="pfm-auras"></div>
  <span class="pfm-ready" role="img">${uiIconHtml('check')}${uiIconHtml('close')}<b>?</b></span>`;

export interface MemberHandlers {
  onTarget(id: Id, name: string): void;
  onContextMenu(name: string, x: number, y: number): void;
}

/** What the frames know of a member besides his row. */
export interface MemberState {
  /** His unit and his pet's, while they are in sight. */
  unit: Entity | undefined;
  pet: Entity | undefined;
  outOfRange: boolean;
  leads: boolean;
  inRaid: boolean;
  compact: boolean;
}

/** Of a member who is out of sight no more is known than his row says. */
function auraFromRow({ id, kind, neg, remaining = Infinity }: PartyAuraView): Aura {
  const name = own(abilityDefs, id)?.name ?? id.replaceAll('_', ' ').replace(/^./, (letter) => letter.toUpperCase());
  return { id, name, kind, remaining, duration: remaining, value: neg ? -1 : 1, sourceId: HEARSAY, school: 'physical' };
}

export class PartyMemberFrame {
  readonly root = makeElement('div', { class: 'party-frame panel', role: 'button', tabindex: '0' });
  private member: PartyMemberView | null = null;
  private pet: Entity | undefined;
  private pointerOver: 'member' | 'pet' | null = null;
  private readonly view = new UnitFrameView();
  private readonly painter;
  private readonly auras;
  private readonly pools = new Map<Aura, number>();
  private readonly parts;
  private readonly percentText = numberText((percent) => formatPercent(percent));
  private readonly petPercentText = numberText((percent) => formatPercent(percent));
  private readonly amountText = numberText((hp, max) => formatNumber(hp) + (max ? ` / ${formatNumber(max)}` : ''));
  private readonly groupText = numberText((group) => translate('hudChrome.party.group', { group }));

  constructor(
    private readonly hud: HudServices,
    handlers: MemberHandlers,
  ) {
    const { root } = this;
    root.innerHTML = MARKUP;
    const part = (name: string) => within(root, `.pfm-${name}`);
    this.parts = {
      crest: part('crest') as HTMLImageElement,
      role: part('role'),
      level: within(root, '.lead-num'),
      group: part('group'),
      incoming: part('incoming'),
      rewind: part('rewind'),
      pet: part('pet'),
      petFill: part('pet-fill'),
      petLabel: part('pet-label'),
      ready: part('ready'),
    };
    this.painter = new UnitFramePainter(hud.writer, root, 'flex');
    this.auras = new PooledAuraIcons(hud, part('auras'), 'all');
    this.wire(handlers);
    this.relocalize();
  }

  get hoveredId(): Id | null {
    const { pointerOver, pet, member } = this;
    return pointerOver === null ? null : ((pointerOver === 'pet' ? pet?.id : member?.pid) ?? null);
  }

  paint(member: PartyMemberView, state: MemberState, options: PartyFrameOptions): void {
    const { writer } = this.hud;
    const { root, parts } = this;
    if (member.cls !== this.member?.cls) {
      setCrestImage(parts.crest, `class_${member.cls}`, DEFAULT_ICON_SIZE);
      root.style.setProperty('--class-color', cssColor(classDefs[member.cls].color));
    }
    if (member.role !== this.member?.role) {
      parts.role.innerHTML = member.role && member.role !== 'dps' ? uiIconHtml(member.role) : '';
    }
    this.member = member;
    this.paintBars(member, options);
    writer.setAttr(root, 'data-pid', String(member.pid));
    writer.toggleClass(root, 'oor', state.outOfRange);
    writer.toggleClass(root, 'leads', state.leads);
    writer.toggleClass(root, 'combat', member.inCombat === 1);
    writer.toggleClass(root, 'offline', member.connected === 0);
    writer.toggleClass(root, 'aggro', member.hasAggro === 1);
    writer.toggleClass(root, 'targeted', member.pid === this.hud.world().player.targetId);
    writer.setText(parts.group, state.inRaid ? this.groupText(member.group) : '');
    writer.setAttr(parts.ready, 'data-ready', member.ready);
    writer.setAttr(parts.ready, 'aria-label', member.ready && translate(`hudChrome.party.readiness.${member.ready}`));
    this.paintPet(state.pet);

    const rows = member.auras.slice(0, options.showAuras ? MOST_AURAS[state.compact ? 'raid' : 'classic'] : 0);
    const unseen = [...(state.unit?.auras ?? [])];
    this.pools.clear();
    const auras = rows.map((row) => {
      const index = unseen.findIndex(({ id }) => id === row.id);
      const aura = index < 0 ? auraFromRow(row) : unseen.splice(index, 1)[0];
      if (row.poolPct !== undefined) this.pools.set(aura, row.poolPct);
      return aura;
    });
    this.auras.paint(auras, this.pools);
  }

  /** No `pointerleave` comes for an element that is taken out of the page. */
  retire(): void {
    this.root.remove();
    this.pointerOver = null;
  }

  relocalize(): void {
    for (const [selector, key] of Object.entries(BADGE_TITLES)) within(this.root, selector).title = translate(key);
  }

  private paintBars(member: PartyMemberView, options: PartyFrameOptions): void {
    const { view, parts } = this;
    const { writer } = this.hud;
    const full = Math.max(1, member.mhp);
    const hp = member.dead ? 0 : member.hp;
    const shield = options.showAbsorbs ? member.absorb : 0;
    view.present = true;
    view.unitId = member.pid;
    view.name = member.name;
    view.dead = member.dead === 1;
    writer.setText(parts.level, view.formatLevel(member.level));
    view.hpFrac = hp / full;
    view.hpText = this.healthText(member, options);
    view.absorbFrac = shield > 0 ? (hp + shield) / full : 0;
    view.absorbOvershield = hp + shield > full;
    view.resClass = options.showResource && member.mres > 0 ? member.rtype : null;
    view.resFrac = view.dead ? 0 : member.res / Math.max(1, member.mres);
    this.painter.paint(view);
    writer.toggleClass(this.root, 'wounded', !view.dead && view.hpFrac < LOW_HEALTH);
    // Each overlay begins where the one before it ends: health, shield, the heal on its way.
    const healed = member.incomingHeal > 0 && !view.dead ? (hp + shield + member.incomingHeal) / full : 0;
    writer.setTransform(parts.incoming, cssScaleX(healed));
    writer.setTransform(parts.rewind, cssScaleX(member.rewind.pct > 0 ? view.hpFrac + member.rewind.pct / 100 : 0));
  }

  /** Also of one whose line is cut: his body stays for a while, and may be saved. */
  private healthText({ hp, mhp, dead }: PartyMemberView, { healthText }: PartyFrameOptions): string {
    if (dead) return translate('hud.social.status.dead');
    if (healthText === 'none') return '';
    if (healthText === 'percent') return this.percentText(Math.ceil((100 * hp) / Math.max(1, mhp)));
    return this.amountText(Math.ceil(hp), healthText === 'both' ? Math.ceil(mhp) : 0);
  }

  private paintPet(pet: Entity | undefined): void {
    const { writer } = this.hud;
    const { parts } = this;
    this.pet = pet;
    writer.setDisplay(parts.pet, pet ? 'block' : 'none');
    if (!pet) return;
    const share = pet.dead ? 0 : pet.hp / Math.max(1, pet.maxHp);
    const percent = this.petPercentText(Math.ceil(100 * share));
    writer.setTransform(parts.petFill, cssScaleX(share));
    writer.setText(parts.petLabel, translate('hudChrome.party.pet', { name: pet.name, percent }));
    writer.setAttr(parts.pet, 'title', pet.name);
  }

  private wire({ onTarget, onContextMenu }: MemberHandlers): void {
    const { root } = this;
    const isOnPet = ({ target }: Event) => this.parts.pet.contains(target as Node);
    const targetMember = () => this.member && onTarget(this.member.pid, this.member.name);
    root.addEventListener('click', (event) => {
      if (this.pet && isOnPet(event)) onTarget(this.pet.id, this.pet.name);
      else targetMember();
    });
    onActivateKey(root, targetMember);
    root.addEventListener('contextmenu', (event) => {
      event.preventDefault();
      if (this.member) onContextMenu(this.member.name, event.clientX, event.clientY);
    });
    root.addEventListener('pointerover', (event) => {
      this.pointerOver = isOnPet(event) ? 'pet' : 'member';
    });
    root.addEventListener('pointerleave', () => {
      this.pointerOver = null;
    });
  }
}
