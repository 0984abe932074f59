import '../../../game/language/en/optionPages';
import { type TextKey, translate } from '../../../game/language/translate';
import {
  applyGraphicsSetting,
  effectiveGraphics,
  GRAPHICS_KEYS,
  type GraphicsKey,
  type GraphicsSettings,
  graphicsSettingsOf,
} from '../../../game/settings/presets';
import { SETTING_DEFS } from '../../../game/settings/settingDefs';
import type { GraphicsApplyOutcome } from '../../hud/services';
import { makeElement } from '../../kit/elements';
import { focusByKey } from '../../kit/repaint';
import type { OptionsPage, PageContent, PageHost } from './page';
import { controlRows, optionButton, type RowHost } from './rows';
import { graphicsOptionsSchema, type OptionSection, settingKeysOf } from './schemas';

const OUTCOME_TEXTS: Record<GraphicsApplyOutcome, TextKey> = {
  applied: 'hudChrome.options.graphicsApplied',
  saved: 'hudChrome.options.graphicsSaved',
  failed: 'hudChrome.options.graphicsFailed',
  fatal: 'hudChrome.options.graphicsFatal',
};

const isGraphicsKey = (key: string): key is GraphicsKey => (GRAPHICS_KEYS as string[]).includes(key);

/** The quality dials edit a draft, since applying them builds the picture anew; all other rows act at once. */
export class GraphicsPage implements OptionsPage {
  readonly titleKey = 'hud.options.graphics';
  readonly wide = 'gfx-wide';
  busy = false;
  private draft: GraphicsSettings;
  private outcome: GraphicsApplyOutcome | null = null;
  private drawnFullscreen = 0;
  private readonly rows: RowHost;

  constructor(private readonly host: PageHost) {
    this.draft = graphicsSettingsOf(host.values());
    this.rows = {
      values: () => ({ ...host.values(), ...effectiveGraphics(this.draft) }),
      set: (key, value) =>
        isGraphicsKey(key)
          ? this.edit(applyGraphicsSetting(this.draft, key, Number(value), host.values()))
          : host.set(key, value),
      redraw: () => host.redraw(),
    };
  }

  /** With the picture lost for good, only a reload helps: a reset would take its button away. */
  get frozen(): boolean {
    return this.busy || this.outcome === 'fatal';
  }

  /** Escape leaves the full screen without asking the page. */
  get isStale(): boolean {
    return this.drawnFullscreen !== this.host.values().fullscreen;
  }

  draw(): PageContent {
    this.drawnFullscreen = this.host.values().fullscreen;
    const sections = this.sections();
    const cardsOf = (column: OptionSection['column']) =>
      sections
        .filter((section) => section.column === column)
        .map(({ titleKey, controls }) =>
          makeElement(
            'section',
            { class: column === 'full' ? 'gfx-card gfx-card-wide' : 'gfx-card' },
            makeElement('h3', { class: 'section' }, translate(titleKey)),
            makeElement('div', { class: 'set-rows' }, ...controlRows(controls, this.rows)),
          ),
        );
    const columns = ([1, 2] as const).map((column) => makeElement('div', { class: 'gfx-col' }, ...cardsOf(column)));
    const controls = makeElement('div', { class: 'gfx-cols' }, ...columns, ...cardsOf('full'));
    const note = makeElement('p', { class: 'set-note' }, translate('hud.options.graphicsNote'));
    controls.inert = this.frozen;
    return { body: [controls, note], foot: [this.statusLine(), this.applyButton()] };
  }

  private sections(): OptionSection[] {
    const { hud, hooks } = this.host;
    return graphicsOptionsSchema(this.rows.values(), hud.isMobileLayout(), hooks);
  }

  resetToDefaults(): void {
    const keys = settingKeysOf(this.sections().flatMap((section) => section.controls));
    this.host.hud.settings.reset(keys.filter((key) => !isGraphicsKey(key)));
    this.edit(Object.fromEntries(GRAPHICS_KEYS.map((key) => [key, SETTING_DEFS[key].def])) as GraphicsSettings);
  }

  private get dirty(): boolean {
    return GRAPHICS_KEYS.some((key) => this.draft[key] !== this.host.values()[key]);
  }

  private edit(draft: GraphicsSettings): void {
    this.draft = draft;
    this.outcome = null;
  }

  private statusLine(): HTMLElement {
    const idle = this.outcome ? OUTCOME_TEXTS[this.outcome] : this.dirty && 'hudChrome.options.graphicsDraftChanged';
    const text = this.busy ? 'hudChrome.options.graphicsApplying' : idle;
    const role = this.outcome === 'failed' || this.outcome === 'fatal' ? 'alert' : 'status';
    return makeElement('span', { class: 'graphics-apply-status', role }, text ? translate(text) : '');
  }

  private applyButton(): HTMLElement {
    const classes = 'btn-primary graphics-apply-btn';
    if (this.outcome === 'fatal')
      return optionButton(translate('hudChrome.options.graphicsReload'), 'apply', classes, () => location.reload());
    const text = translate(
      this.outcome === 'failed' ? 'hudChrome.options.graphicsRetry' : 'hudChrome.options.graphicsApply',
    );
    return optionButton(text, 'apply', classes, () => void this.applyGraphicsDraft(), this.busy || !this.dirty);
  }

  private async applyGraphicsDraft(): Promise<void> {
    this.busy = true;
    this.outcome = null;
    this.host.redraw();
    this.outcome = await this.host.hooks.applyGraphics({ ...this.draft }).catch(() => 'failed' as const);
    this.busy = false;
    this.host.redraw();
    if (this.outcome === 'failed' || this.outcome === 'fatal') focusByKey(this.host.root, 'apply');
  }
}
