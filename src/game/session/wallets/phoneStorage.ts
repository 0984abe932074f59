// Where the waiting page and the page to which a wallet app returns meet. It needs nothing, for the second page is tiny.

const PREFIX = 'qel.wallet.mobile.v1';

export const REQUEST_PARAMETER = 'qel_wallet_request';

export const sessionKey = (provider: string) => `${PREFIX}.session.${provider}` as const;
export const pendingKey = (request: string) => `${PREFIX}.pending.${request}` as const;
export const responseKey = (request: string) => `${PREFIX}.response.${request}` as const;
