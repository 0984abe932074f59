// The signs of the maps, each on a square from -12 to 12. They differ in form, never in colour alone.
import type { RiftTier } from '../../../game/content/shared/constants';
import type { MapPalette } from '../palette';
import { disc, fillShape, type Pen, ring, strokeShape } from '../pen';

type Glyph = (pen: Pen, palette: MapPalette) => void;
type Colour = keyof MapPalette;

const shape =
  (outline: string, colour: Colour, details = ''): Glyph =>
  (pen, palette) => {
    fillShape(pen, outline, palette[colour]);
    strokeShape(pen, details, palette.semanticDark, 1.2);
  };

const mark =
  (stroke: string, colour: Colour): Glyph =>
  (pen, palette) => {
    strokeShape(pen, stroke, palette[colour], 3.6);
    disc(pen, 0, 7.6, 2.2, palette[colour]);
  };

const badge =
  (sign: string): Glyph =>
  (pen, palette) => {
    disc(pen, 0, 0, 9.5, palette.badge);
    ring(pen, 0, 0, 9.2, palette.lockBronze, 1.2);
    strokeShape(pen, sign, palette.label, 1.7);
  };

const dot =
  (radius: number, colour: Colour): Glyph =>
  (pen, palette) =>
    disc(pen, 0, 0, radius, palette[colour]);

const arch =
  (colour: Colour): Glyph =>
  (pen, palette) => {
    fillShape(pen, 'M-9 9V-1A9 9 0 0 1 9-1V9Z', palette.wall);
    fillShape(pen, 'M-6 9V-1A6 6 0 0 1 6-1V9Z', palette.semanticDark);
    fillShape(pen, 'M-4.4 9V-1A4.4 4.4 0 0 1 4.4-1V9Z', palette[colour]);
  };

const EXCLAMATION = 'M0-8V1.6';
const DIAMOND = 'M0-7L7 0L0 7L-7 0Z';
const PYLON = 'M0-8L7.5 6.5H-7.5Z';
const ROUND = 'M6.5 0A6.5 6.5 0 1 1-6.5 0A6.5 6.5 0 1 1 6.5 0Z';
const GATE = 'M-7 7V-1A7 7 0 0 1 7-1V7Z';
const SQUARE = 'M-5.5-5.5H5.5V5.5H-5.5Z';
const PLUS = 'M-3 1.5H3M0-1.5V4.5';
const CHECK = 'M-3 0L-0.8 2.4L3.2-2.4';

