import { itemDefs } from '../../game/content/items/itemDefs';
import { isRecord } from '../../game/content/shared/records';
import { read, readJson, remove, write, writeJson } from '../../game/settings/storage';
import type { BarAction } from '../hud/services';

export const BAR_LENGTH = 33;
const BAR_FORMS = ['normal', 'bear', 'cat', 'cat_stealth', 'stealth', 'sport'] as const;

export type BarForm = (typeof BAR_FORMS)[number];
export type Bar = (BarAction | null)[];

/** All bars of a character, as they travel to and from a server. */
export interface ActionBarLayout {
  forms: Partial<Record<BarForm, { bar: Bar; attack?: BarAction | null }>>;
}

export function parseBarAction(value: unknown): BarAction | null {
  if (!isRecord(value) || typeof value.id !== 'string') return null;
  if (value.type === 'item' && !Object.hasOwn(itemDefs, value.id)) return null;
  return value.type === 'ability' || value.type === 'item' ? { type: value.type, id: value.id } : null;
}

export const paddedBar = (entries: readonly unknown[]): Bar =>
  Array.from({ length: BAR_LENGTH }, (_, index) => parseBarAction(entries[index]));

export const barOfAbilities = (ids: readonly (string | null)[]): Bar =>
  paddedBar(ids.map((id) => ({ type: 'ability', id })));

const isSame = (a: BarAction | null | undefined, b: BarAction | null | undefined) =>
  a?.id === b?.id && a?.type === b?.type;

/** Where one character's bars are kept between visits. */
export class BarStorage {
  /** Counts the saves, so that one can tell whether there is anything new. */
  revision = 0;

  constructor(
    private readonly playerClass: string,
    private readonly name: string,
  ) {}

  /** Null when nothing, or nothing readable, is stored. */
  readBar(form: BarForm): Bar | null {
    const stored = readJson(this.slotMapKey(form));
    return Array.isArray(stored) ? paddedBar(stored) : null;
  }

  readSeat(form: BarForm): BarAction | null {
    return parseBarAction(readJson(`${this.slotMapKey(form)}:seat`));
  }

  /** Whether the form's bar has had its first filling: from then on it is the player's, even empty. */
  isSetUp(form: BarForm): boolean {
    return read(this.setUpKey(form)) === '1';
  }

  /** Whether it is still as the game laid it out. */
  isUntouched(form: BarForm): boolean {
    return read(`${this.slotMapKey(form)}:untouched`) === '1';
  }

  /** What has had its chance to go on the form's bar. Null when that isn't known. */
  readOffered(form: BarForm): ReadonlySet<string> | null {
    const stored = readJson(`${this.slotMapKey(form)}:offered`);
    return Array.isArray(stored) ? new Set(stored.filter((id) => typeof id === 'string')) : null;
  }

  forgetOffered(form: BarForm): void {
    remove(`${this.slotMapKey(form)}:offered`);
  }

  /** For a new character: of the bars that an earlier one of his name and class left, only those the player arranged stay. */
  forgetUntouched(): void {
    for (const form of BAR_FORMS) {
      const key = this.slotMapKey(form);
      if (!this.isUntouched(form)) {
        // What the earlier one had taken off is new to this one, whenever he comes to it.
        if (this.readBar(form)) writeJson(`${key}:offered`, []);
        continue;
      }
      for (const stored of [key, `${key}:seat`, `${key}:untouched`, `${key}:offered`, this.setUpKey(form)] as const)
        remove(stored);
    }
  }

  save(
    form: BarForm,
    bar: Bar,
    seat: BarAction | null,
    { isUntouched = false, offered }: { isUntouched?: boolean; offered?: ReadonlySet<string> } = {},
  ): void {
    writeJson(this.slotMapKey(form), bar);
    this.revision++;
    if (seat) writeJson(`${this.slotMapKey(form)}:seat`, seat);
    else remove(`${this.slotMapKey(form)}:seat`);
    write(this.setUpKey(form), '1');
    if (isUntouched) write(`${this.slotMapKey(form)}:untouched`, '1');
    else remove(`${this.slotMapKey(form)}:untouched`);
    if (offered) writeJson(`${this.slotMapKey(form)}:offered`, [...offered]);
  }

  readLayout(): ActionBarLayout {
    const forms: ActionBarLayout['forms'] = {};
    for (const form of BAR_FORMS) {
      const bar = this.readBar(form);
      if (bar) forms[form] = { bar, attack: this.readSeat(form) };
    }
    return { forms };
  }

  private slotMapKey(form: BarForm) {
    return `qel_bar:${this.playerClass}:${this.name}:${form}` as const;
  }

  private setUpKey(form: BarForm) {
    return `${this.slotMapKey(form)}:${form.endsWith('stealth') ? 'stealth' : 'seeded'}` as const;
  }
}

/** Null for anything that isn't a layout with at least one action: an empty one must never wipe a filled bar. */
export function parseActionBarLayout(value: unknown): ActionBarLayout | null {
  if (!isRecord(value) || !isRecord(value.forms)) return null;
  const forms: ActionBarLayout['forms'] = {};
  for (const form of BAR_FORMS) {
    const entry = value.forms[form];
    if (entry === undefined) continue;
    if (!isRecord(entry) || !Array.isArray(entry.bar)) return null;
    forms[form] = { bar: paddedBar(entry.bar), attack: parseBarAction(entry.attack) };
  }
  return Object.values(forms).some(({ bar, attack }) => attack || bar.some(Boolean)) ? { forms } : null;
}

export function writeServerActionBarLayout(storage: BarStorage, layout: ActionBarLayout): void {
  for (const form of BAR_FORMS) {
    const entry = layout.forms[form];
    if (!entry) continue;
    const here = storage.readSeat(form);
    // On a machine that shows Attack, this seat's action has had to go onto the bar.
    const left = here && !entry.attack ? entry.bar.findIndex((action) => isSame(action, here)) : -1;
    const bar = left < 0 ? entry.bar : entry.bar.with(left, null);
    const seat = left < 0 ? (entry.attack ?? null) : here;
    // Arranged on another machine since, it is no longer as the game laid it out, nor known what it was offered there.
    const isAsHere = isSame(here, seat) && storage.readBar(form)?.every((action, slot) => isSame(action, bar[slot]));
    if (!isAsHere) storage.forgetOffered(form);
    storage.save(form, bar, seat, { isUntouched: isAsHere && storage.isUntouched(form) });
  }
}
