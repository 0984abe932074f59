export const ridingTexts = {
  'hudChrome.mountRace.startButton': 'Start Race',
  'hudChrome.mountRace.cancelButton': 'Cancel Race',
  'hudChrome.mountRace.go': 'GO!',
  'hudChrome.mountRace.timeLeft': '{seconds}s left',
  'hudChrome.mountRace.jumps': 'Jumps {cleared}/{total}',
  'hudChrome.mountRace.instruction': 'Follow the ribbon and jump every fence with {key}.',
  'hudChrome.mountRace.toTheArch': 'Now ride through the arch!',
  'hudChrome.mountRace.finished': 'Finished in {seconds}s!',
  'hudChrome.mountRace.timeout': 'Race Failed',
  'hudChrome.mountRace.lessonBegun': 'Your riding lesson has begun.',
};
