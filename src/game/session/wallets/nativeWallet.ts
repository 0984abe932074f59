// The wallet of the mobile app's shell.
import { isRecord } from '../../content/shared/records';
import { Listeners, type WalletClient, type WalletState } from './walletClient';

export interface NativeWalletPlugin {
  getCapabilities(): Promise<object>;
  current(): Promise<{ address?: unknown }>;
  connect(): Promise<{ address?: unknown }>;
  disconnect(): Promise<unknown>;
  signMessage(request: { message: string }): Promise<{ signature: string }>;
  signAndSendTransaction(request: { transaction: string }): Promise<{ signature: string }>;
}

const OPERATIONS = ['getCapabilities', 'current', 'connect', 'disconnect', 'signMessage', 'signAndSendTransaction'];

/** Half a plugin is none. */
export function probeNativeWalletPlugin(plugins: object | undefined): NativeWalletPlugin | null {
  const plugin: unknown = plugins && Reflect.get(plugins, 'NativeSolanaMobile');
  const isWhole = isRecord(plugin) && OPERATIONS.every((name) => typeof plugin[name] === 'function');
  return isWhole ? (plugin as unknown as NativeWalletPlugin) : null;
}

export interface NativeWalletState extends WalletState {
  isConnected: boolean;
}

export function createNativeWalletState(plugin: NativeWalletPlugin): WalletClient {
  const listeners = new Listeners<NativeWalletState>();
  let address: string | null = null;
  const keep = (answer: { address?: unknown }): NativeWalletState => {
    address = typeof answer.address === 'string' && answer.address ? answer.address : null;
    return { address, isConnected: address !== null };
  };
  const announce = (state: NativeWalletState) => {
    listeners.tell(state);
    return state;
  };
  return {
    current: async () => keep(await plugin.current()),
    connect: async () => announce(keep(await plugin.connect())),
    async disconnect() {
      await plugin.disconnect();
      announce(keep({}));
    },
    signMessageBase58: async (message) => (await plugin.signMessage({ message })).signature,
    signAndSendTransactionBase64: async (transaction) =>
      (await plugin.signAndSendTransaction({ transaction })).signature,
    onChange: listeners.add,
  };
}
