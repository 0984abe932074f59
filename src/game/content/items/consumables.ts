export const MEAL_SECONDS = 20;
export const MEAL_STEPS = 10; // one every regeneration step
export const POTION_COOLDOWN = 60; // seconds, shared by all potions
