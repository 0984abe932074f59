// What each place of the Veiled Hollow is known by.

import type { DecorProp } from '../assembly';

export const veiledHollowScenery: DecorProp[] = [];
