// The names by which systems, players and servers know the app.

export const PRODUCT_NAME = 'Ostravel';
export const PACKAGE_NAME = 'ostravel';
export const APP_ID = 'com.example.ostravel';

/** Where the packaged pages live. Realms trust it. */
export const APP_ORIGIN = 'app://rezirezuvedezorad';

export const DEEP_LINK_PROTOCOL = 'ostravel';
/** Of earlier versions: understood, but never registered. */
export const LEGACY_DEEP_LINK_PROTOCOL = 'rezirezuvedezorad';

/** The one setting that says where the official game is. Builds for any other origin read the updates for testers. */
export const PRODUCTION_API_ORIGIN = 'https://play.ostravel.example';

/** A placeholder of the right shape, since an invented id may be somebody's. The real one comes with registering the game. */
export const DEFAULT_DISCORD_APP_ID = '0'.repeat(19);
