// Under which addresses others in its network reach this machine.
import { networkInterfaces } from 'node:os';

/** Adapters of containers, virtual machines and tunnels, by the names that systems give them. */
const VIRTUAL =
  /^(docker|podman|br-|bridge|veth|virbr|vbox|vmnet|vnic|cni|flannel|lxc|lxd|tap|tun|utun|wg|zt)|vethernet|virtual|vmware|hyper-v|wsl|vpn|tailscale|zerotier|hamachi/i;

export const isEveryAddress = (host: string): boolean => host === '0.0.0.0' || host === '::';

/** Those of real adapters first: in the others hardly anybody's friends are. */
export function ownAddresses(adapters = networkInterfaces()): { adapter: string; address: string }[] {
  const found = Object.entries(adapters).flatMap(([adapter, bound = []]) =>
    bound.filter(({ family, internal }) => family === 'IPv4' && !internal).map(({ address }) => ({ adapter, address })),
  );
  return found.sort((a, b) => Number(VIRTUAL.test(a.adapter)) - Number(VIRTUAL.test(b.adapter)));
}
