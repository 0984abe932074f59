/** From signing in to the realm's world. */
export const onlineTexts = {
  'auth.showPassword': 'Show password',

  'hudChrome.plurals.characterCount.one': '{count} character',
  'hudChrome.plurals.characterCount.other': '{count} characters',

  'auth.class': 'Class',
  'character.delete': 'Delete',

  'errors.returnToLogin': 'Return to Login',
} as const;
