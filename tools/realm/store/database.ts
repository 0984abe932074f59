// The only file that touches the SQLite library, which aborts the whole process when it is handed a boolean or a lone
// buffer. Here every statement is bound with a list, and booleans become 0 and 1.
import Sqlite from 'libsql';

export type SqlValue = string | number | boolean | Buffer | null;

/** How long to wait for another process that is writing, such as one that grants a role. */
const BUSY_MS = 2000;

function bindable(value: SqlValue): Exclude<SqlValue, boolean> {
  if (typeof value === 'boolean') return Number(value);
  if (value === null || typeof value === 'string' || typeof value === 'number' || Buffer.isBuffer(value)) return value;
  throw new TypeError(`A value of type ${typeof value} can't be stored`);
}

export class Database {
  private readonly file: Sqlite.Database;
  private readonly statements = new Map<string, Sqlite.Statement>();
  private inTransaction = false;

  constructor(path: string, busyMs = BUSY_MS) {
    this.file = new Sqlite(path);
    this.exec(`PRAGMA busy_timeout = ${busyMs}; PRAGMA foreign_keys = ON`);
  }

  /** Statements without values, several at once. */
  exec(sql: string): void {
    this.file.exec(sql);
  }

  all<Row>(sql: string, ...values: SqlValue[]): Row[] {
    return this.prepared(sql).all(values.map(bindable)) as Row[];
  }

  /** Not the library's `get`, which adds a field of its own to the row. */
  one<Row>(sql: string, ...values: SqlValue[]): Row | undefined {
    return this.all<Row>(sql, ...values)[0];
  }

  /** Of a query whose one column is called `count`. */
  count(sql: string, ...values: SqlValue[]): number {
    return this.one<{ count: number }>(sql, ...values)?.count ?? 0;
  }

  /** Answers how many rows it changed. */
  run(sql: string, ...values: SqlValue[]): number {
    return this.prepared(sql).run(values.map(bindable)).changes;
  }

  /** Answers the new row's id, or undefined when the statement left out a row that would have clashed. */
  insert(sql: string, ...values: SqlValue[]): number | undefined {
    const { changes, lastInsertRowid } = this.prepared(sql).run(values.map(bindable));
    return changes > 0 ? Number(lastInsertRowid) : undefined;
  }

  /** All of the work or none of it. One begun inside another is a part of that. The work must not wait for anything. */
  transaction<Result>(work: () => Result): Result {
    if (this.inTransaction) return work();
    this.exec('BEGIN IMMEDIATE');
    this.inTransaction = true;
    try {
      const result = work();
      this.exec('COMMIT');
      return result;
    } catch (error) {
      // After some failures, a full disk among them, SQLite has rolled back by itself.
      if (this.file.inTransaction) this.exec('ROLLBACK');
      throw error;
    } finally {
      this.inTransaction = false;
    }
  }

  close(): void {
    this.statements.clear();
    this.file.close();
  }

  private prepared(sql: string): Sqlite.Statement {
    let statement = this.statements.get(sql);
    if (!statement) {
      statement = this.file.prepare(sql);
      this.statements.set(sql, statement);
    }
    return statement;
  }
}
