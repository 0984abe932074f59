// Under which addresses others in its network reach this machine, and which of them are its own.
import { BlockList, isIPv6 } from 'node:net';
import { networkInterfaces } from 'node:os';

/** Adapters of containers, virtual machines and tunnels, by the names that systems give them. */
const VIRTUAL =
  /^(docker|podman|br-|bridge|veth|virbr|vbox|vmnet|vnic|cni|flannel|lxc|lxd|tap|tun|utun|wg|zt)|vethernet|virtual|vmware|hyper-v|wsl|vpn|tailscale|zerotier|hamachi/i;

/** In their networks nobody is but containers on this machine. */
const CONTAINERS = /^(docker|podman|br-[\da-f]{12}$)/;

export const isEveryAddress = (host: string): boolean => host === '0.0.0.0' || host === '::';

/** Those of real adapters first: in the others hardly anybody's friends are. */
export function ownAddresses(adapters = networkInterfaces()): { adapter: string; address: string }[] {
  const found = Object.entries(adapters).flatMap(([adapter, bound = []]) =>
    bound.filter(({ family, internal }) => family === 'IPv4' && !internal).map(({ address }) => ({ adapter, address })),
  );
  return found.sort((a, b) => Number(VIRTUAL.test(a.adapter)) - Number(VIRTUAL.test(b.adapter)));
}

const familyOf = (address: string) => (isIPv6(address) ? 'ipv6' : 'ipv4');

/** Every adapter's network has such addresses, and they don't tell which one somebody calls from. */
const isLinkLocal = (address: string) => /^fe80:/i.test(address);

/** Whoever calls from there is a program on this machine, or in a container on it. */
export function isOnThisMachine(address: string, adapters = networkInterfaces()): boolean {
  const here = new BlockList();
  for (const [adapter, bound = []] of Object.entries(adapters))
    for (const { address: own, cidr, internal } of bound) {
      here.addAddress(own, familyOf(own));
      if (cidr && !isLinkLocal(own) && (internal || CONTAINERS.test(adapter)))
        here.addSubnet(own, Number(cidr.split('/')[1]), familyOf(own));
    }
  return here.check(address, familyOf(address));
}
