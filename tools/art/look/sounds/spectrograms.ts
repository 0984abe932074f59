import { createCanvas, type SKRSContext2D } from '@napi-rs/canvas';
import { clamp } from '../../../../src/game/content/shared/numbers';
import { unpitched } from '../../music/orchestra';
import type { Performance } from '../../music/perform';
import type { Track } from '../../music/track';
import { SAMPLE_RATE, type Sound } from '../../sounds/kit/sound';
import { db, type describeMusic, spectrum } from './measure';

const HEAT = [
  [8, 6, 20],
  [50, 20, 90],
  [150, 40, 100],
  [230, 100, 40],
  [255, 200, 70],
  [255, 255, 230],
];
function heat(value: number) {
  // 0 to 1
  const place = clamp(value, 0, 0.9999) * 5;
  const i = Math.floor(place);
  const part = place - i;
  return HEAT[i].map((from, k) => from + (HEAT[i + 1][k] - from) * part);
}

/** Time to the right, pitch upward (even to the ear), bright = strong; the range is 70 dB. */
function drawSpectrogram(
  c: SKRSContext2D,
  sound: Sound,
  x: number,
  y: number,
  width: number,
  height: number,
  { size = 1024, low = 50, high = 16000 } = {},
) {
  const columns = Array.from({ length: width }, (_, i) =>
    spectrum(sound, Math.round((i * sound.length) / width - size / 2), size),
  );
  let top = 0;
  for (const column of columns) for (let i = 1; i < column.length; i++) top = Math.max(top, column[i]);
  const image = c.createImageData(width, height);
  const line = (row: number) => (low * (high / low) ** (1 - row / height) * size) / SAMPLE_RATE;
  for (let row = 0; row < height; row++) {
    const from = line(row + 1);
    const to = line(row);
    const middle = Math.floor((from + to) / 2);
    const part = (from + to) / 2 - middle;
    columns.forEach((column, i) => {
      let value = column[middle] + (column[middle + 1] - column[middle]) * part;
      for (let k = Math.round(from); k < to; k++) value = Math.max(value, column[k]);
      image.data.set([...heat(1 + db(value / top) / 70), 255], (row * width + i) * 4);
    });
  }
  c.putImageData(image, x, y);
  c.font = '10px sans-serif';
  c.textAlign = 'right';
  for (const hz of [100, 300, 1000, 3000, 10000].filter((hz) => hz < high)) {
    const at = y + height * (1 - Math.log(hz / low) / Math.log(high / low));
    c.fillStyle = '#ffffff30';
    c.fillRect(x, at, width, 1);
    c.fillStyle = '#aaa';
    c.fillText(hz < 1000 ? String(hz) : `${hz / 1000}k`, x - 4, at + 3);
  }
  c.textAlign = 'left';
}

/** Contact sheet: waveform and spectrogram of every sound. */
export function soundSheet(
  sounds: [name: string, sound: Sound][],
  { columns = 4, width = 400, height = 216, size = 1024 } = {},
) {
  const canvas = createCanvas(columns * width, Math.ceil(sounds.length / columns) * height);
  const c = canvas.getContext('2d');
  c.fillStyle = '#111';
  c.fillRect(0, 0, canvas.width, canvas.height);
  sounds.forEach(([name, sound], index) => {
    const x = (index % columns) * width + 32;
    const y = Math.floor(index / columns) * height + 18;
    const wide = width - 40;
    const wave = 36;
    c.fillStyle = '#fff';
    c.font = '13px sans-serif';
    c.fillText(`${name}  ${(sound.length / SAMPLE_RATE).toFixed(2)} s`, x, y - 5);
    c.fillStyle = '#7cf';
    for (let i = 0; i < wide; i++) {
      const part = sound.subarray(
        Math.floor((i * sound.length) / wide),
        Math.max(1, Math.floor(((i + 1) * sound.length) / wide)),
      );
      const low = part.reduce((a, b) => Math.min(a, b), 0);
      const high = part.reduce((a, b) => Math.max(a, b), 0);
      c.fillRect(x + i, y + (wave / 2) * (1 - high), 1, Math.max(1, ((high - low) * wave) / 2));
    }
    drawSpectrogram(c, sound, x, y + wave, wide, height - wave - 24, { size });
  });
  return canvas;
}

const COLOURS = [
  '#ffd166',
  '#06d6a0',
  '#4cc9f0',
  '#f78c6b',
  '#c77dff',
  '#ef476f',
  '#8ecae6',
  '#a7c957',
  '#dddddd',
  '#999999',
];

/** The score as bars (one colour a part), the loudness over 3 s (a line every 5 dB), the spectrogram. */
export function musicSheet(
  track: Track,
  performance: Performance,
  { mono, loudness }: ReturnType<typeof describeMusic>,
) {
  const width = 1560;
  const canvas = createCanvas(width + 40, 720);
  const c = canvas.getContext('2d');
  const names = Object.keys(track.band);
  c.fillStyle = '#111';
  c.fillRect(0, 0, canvas.width, canvas.height);
  c.translate(32, 0);
  const across = (seconds: number) => (seconds / (mono.length / SAMPLE_RATE)) * width;
  c.font = '13px sans-serif';
  names.forEach((name, i) => {
    c.fillStyle = COLOURS[i];
    c.fillText(name, i * 96, 16);
  });
  for (const { part, start, beats, note, force } of performance.notes) {
    const index = names.indexOf(part);
    const drum = unpitched.has(track.band[part].instrument);
    const from = across(performance.secondsAt(start));
    const to = across(performance.secondsAt(start + beats));
    c.globalAlpha = 0.35 + 0.65 * force;
    c.fillStyle = COLOURS[index];
    c.fillRect(from, drum ? 312 + index * 4 : 320 - (note - 34) * 5.2, Math.max(1.5, to - from - 1), drum ? 3 : 4.5);
  }
  c.globalAlpha = 1;
  for (let level = -30; level <= -15; level += 5) {
    c.fillStyle = '#ffffff25';
    c.fillRect(0, 420 - (level + 30) * 4, width, 1);
  }
  c.strokeStyle = '#fff';
  c.beginPath();
  for (const [i, level] of loudness.entries()) c.lineTo(across(i * 1.5), 420 - (level + 30) * 4);
  c.stroke();
  c.setTransform(1, 0, 0, 1, 0, 0);
  drawSpectrogram(c, mono, 32, 436, width, 280, { size: 4096, low: 40, high: 14000 });
  return canvas;
}
