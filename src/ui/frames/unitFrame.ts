import type { ResourceType } from '../../game/content/shared/constants';
import { formatNumber } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import type { Entity } from '../../game/sim/world/entity';
import type { DomWriter } from '../kit/createDomWriter';
import { append, within } from '../kit/elements';
import { cssScaleX, numberText } from '../kit/frameText';
import { unitName } from './unitWords';

const RESOURCE_CLASSES: readonly ResourceType[] = ['mana', 'rage', 'energy', 'focus'];
const DEAD = -1;
/** Letters. More don't fit into one line of the largest frame. */
const LONG_NAME = 24;

/** One record a frame, written over in place. */
export class UnitFrameView {
  present = false;
  unitId = 0;
  name = '';
  cheaterTag = '';
  levelText = '';
  hpFrac = 0;
  hpText = '';
  /** In figures, beside the health. */
  tellsShield = true;
  /** Health and shield together, as a share of full health. */
  absorbFrac = 0;
  absorbOvershield = false;
  resClass: ResourceType | null = null;
  resFrac = 0;
  resText = '';
  dead = false;
  readonly formatLevel = numberText((level) => formatNumber(level));
  readonly formatHealth = numberText((hp, max, shield) => {
    if (hp === DEAD) return translate('hud.core.dead');
    return `${formatNumber(hp)} / ${formatNumber(max)}${shield > 0 ? ` (${formatNumber(shield)})` : ''}`;
  });
  readonly formatResource = numberText((now, max) => formatNumber(now) + (max ? ` / ${formatNumber(max)}` : ''));
}

/** `hp` may lag behind the unit's own, by a blow that hasn't been seen to land. */
export function updateUnitFrameView(view: UnitFrameView, unit: Entity | undefined, hp = unit?.hp ?? 0): UnitFrameView {
  view.present = unit !== undefined;
  if (!unit) return view;
  if (view.unitId !== unit.id || unit.kind === 'player' || unit.ownerId !== null) view.name = unitName(unit);
  view.unitId = unit.id;
  view.cheaterTag = unit.cheaterMark ? translate('worldContent.cheaterTag') : '';
  let shield = 0;
  for (const aura of unit.auras) if (aura.kind === 'absorb') shield += aura.value;
  const full = Math.max(1, unit.maxHp);
  view.dead = unit.dead && hp <= unit.hp;
  view.levelText = view.formatLevel(unit.level);
  view.hpFrac = view.dead ? 0 : hp / full;
  view.hpText = view.formatHealth(
    view.dead ? DEAD : Math.ceil(hp),
    Math.ceil(unit.maxHp),
    view.tellsShield ? Math.round(shield) : 0,
  );
  view.absorbFrac = shield > 0 ? Math.min(1, (hp + shield) / full) : 0;
  view.absorbOvershield = shield > 0 && hp + shield > full;
  view.resClass = unit.maxResource > 0 ? unit.resourceType : null;
  view.resFrac = unit.resource / Math.max(1, unit.maxResource);
  // Only a pool of mana differs in size from one character to the next.
  const pool = unit.resourceType === 'mana' ? Math.floor(unit.maxResource) : 0;
  view.resText = view.formatResource(Math.floor(unit.resource), pool);
  return view;
}

/** Writes a view into whichever parts a frame has; the small frames have only a name and a bar. */
export class UnitFramePainter {
  private readonly name;
  private readonly cheaterTag;
  private readonly level;
  private readonly health;
  private readonly hpFill;
  private readonly hpGhost;
  private readonly hpText;
  private readonly absorb;
  private readonly resource: HTMLElement | null;
  private readonly resFill;
  private readonly resText;
  private shownId = 0;

  constructor(
    private readonly writer: DomWriter,
    private readonly frame: HTMLElement,
    private readonly shownDisplay = 'block',
  ) {
    this.name = within(frame, '.uf-name');
    this.cheaterTag = frame.querySelector<HTMLElement>('.uf-cheater');
    this.level = frame.querySelector('.uf-level');
    this.health = within(frame, '.bar.hp');
    this.hpFill = within(this.health, '.bar-fill');
    // It takes the same length as the fill, only later: the difference is the health just lost.
    this.hpGhost = append(this.health, 'i', 'bar-ghost');
    this.hpText = this.health.querySelector('.bar-text');
    this.absorb = this.health.querySelector<HTMLElement>('.bar-absorb');
    this.resource = frame.querySelector<HTMLElement>('.bar.hp + .bar');
    this.resFill = this.resource?.querySelector<HTMLElement>('.bar-fill');
    this.resText = this.resource?.querySelector('.bar-text');
  }

  paint(view: UnitFrameView): void {
    const { writer, frame } = this;
    writer.setDisplay(frame, view.present ? this.shownDisplay : 'none');
    if (!view.present) return;
    // Bars glide for a wound, not from one unit's health to another's.
    writer.toggleClass(frame, 'uf-switched', view.unitId !== this.shownId);
    this.shownId = view.unitId;
    writer.toggleClass(frame, 'dead', view.dead);
    writer.setText(this.name, view.name);
    writer.toggleClass(frame, 'long-name', view.name.length > LONG_NAME);
    if (this.cheaterTag) writer.setText(this.cheaterTag, view.cheaterTag);
    if (this.level) writer.setText(this.level, view.levelText);
    writer.setTransform(this.hpFill, cssScaleX(view.hpFrac));
    writer.setTransform(this.hpGhost, cssScaleX(view.hpFrac));
    if (this.hpText) writer.setText(this.hpText, view.hpText);
    if (this.absorb) writer.setTransform(this.absorb, cssScaleX(view.absorbFrac));
    writer.toggleClass(this.health, 'overshield', view.absorbOvershield);
    if (!this.resource) return;
    writer.toggleClass(frame, 'no-resource', view.resClass === null);
    for (const kind of RESOURCE_CLASSES) writer.toggleClass(this.resource, kind, kind === view.resClass);
    if (this.resFill) writer.setTransform(this.resFill, cssScaleX(view.resFrac));
    if (this.resText) writer.setText(this.resText, view.resText);
  }
}
