/** From signing in to the realm's world. */
export const onlineTexts = {
  'auth.showPassword': 'Show password',

  'hudChrome.plurals.characterCount.one': '{count} character',
  'hudChrome.plurals.characterCount.other': '{count} characters',

  'auth.class': 'Class',
  'character.delete': 'Delete',

  'errors.returnToLogin': 'Return to Login',
  'hud.options.logoutBodyOnline':
    'Your character is kept on the realm. Leaving during a fight keeps them in the world for up to a minute.',
} as const;
