// What a player can do on the pitch of the ball game, in place of what his class has taught him.
import type { AbilityDef, KnownAbility } from './ability';

type SportRow = Pick<AbilityDef, 'name' | 'cooldown' | 'range' | 'effects' | 'description'> &
  Partial<Pick<AbilityDef, 'requiresTarget' | 'targetMode'>>;

const rows = {
  sport_kick: {
    name: 'Kick',
    cooldown: 1.2,
    range: 18,
    effects: [{ type: 'ballKick', power: 16, loft: 3 }],
    description: 'Knock the ball along the ground toward the aim point.',
  },
  sport_boot: {
    name: 'Big Boot',
    cooldown: 6,
    range: 30,
    effects: [{ type: 'ballKick', power: 24, loft: 7 }],
    description: 'A long lofted boot toward the aim point. The crowd loves it.',
  },
  sport_hoof: {
    name: 'Hoof It',
    cooldown: 8,
    range: 30,
    effects: [{ type: 'ballKick', power: 26, loft: 4 }],
    description: 'Hammer the ball low and hard up the field.',
  },
  sport_punt: {
    name: 'Long Punt',
    cooldown: 10,
    range: 34,
    effects: [{ type: 'ballKick', power: 26, loft: 9 }],
    description: "A keeper's punt, high and far.",
  },
  sport_shoot: {
    name: 'Shoot',
    cooldown: 1.4,
    range: 34,
    effects: [{ type: 'ballShoot', power: 28, loft: 11 }],
    description: 'Hold to build power, release to shoot at goal. Too much power sails over.',
  },
  sport_pass: {
    name: 'Pass',
    cooldown: 1,
    range: 42,
    effects: [{ type: 'ballPass', power: 26, loft: 0 }],
    description: 'Roll a firm pass to your targeted teammate, leading their run.',
  },
  sport_feint: {
    name: 'Feint',
    cooldown: 8,
    range: 10,
    effects: [{ type: 'sportDash', distance: 5 }],
    description: 'A quick sidestep burst toward the aim point.',
  },
  sport_dive: {
    name: 'Dive',
    cooldown: 8,
    range: 12,
    effects: [{ type: 'sportDash', distance: 8, catchBall: true }],
    description: 'Fling yourself toward the aim point. A crossing ball sticks to you.',
  },
  sport_shoulder: {
    name: 'Shoulder',
    cooldown: 10,
    range: 0,
    requiresTarget: true,
    targetMode: undefined,
    effects: [
      { type: 'stun', duration: 1.2 },
      { type: 'sportShove', distance: 4 },
    ],
    description: 'A fair harvest-truce shoulder. Sends them tumbling off the ball.',
  },
  sport_second_wind: {
    name: 'Fresh Legs',
    cooldown: 12,
    range: 0,
    targetMode: undefined,
    effects: [{ type: 'selfBuff', kind: 'buff_speed', value: 1.5, duration: 4 }],
    description: 'Find your legs: move 50% faster for 4 sec.',
  },
} satisfies Record<string, SportRow>;

export type SportAbilityId = keyof typeof rows;

const shared = {
  class: 'warrior',
  learnLevel: 1,
  cost: 0,
  castTime: 0,
  school: 'physical',
  offGcd: true,
  requiresTarget: false,
  targetMode: 'position',
} as const;

/** They belong to no class's list, so nobody learns them. */
export const sportAbilities = Object.fromEntries(
  Object.entries(rows).map(([id, row]) => [id, { ...shared, ...row, id }]),
) as Record<SportAbilityId, AbilityDef>;

export const isSportAbility = (id: string): id is SportAbilityId => Object.hasOwn(sportAbilities, id);

const strikesBall = ({ effects }: AbilityDef) => effects.some(({ type }) => type.startsWith('ball'));
export const isBallStrike = (id: string): boolean => isSportAbility(id) && strikesBall(sportAbilities[id]);

export const sportRoles = ['allrounder', 'striker', 'sweeper', 'keeper'] as const;
export type SportRole = (typeof sportRoles)[number];

const fieldKit: readonly SportAbilityId[] = ['sport_shoot', 'sport_pass', 'sport_second_wind'];
export const sportRoleKits: Readonly<Record<SportRole, readonly SportAbilityId[]>> = {
  allrounder: fieldKit,
  striker: fieldKit,
  sweeper: fieldKit,
  keeper: ['sport_shoot', 'sport_pass', 'sport_dive', 'sport_second_wind'],
};

export function sportRoleAbilities(role: SportRole): KnownAbility[] {
  return sportRoleKits[role].map((id) => {
    const def = sportAbilities[id];
    const { cost, castTime, cooldown, effects } = def;
    return { def, rank: 1, cost, castTime, cooldown, effects, threatFlat: 0, threatMult: 1, bonusCharges: 0 };
  });
}

export const isSportRole = (role: string): role is SportRole => (sportRoles as readonly string[]).includes(role);
