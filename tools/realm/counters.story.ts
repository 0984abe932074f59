import { expect, it } from 'vitest';
import { dealThroughKills } from './testKills';

const KILLS = Number(process.env.REALM_KILLS ?? 20);
const PATIENCE_MS = 60_000; // for each, on a machine that has much else to do

it(
  `survives ${KILLS} kills`,
  async () => {
    const { sent, won } = await dealThroughKills(2, KILLS);
    expect(sent).toBeGreaterThan(2 * KILLS);
    expect(won).toBeGreaterThan(KILLS);
  },
  KILLS * PATIENCE_MS,
);
