import { APPLE_STAND_IN_PREFIX } from '../../../src/game/session/api/records';
import type { IdentityProvider } from '../routes/signingIn/identities';

const MAX_NAME_LENGTH = 64;

/** The page asks the player for a name, and this believes him. */
export const appleStandIn: IdentityProvider = {
  name: 'apple',
  subjectOf(identityToken) {
    if (!identityToken.startsWith(APPLE_STAND_IN_PREFIX)) return null;
    const name = identityToken.slice(APPLE_STAND_IN_PREFIX.length).trim().toLowerCase();
    // With its prefix, so that it can never be taken for somebody whom the real service has vouched for.
    return name && name.length <= MAX_NAME_LENGTH ? APPLE_STAND_IN_PREFIX + name : null;
  },
};
