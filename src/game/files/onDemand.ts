import { createKeyedRetry } from './keyedRetry';

/**
 * A part of the game that is fetched when it is first called for, and null until it has come. Whoever needs it calls as
 * often as he likes: what was lost on the way is asked for again, ever more rarely.
 */
export function onDemand<Part>(name: string, load: () => Promise<Part>): () => Part | null {
  const attempts = createKeyedRetry();
  let part: Part | null = null;
  const fetch = async (): Promise<boolean> => {
    part = await load();
    return true;
  };
  return () => {
    if (part === null) void attempts.request(name, performance.now(), fetch);
    return part;
  };
}
