// Steam and Epic as the desktop app's own stand-in speaks for them: whatever proof it hands over is somebody's.
import type { ProvenService } from '../routes/signingIn/outsideAccounts';
import { sha256 } from '../store/tokens';

export const steam: ProvenService = {
  name: 'steam',
  proofField: 'ticket',
  idField: 'steamId',
  idOf: (ticket) =>
    /^([0-9a-f]{2})+$/i.test(ticket)
      ? `7656119${BigInt(`0x${sha256(ticket)}`) % 10_000_000_000n}`.padEnd(17, '0')
      : null,
};

export const epic: ProvenService = {
  name: 'epic',
  proofField: 'proof',
  idField: 'epicAccountId',
  idOf: (proof) => (/^[\w.-]+$/.test(proof) ? sha256(proof).slice(0, 32) : null),
};
