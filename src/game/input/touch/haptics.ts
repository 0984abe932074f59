import { read, write } from '../../settings/storage';

/** Short buzzes under the thumb, where the device has a motor and the player likes them. */
export const haptics = {
  on: read('qel_haptics') !== '0',
  set(on: boolean): void {
    haptics.on = on;
    write('qel_haptics', on ? '1' : '0');
    haptics.pulse(20);
  },
  pulse(ms: number): void {
    if (haptics.on) navigator.vibrate?.(ms);
  },
};
