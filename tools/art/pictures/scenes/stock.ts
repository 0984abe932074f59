// The game's own houses, trees and props, for the paintings to be set with.

import { rows as foliage } from '../../models/foliage/foliage';
import { rows as props } from '../../models/props/props';
import { rows as town } from '../../models/town/town';
import { type Model, modelOf } from '../studio/mesh';

const made = new Map<string, Promise<Model>>();

/** By the name of its file. */
export function stock(name: string): Promise<Model> {
  const row = [...foliage, ...props, ...town].find(({ path }) => path.endsWith(`/${name}.glb`));
  if (!row) throw new Error(`No model is called ${name}`);
  const model = made.get(name) ?? modelOf(row);
  made.set(name, model);
  return model;
}

export const variants = (name: 'oak' | 'pine' | 'twisted' | 'dead' | 'rock'): Promise<Model[]> =>
  Promise.all([1, 2, 3].map((variant) => stock(`${name}_${variant}`)));