export const markerGlyphs = {
  'quest-available': mark(EXCLAMATION, 'semanticGold'),
  'quest-ready': mark('M-4.4-4.6C-4-10 5-10 4.6-4.6C4.4-1.6 0-1.6 0 1.8', 'semanticGold'),
  // Small and round-footed: orders must not outshout the story.
  'quest-repeat'(pen, { semanticCyan }) {
    strokeShape(pen, 'M0-6.5V-1.5', semanticCyan, 2.6);
    ring(pen, 0, 4.4, 2.3, semanticCyan, 1.4);
  },
  'quest-cooldown': mark(EXCLAMATION, 'semanticSilver'),
  'quest-place'(pen, { semanticGold, semanticDark }) {
    fillShape(pen, 'M0 10C-3 4-7 2-7-2.5A7 7 0 0 1 7-2.5C7 2 3 4 0 10Z', semanticGold);
    disc(pen, 0, -2.5, 2.6, semanticDark);
  },
  'gather-ore': shape('M7 0L3.5 6H-3.5L-7 0L-3.5-6H3.5Z', 'ore', 'M-7 0H0L3.5-6M0 0L3.5 6'),
  'gather-wood': shape('M0-8L6.5 4H1.6V8H-1.6V4H-6.5Z', 'wood'),
  'gather-herb'(pen, { herb, semanticDark }) {
    for (const [x, y] of [
      [0, -3.6],
      [3.2, 1.9],
      [-3.2, 1.9],
    ])
      disc(pen, x, y, 3.4, herb);
    disc(pen, 0, 0, 1.3, semanticDark);
  },
  'station-forge': badge('M-6-3H5V0H2V3H4M-4 3H-1V0Q-5 0-6-3M-4 3H4'),
  'station-kitchens': badge('M-5-1H5Q5 5 0 5T-5-1M-1.5-3.5V-5.5M1.5-3.5V-5.5'),
  'station-loom': badge('M-4-5H4M-4 5H4M-2.5-5V5M2.5-5V5M-2.5-2L2.5 1'),
  'station-toolworks': badge('M-4.5 4.5L2-2M-1-5L5 1'),
  'station-tannery': badge('M-4-5Q0-3 4-5Q2.5 0 4 5Q0 3-4 5Q-2.5 0-4-5'),
  'station-apothecary': badge('M-2-5.5H2M-1.5-5V-1.5L-4.5 4.5H4.5L1.5-1.5V-5'),
  'service-mailbox': badge('M-5-3.5H5V3.5H-5ZM-5-3.5L0 1L5-3.5'),
  'service-noticeboard': badge('M-4-5H4V5H-4ZM-1.5-1.7H1.5M-1.5 1.7H1.5'),
  'dungeon-entrance': arch('portal'),
  // Steps lead down from it.
  'delve-entrance'(pen, palette) {
    arch('semanticGold')(pen, palette);
    strokeShape(pen, 'M-4.4 1H4.4M-4.4 4H4.4M-4.4 7H4.4', palette.semanticDark, 1.3);
  },
  'dungeon-exit': arch('semanticOpened'),
  'world-passage': shape('M-8-8L0 0L-8 8ZM8-8L0 0L8 8Z', 'portal'),
  'rift-entrance'(pen, { portal, semanticDark }) {
    disc(pen, 0, 0, 7, portal);
    disc(pen, 0, 0, 3, semanticDark);
  },
  'rift-descent': shape('M-8-6H8L0 8Z', 'portal'),
  'reward-chest': shape('M-8 6V-2Q-8-7-3-7H3Q8-7 8-2V6Z', 'semanticGold', 'M-8-1H8M0-2V2'),
  'mechanic-idle': shape(DIAMOND, 'neutralFallback'),
  'mechanic-lit': shape(DIAMOND, 'semanticCyan', 'M-3 0H3M0-3V3'),
  'mechanic-target'(pen, { semanticCyan }) {
    ring(pen, 0, 0, 6.5, semanticCyan, 2);
    disc(pen, 0, 0, 2.6, semanticCyan);
  },
  // Each piece of a puzzle has its own form, which fills with light when it has been worked.
  'mechanic-pylon': shape(PYLON, 'neutralFallback'),
  'mechanic-pylon-lit': shape(PYLON, 'semanticCyan', PLUS),
  'mechanic-boulder': shape(ROUND, 'neutralFallback'),
  'mechanic-boulder-placed': shape(ROUND, 'semanticCyan', CHECK),
  'mechanic-gate': shape(GATE, 'neutralFallback', 'M-3.4-3.4L3.4 3.4M3.4-3.4L-3.4 3.4'),
  'mechanic-gate-open': shape(GATE, 'semanticCyan', 'M0-4V6'),
  'mechanic-switch': shape(SQUARE, 'neutralFallback'),
  'mechanic-switch-on': shape(SQUARE, 'semanticCyan', CHECK),
  'mechanic-orb': shape(ROUND, 'neutralFallback', 'M-3 0H3'),
  'mechanic-orb-active': shape(ROUND, 'campfire', PLUS),
  'mechanic-roller': shape(PYLON, 'semanticJammed', 'M0-3V2M0 4.4V4.8'),
  'enemy-hostile': dot(2.6, 'enemy'),
  'enemy-wanted': dot(3.4, 'semanticGold'),
  'enemy-aggressive': shape('M0-5.5L5.5 0L0 5.5L-5.5 0Z', 'semanticJammed'),
  'enemy-lootable': shape('M0-7L1.8-1.8L7 0L1.8 1.8L0 7L-1.8 1.8L-7 0L-1.8-1.8Z', 'label'),
  'party-member': dot(4.5, 'semanticCyan'),
  // Round among the dots of players, and larger.
  ball(pen, { label, semanticDark }) {
    disc(pen, 0, 0, 6, label);
    fillShape(pen, 'M0-2.6L2.5-.8L1.5 2.1H-1.5L-2.5-.8Z', semanticDark);
  },
  'team-flag': shape('M-5.5 10V-10H-3V-9L8-5.5L-3-1.5V10Z', 'label'),
  'ally-friend': shape('M0 5.5C-9-1-3.5-7.5 0-2.8C3.5-7.5 9-1 0 5.5Z', 'portal'),
  'ally-guild': shape('M-4.5-5H4.5V1Q4 4.5 0 6Q-4 4.5-4.5 1Z', 'semanticOpened'),
  'own-corpse'(pen, { label, semanticDark }) {
    disc(pen, 0, -2, 7, label);
    fillShape(pen, 'M-4 2H4V8.5H-4Z', label);
    strokeShape(pen, 'M-1.3 5.5V8.5M1.3 5.5V8.5', semanticDark, 1.2);
    for (const x of [-2.9, 2.9]) disc(pen, x, -1.5, 2, semanticDark);
  },
  'own-arrow'(pen, { label, semanticGold }) {
    fillShape(pen, 'M0-10L7.5 8.5L0 4.5L-7.5 8.5Z', label);
    fillShape(pen, 'M0-10L7.5 8.5L0 4.5Z', semanticGold);
  },
} satisfies Record<string, Glyph>;

