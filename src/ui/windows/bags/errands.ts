let underway = false;

/**
 * Moves goods, one order at a time. A list closes up behind what has left it, and a command names a place in it: a quick
 * second click would arrive after that, and take the neighbour.
 */
export async function runErrand(send: () => Promise<unknown>, done: () => void): Promise<void> {
  if (underway) return;
  underway = true;
  try {
    await send();
  } finally {
    underway = false;
    done();
  }
}
