export const auraMessages = {
  cannotCancel: "You can't remove that effect.",
} as const;
