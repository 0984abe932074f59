import { onDemand } from '../../../game/files/onDemand';

/** Fetched when somebody on the battleground first looks at a map. */
export const fieldChart = onDemand('the chart of the battleground', () => import('./fieldChart'));
