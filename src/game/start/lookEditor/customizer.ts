/*
 * Builds a tabbed editor for one ModularAppearance inside a given container. The class keeps the
 * current look and the helm flag, and rows reach them through get/set bindings instead of holding
 * copies. An edit to the look goes through change(), which merges and sanitises it in set(),
 * refreshes the rows and then reports the stored look. The helm flag and the open colour wheel lie
 * outside the look, so they redraw through an empty set() and do not call onChange.
 */
import { makeElement } from '../../../ui/kit/elements';
import { tabKeyTarget } from '../../../ui/kit/tabs';
import { type ModularAppearance, randomAppearance, sanitizeAppearance } from '../../content/models/appearance';
import * as parts from '../../content/models/bodyParts';
import { cssColor } from '../../content/shared/colors';
import { translate, translateOptional } from '../../language/translate';
import { colourRow, type Hsl } from './colourRow';
import {
  type Binding,
  type Choice,
  iconButton,
  type LookRow,
  segmentedRow,
  sliderRow,
  stepperRow,
  swatchRow,
} from './rows';
import { type ColourName, colourFields } from './shareCode';
import { shareRow } from './shareRow';

/**
 * The position in this tuple is the tab's index in `tabs` and `pages`, while the name picks its
 * rows and is what onTab receives.
 */
const TABS = ['body', 'face', 'hair', 'finery'] as const;
export type LookTab = (typeof TABS)[number];

export interface AppearanceEditorOptions {
  value: ModularAppearance;
  onChange(look: ModularAppearance): void;
  helm: boolean;
  onHelm(shown: boolean): void;
  /** So that the preview can come closer for the face. */
  onTab(tab: LookTab): void;
}

/**
 * Maps each string field to its own name and the others to never, so the union keeps just the
 * string fields. This stops segments() and stepper() from being given a colour number or the
 * boolean `lashes`.
 */
type OptionField = {
  [Field in keyof ModularAppearance]: ModularAppearance[Field] extends string ? Field : never;
}[keyof ModularAppearance];

const HAIR_COLOURS: Hsl[] = [
  [22, 0.3, 0.1],
  [28, 0.45, 0.26],
  [18, 0.62, 0.36],
  [33, 0.55, 0.5],
  [44, 0.58, 0.72],
  [220, 0.04, 0.62],
];
const COLOURS: Record<ColourName, { minLightness: number; presets: Hsl[] }> = {
  skin: {
    minLightness: 0.12,
    presets: [
      [24, 0.6, 0.8],
      [25, 0.52, 0.71],
      [26, 0.42, 0.62],
      [24, 0.4, 0.5],
      [22, 0.42, 0.37],
      [21, 0.44, 0.24],
    ],
  },
  hair: { minLightness: 0.02, presets: HAIR_COLOURS },
  lash: { minLightness: 0.02, presets: [[28, 0.3, 0.12], ...HAIR_COLOURS.slice(1)] },
  eye: {
    minLightness: 0.03,
    presets: [
      [205, 0.45, 0.36],
      [128, 0.32, 0.38],
      [28, 0.46, 0.3],
      [222, 0.06, 0.5],
      [270, 0.34, 0.5],
      [42, 0.7, 0.44],
    ],
  },
};

/**
 * An option without a translation shows its raw id instead of an empty label.
 */
const nameOf = (id: string): string => translateOptional(`auth.look.option.${id}`) ?? id;
/** In some languages ears are round otherwise than eyes. */
const choices = (ids: readonly string[], field = ''): Choice[] =>
  ids.map((value) => ({ value, label: translateOptional(`auth.look.option.${value}.${field}`) ?? nameOf(value) }));
const onOff = (): Choice<boolean>[] => [
  { value: true, label: translate('auth.look.shown') },
  { value: false, label: translate('auth.look.hidden') },
];

/** The look editor: tabs of rows, each bound to one value. Every change redraws all rows and is reported. */
export class AppearanceCustomizer {
  private look: ModularAppearance;
  private helm: boolean;
  /**
   * One name for all colour rows, so at most one wheel is open: opening the eye wheel makes the
   * skin row's `open` read false at the next refresh.
   */
  private openWheel: ColourName | null = null;
  /**
   * Rows of all tabs in one flat list, so a change also redraws those on hidden pages and a tab
   * switch needs no refresh.
   */
  private readonly rows: LookRow[] = [];
  private readonly tabs: HTMLElement[] = [];
  private readonly pages: HTMLElement[] = [];

