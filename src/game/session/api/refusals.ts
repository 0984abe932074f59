/** What a realm answers when it refuses. The page knows a refusal by its very words, so both ends take them from here. */
export const refusals = {
  tooManyAttempts: 'too many attempts, try again later',
  tooManyFailed: 'too many failed attempts',
  invalidRequest: 'invalid request',
  requestTooLarge: 'request too large',
  notFound: 'not found',
  foreignOrigin: 'logins are only allowed from the game client',
  notAuthenticated: 'not authenticated',

  usernameShape: 'username must be 3-24 chars (letters, digits, _)',
  usernameTaken: 'username already taken',
  passwordShort: 'password must be at least 6 chars',
  passwordLong: 'password must be at most 128 chars',
  invalidCredentials: 'invalid username or password',
  currentPassword: 'current password is incorrect',
  passwordIncorrect: 'password is incorrect',
  emailInvalid: 'enter a valid email address',
  emailUnchanged: 'that is already your email address',
  emailAlreadySet: 'an email address is already set',
  invalidLink: 'invalid or expired link',
  verificationFailed: 'verification failed, please try again',
  setupCode: 'that code is not valid, try again',
  signInCode: 'invalid authentication code',
  twoFactorNotStarted: 'start two-factor setup first',
  twoFactorAlreadyOn: 'two-factor is already enabled',
  twoFactorOff: 'two-factor is not enabled',
  usernameMismatch: 'username does not match',
  charactersOnline: 'log out all characters before deactivating',
  deactivated: 'this account has been deactivated.',

  characterName: 'invalid character name (2-16 letters)',
  invalidClass: 'invalid class',
  characterLimit: 'character limit reached',
  nameTaken: 'that name is taken',
  characterNotFound: 'character not found',
  characterOnline: 'character is currently online',
  deleteConfirm: 'type the character name to confirm deletion',

  describeBug: 'describe the problem first',

  // the socket's
  alreadyInWorld: 'character already in world',
  accountSessionLimit: 'too many characters on this account are already in the world',
  takenOver: 'character taken over',
  connectionLost: 'Connection to the server was lost.',
  rejected: 'rejected by server',
  messageRate: 'message rate exceeded',
  realmFull: 'realm is full',
  tooManyConnections: 'too many connections from your network',
  incompatible: 'Game and server versions are incompatible. Reload or update, then try again.',
} as const;

export type RefusalText = (typeof refusals)[keyof typeof refusals];
