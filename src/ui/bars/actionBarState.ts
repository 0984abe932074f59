import type { AbilityDef } from '../../game/content/abilities/ability';
import { abilityDefs } from '../../game/content/abilities/abilityDefs';
import { isSportAbility } from '../../game/content/abilities/sport';
import type { ItemKind } from '../../game/content/items/item';
import { itemDefs } from '../../game/content/items/itemDefs';
import type { PlayerClass } from '../../game/content/shared/constants';
import { MAX_LEVEL } from '../../game/content/shared/formulas';
import { own } from '../../game/content/shared/records';
import type { BarAction } from '../hud/services';
import { type Bar, type BarForm, type BarStorage, barOfAbilities, paddedBar } from './barStorage';
import { druidFormKit, SHAPESHIFT_ABILITIES, specDefaultBar } from './specBars';

const USABLE_KINDS: readonly ItemKind[] = ['food', 'drink', 'potion', 'elixir', 'tool', 'mount'];
/** The ability that leaves a form is always on that form's bar. */
const FORM_TOGGLES: Partial<Record<BarForm, string>> = {
  bear: 'bear_form',
  cat: 'cat_form',
  cat_stealth: 'prowl',
  stealth: 'stealth',
};

/** Stances have a row of their own. A hunter has no such row, so his aspects don't count. */
export const isStance = (def: AbilityDef): boolean =>
  def.exclusiveGroup !== undefined && def.exclusiveGroup !== 'aspect';

export function isAssignableAction({ type, id }: BarAction): boolean {
  if (type === 'item') {
    const item = own(itemDefs, id);
    return item !== undefined && (item.use !== undefined || USABLE_KINDS.includes(item.kind));
  }
  const def = own(abilityDefs, id);
  return def !== undefined && !def.passive && !def.hiddenFromPlayer;
}

const isAbility = (action: BarAction | null, id: string) => action?.type === 'ability' && action.id === id;

export interface ActionBarDeps {
  playerClass: PlayerClass;
  storage: BarStorage;
  /** A new character has taken nothing off yet, so whatever he knows goes on a bar that an earlier one left him. */
  isNewcomer?: boolean;
  knownAbilityIds(): string[];
  talentSpec(): string | null;
  playerLevel(): number;
  hasAuraKind(kind: string): boolean;
  /** Asked of what he knows, which changes in one go: were it known too late, the match would clear his own bar. */
  isInSportMatch(): boolean;
  /** What he can do now isn't his own: a match has raised him, or he watches another through his eyes. */
  isLevelLent(): boolean;
  /** The first seat holds an action of the player's choice in place of Attack. */
  prefersFirstSeatAction(): boolean;
}

interface LastSync {
  spec: string | null;
  level: number;
}

/** Which action sits where, for each form a character can take, kept in step with what he knows. */
export class ActionBarState {
  activeFormState: BarForm = 'normal';
  /** Entry i is slot i + 1. */
  actionState: Bar = paddedBar([]);
  attackActionState: BarAction | null = null;
  /** The bar has never been filled, so everything that suits it goes on. */
  private fresh = true;
  /** The player has never arranged it, so a specialisation may lay it out anew. */
  private isUntouched = true;
  private lastSync: LastSync | null = null;
  private knownAtEntry: Set<string> | null = null;
  /** What each form's bar has been offered: an ability learnt as a bear still reaches the normal bar, once. */
  private offered = new Map<BarForm, ReadonlySet<string>>();
  /** What he comes back to from a lent level. */
  private atOwnLevel: { lastSync: LastSync | null; offered: Map<BarForm, ReadonlySet<string>> } | null = null;

  constructor(private readonly deps: ActionBarDeps) {
    this.reload();
  }

  resolveActiveForm(): BarForm {
    const { playerClass, hasAuraKind, isInSportMatch } = this.deps;
    if (isInSportMatch()) return 'sport';
    if (playerClass === 'rogue') return hasAuraKind('stealth') ? 'stealth' : 'normal';
    if (playerClass !== 'druid') return 'normal';
    if (hasAuraKind('form_bear')) return 'bear';
    if (hasAuraKind('form_cat')) return hasAuraKind('stealth') ? 'cat_stealth' : 'cat';
    return 'normal';
  }

