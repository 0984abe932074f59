export const professionMessages = {
  inCombat: "You can't do that while in combat.",
  swimming: "You can't do that while swimming.",
  busy: 'You are busy.',
  shapeshifted: "You can't do that while shapeshifted.",
  unknownNode: 'That resource node does not exist.',
  nodeNotReady: 'This resource node has not respawned for you yet.',
  rareFind: '{name} has made a rare find: {item}!',
} as const;
