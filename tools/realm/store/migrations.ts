import type { Database } from './database';

/**
 * The schema, step by step; a file remembers how many steps it has taken. A change is a new entry at the end: one that
 * has been released is never edited. Times are epoch milliseconds, and what is called `…_hash` is all that is kept.
 */
const migrations = [
  // 1: accounts and their ways in
  `CREATE TABLE accounts (
     id INTEGER PRIMARY KEY AUTOINCREMENT,
     username TEXT NOT NULL UNIQUE COLLATE NOCASE,
     password_hash TEXT,
     email TEXT NOT NULL DEFAULT '',
     marketing_opt_in INTEGER NOT NULL DEFAULT 0,
     locale TEXT,
     referral TEXT,
     attribution TEXT,
     cosmetics TEXT,
     created_at INTEGER NOT NULL,
     deactivated_at INTEGER
   );
   CREATE TABLE roles (
     account_id INTEGER NOT NULL REFERENCES accounts,
     role TEXT NOT NULL,
     PRIMARY KEY (account_id, role)
   );
   CREATE TABLE tokens (
     id INTEGER PRIMARY KEY AUTOINCREMENT,
     token_hash TEXT NOT NULL UNIQUE,
     kind TEXT NOT NULL,
     account_id INTEGER REFERENCES accounts,
     subject TEXT NOT NULL DEFAULT '',
     expires_at INTEGER NOT NULL
   );
   CREATE INDEX tokens_by_account ON tokens (account_id);
   CREATE TABLE second_factors (
     account_id INTEGER PRIMARY KEY REFERENCES accounts,
     secret TEXT NOT NULL,
     enabled INTEGER NOT NULL DEFAULT 0,
     last_step INTEGER NOT NULL DEFAULT 0
   );
   CREATE TABLE recovery_codes (
     account_id INTEGER NOT NULL REFERENCES accounts,
     code_hash TEXT NOT NULL,
     PRIMARY KEY (account_id, code_hash)
   );
   CREATE TABLE identities (
     provider TEXT NOT NULL,
     subject TEXT NOT NULL,
     account_id INTEGER NOT NULL REFERENCES accounts,
     PRIMARY KEY (provider, subject)
   );
   CREATE TABLE sign_ins (
     account_id INTEGER NOT NULL REFERENCES accounts,
     at INTEGER NOT NULL,
     address TEXT NOT NULL
   );
   CREATE INDEX sign_ins_by_account ON sign_ins (account_id, at);`,

  // 2: realms and characters. AUTOINCREMENT, so that the id of a deleted one is never used again.
  `CREATE TABLE realms (
     name TEXT PRIMARY KEY,
     profile TEXT NOT NULL UNIQUE,
     characters_created INTEGER NOT NULL DEFAULT 0
   );
   CREATE TABLE characters (
     id INTEGER PRIMARY KEY AUTOINCREMENT,
     account_id INTEGER NOT NULL REFERENCES accounts,
     realm TEXT NOT NULL REFERENCES realms ON UPDATE CASCADE,
     name TEXT NOT NULL,
     name_key TEXT NOT NULL UNIQUE,
     class TEXT NOT NULL,
     level INTEGER NOT NULL DEFAULT 1,
     lifetime_xp INTEGER NOT NULL DEFAULT 0,
     prestige_rank INTEGER NOT NULL DEFAULT 0,
     playtime_seconds INTEGER NOT NULL DEFAULT 0,
     created_at INTEGER NOT NULL,
     last_played_at INTEGER,
     look TEXT NOT NULL,
     saved TEXT,
     bar_layout TEXT
   );
   CREATE INDEX characters_by_account ON characters (account_id);
   CREATE TRIGGER count_characters AFTER INSERT ON characters BEGIN
     UPDATE realms SET characters_created = characters_created + 1 WHERE name = NEW.realm;
   END;`,

  // 3: bug reports
  `CREATE TABLE bug_reports (
     id INTEGER PRIMARY KEY AUTOINCREMENT,
     account_id INTEGER NOT NULL REFERENCES accounts,
     created_at INTEGER NOT NULL,
     description TEXT NOT NULL,
     meta TEXT,
     screenshot_type TEXT,
     screenshot BLOB
   );
   CREATE INDEX bug_reports_by_account ON bug_reports (account_id, created_at);`,

  // 4: when rare creatures and world bosses come next
  `CREATE TABLE due_times (
     realm TEXT NOT NULL REFERENCES realms ON UPDATE CASCADE,
     creature TEXT NOT NULL,
     due_at INTEGER NOT NULL,
     PRIMARY KEY (realm, creature)
   );`,
];

export function migrate(db: Database): void {
  db.transaction(() => {
    const taken = db.count('SELECT user_version AS count FROM pragma_user_version');
    if (taken > migrations.length) throw new Error('This data was written by a later version of the game.');
    for (const step of migrations.slice(taken)) db.exec(step);
    if (taken < migrations.length) db.exec(`PRAGMA user_version = ${migrations.length}`);
  });
}
