import { useState } from 'preact/hooks';
import { keep, readKept } from '../session/kept';

/** On until somebody has switched it off. */
export const readAutoRefreshFlag = (key: string): boolean => readKept(key) !== 'off';

export function writeAutoRefreshFlag(key: string, on: boolean): void {
  keep(key, on ? 'on' : 'off');
}

/** The switch of a page, and what changes it: switched on, it looks again at once. */
export function useAutoRefresh(key: string): [boolean, (on: boolean, reload: () => unknown) => void] {
  const [isOn, setOn] = useState(() => readAutoRefreshFlag(key));
  return [
    isOn,
    (on, reload) => {
      setOn(on);
      writeAutoRefreshFlag(key, on);
      if (on) reload();
    },
  ];
}
