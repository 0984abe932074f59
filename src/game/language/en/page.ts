/** What every page needs: its description, the language menu, coins. */
export const pageTexts = {
  'seo.title': 'Ostravel',
  'seo.description':
    'A small classic role-playing game in your browser: nine classes, a walled town, and a vale full of trouble.',
  'seo.genre': 'Role-playing game',
  'seo.playMode': 'SinglePlayer',
  'seo.applicationCategory': 'Game',
  'seo.operatingSystem': 'Web browser',
  'settings.language': 'Language',
  'settings.languageLoading': 'Loading language…',
  'settings.languageLoadFailed': 'That language could not be loaded.',
  'itemUi.money.gold': 'gold',
  'itemUi.money.silver': 'silver',
  'itemUi.money.copper': 'copper',
  'itemUi.money.goldShort': 'g',
  'itemUi.money.silverShort': 's',
  'itemUi.money.copperShort': 'c',
  'hudChrome.plurals.secondsRemaining.one': '{count} second remaining',
  'hudChrome.plurals.secondsRemaining.other': '{count} seconds remaining',
} as const;
