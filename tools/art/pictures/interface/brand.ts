// The game's name and sign: the O is a sun.

import { type Canvas, createCanvas, GlobalFonts, Path2D } from '@napi-rs/canvas';
import { FULL_TURN } from '../../../../src/game/content/shared/numbers';
import type { ArtRow } from '../../pipeline/artRow';
import type { Pen } from '../brush';
import { fontFiles } from '../fonts';

const NAME = 'Ostravel';
const NIGHT = '#14100c';
const INK = '#1b1108';
const APP_ICON_SIDES = [192, 512];

type Stops = [offset: number, colour: string][];
function shaded(gradient: ReturnType<Pen['createLinearGradient']>, stops: Stops) {
  for (const [offset, colour] of stops) gradient.addColorStop(offset, colour);
  return gradient;
}

function inked(pen: Pen, outline: string, edge = 5): void {
  const path = new Path2D(outline);
  pen.lineWidth = edge;
  pen.stroke(path);
  pen.fill(path);
}

/** Twelve rays round the origin, long and short in turn. */
function sunRays(pen: Pen, edge: number): void {
  pen.fillStyle = shaded(pen.createLinearGradient(-9, 0, 9, 0), [
    [0.45, '#fff3c4'],
    [0.55, '#f2a93a'],
  ]);
  for (let ray = 0; ray < 12; ray++) {
    pen.save();
    pen.rotate((ray * FULL_TURN) / 12);
    inked(pen, ray % 2 ? 'M-8-84L0-122L8-84Z' : 'M-11-86L0-148L11-86Z', edge);
    pen.restore();
  }
}

function sunDisc(pen: Pen): void {
  pen.fillStyle = shaded(pen.createRadialGradient(-20, -30, 0, 0, 0, 85), [
    [0, '#fffbe8'],
    [1, '#f0bd48'],
  ]);
  inked(pen, 'M-74 0A74 74 0 0 1 74 0A74 74 0 0 1-74 0Z', 8);
}

function title(): Canvas {
  GlobalFonts.registerFromPath(fontFiles['/fonts/cinzel-400-700-latin.woff2'], 'Cinzel');
  const letters = createCanvas(1200, 360);
  const pen = letters.getContext('2d');
  pen.font = '196px Cinzel';
  pen.letterSpacing = '7px';
  pen.lineJoin = 'round';
  pen.strokeStyle = INK;
  const left = 612 - pen.measureText(NAME).width / 2;

  pen.save();
  pen.translate(left + pen.measureText(NAME[0]).width / 2 - 3, 168);
  sunRays(pen, 6);
  pen.restore();

  // This canvas knows only the regular weight of a variable font: a stroke of the same paint makes it bold.
  const write = (paint: Pen['fillStyle'], weight: number, baseline: number): void => {
    pen.fillStyle = pen.strokeStyle = paint;
    pen.lineWidth = weight;
    pen.strokeText(NAME, left, baseline);
    pen.fillText(NAME, left, baseline);
  };
  write(INK, 22, 238);
  write('#fffbe8', 7.5, 235);
  write(
    shaded(pen.createLinearGradient(0, 90, 0, 245), [
      [0.1, '#fff6d8'],
      [0.52, '#f5c650'],
      [0.58, '#d49a2a'],
      [1, '#9a6a16'],
    ]),
    7,
    238,
  );

  pen.fillStyle = '#e8b33a';
  pen.strokeStyle = INK;
  inked(pen, 'M310 297H890V302H310Z');
  inked(pen, 'M890 299q22-20 52-8q-22 20-52 8ZM310 299q-22-20-52-8q22 20 52 8ZM600 284l16 15.5l-16 15.5l-16-15.5Z');

  const canvas = createCanvas(1200, 360);
  const final = canvas.getContext('2d');
  Object.assign(final, { shadowColor: 'rgba(0,0,0,0.55)', shadowBlur: 18, shadowOffsetY: 6 });
  final.drawImage(letters, 0, 0);
  return canvas;
}