  constructor(
    private readonly container: HTMLElement,
    private readonly options: AppearanceEditorOptions,
  ) {
    this.look = options.value;
    this.helm = options.helm;
    // The look and helm are assigned before this, because the rows' bindings read them.
    const pages = this.buildRows();
    // Must run before the strip is made and a tab is selected, since both work from the arrays
    // that addTab fills.
    for (const [index, tab] of TABS.entries()) this.addTab(index, translate(`auth.look.tab.${tab}`), pages[tab]);
    const surprise = translate('auth.look.surprise');
    const dice = iconButton('dice', { class: 'dice', 'aria-label': surprise, title: surprise }, () =>
      this.change(randomAppearance(this.look)),
    );
    const strip = makeElement('div', { role: 'tablist', 'aria-label': translate('auth.appearance') }, ...this.tabs);
    container.replaceChildren(makeElement('div', { class: 'look-tabs' }, strip, dice), ...this.pages);
    // Calls onTab with 'body' while the constructor is still running, so the host's callback must
    // be ready by then.
    this.selectTab(0);
    // An empty patch sanitises the starting look and draws the rows for the first time, without
    // reporting a change.
    this.set({});
  }

  /** Takes over values that were changed elsewhere, without reporting them. */
  set(values: Partial<ModularAppearance>): void {
    // The merge is shallow: a patch holding `face` replaces the whole group. Sanitising comes
    // after the merge, so it sees the complete look and not the patch alone.
    this.look = sanitizeAppearance({ ...this.look, ...values });
    for (const row of this.rows) row.refresh();
  }

  destroy(): void {
    this.container.replaceChildren();
  }

  /**
   * Reports the sanitised look, not the values passed in, and does so after the rows are redrawn.
   */
  private change(values: Partial<ModularAppearance>): void {
    this.set(values);
    this.options.onChange(this.look);
  }

  /**
   * Most rows bind straight to a field. Gender and helm have their own setters because they do
   * more than store a value, and the share row hands a whole look to change(), so a pasted code
   * takes the same path as a single edit.
   */
  private buildRows(): Record<LookTab, LookRow[]> {
    const label = (field: OptionField | 'lashes') => translateOptional(`auth.look.${field}`) ?? field;
    // The field goes to choices() as well, so a label made for this value in this field is tried
    // before the general one.
    const segments = (field: OptionField, ids: readonly string[]) =>
      segmentedRow(label(field), choices(ids, field), this.bind(field));
    const stepper = (field: OptionField, ids: readonly string[]) =>
      stepperRow(label(field), choices(ids, field), this.bind(field));
    // One list serves lipstick, blush and eyeshadow. A null colour becomes an absent tone, which
    // swatchButton draws as "none".
    const shades = choices(parts.makeupList).map((choice) => {
      const colour = parts.makeupColors[choice.value];
      return { ...choice, tone: colour === null ? undefined : cssColor(colour) };
    });
    return {
      body: [
        segmentedRow(label('gender'), choices(parts.GENDERS), {
          get: () => this.look.gender,
          set: (gender) => this.setGender(gender as parts.Gender),
        }),
        this.colour('skin'),
        ...this.sliders('body', parts.bodySliderList),
        segments('ears', parts.earsList),
        shareRow({ get: () => this.look, set: (look) => this.change(look) }),
      ],
      face: [
        segments('eyeShape', parts.eyeShapeList),
        this.colour('eye'),
        segments('mouth', parts.mouthList),
        ...this.sliders('face', parts.faceSliderList),
      ],
      hair: [
        stepper('hair', parts.hairList),
        this.colour('hair'),
        stepper('beard', parts.beardList),
        segments('brows', parts.browsList),
        segmentedRow(label('lashes'), onOff(), this.bind('lashes')),
        this.colour('lash'),
      ],
      finery: [
        segmentedRow(translate('auth.look.helm'), onOff(), {
          get: () => this.helm,
          set: (shown) => this.setHelm(shown),
        }),
        segments('earrings', parts.earringsList),
        stepper('earringMaterial', parts.earringMaterialList),
        ...(['lipstick', 'blush', 'eyeshadow'] as const).map((field) =>
          swatchRow(label(field), shades, this.bind(field)),
        ),
      ],
    };
  }

