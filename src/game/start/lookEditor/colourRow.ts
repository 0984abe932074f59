import { boxOnScreen, makeElement } from '../../../ui/kit/elements';
import { clamp } from '../../content/shared/formulas';
import { clamp01, FULL_TURN } from '../../content/shared/numbers';
import { translate } from '../../language/translate';
import { type Binding, type LookRow, markSelected, swatchButton } from './rows';

/** Degrees, then two fractions. */
export type Hsl = readonly [hue: number, saturation: number, lightness: number];

const WHEEL_SIZE = 132; // style pixels
const MAX_LIGHTNESS = 0.95;
const DEGREES = 180 / Math.PI;
/** What an arrow key adds on the wheel: hue, saturation. */
const WHEEL_KEYS: Record<string, [number, number]> = {
  ArrowLeft: [-6, 0],
  ArrowRight: [6, 0],
  ArrowDown: [0, -0.05],
  ArrowUp: [0, 0.05],
};

const css = ([hue, saturation, lightness]: Hsl): string => `hsl(${hue} ${saturation * 100}% ${lightness * 100}%)`;
const sameColour = (a: Hsl, b: Hsl): boolean => a.every((value, i) => Math.abs(value - b[i]) < 0.006);
/** Red is at the top. */
const hueAt = (x: number, y: number): number => (Math.atan2(y, x) * DEGREES + 90 + 360) % 360;

/** Between two sixths of the round, and from the rim to grey, colours mix evenly: two gradients hold them all. */
export function drawColourWheel(canvas: HTMLCanvasElement, lightness: number): void {
  canvas.width = canvas.height = Math.round(WHEEL_SIZE * clamp(devicePixelRatio, 1, 2));
  const pen = canvas.getContext('2d');
  if (!pen) return;
  const radius = canvas.width / 2;
  const hues = pen.createConicGradient(-Math.PI / 2, radius, radius);
  for (const sixth of [0, 1, 2, 3, 4, 5, 6]) hues.addColorStop(sixth / 6, css([60 * sixth, 1, lightness]));
  const grey = pen.createRadialGradient(radius, radius, 0, radius, radius, radius);
  for (const share of [0, 1]) grey.addColorStop(share, `hsl(0 0% ${lightness * 100}% / ${1 - share})`);
  // Half a pixel within, or the canvas would cut it flat at four ends.
  pen.arc(radius, radius, radius - 0.5, 0, FULL_TURN);
  for (const paint of [hues, grey]) {
    pen.fillStyle = paint;
    pen.fill();
  }
}

function wireWheel(wheel: HTMLCanvasElement, binding: Binding<Hsl>): void {
  const pick = (event: PointerEvent): void => {
    const box = boxOnScreen(wheel);
    const radius = box.width / 2;
    const x = event.clientX - box.left - radius;
    const y = event.clientY - box.top - radius;
    binding.set([hueAt(x, y), Math.min(1, Math.hypot(x, y) / radius), binding.get()[2]]);
  };
  wheel.addEventListener('pointerdown', (event) => {
    wheel.setPointerCapture(event.pointerId);
    pick(event);
  });
  wheel.addEventListener('pointermove', (event) => event.buttons & 1 && pick(event));
  wheel.addEventListener('keydown', (event) => {
    const step = WHEEL_KEYS[event.key];
    if (!step) return;
    event.preventDefault();
    const [hue, saturation, lightness] = binding.get();
    binding.set([(hue + step[0] + 360) % 360, clamp01(saturation + step[1]), lightness]);
  });
}

export interface ColourRowOptions {
  label: string;
  presets: readonly Hsl[];
  minLightness: number;
  colour: Binding<Hsl>;
  /** Whether this row's wheel is the one that is open. */
  open: Binding<boolean>;
}

/** A strip of presets, and behind its last swatch a wheel for any colour. */
export function colourRow({ label, presets, minLightness, colour, open }: ColourRowOptions): LookRow {
  const swatches = presets.map((preset, i) => {
    const button = swatchButton(translate('auth.colorPresetAria', { label, n: i + 1 }), css(preset));
    button.addEventListener('click', () => colour.set(preset));
    return button;
  });
  const custom = swatchButton(
    translate('auth.customColor'),
    'conic-gradient(red, yellow, lime, cyan, blue, magenta, red)',
  );
  custom.addEventListener('click', () => open.set(!open.get()));

  const wheel = makeElement('canvas', {
    role: 'application',
    tabindex: '0',
    'aria-label': translate('auth.colorWheelAria', { label }),
  });
  wireWheel(wheel, colour);
  const dot = makeElement('i');
  const lightness = makeElement('input', {
    type: 'range',
    min: String(Math.round(minLightness * 100)),
    max: String(MAX_LIGHTNESS * 100),
    'aria-label': translate('auth.lightnessAria', { label }),
  });
  lightness.addEventListener('input', () =>
    colour.set([colour.get()[0], colour.get()[1], lightness.valueAsNumber / 100]),
  );

  const chip = makeElement('i', { class: 'colour-chip' });
  const body = makeElement(
    'div',
    { class: 'colour-custom' },
    makeElement('div', { class: 'wheel' }, wheel, dot),
    lightness,
  );
  const strip = makeElement('div', { class: 'swatches', role: 'group', 'aria-label': label }, ...swatches, custom);
  let drawnLightness = -1;

  return {
    element: makeElement('div', { class: 'look-row' }, makeElement('span', {}, label, chip), strip, body),
    refresh() {
      const now = colour.get();
      const [hue, saturation, light] = now;
      chip.style.background = css(now);
      for (const [i, swatch] of swatches.entries()) markSelected(swatch, sameColour(presets[i], now));
      custom.classList.toggle('sel', !presets.some((preset) => sameColour(preset, now)));
      custom.setAttribute('aria-expanded', String(open.get()));
      body.hidden = !open.get();
      if (body.hidden) return;
      // Near black or white no hue could be told from another.
      const shown = clamp(light, 0.25, 0.75);
      if (shown !== drawnLightness) drawColourWheel(wheel, shown);
      drawnLightness = shown;
      const reach = 50 * Math.min(1, saturation);
      dot.style.left = `${50 + reach * Math.sin(hue / DEGREES)}%`;
      dot.style.top = `${50 - reach * Math.cos(hue / DEGREES)}%`;
      lightness.value = String(Math.round(light * 100));
      const ramp = [minLightness, 0.5, MAX_LIGHTNESS].map((at) => css([hue, saturation, at]));
      lightness.style.backgroundImage = `linear-gradient(90deg, ${ramp.join()})`;
    },
  };
}
