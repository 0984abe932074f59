// Protect Devu: each team has a cat to guard, and one to hunt.
import type { Point } from '../shared/geometry';
import type { SeededRandom } from '../shared/random';
import type { MobTemplate } from '../zones/mob';
import { devuMaze, mazePoint } from './devuMaze';

export const devuFamiliarId = 'devu_cat';

export const devuFamiliarTemplate: MobTemplate = {
  id: devuFamiliarId,
  name: 'Devu',
  family: 'beast',
  minLevel: 1,
  maxLevel: 60,
  hpBase: 5000,
  hpPerLevel: 0,
  dmgBase: 0,
  dmgPerLevel: 0,
  attackSpeed: 2,
  armorPerLevel: 0,
  moveSpeed: 0,
  aggroRadius: 0,
  loot: [],
  xpMult: 0,
  ccImmune: true,
  slowImmune: true,
  scale: 1,
  color: 0xf2e0c8,
};

export const DEVU = {
  /** Five who do nothing else need more than a minute, and so each team has time to guard, and the cats to leap. */
  health: 40_000,
  /** Seconds. */
  countdown: 5,
  down: 10,
  teleportEvery: 60,
  suddenDeathAt: 600,
  /** Ticks. */
  pulseEvery: 40,
  /** Cells between the two after a teleport. */
  apart: 5,
} as const;

const TENDER_FROM = 300; // seconds
const TENDER_STEP = 0.25;
const PULSE_SHARE = 0.02;

/** The longer they have lived, the more each blow does. */
export const devuDamageTakenMult = (matchSeconds: number): number =>
  1 + TENDER_STEP * Math.floor(Math.max(0, matchSeconds - TENDER_FROM) / 60);

/** What both lose at each pulse of sudden death. */
export const devuPulse = (matchSeconds: number): number =>
  Math.ceil(DEVU.health * PULSE_SHARE * (1 + (matchSeconds - DEVU.suddenDeathAt) / 60));

/** Two places far enough from each other. */
export function drawTeleportPoints(random: SeededRandom, apart: number = DEVU.apart): [Point, Point] {
  const { teleportCells } = devuMaze();
  const first = random.pick(teleportCells);
  const isFar = ({ cx, cz }: typeof first) => Math.max(Math.abs(cx - first.cx), Math.abs(cz - first.cz)) >= apart;
  return [mazePoint(first), mazePoint(random.pick(teleportCells.filter(isFar)))];
}

interface Standing {
  hp: number;
  damageTaken: number;
}

/** Which of two dying familiars is spared: the healthier, else the less hunted, else either. */
export function spareOne(random: SeededRandom, a: Standing, b: Standing): 'A' | 'B' {
  const lead = a.hp - b.hp || b.damageTaken - a.damageTaken || random.next() - 0.5;
  return lead > 0 ? 'A' : 'B';
}
