import { useState } from 'preact/hooks';
import { useAdminData, useSearch, withQuery } from './useAdminData';

interface Listing<Row> {
  rows: Row[];
  total: number;
  page: number;
  limit: number;
}

/** A long table that the realm sorts, searches and cuts into pages. A second press on a column turns its order round. */
export function useListing<Row>(path: string, firstSort: string) {
  const [{ sort, dir, page }, setList] = useState({ sort: firstSort, dir: 'desc' as 'asc' | 'desc', page: 1 });
  const { typed, search, type } = useSearch(() => setList((before) => ({ ...before, page: 1 })));
  const answer = useAdminData<Listing<Row>>(withQuery(path, { page, search, sort, dir }));
  const sortBy = (column: string) =>
    setList({ sort: column, dir: column === sort && dir === 'desc' ? 'asc' : 'desc', page: 1 });
  const turnTo = (wanted: number) => setList({ sort, dir, page: wanted });
  return { ...answer, sort, dir, sortBy, turnTo, typed, type };
}
