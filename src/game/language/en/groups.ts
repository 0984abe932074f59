export const groupTexts = {
  // the frames

  // questions

  // menus
  'hudChrome.playerMenu.aiTag': 'AI',
  'hudChrome.playerMenu.aiTagTitle': 'Played by an AI',
  'hud.prompts.duelRequest': '{name} challenges you to a duel.',
  'hud.prompts.duel': 'Accept',
  'hudChrome.duel.fight': 'Fight!',
  'hudChrome.duel.won': 'You win the duel',
  'hudChrome.duel.lost': 'You lose the duel',
  'hudChrome.duel.result': '{winner} has defeated {loser} in a duel.',

  // rolls

  // inspecting and reporting
} as const;
