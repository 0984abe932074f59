import { isRecord } from '../content/shared/records';
import { readRecord, writeJson } from './storage';

export const uiThemePaletteKeys = [
  'accent',
  'border',
  'panel',
  'text',
  'textMuted',
  'hp',
  'mana',
  'rage',
  'energy',
] as const;
export type ThemeKnob = (typeof uiThemePaletteKeys)[number];
/** Nine colours, each `#rrggbb`. */
export type ThemeColors = Record<ThemeKnob, string>;

export const uiThemePresets = {
  classic: {
    accent: '#ffd100',
    border: '#6f5a2a',
    panel: '#15151f',
    text: '#f0ebd8',
    textMuted: '#998d6a',
    hp: '#1eb838',
    mana: '#2b7bd4',
    rage: '#c0392b',
    energy: '#e4c531',
  },
  midnight: {
    accent: '#8fb8e8',
    border: '#3a4a66',
    panel: '#0e1420',
    text: '#dce6f2',
    textMuted: '#7f8ca3',
    hp: '#2ec27e',
    mana: '#4a90d9',
    rage: '#d96459',
    energy: '#e0c84f',
  },
  parchment: {
    accent: '#8a5a1a',
    border: '#b89a5e',
    panel: '#ece0c4',
    text: '#2e2410',
    textMuted: '#6b5d3e',
    hp: '#2f8f3a',
    mana: '#2f6fb0',
    rage: '#b03a2e',
    energy: '#a8801f',
  },
  highContrast: {
    accent: '#ffe000',
    border: '#ffffff',
    panel: '#000000',
    text: '#ffffff',
    textMuted: '#d0d0d0',
    hp: '#00e000',
    mana: '#00b0ff',
    rage: '#ff3030',
    energy: '#ffe000',
  },
} satisfies Record<string, ThemeColors>;
export type ThemePresetId = keyof typeof uiThemePresets;

export interface ThemeState {
  preset: ThemePresetId;
  custom: Partial<ThemeColors>;
}

const BLACK = '#000000';
const WHITE = '#ffffff';
const TEXT_CONTRAST = 4.5;
const ACCENT_CONTRAST = 3;
/** Words whose colour means something, as they look on a dark ground. */
const SIGNAL_WORDS = {
  '--q-poor': '#949084',
  '--q-common': '#ece7d8',
  '--q-uncommon': '#5fd068',
  '--q-rare': '#4da6ff',
  '--q-epic': '#b97cff',
  '--q-legendary': '#ff9b3d',
  '--ok': '#6fcf5a',
  '--warn': '#ffb14a',
  '--bad': '#ff7a6a',
  '--info': '#8fb7ff',
  '--level-trivial': '#9a9a92',
  '--level-easy': '#6fcf5a',
  '--level-even': '#ffd84a',
  '--level-hard': '#ff9440',
  '--level-deadly': '#ff4f42',
};

const isColor = (value: unknown): value is string => typeof value === 'string' && /^#[0-9a-f]{6}$/i.test(value);
const isPreset = (id: unknown): id is ThemePresetId => typeof id === 'string' && Object.hasOwn(uiThemePresets, id);
const channels = (color: string): number[] => [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16));
const alpha = (color: string, opacity: number): string => `rgb(${channels(color).join(' ')} / ${opacity})`;

function mix(from: string, toward: string, share: number): string {
  const goal = channels(toward);
  const mixed = channels(from).map((value, i) => Math.round(value + (goal[i] - value) * share));
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}

function luminance(color: string): number {
  const [r, g, b] = channels(color).map((v) => (v <= 10 ? v / 3294.6 : ((v / 255 + 0.055) / 1.055) ** 2.4));
  return 0.2126 * r + 0.7152 * g + 0.0722 * b;
}

export function contrastRatio(a: string, b: string): number {
  const ratio = (luminance(a) + 0.05) / (luminance(b) + 0.05);
  return Math.max(ratio, 1 / ratio);
}

const isLight = (color: string): boolean => contrastRatio(color, BLACK) > contrastRatio(color, WHITE);