  reload(): void {
    const { storage } = this.deps;
    this.activeFormState = this.resolveActiveForm();
    if (this.atOwnLevel) this.offerAgain(this.atOwnLevel.offered);
    const stored = storage.readBar(this.activeFormState);
    const keep = (action: BarAction | null) => (action && isAssignableAction(action) ? action : null);
    this.actionState = (stored ?? paddedBar([])).map(keep);
    this.attackActionState = keep(storage.readSeat(this.activeFormState));
    // Nobody can play a match with empty hands: the pitch's bar is filled again each time.
    const mayBeEmpty = this.activeFormState !== 'sport' && storage.isSetUp(this.activeFormState);
    this.fresh = !stored || !(mayBeEmpty || this.actionState.some(Boolean));
    this.isUntouched = this.fresh || storage.isUntouched(this.activeFormState);
  }

  /** What a match lends isn't kept with a form's bar, so each return to that form lends it anew. */
  private offerAgain(atOwnLevel: Map<BarForm, ReadonlySet<string>>): void {
    const own = atOwnLevel.get(this.activeFormState);
    if (own) this.offered.set(this.activeFormState, own);
    else this.offered.delete(this.activeFormState);
  }

  /** Undefined when nobody knows: then he has seen all that he can do now. */
  private offeredTo(form: BarForm): ReadonlySet<string> | undefined {
    return this.offered.get(form) ?? this.deps.storage.readOffered(form) ?? this.knownAtEntry ?? undefined;
  }

  /** An empty list means that the world hasn't told yet; taken for the truth, it would wipe the bars. */
  syncKnownAbilities(): void {
    const known = new Set(this.deps.knownAbilityIds());
    if (known.size === 0) return;
    this.followLentLevel();
    if (!this.atOwnLevel) this.knownAtEntry ??= this.deps.isNewcomer ? new Set() : known;

    if (!this.trySeedOwnedSpecDefault(known)) {
      const stillKnown = (action: BarAction | null) =>
        action?.type === 'ability' && !known.has(action.id) ? null : action;
      this.actionState = this.actionState.map(stillKnown);
      this.attackActionState = stillKnown(this.attackActionState);
      const offered = this.offeredTo(this.activeFormState) ?? known;
      for (const id of this.formKitAbilityIds(known))
        if (this.fresh || !offered.has(id)) this.placeNew({ type: 'ability', id });
      const toggle = FORM_TOGGLES[this.activeFormState];
      if (toggle && known.has(toggle)) this.place({ type: 'ability', id: toggle });
    }
    if (this.deps.prefersFirstSeatAction()) this.promoteFirstSeatAction();
    else this.vacateFirstSeat();
    this.fresh = false;
    this.offered.set(this.activeFormState, known);
    if (this.activeFormState === 'normal')
      this.lastSync = { spec: this.deps.talentSpec(), level: this.deps.playerLevel() };
    this.saveActions();
  }

  /** His bars fill up with what a lent level teaches him, and are afterwards as he left them. */
  private followLentLevel(): void {
    const isLent = this.deps.isLevelLent();
    if (isLent === (this.atOwnLevel !== null)) return;
    if (this.atOwnLevel) {
      ({ lastSync: this.lastSync, offered: this.offered } = this.atOwnLevel);
      this.reload();
    }
    this.atOwnLevel = isLent ? { lastSync: this.lastSync, offered: new Map(this.offered) } : null;
  }

  actionAt(slot: number): BarAction | null {
    return slot === 0 ? this.attackActionState : (this.actionState[slot - 1] ?? null);
  }

  hasAbility(id: string): boolean {
    return isAbility(this.attackActionState, id) || this.actionState.some((action) => isAbility(action, id));
  }