  /**
   * The getter looks up this.look at each call, because set() replaces that object; a captured
   * look would go stale after the first edit.
   */
  private bind<Field extends keyof ModularAppearance>(field: Field): Binding<ModularAppearance[Field]> {
    return { get: () => this.look[field], set: (value) => this.change({ [field]: value }) };
  }

  private sliders(group: 'face' | 'body', ids: readonly string[]): LookRow[] {
    const values = (): Record<string, number> => this.look[group];
    return ids.map((id) =>
      sliderRow(nameOf(id), {
        get: () => values()[id],
        // Copies the group with one value replaced, since set() would otherwise lose the rest:
        // moving chin to 0.5 in { jaw: 0.2, chin: 0 } gives { jaw: 0.2, chin: 0.5 }.
        set: (value) => this.change({ [group]: { ...values(), [id]: value } }),
      }),
    );
  }

  /**
   * A colour lives in three number fields of the look. They are written in one patch, so a pick
   * causes one redraw and one report.
   */
  private colour(name: ColourName): LookRow {
    const [hue, saturation, lightness] = colourFields(name);
    return colourRow({
      ...COLOURS[name],
      label: translate(`auth.look.colour.${name}`),
      colour: {
        get: () => [this.look[hue], this.look[saturation], this.look[lightness]],
        set: ([h, s, l]) => this.change({ [hue]: h, [saturation]: s, [lightness]: l }),
      },
      open: {
        get: () => this.openWheel === name,
        set: (open) => {
          this.openWheel = open ? name : null;
          // The look is unchanged, so this only redraws, which also lets the previously open row
          // close.
          this.set({});
        },
      },
    });
  }

  /** Hair, beard and lashes start over with the body; each can then be chosen freely. */
  private setGender(gender: parts.Gender): void {
    // Without this, pressing the gender that is already chosen would reset hair, beard and lashes.
    if (gender === this.look.gender) return;
    this.change({
      gender,
      hair: parts.hairListByGender[gender][0],
      beard: 'none',
      lashes: parts.defaultLashes[gender],
    });
  }

  private setHelm(shown: boolean): void {
    this.helm = shown;
    this.set({});
    this.options.onHelm(shown);
  }

  private addTab(index: number, label: string, rows: LookRow[]): void {
    // Ids build on the container's id: "look" gives look-tab-0 and look-page-0. Two editors in one
    // document therefore need containers with different ids, or the aria links would clash.
    const [tabId, pageId] = ['tab', 'page'].map((kind) => `${this.container.id}-${kind}-${index}`);
    const tab = makeElement('button', { type: 'button', role: 'tab', id: tabId, 'aria-controls': pageId }, label);
    tab.addEventListener('click', () => this.selectTab(index));
    tab.addEventListener('keydown', (event) => {
      const target = tabKeyTarget(event.key, index, TABS.length, 'both');
      // Keys that do not move between tabs keep their normal effect; for the others, focus follows
      // the selection.
      if (target === null) return;
      event.preventDefault();
      this.selectTab(target);
      this.tabs[target].focus();
    });
    const page = makeElement('div', { class: 'look-page', role: 'tabpanel', id: pageId, 'aria-labelledby': tabId });
    page.append(...rows.map((row) => row.element));
    this.tabs.push(tab);
    this.pages.push(page);
    this.rows.push(...rows);
  }

  private selectTab(selected: number): void {
    for (const [index, tab] of this.tabs.entries()) {
      tab.classList.toggle('active', index === selected);
      tab.setAttribute('aria-selected', String(index === selected));
      // Leaves one tab in the Tab order; the others are reached with the keys handled in addTab.
      tab.tabIndex = index === selected ? 0 : -1;
      this.pages[index].hidden = index !== selected;
    }
    this.options.onTab(TABS[selected]);
  }
}