/** Moves a colour away from its ground, no further than it takes to be read. */
function contrast(color: string, ground: string, ratio: number): string {
  const away = isLight(ground) ? BLACK : WHITE;
  for (let share = 0; share < 1; share += 0.04) {
    const tried = mix(color, away, share);
    if (contrastRatio(tried, ground) >= ratio) return tried;
  }
  return away;
}

export function themeCssVariables(colors: ThemeColors): Record<string, string> {
  const { accent, border, panel } = colors;
  const dim = mix(accent, BLACK, 0.22);
  const edge = mix(panel, BLACK, isLight(panel) ? 0.14 : 0.45);
  const readable = (color: string, ratio: number) => contrast(contrast(color, panel, ratio), edge, ratio);
  const accentText = readable(accent, ACCENT_CONTRAST);
  // Chat and picture stay dark under a light theme, so there each word needs both of its colours.
  const signals = Object.entries(SIGNAL_WORDS).map(([name, color]) => {
    if (!isLight(panel)) return [name, contrast(color, panel, TEXT_CONTRAST)];
    // Darkened white would be the grey of junk.
    const ink = readable(name === '--q-common' ? colors.text : color, TEXT_CONTRAST);
    return [name, `light-dark(${ink}, ${color})`];
  });
  return {
    '--panel-scheme': isLight(panel) ? 'only light' : 'dark',
    '--gold': accent,
    '--gold-dim': dim,
    '--color-gold': accentText,
    '--color-accent': accentText,
    '--color-primary-glow': alpha(accent, 0.2),
    '--color-primary-glow-heavy': alpha(accent, 0.4),
    '--color-border-focus': dim,
    '--border': border,
    '--color-border-default': mix(border, BLACK, 0.25),
    '--panel-base': panel,
    '--panel-bg': `linear-gradient(170deg, ${alpha(panel, 0.95)} 0%, ${alpha(edge, 0.95)} 60%, ${alpha(edge, 0.95)} 100%)`,
    '--panel-edge': edge,
    '--color-bg-dark': edge,
    '--color-text-light': colors.text,
    '--color-text-muted': colors.textMuted,
    '--color-text-overlay': '#f4eede',
    '--color-quest-tag-text': readable('#3d9bff', TEXT_CONTRAST),
    '--color-material-use': readable(mix(accentText, '#6ec8d4', 0.28), ACCENT_CONTRAST),
    '--text-outline-color': isLight(panel) ? WHITE : BLACK,
    '--scrollbar-thumb': mix(border, BLACK, 0.15),
    '--scrollbar-thumb-hover': border,
    '--scrollbar-border': border,
    '--color-hp': colors.hp,
    '--color-mana': colors.mana,
    '--color-rage': colors.rage,
    '--color-energy': colors.energy,
    ...Object.fromEntries(signals),
  };
}

/** The player's colours: a preset, with single colours of his own laid over it. */
export class ThemeStore {
  private readonly state: ThemeState = { preset: 'classic', custom: {} };

  constructor() {
    const { preset, custom } = readRecord('qel_theme') ?? {};
    if (isPreset(preset)) this.state.preset = preset;
    if (!isRecord(custom)) return;
    for (const knob of uiThemePaletteKeys) if (isColor(custom[knob])) this.state.custom[knob] = custom[knob];
  }

  get(): ThemeState {
    return { preset: this.state.preset, custom: { ...this.state.custom } };
  }

  cssVars(): Record<string, string> {
    return themeCssVariables({ ...uiThemePresets[this.state.preset], ...this.state.custom });
  }

  save(): void {
    writeJson('qel_theme', this.state);
  }

  setPreset(id: string): void {
    if (isPreset(id)) this.state.preset = id;
    this.save();
  }

  /** Null gives the knob back to the preset. */
  setCustom(knob: ThemeKnob, color: string | null): void {
    if (color === null) delete this.state.custom[knob];
    else if (isColor(color)) this.state.custom[knob] = color;
    this.save();
  }

  resetCustom(): void {
    this.state.custom = {};
    this.save();
  }
}
