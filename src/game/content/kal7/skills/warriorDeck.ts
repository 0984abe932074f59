// The heavy sword: he closes in, breaks their guard and holds the front.

import { AROUND_CASTER, boost, hardControl, NEARBY, skillRow, weaken } from './rows';
import type { Kal7AuthorialDamage } from './skill';

const AHEAD = { ...NEARBY, areaOrigin: 'forward', areaForwardOffsetPx: 48 } as const;

export const warriorDeck = [
  skillRow(1, {
    skillId: 1102,
    displayName: 'Corte do Vazio',
    roles: ['aoe', 'single-target'],
    blows: [2, 'attack'],
    // His plain blows are the heaviest of all, and two of them would land meanwhile.
    force: 1.7,
    effect: {
      effect: 'area-impact',
      maxSecondaryTargets: 3,
      secondaryDamageBasisPoints: 6500,
      areaRadiusPx: 96,
      areaShape: 'frontal-strip',
      areaLengthPx: 128,
      areaWidthPx: 48,
    },
  }),
  skillRow(2, {
    skillId: 1104,
    displayName: 'Corte Divisor',
    roles: ['debuff', 'single-target'],
    blows: [1, 'attack'],
    effect: weaken('defense-break'),
  }),
  skillRow(3, {
    skillId: 1304,
    displayName: 'Investida Corporal',
    roles: ['mobility', 'debuff', 'single-target'],
    blows: [1, 'attack'],
    castRangePx: 192,
    effect: { ...hardControl('knockdown'), chargeToTarget: true },
  }),
  skillRow(4, {
    skillId: 1401,
    displayName: 'Esmagar o Chão',
    roles: ['aoe', 'debuff'],
    blows: [1, 'attack'],
    effect: { ...hardControl('stun'), ...AHEAD },
  }),
  skillRow(5, {
    skillId: 1501,
    displayName: 'Corte do Vendaval',
    roles: ['aoe'],
    blows: [4, 'attack'],
    requiresTarget: false,
    effect: { effect: 'area-impact', ...AROUND_CASTER },
  }),
  skillRow(6, {
    skillId: 1302,
    displayName: 'Rugido do Leão',
    roles: ['aoe', 'debuff'],
    blows: [1, 'attack'],
    requiresTarget: false,
    effect: { ...weaken('blind'), ...AROUND_CASTER },
  }),
  skillRow(7, {
    skillId: 1103,
    displayName: 'Carga Bárbara',
    roles: ['mobility', 'aoe'],
    blows: [2, 'attack'],
    castRangePx: 256,
    effect: { ...hardControl('knockdown'), ...NEARBY, chargeToTarget: true },
  }),
  skillRow(8, {
    skillId: 1201,
    displayName: 'Grilhão de Ferro',
    roles: ['aoe', 'debuff'],
    blows: [2, 'attack'],
    effect: { effect: 'pull', pullToActor: true, ...NEARBY, areaRadiusPx: 160 },
  }),
  skillRow(9, {
    skillId: 1301,
    displayName: 'Contragolpe',
    roles: ['single-target'],
    blows: [3, 'attack'],
    additionalEffects: [
      {
        effect: 'self-heal',
        subject: 'actor',
        minimumRank: 8,
        healMaxHpBasisPoints: 800,
        rank10HealMaxHpBasisPoints: 1200,
      },
    ],
  }),
  skillRow(10, {
    skillId: 1601,
    displayName: 'Golpe Crescente',
    roles: ['execution', 'single-target'],
    requiresTarget: true,
    hitCount: 1,
    provenance: 'authorial-v1',
  }),
  skillRow(11, {
    skillId: 1502,
    displayName: 'Postura Inabalável',
    roles: ['survival-utility'],
    effect: boost('defense-boost'),
    additionalEffects: [
      {
        effect: 'dodge-boost',
        subject: 'actor',
        durationMs: 15000,
        magnitude: 40,
        minimumRank: 8,
        rank10Magnitude: 80,
      },
    ],
  }),
  skillRow(12, {
    skillId: 1101,
    displayName: 'Fúria',
    roles: ['aoe'],
    blows: [5, 'attack'],
    requiresTarget: false,
    effect: { effect: 'area-impact', ...AROUND_CASTER },
    additionalEffects: [boost('damage-boost')],
  }),
];

/** As long a rest as its slot's, in one blow. */
export const kal7AuthorialDamage: Readonly<Record<number, Kal7AuthorialDamage>> = {
  1601: { damage: { physicalCoefficient: 45600 } },
};
