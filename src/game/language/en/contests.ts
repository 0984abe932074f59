export const contestTexts = {
  'hudChrome.contest.floor.arena_coliseum': 'Ashen Coliseum',
  'hudChrome.contest.floor.arena_drowned_court': 'Drowned Court',
  'devu.hud.title': 'Protect Devu',
  'hudChrome.bg.title': 'Thornhollow Fields',
  'hudChrome.contest.won': 'Victory',
  'hudChrome.contest.lost': 'Defeat',
  'hudChrome.contest.draw': 'A draw',
  'hudChrome.contest.rating': 'Rating {before} → {after}',

  'hudChrome.warfareShop.gossip': 'Show me what honor buys.',

  'fiesta.score.title': 'Fiesta',
  'fiesta.wave': 'Wave {wave} of {total}',
  'fiesta.word.firstblood': 'First Blood!',
  'fiesta.word.doublekill': 'Double Takedown!',
  'fiesta.word.shutdown': 'Shutdown!',
  'fiesta.word.spree': '{n} in a Row!',
  'fiesta.word.revived': 'Back in!',
  'fiesta.word.ringclose': 'The ring closes in!',
  'fiesta.word.kill': 'Takedown!',
  'fiesta.result.score': 'Final score {mine}:{theirs}',
  'fiesta.result.takedowns': 'Your takedowns: {count}',
} as const;
