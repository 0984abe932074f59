export const MEAL_SECONDS = 20;
export const MEAL_STEPS = 10; // one every regeneration step
export const POTION_COOLDOWN = 60; // seconds, shared by all potions
/** Among a unit's cooldowns, in a game where each kind of potion has its own. */
export const POTION_TIMERS = { health: 'potion_health', mana: 'potion_mana' } as const;
