import { useCallback, useEffect, useRef, useState } from 'preact/hooks';
import { adminGet } from '../session/adminApi';
import { adminSession } from '../session/adminSession';

export interface AdminData<Data> {
  /** The latest answer, also while a newer one is on its way. */
  data: Data | null;
  failed: boolean;
  loading: boolean;
  reload: () => Promise<void>;
}

/**
 * What a page shows: read at first, and anew with each other path. Of several requests only the latest counts, and none
 * after the page has been left. `everyMs`: and again each time so much has passed.
 */
export function useAdminData<Data>(path: string, everyMs: number | null = null): AdminData<Data> {
  const [state, setState] = useState<Omit<AdminData<Data>, 'reload'>>({ data: null, failed: false, loading: true });
  const requests = useRef(0);
  const reload = useCallback(async () => {
    const request = ++requests.current;
    setState((before) => ({ ...before, loading: true }));
    try {
      const data = await adminGet<Data>(path);
      if (request === requests.current) setState({ data, failed: false, loading: false });
    } catch (error) {
      if (request !== requests.current || adminSession.handleAuthFailure(error)) return;
      setState((before) => ({ ...before, failed: true, loading: false }));
    }
  }, [path]);

  useEffect(() => {
    void reload();
    return () => {
      requests.current++;
    };
  }, [reload]);
  useEffect(() => (everyMs === null ? undefined : pollEvery(reload, everyMs, false)), [reload, everyMs]);
  return { ...state, reload };
}

/** Runs it at once, and once each period until the answer is called. */
export function pollEvery(load: () => unknown, periodMs: number, atOnce = true): () => void {
  if (atOnce) load();
  const timer = setInterval(load, periodMs);
  return () => clearInterval(timer);
}

/** How often the pages of figures look again. */
export const statsRefreshMs = 5000;
export const onlinePlayersRefreshMs = 60_000;

/** A path with the query parameters that have something to say. */
export function withQuery(path: string, query: Record<string, string | number | undefined>): string {
  const given = Object.entries(query).filter((pair): pair is [string, string | number] => pair[1] !== undefined);
  return `${path}?${new URLSearchParams(given.map(([name, value]) => [name, String(value)]))}`;
}

const TYPING_PAUSE_MS = 300;

/** A search box that asks once the hand has stopped. `onSearch` turns back to the first page, in the same request. */
export function useSearch(onSearch: () => void): { typed: string; search: string; type: (text: string) => void } {
  const [typed, setTyped] = useState('');
  const [search, setSearch] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout> | undefined>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const type = (text: string) => {
    setTyped(text);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      setSearch(text.trim());
      onSearch();
    }, TYPING_PAUSE_MS);
  };
  return { typed, search, type };
}