  addAbility(id: string): boolean {
    if (!isAssignableAction({ type: 'ability', id }) || !this.placeNew({ type: 'ability', id })) return false;
    this.isUntouched = false;
    this.saveActions();
    return true;
  }

  removeAbility(id: string): void {
    this.clearEverywhere({ type: 'ability', id });
    this.isUntouched = false;
    this.saveActions();
  }

  /** An action stands on a bar once: one that is there already moves, and changes places with what it meets. */
  putAt(slot: number, action: BarAction | null): void {
    const from = action ? this.clearEverywhere(action) : -1;
    if (from >= 0) this.set(from, this.actionAt(slot));
    this.set(slot, action);
    this.isUntouched = false;
    this.saveActions();
  }

  resetActiveBar(): void {
    const known = new Set(this.deps.knownAbilityIds());
    this.actionState = barOfAbilities(this.specDefault(known) ?? this.formKitAbilityIds(known));
    this.attackActionState = null;
    this.isUntouched = true;
    // What the default leaves out counts as offered, or the sync would put it behind the rest.
    this.offered.set(this.activeFormState, known);
    this.syncKnownAbilities();
  }

  /** A build is saved with the bar of his own shape, whichever he wears. */
  loadoutBar(): (string | null)[] {
    return this.ownShape().bar.map((action) => (action?.type === 'ability' ? action.id : null));
  }

  /**
   * The loadout's abilities take their slots and items stay wherever it leaves room; what he has learnt since it was
   * saved goes into the gaps, but nothing that he had taken off.
   */
  applyLoadoutBar(ids: readonly (string | null)[]): void {
    const once = ids.map((id, slot) => (ids.indexOf(id) === slot ? id : null));
    const loadout = barOfAbilities(once).map((action) => (action && isAssignableAction(action) ? action : null));
    const own = this.ownShape();
    const bar = own.bar.map((action, i) => loadout[i] ?? (action?.type === 'item' ? action : null));
    const seat = loadout.some((action) => action && isAbility(own.seat, action.id)) ? null : own.seat;
    // What he has never been offered he can't have taken off.
    const offered = this.offeredTo('normal') ?? [];
    const takenOff = [...offered].filter((id) => !own.bar.some((action) => isAbility(action, id)));
    this.offered.set('normal', new Set(takenOff));
    if (this.activeFormState !== 'normal') {
      if (!this.atOwnLevel) this.deps.storage.save('normal', bar, seat, { offered: this.offered.get('normal') });
      return;
    }
    this.actionState = bar;
    this.attackActionState = seat;
    this.isUntouched = false;
    this.syncKnownAbilities();
  }

  private ownShape(): { bar: Bar; seat: BarAction | null } {
    const { storage } = this.deps;
    if (this.activeFormState === 'normal') return { bar: this.actionState, seat: this.attackActionState };
    return { bar: storage.readBar('normal') ?? paddedBar([]), seat: storage.readSeat('normal') };
  }

  private saveActions(): void {
    if (this.deps.knownAbilityIds().length > 0 && !this.atOwnLevel)
      this.deps.storage.save(this.activeFormState, this.actionState, this.attackActionState, {
        isUntouched: this.isUntouched,
        offered: this.offered.get(this.activeFormState),
      });
  }

  private set(slot: number, action: BarAction | null): void {
    if (slot === 0) this.attackActionState = action;
    else this.actionState[slot - 1] = action;
  }

  /** Answers the slot it stood in, or -1. */
  private clearEverywhere({ type, id }: BarAction): number {
    let found = -1;
    for (let slot = 0; slot <= this.actionState.length; slot++) {
      const action = this.actionAt(slot);
      if (action?.type !== type || action.id !== id) continue;
      this.set(slot, null);
      found = slot;
    }
    return found;
  }

  private holds({ type, id }: BarAction): boolean {
    return [this.attackActionState, ...this.actionState].some((action) => action?.type === type && action.id === id);
  }

