import type { Build } from '../training/trainingGround';

const build = (cls: Build['cls'], spec: string): Build => ({ cls, spec });

/** Parties of five, the tank first. Together they hold every class and every kind of tank. */
export const fellowships = {
  sworn: [
    build('warrior', 'prot'),
    build('priest', 'holy'),
    build('mage', 'frost'),
    build('rogue', 'combat'),
    build('hunter', 'marksmanship'),
  ],
  hallowed: [
    build('paladin', 'protection'),
    build('priest', 'discipline'),
    build('warlock', 'affliction'),
    build('shaman', 'enhancement'),
    build('mage', 'fire'),
  ],
  wild: [
    build('druid', 'feral'),
    build('shaman', 'restoration'),
    build('mage', 'fire'),
    build('hunter', 'beast_mastery'),
    build('warlock', 'destruction'),
  ],
} satisfies Record<string, readonly Build[]>;
