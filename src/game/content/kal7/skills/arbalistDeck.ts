// Bolts and shells from afar, each with its own powder.
import { overlay } from './baseSkills';
import { areaImpact, boost, hardControl, NEARBY, skillRow, weaken } from './rows';
import { buildKal7SkillDamage } from './skill';

export const arbalistDeck = [
  overlay(1, 4101, { roles: ['aoe', 'single-target'], minTargets: 3, effect: areaImpact }),
  overlay(2, 4106),
  overlay(3, 4102, {
    effect: {
      effect: 'area-impact',
      areaRadiusPx: 106,
      maxSecondaryTargets: 3,
      secondaryDamageBasisPoints: 6500,
    },
    additionalEffects: [{ effect: 'dodge-boost', subject: 'actor', durationMs: 4000, magnitude: 60 }],
  }),
  skillRow(4, {
    skillId: 4103,
    displayName: 'Escudo Explosivo',
    roles: ['aoe', 'debuff'],
    blows: [1, 'attack', 1],
    effect: { ...weaken('defense-break'), ...NEARBY },
  }),
  skillRow(5, {
    skillId: 4107,
    displayName: 'Seta do Clarão',
    roles: ['aoe', 'debuff'],
    blows: [1, 'attack', 6],
    effect: { ...weaken('blind'), ...NEARBY },
  }),
  skillRow(6, {
    skillId: 4108,
    displayName: 'Arco Celestial',
    roles: ['aoe'],
    blows: [5, 'attack'],
    effect: { ...areaImpact, areaRadiusPx: 128 },
  }),
  skillRow(7, {
    skillId: 4111,
    displayName: 'Olho da Mente',
    roles: ['survival-utility'],
    effect: boost('damage-boost'),
  }),
  skillRow(8, {
    skillId: 4105,
    displayName: 'Prisão de Gelo',
    roles: ['aoe', 'debuff'],
    blows: [2, 'attack', 2],
    effect: { ...weaken('slow'), ...NEARBY },
  }),
  skillRow(9, {
    skillId: 4109,
    displayName: 'Escudo de Aniquilação',
    roles: ['aoe', 'debuff'],
    blows: [1, 'attack', 1],
    effect: { ...hardControl('knockdown'), ...NEARBY },
  }),
  skillRow(10, {
    skillId: 4104,
    displayName: 'Escudo da Névoa Venenosa',
    roles: ['aoe', 'debuff'],
    blows: [4, 'attack', 4],
    effect: { ...weaken('blind'), ...NEARBY, durationMs: 10000 },
  }),
  skillRow(11, {
    skillId: 4110,
    displayName: 'Seta da Procura',
    roles: ['execution', 'single-target'],
    cooldownMs: 38000,
    skillCost: 4000,
    attackAnimationMs: 1900,
    hitCount: 5,
    requiresTarget: true,
    browserRangePx: 320,
    attackIds: [411000, 411001, 411002],
    damage: buildKal7SkillDamage([[411002, 40000, 800]]),
  }),
  skillRow(12, {
    skillId: 4112,
    displayName: 'Ocultação',
    roles: ['survival-utility'],
    cooldownMs: 60000,
    skillCost: 5500,
    attackAnimationMs: 600,
    attackIds: [411201, 411202],
    effect: { effect: 'dodge-boost', subject: 'actor', durationMs: 2000, magnitude: 150 },
    additionalEffects: [{ effect: 'damage-boost', subject: 'actor', durationMs: 2000, magnitude: 0.2 }],
  }),
];
