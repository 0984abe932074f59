/** How the account's linked address and the connected wallet stand to each other. Every wallet view reads this. */
export interface WalletLinkStatus {
  kind: 'disabled' | 'unlinked' | 'connected_unlinked' | 'linked_disconnected' | 'linked_connected' | 'mismatched';
  enabled: boolean;
  linkedAddress: string | null;
  connectedAddress: string | null;
  /** In whole tokens. */
  balance: number | null;
  /** It is the balance of an address that was proven to be the account's. */
  balanceVerified: boolean;
  /** What a click on the wallet would come to. */
  action: 'none' | 'connect' | 'verify' | 'reconnect' | 'manage';
}

export interface WalletFacts {
  enabled: boolean;
  linkedAddress: string | null;
  connectedAddress: string | null;
  linkedBalance: number | null;
  connectedBalance: number | null;
  /** In the desktop app: the player's browser has signed for the linked address. */
  externalSignerAvailable?: boolean;
}

export function walletLinkStatus(facts: WalletFacts): WalletLinkStatus {
  const { enabled, linkedBalance, connectedBalance, externalSignerAvailable = false } = facts;
  const linkedAddress = facts.linkedAddress || null;
  const connectedAddress = facts.connectedAddress || null;
  const shown = { enabled, linkedAddress, connectedAddress };
  if (!enabled) return { ...shown, kind: 'disabled', balance: null, balanceVerified: false, action: 'none' };
  if (!linkedAddress)
    return connectedAddress
      ? { ...shown, kind: 'connected_unlinked', balance: connectedBalance, balanceVerified: false, action: 'verify' }
      : { ...shown, kind: 'unlinked', balance: null, balanceVerified: false, action: 'connect' };

  const linked = { ...shown, balance: linkedBalance, balanceVerified: linkedBalance !== null };
  if (!connectedAddress)
    return externalSignerAvailable
      ? { ...linked, kind: 'linked_connected', connectedAddress: linkedAddress, action: 'manage' }
      : { ...linked, kind: 'linked_disconnected', action: 'reconnect' };
  if (connectedAddress !== linkedAddress) return { ...linked, kind: 'mismatched', action: 'verify' };
  const balance = linkedBalance ?? connectedBalance;
  return { ...linked, kind: 'linked_connected', balance, balanceVerified: balance !== null, action: 'manage' };
}
