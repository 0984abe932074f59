/*
 * These are fixed line-ups of class and spec, for delving alone or by twos; a class may fight
 * differently in company, as the paladin does.
 */
import type { Build } from '../training/trainingGround';

const build = (cls: Build['cls'], spec: string): Build => ({ cls, spec });

/** One of each class, who can go down with nobody but a companion. */
export const loners: readonly Build[] = [
  build('warrior', 'arms'),
  build('paladin', 'retribution'),
  build('hunter', 'marksmanship'),
  build('rogue', 'combat'),
  build('priest', 'shadow'),
  build('shaman', 'enhancement'),
  build('mage', 'fire'),
  build('warlock', 'demonology'),
  build('druid', 'feral'),
];

/**
 * No class appears twice here, and the warlock is in none of them.
 */
export const pairs: readonly (readonly [Build, Build])[] = [
  [build('warrior', 'prot'), build('priest', 'holy')],
  [build('paladin', 'protection'), build('mage', 'frost')],
  [build('druid', 'feral'), build('shaman', 'restoration')],
  [build('hunter', 'marksmanship'), build('rogue', 'combat')],
];