export type MarkerArtId = keyof typeof markerGlyphs;

/** A dark line under a bright one, so that it reads on any ground. */
function doubleStroke(pen: Pen, outline: string, under: string, over: string, width: number): void {
  strokeShape(pen, outline, under, width + 2);
  strokeShape(pen, outline, over, width);
}

export const stateOverlays = {
  cooldown: (pen, ink) => doubleStroke(pen, 'M0-10A10 10 0 1 1-10 0', ink.cooldownArcDark, ink.cooldownArcLight, 1.4),
  opened: (pen, ink) => doubleStroke(pen, 'M1 6L4 9L10 2', ink.semanticDark, ink.semanticOpened, 2),
  jammed: (pen, ink) =>
    doubleStroke(pen, 'M-7.5-7.5L7.5 7.5M7.5-7.5L-7.5 7.5', ink.semanticDark, ink.semanticJammed, 2),
  active: (pen, ink) => doubleStroke(pen, 'M0-10.2A10.2 10.2 0 1 1-.1-10.2', ink.semanticDark, ink.semanticCyan, 1.6),
} satisfies Record<string, Glyph>;

export const drawLockBadge: Glyph = (pen, { lockDark, lockBronze, lockHighlight }) => {
  doubleStroke(pen, 'M4.5 5V3.5A1.9 1.9 0 0 1 8.3 3.5V5', lockDark, lockBronze, 1);
  strokeShape(pen, 'M3.4 5H9.4V9.6H3.4Z', lockDark, 2);
  fillShape(pen, 'M3.4 5H9.4V9.6H3.4Z', lockBronze);
  fillShape(pen, 'M3.4 5H9.4V6H3.4Z', lockHighlight);
  strokeShape(pen, 'M6.4 7V8.5', lockDark, 1.2);
};

export const drawEdgeTicks: Glyph = (pen, { semanticDark, semanticGold }) =>
  doubleStroke(pen, 'M0-11V-9M0 11V9M-11 0H-9M11 0H9', semanticDark, semanticGold, 1.5);

/** Beside the foot of a mark. */
export function drawCount(pen: Pen, { semanticGold, keyline }: MapPalette, count: number): void {
  pen.font = '800 11px system-ui, sans-serif';
  pen.textAlign = 'right';
  pen.strokeStyle = keyline;
  pen.lineWidth = 3;
  pen.strokeText(String(count), 11, 11);
  pen.fillStyle = semanticGold;
  pen.fillText(String(count), 11, 11);
}

const RANKS: Record<RiftTier, [pips: number, colour: Colour]> = {
  C: [1, 'semanticBronze'],
  B: [2, 'semanticSilver'],
  A: [3, 'semanticGold'],
  S: [4, 'semanticGold'],
};

export function drawRankBadge(pen: Pen, palette: MapPalette, rank: RiftTier): void {
  const [count, colour] = RANKS[rank];
  const pips = Array.from({ length: count }, (_, index) => `M${3.4 * (index - (count - 1) / 2)}-10.5v1`).join('');
  ring(pen, 0, 0, 9.3, palette.semanticDark, 3);
  ring(pen, 0, 0, 9.3, palette[colour], 1.5);
  doubleStroke(pen, rank === 'S' ? `${pips}M0 10v.5` : pips, palette.semanticDark, palette[colour], 2);
}
