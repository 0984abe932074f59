import type { FlagStore } from './tutorialRunner';

const KEY = 'qel_editor_tutorial';

/** Where nothing is remembered, nobody is shown round again and again. */
export const tutorialFlag: FlagStore = {
  get() {
    try {
      return localStorage.getItem(KEY) ?? '';
    } catch {
      return '1';
    }
  },
  set(value) {
    try {
      localStorage.setItem(KEY, value);
    } catch {
      // Then it counts as seen anyway.
    }
  },
};