  /** First on the first seat, where no Attack takes it: what a build had there its bar lacks, and so it comes back. */
  private placeNew(action: BarAction): boolean {
    const isForSeat = this.deps.prefersFirstSeatAction() && !this.attackActionState && !this.holds(action);
    if (isForSeat) this.attackActionState = action;
    return isForSeat || this.place(action);
  }

  private place(action: BarAction): boolean {
    const free = this.actionState.indexOf(null);
    if (free < 0 || this.holds(action)) return false;
    this.actionState[free] = action;
    return true;
  }

  /** The known abilities that suit the active form, in the order in which they go on its bar. */
  private formKitAbilityIds(known: ReadonlySet<string>): string[] {
    const formKit = druidFormKit(this.deps.playerClass, this.activeFormState, known) ?? [];
    const suiting = [...known].filter((id) => {
      const def = own(abilityDefs, id);
      return def && isAssignableAction({ type: 'ability', id }) && !isStance(def) && this.shouldAutoPlaceOnForm(def);
    });
    return [...new Set([...formKit, ...suiting])];
  }

  private shouldAutoPlaceOnForm(def: AbilityDef): boolean {
    const strikesFromHiding = Boolean(def.requiresStealth || def.awardsCombo);
    if (this.activeFormState === 'sport') return isSportAbility(def.id);
    if (this.activeFormState === 'normal') return !def.requiresForm;
    if (this.activeFormState === 'stealth') return strikesFromHiding;
    if (this.activeFormState === 'cat_stealth') return def.requiresForm === 'cat' && strikesFromHiding;
    return def.requiresForm === this.activeFormState || SHAPESHIFT_ABILITIES.includes(def.id);
  }

  private specDefault(known: ReadonlySet<string>): string[] | null {
    const { playerClass, talentSpec, playerLevel } = this.deps;
    return this.activeFormState === 'normal' ? specDefaultBar(playerClass, talentSpec(), playerLevel(), known) : null;
  }

  /** A specialisation's own bar replaces only one that the player has never touched. */
  private trySeedOwnedSpecDefault(known: ReadonlySet<string>): boolean {
    const wanted = this.specDefault(known);
    const last = this.lastSync;
    if (!wanted || this.atOwnLevel) return false;
    if (last) {
      if (last.spec === this.deps.talentSpec() && last.level >= MAX_LEVEL) return false;
      if (!this.isUntouched && !this.isLaidOutFor(last)) return false;
    } else if (!this.fresh) return false;
    const used = this.actionState.filter((action) => action?.type === 'item' || (action && known.has(action.id)));
    this.actionState = barOfAbilities(wanted.filter((id) => !isAbility(this.attackActionState, id)));
    // A button that he uses doesn't vanish.
    for (const action of used) if (action) this.place(action);
    return true;
  }

  /** Another machine doesn't know who has laid it out, but it can see what lies where. */
  private isLaidOutFor({ spec, level }: LastSync): boolean {
    const ids = specDefaultBar(this.deps.playerClass, spec, level, this.offered.get('normal') ?? new Set());
    const onBar = ids?.filter((id) => !isAbility(this.attackActionState, id)) ?? [];
    const others = this.actionState.slice(onBar.length);
    // A thing, or a button that stands apart, was put there by hand.
    const areAsPlaced = others.every((action, i) => (action ? action.type === 'ability' : !others[i + 1]));
    return onBar.length > 0 && areAsPlaced && onBar.every((id, slot) => isAbility(this.actionState[slot], id));
  }

  /** When Attack has left the first seat. On a bar that he has arranged himself the others stay where they are. */
  private promoteFirstSeatAction(): void {
    const bar = this.actionState;
    const first = bar.findIndex(Boolean);
    if (this.attackActionState || first < 0) return;
    this.attackActionState = bar[first];
    if (this.fresh) this.actionState = paddedBar(bar.toSpliced(first, 1));
    else bar[first] = null;
  }

  /** When Attack has come back. */
  private vacateFirstSeat(): void {
    const free = this.actionState.indexOf(null);
    if (!this.attackActionState || free < 0) return;
    this.actionState[free] = this.attackActionState;
    this.attackActionState = null;
  }
}
