/** Where one stands, and which way one looks, on coming to each place of the vale. */
export const VALE_PLACES = [
  { name: 'copper-dig', at: { x: -84, z: -62 }, facing: -2.5 },
  { name: 'copper-dig-road', at: { x: -72, z: -52 }, facing: -2.4 },
  { name: 'sableweb', at: { x: -52, z: 2 }, facing: -1.5 },
  { name: 'fallen-chapel', at: { x: 70, z: 72 }, facing: 0.7 },
  { name: 'bandit-camp', at: { x: 58, z: -60 }, facing: 2.4 },
  { name: 'wolf-run', at: { x: -2, z: 60 }, facing: 0 },
  { name: 'reliquary-hill', at: { x: -5, z: -42 }, facing: 3.14 },
  { name: 'mirror-lake', at: { x: -58, z: 70 }, facing: -1.1 },
  { name: 'cliff', at: { x: -11, z: -92 }, facing: 3.14 },
  { name: 'inside-gate', at: { x: 12, z: -14 }, facing: -0.7 },
  { name: 'graveyard', at: { x: -14, z: -14 }, facing: 0 },
];
