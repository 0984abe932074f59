// What must be chosen before the world can be seen: for who can't enter with the graphics that were guessed, and for
// whom a picture behind the words makes them hard to read.
import { byId } from '../../../ui/kit/elements';
import { PRESET_NUMBERS } from '../../settings/presets';
import type { SettingsStore } from '../../settings/settings';
import { playStartTrailer } from './trailer';

export function wireStartChoices(settings: SettingsStore): void {
  const menu = byId<HTMLSelectElement>('graphics-select');
  const preset = settings.get('graphicsPreset');
  // Only the options make a mix of one's own; here it can be left for a preset.
  if (preset !== PRESET_NUMBERS.custom) menu.querySelector(`[value="${PRESET_NUMBERS.custom}"]`)?.remove();
  menu.value = String(preset);
  menu.addEventListener('change', () => settings.set('graphicsPreset', Number(menu.value)));

  const plain = byId('plain-backdrop');
  const show = (): void => {
    const isPlain = settings.get('landingHighContrast');
    plain.setAttribute('aria-pressed', String(isPlain));
    playStartTrailer(isPlain);
  };
  plain.addEventListener('click', () => {
    settings.set('landingHighContrast', !settings.get('landingHighContrast'));
    show();
  });
  show();
}
