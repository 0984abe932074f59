const COPPER_PER_SILVER = 100;
const COPPER_PER_GOLD = 10_000;

/** "1g 2s 3c" with zero parts left out. The client reads amounts back out of this form. */
export function moneyText(copper: number): string {
  const gold = Math.floor(copper / COPPER_PER_GOLD);
  const silver = Math.floor((copper % COPPER_PER_GOLD) / COPPER_PER_SILVER);
  const rest = copper % COPPER_PER_SILVER;
  return [gold && `${gold}g`, silver && `${silver}s`, rest && `${rest}c`].filter(Boolean).join(' ') || '0c';
}