/** The sun over a gate's arch, and the word below: for the corner of a player card. */
function wordmark(): Canvas {
  GlobalFonts.registerFromPath(fontFiles['/fonts/cinzel-400-700-latin.woff2'], 'Cinzel');
  const canvas = createCanvas(520, 416);
  const pen = canvas.getContext('2d');
  Object.assign(pen, { lineJoin: 'round', strokeStyle: INK });
  pen.save();
  pen.translate(260, 150);
  pen.scale(0.96, 0.96);
  sunRays(pen, 6);
  sunDisc(pen);
  pen.restore();
  pen.fillStyle = shaded(pen.createLinearGradient(0, 160, 0, 310), [
    [0, '#41548a'],
    [1, '#18223e'],
  ]);
  pen.strokeStyle = '#f0bd48';
  inked(pen, 'M110 305V170h26v18h22v-18h26v18h30v-18h30v18h32v-18h30v18h30v-18h26v18h22v-18h26V305Z', 12);
  pen.fillStyle = shaded(pen.createLinearGradient(0, 205, 0, 310), [
    [0, '#fff3c4'],
    [1, '#e8922a'],
  ]);
  pen.strokeStyle = INK;
  inked(pen, 'M216 309V262Q216 224 260 208Q304 224 304 262V309Z', 10);

  Object.assign(pen, { font: '96px Cinzel', textAlign: 'center' });
  for (const [paint, lineWidth] of [
    [INK, 16],
    ['#f7cf66', 4.5],
  ] as const) {
    Object.assign(pen, { fillStyle: paint, strokeStyle: paint, lineWidth });
    pen.strokeText(NAME, 260, 398);
    pen.fillText(NAME, 260, 398);
  }
  return canvas;
}

function socialCard(): Canvas {
  // A gradient is drawn with a grain, which packs badly. Coarser, the picture keeps below the 300 kB that chat programs take.
  const ground = createCanvas(600, 315);
  const light = ground.getContext('2d');
  light.fillStyle = shaded(light.createRadialGradient(300, 160, 0, 300, 160, 320), [
    [0, '#6b4420'],
    [0.5, '#2f2012'],
    [1, NIGHT],
  ]);
  light.fillRect(0, 0, 600, 315);
  const canvas = createCanvas(1200, 630);
  const pen = canvas.getContext('2d');
  pen.drawImage(ground, 0, 0, 1200, 630);
  pen.drawImage(title(), 60, 150, 1080, 324);
  return canvas;
}

/** A sun rising over a gate, drawn in a square of 512. */
function appIcon(side: number): Canvas {
  const canvas = createCanvas(side, side);
  const pen = canvas.getContext('2d');
  pen.scale(side / 512, side / 512);
  pen.fillStyle = shaded(pen.createRadialGradient(256, 215, 40, 256, 215, 290), [
    [0, '#b0703c'],
    [0.45, '#43425e'],
    [1, '#1c2c4c'],
  ]);
  pen.fillRect(0, 0, 512, 512);
  pen.lineJoin = 'round';
  pen.strokeStyle = INK;
  pen.save();
  pen.translate(256, 215);
  pen.scale(1.15, 1.15);
  sunRays(pen, 6);
  sunDisc(pen);
  pen.restore();
  pen.fillStyle = shaded(pen.createLinearGradient(0, 250, 0, 512), [
    [0, '#2f3d60'],
    [1, '#0f1628'],
  ]);
  pen.strokeStyle = '#f0bd48';
  inked(pen, 'M70 530V262h40v26h34v-26h40v26h48v-26h48v26h48v-26h40v26h34v-26h40V530Z', 14);
  pen.fillStyle = shaded(pen.createLinearGradient(0, 330, 0, 512), [
    [0, '#fff3c4'],
    [1, '#e8922a'],
  ]);
  pen.strokeStyle = INK;
  inked(pen, 'M186 530V410Q186 350 256 326Q326 350 326 410V530Z', 16);
  return canvas;
}

const webManifest = {
  name: NAME,
  short_name: NAME,
  start_url: '/',
  display: 'fullscreen',
  background_color: NIGHT,
  icons: APP_ICON_SIDES.map((side) => ({ src: `/icon-${side}.png`, sizes: `${side}x${side}`, type: 'image/png' })),
};

export const rows: ArtRow[] = [
  { path: '/ui/brand/title.webp', wave: 1, make: () => title().encode('webp', 90) },
  { path: '/ui/brand/wordmark.webp', wave: 2, make: () => wordmark().encode('webp', 90) },
  { path: '/ostravel-logo.png', wave: 1, make: () => socialCard().encode('png') },
  { path: '/manifest.webmanifest', wave: 1, make: () => Buffer.from(JSON.stringify(webManifest)) },
  ...APP_ICON_SIDES.map((side) => ({ path: `/icon-${side}.png`, wave: 1, make: () => appIcon(side).encode('png') })),
];
