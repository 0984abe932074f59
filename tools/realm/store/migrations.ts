import { householdOf } from '../households';
import { nameLook } from '../names';
import type { Database } from './database';
import { moveToFiles } from './files';

/**
 * The schema, step by step; a file remembers how many steps it has taken. A change is a new entry at the end: one that
 * has been released is never edited. Times are epoch milliseconds, and what is called `…_hash` is all that is kept.
 */
const migrations: (string | ((db: Database, folder: string) => void))[] = [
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

  // 5: friends, guilds, boards and cards. Triggers keep `in_good_standing` and `most_renowned`, so that a board is one index.
  `CREATE TABLE ties (
     character_id INTEGER NOT NULL REFERENCES characters ON DELETE CASCADE,
     kind TEXT NOT NULL,
     other_id INTEGER NOT NULL REFERENCES characters ON DELETE CASCADE,
     PRIMARY KEY (character_id, kind, other_id)
   );
   CREATE INDEX ties_by_other ON ties (other_id);
   CREATE TABLE guilds (
     id INTEGER PRIMARY KEY AUTOINCREMENT,
     name TEXT NOT NULL,
     name_key TEXT NOT NULL UNIQUE,
     motd TEXT NOT NULL DEFAULT '',
     motd_set_by INTEGER REFERENCES characters ON DELETE SET NULL,
     created_at INTEGER NOT NULL
   );
   CREATE TABLE guild_events (
     id INTEGER PRIMARY KEY AUTOINCREMENT,
     guild_id INTEGER NOT NULL REFERENCES guilds ON DELETE CASCADE,
     day TEXT NOT NULL,
     hour INTEGER,
     title TEXT NOT NULL,
     note TEXT NOT NULL,
     created_by INTEGER REFERENCES characters ON DELETE SET NULL
   );
   CREATE INDEX guild_events_by_guild ON guild_events (guild_id, day);
   CREATE TABLE cards (
     character_id INTEGER PRIMARY KEY REFERENCES characters ON DELETE CASCADE,
     slug TEXT NOT NULL UNIQUE,
     lang TEXT NOT NULL,
     published_at INTEGER NOT NULL,
     png BLOB NOT NULL
   );
   CREATE TABLE swag_claims (
     account_id INTEGER NOT NULL REFERENCES accounts,
     swag_id TEXT NOT NULL,
     cost INTEGER NOT NULL,
     claimed_at INTEGER NOT NULL,
     PRIMARY KEY (account_id, swag_id)
   );

   ALTER TABLE accounts ADD banned_at INTEGER;
   ALTER TABLE accounts ADD recruited_by INTEGER REFERENCES accounts;
   ALTER TABLE accounts ADD discord_name TEXT;
   ALTER TABLE accounts ADD discord_avatar TEXT;
   ALTER TABLE accounts ADD discord_role TEXT;
   ALTER TABLE accounts ADD discord_joined INTEGER;
   ALTER TABLE accounts ADD community_points INTEGER NOT NULL DEFAULT 0;
   ALTER TABLE accounts ADD lifetime_points INTEGER NOT NULL DEFAULT 0;
   ALTER TABLE accounts ADD github_login TEXT;
   ALTER TABLE accounts ADD merged_prs INTEGER NOT NULL DEFAULT 0;
   ALTER TABLE accounts ADD holder_balance REAL NOT NULL DEFAULT 0;
   ALTER TABLE accounts ADD is_ai INTEGER NOT NULL DEFAULT 0;
   ALTER TABLE accounts ADD streamer_links TEXT;
   CREATE INDEX accounts_by_recruiter ON accounts (recruited_by) WHERE recruited_by IS NOT NULL;
   CREATE INDEX developers_board ON accounts (merged_prs DESC, github_login)
     WHERE merged_prs > 0 AND github_login IS NOT NULL AND deactivated_at IS NULL AND banned_at IS NULL;

   ALTER TABLE characters ADD guild_id INTEGER REFERENCES guilds ON DELETE SET NULL;
   ALTER TABLE characters ADD guild_rank TEXT NOT NULL DEFAULT 'member';
   ALTER TABLE characters ADD guild_joined_at INTEGER;
   ALTER TABLE characters ADD active_title TEXT;
   ALTER TABLE characters ADD renown INTEGER NOT NULL DEFAULT 0;
   ALTER TABLE characters ADD most_renowned INTEGER NOT NULL DEFAULT 0;
   ALTER TABLE characters ADD in_good_standing INTEGER NOT NULL DEFAULT 1;
   UPDATE characters SET in_good_standing = 0 WHERE account_id IN (SELECT id FROM accounts WHERE deactivated_at IS NOT NULL);
   CREATE INDEX players_board ON characters (lifetime_xp DESC, level DESC, name_key, in_good_standing) WHERE in_good_standing;
   CREATE INDEX deeds_board ON characters (renown DESC, id, in_good_standing, most_renowned)
     WHERE in_good_standing AND most_renowned AND renown > 0;
   CREATE INDEX guild_members ON characters (guild_id, in_good_standing, lifetime_xp, level) WHERE guild_id IS NOT NULL;
   CREATE TRIGGER standing_changed AFTER UPDATE OF deactivated_at, banned_at ON accounts BEGIN
     UPDATE characters SET in_good_standing = NEW.deactivated_at IS NULL AND NEW.banned_at IS NULL WHERE account_id = NEW.id;
   END;
   CREATE TRIGGER renown_changed AFTER UPDATE OF renown ON characters WHEN NEW.renown != OLD.renown BEGIN
     UPDATE characters SET most_renowned = id = (
       SELECT id FROM characters WHERE account_id = NEW.account_id ORDER BY renown DESC, id LIMIT 1
     ) WHERE account_id = NEW.account_id;
   END;
   CREATE TRIGGER renowned_deleted AFTER DELETE ON characters WHEN OLD.most_renowned BEGIN
     UPDATE characters SET most_renowned = id = (
       SELECT id FROM characters WHERE account_id = OLD.account_id ORDER BY renown DESC, id LIMIT 1
     ) WHERE account_id = OLD.account_id;
   END;`,

  // 6: players' reports of each other
  `CREATE TABLE player_reports (
     id INTEGER PRIMARY KEY AUTOINCREMENT,
     created_at INTEGER NOT NULL,
     reason TEXT NOT NULL,
     details TEXT NOT NULL,
     reporter_account_id INTEGER NOT NULL REFERENCES accounts,
     reporter_character_id INTEGER NOT NULL,
     reporter_name TEXT NOT NULL,
     target_account_id INTEGER NOT NULL REFERENCES accounts,
     target_character_id INTEGER NOT NULL,
     target_name TEXT NOT NULL
   );
   CREATE INDEX player_reports_by_reporter ON player_reports (reporter_account_id, created_at);`,

  // 7: letters, the market and guild banks. Their deadlines go by the seconds that the realm has been running.
  `ALTER TABLE realms ADD running_seconds REAL NOT NULL DEFAULT 0;
   ALTER TABLE realms ADD next_mail_id INTEGER NOT NULL DEFAULT 1;
   ALTER TABLE realms ADD next_listing_id INTEGER NOT NULL DEFAULT 1;
   CREATE TABLE letters (
     realm TEXT NOT NULL REFERENCES realms ON UPDATE CASCADE,
     id INTEGER NOT NULL,
     entry TEXT NOT NULL,
     PRIMARY KEY (realm, id)
   );
   CREATE TABLE listings (
     realm TEXT NOT NULL REFERENCES realms ON UPDATE CASCADE,
     id INTEGER NOT NULL,
     entry TEXT NOT NULL,
     PRIMARY KEY (realm, id)
   );
   CREATE TABLE collections (
     realm TEXT NOT NULL REFERENCES realms ON UPDATE CASCADE,
     id TEXT NOT NULL,
     entry TEXT NOT NULL,
     PRIMARY KEY (realm, id)
   );
   CREATE TABLE guild_banks (
     guild_id INTEGER PRIMARY KEY REFERENCES guilds ON DELETE CASCADE,
     treasury INTEGER NOT NULL,
     purchased_slots INTEGER NOT NULL,
     inventory TEXT NOT NULL
   );
   CREATE TABLE guild_bank_journal (
     id INTEGER PRIMARY KEY AUTOINCREMENT,
     guild_id INTEGER NOT NULL REFERENCES guilds ON DELETE CASCADE,
     at INTEGER NOT NULL,
     actor_id INTEGER REFERENCES characters ON DELETE SET NULL,
     entry TEXT NOT NULL
   );
   CREATE INDEX guild_bank_journal_by_guild ON guild_bank_journal (guild_id, id);
   CREATE INDEX guild_bank_journal_by_actor ON guild_bank_journal (actor_id);
   ALTER TABLE accounts ADD email_confirmed INTEGER NOT NULL DEFAULT 0;`,

  // 8 and 9: the arenas' ladders.
  addLadder('arena_1v1', 'arena'),
  addLadder('arena_2v2', 'arena2v2'),

  // 10: whether friends and guild hear of an account's deeds.
  `ALTER TABLE accounts ADD tells_deeds INTEGER NOT NULL DEFAULT 1;`,

  // Reports of how the game runs.
  `CREATE TABLE perf_reports (
     id INTEGER PRIMARY KEY AUTOINCREMENT,
     created_at INTEGER NOT NULL,
     account_id INTEGER REFERENCES accounts ON DELETE SET NULL,
     character_id INTEGER REFERENCES characters ON DELETE SET NULL,
     schema_version INTEGER NOT NULL,
     release_version TEXT NOT NULL,
     build_id TEXT NOT NULL,
     session_id TEXT NOT NULL,
     graphics_preset TEXT NOT NULL,
     graphics_config_version INTEGER NOT NULL,
     gfx_tier TEXT NOT NULL,
     auto_governor INTEGER NOT NULL,
     target_fps REAL NOT NULL,
     render_scale REAL NOT NULL,
     effective_render_scale REAL NOT NULL,
     fps_avg REAL NOT NULL,
     frame_p95_ms REAL NOT NULL,
     frame_p99_ms REAL NOT NULL,
     long_frame_count INTEGER NOT NULL,
     renderer_calls INTEGER NOT NULL,
     renderer_triangles REAL NOT NULL,
     renderer_textures INTEGER NOT NULL,
     renderer_programs INTEGER NOT NULL,
     context_lost_count INTEGER NOT NULL,
     long_task_count INTEGER NOT NULL,
     long_task_p95_ms REAL NOT NULL,
     memory_used_mb REAL,
     memory_limit_mb REAL,
     dpr REAL NOT NULL,
     viewport_width INTEGER NOT NULL,
     viewport_height INTEGER NOT NULL,
     viewport_bucket TEXT NOT NULL,
     device_memory REAL,
     hardware_concurrency INTEGER NOT NULL,
     mobile_touch INTEGER NOT NULL,
     browser_family TEXT NOT NULL,
     os_family TEXT NOT NULL,
     gl_vendor TEXT NOT NULL,
     gl_renderer TEXT NOT NULL,
     gl_renderer_bucket TEXT NOT NULL,
     source TEXT NOT NULL,
     zone_or_scenario TEXT NOT NULL,
     sim_entities INTEGER,
     active_views INTEGER,
     visible_views INTEGER,
     crowd_bucket TEXT NOT NULL,
     worst10s_frame_p95_ms REAL,
     suggestion_ids TEXT NOT NULL,
     raw_summary TEXT
   );
   CREATE INDEX perf_reports_by_time ON perf_reports (created_at);
   CREATE INDEX perf_reports_by_account ON perf_reports (account_id);
   CREATE INDEX perf_reports_by_character ON perf_reports (character_id);`,

  addLadder('battleground', 'bg'),

  // Sorvium and what it buys. The balance is the ledger's sum; a source pays, or is paid for, once.
  `CREATE TABLE sorvium_ledger (
     id INTEGER PRIMARY KEY AUTOINCREMENT,
     account_id INTEGER NOT NULL REFERENCES accounts,
     amount INTEGER NOT NULL CHECK (amount != 0),
     kind TEXT NOT NULL,
     source TEXT NOT NULL UNIQUE,
     at INTEGER NOT NULL
   );
   CREATE INDEX sorvium_by_account ON sorvium_ledger (account_id, amount);
   CREATE TRIGGER sorvium_is_there BEFORE INSERT ON sorvium_ledger WHEN NEW.amount < 0 AND NEW.amount + (
     SELECT coalesce(sum(amount), 0) FROM sorvium_ledger WHERE account_id = NEW.account_id
   ) < 0 BEGIN SELECT RAISE(ABORT, 'a balance would fall below 0'); END;
   CREATE TRIGGER sorvium_is_never_rewritten BEFORE UPDATE ON sorvium_ledger BEGIN
     SELECT RAISE(ABORT, 'the ledger is only added to');
   END;
   CREATE TRIGGER sorvium_is_never_forgotten BEFORE DELETE ON sorvium_ledger BEGIN
     SELECT RAISE(ABORT, 'the ledger is only added to');
   END;
   CREATE TABLE owned_skins (
     account_id INTEGER NOT NULL REFERENCES accounts,
     skin_id TEXT NOT NULL,
     at INTEGER NOT NULL,
     PRIMARY KEY (account_id, skin_id)
   );
   CREATE TABLE card_purchases (
     id TEXT PRIMARY KEY,
     account_id INTEGER NOT NULL REFERENCES accounts,
     idempotency_key TEXT NOT NULL,
     sku TEXT NOT NULL,
     sorvium INTEGER NOT NULL,
     usd_cents INTEGER NOT NULL,
     at INTEGER NOT NULL,
     UNIQUE (account_id, idempotency_key)
   );
   CREATE TABLE quotes (
     reference TEXT PRIMARY KEY,
     account_id INTEGER NOT NULL REFERENCES accounts,
     sorvium INTEGER NOT NULL,
     rail TEXT NOT NULL,
     payer TEXT NOT NULL,
     amount TEXT NOT NULL,
     draft TEXT NOT NULL,
     at INTEGER NOT NULL,
     open INTEGER NOT NULL DEFAULT 1,
     signature TEXT UNIQUE
   );
   CREATE INDEX open_quotes ON quotes (at) WHERE open;`,

  // Wallets, and the browser's help for the desktop app.
  `CREATE TABLE wallets (
     account_id INTEGER PRIMARY KEY REFERENCES accounts,
     address TEXT NOT NULL UNIQUE,
     at INTEGER NOT NULL
   );
   CREATE TABLE wallet_handoffs (
     code_hash TEXT PRIMARY KEY,
     account_id INTEGER NOT NULL REFERENCES accounts,
     reference TEXT REFERENCES quotes,
     expires_at INTEGER NOT NULL,
     result TEXT
   );`,

  // Daily rewards. A day is a text such as 2030-01-31.
  `CREATE TABLE reward_events (
     id INTEGER PRIMARY KEY AUTOINCREMENT,
     account_id INTEGER NOT NULL REFERENCES accounts,
     day TEXT NOT NULL,
     at INTEGER NOT NULL,
     points INTEGER NOT NULL,
     kind TEXT NOT NULL,
     meta TEXT NOT NULL
   );
   CREATE INDEX reward_events_by_day ON reward_events (day, account_id, points);
   CREATE UNIQUE INDEX one_spin_a_day ON reward_events (account_id, day) WHERE kind = 'spin';
   CREATE TABLE reward_days (day TEXT PRIMARY KEY, closed_at INTEGER NOT NULL);
   CREATE TABLE reward_payouts (
     day TEXT NOT NULL REFERENCES reward_days,
     rank INTEGER NOT NULL,
     account_id INTEGER NOT NULL REFERENCES accounts,
     name TEXT NOT NULL,
     points INTEGER NOT NULL,
     prize_usd INTEGER NOT NULL,
     PRIMARY KEY (day, rank)
   );
   CREATE TABLE reward_bans (
     account_id INTEGER PRIMARY KEY REFERENCES accounts,
     reason TEXT,
     expires_at INTEGER
   );`,

  // The stand-ins' own: what a card provider and a chain would keep elsewhere.
  `CREATE TABLE stand_in_checkouts (
     secret TEXT PRIMARY KEY,
     purchase_id TEXT NOT NULL UNIQUE,
     title TEXT NOT NULL,
     usd_cents INTEGER NOT NULL,
     paid_at INTEGER,
     told INTEGER NOT NULL DEFAULT 0
   );
   CREATE INDEX untold_payments ON stand_in_checkouts (paid_at) WHERE paid_at IS NOT NULL AND told = 0;
   CREATE TABLE stand_in_funds (address TEXT PRIMARY KEY, amount TEXT NOT NULL);
   CREATE TABLE stand_in_transactions (
     signature TEXT PRIMARY KEY,
     message_hash TEXT NOT NULL UNIQUE,
     transfers TEXT NOT NULL,
     at INTEGER NOT NULL
   );
   CREATE TABLE stand_in_references (
     reference TEXT NOT NULL,
     signature TEXT NOT NULL REFERENCES stand_in_transactions,
     PRIMARY KEY (reference, signature)
   );`,

  // Keeping order. Triggers count the accounts behind each address, so that the shared ones are one index.
  `ALTER TABLE accounts ADD suspended_until INTEGER;
   ALTER TABLE accounts ADD muted_until INTEGER;
   ALTER TABLE accounts ADD mute_reason TEXT;
   ALTER TABLE accounts ADD strikes INTEGER NOT NULL DEFAULT 0;
   ALTER TABLE accounts ADD general_messages INTEGER;
   ALTER TABLE accounts ADD general_minutes INTEGER;
   ALTER TABLE accounts ADD brand_seconds INTEGER;
   ALTER TABLE accounts ADD brand_reason TEXT;
   ALTER TABLE accounts ADD branded_at INTEGER;
   CREATE INDEX branded_accounts ON accounts (brand_seconds) WHERE brand_seconds IS NOT NULL;
   CREATE INDEX accounts_by_time ON accounts (created_at, username);
   ALTER TABLE characters ADD must_rename INTEGER NOT NULL DEFAULT 0;
   CREATE INDEX characters_by_level ON characters (level, id, name_key);
   CREATE INDEX characters_by_class ON characters (class, id, name_key);
   CREATE INDEX characters_by_age ON characters (created_at, id, name_key);
   CREATE INDEX characters_by_play ON characters (last_played_at, id, name_key);

   ALTER TABLE player_reports ADD closed_at INTEGER;
   ALTER TABLE player_reports ADD closed_by INTEGER REFERENCES accounts;
   ALTER TABLE player_reports ADD closing_note TEXT;
   CREATE INDEX player_reports_by_target ON player_reports (target_account_id, created_at);
   CREATE INDEX open_player_reports ON player_reports (target_account_id, created_at) WHERE closed_at IS NULL;

   CREATE TABLE admin_history (
     id INTEGER PRIMARY KEY AUTOINCREMENT,
     at INTEGER NOT NULL,
     admin_id INTEGER NOT NULL REFERENCES accounts,
     action TEXT NOT NULL,
     account_id INTEGER REFERENCES accounts,
     subject TEXT NOT NULL,
     reason TEXT NOT NULL,
     expires_at INTEGER
   );
   CREATE INDEX admin_history_by_account ON admin_history (account_id, id);

   CREATE TABLE addresses (
     address TEXT PRIMARY KEY,
     accounts INTEGER NOT NULL,
     last_seen_at INTEGER NOT NULL
   );
   CREATE INDEX addresses_by_crowd ON addresses (accounts, address) WHERE accounts > 1;
   CREATE INDEX addresses_by_time ON addresses (last_seen_at, address) WHERE accounts > 1;
   CREATE TABLE address_accounts (
     address TEXT NOT NULL,
     account_id INTEGER NOT NULL REFERENCES accounts,
     last_seen_at INTEGER NOT NULL,
     PRIMARY KEY (address, account_id)
   ) WITHOUT ROWID;
   CREATE INDEX addresses_of_account ON address_accounts (account_id, last_seen_at);
   CREATE TRIGGER address_joined AFTER INSERT ON address_accounts BEGIN
     INSERT INTO addresses (address, accounts, last_seen_at) VALUES (NEW.address, 1, NEW.last_seen_at)
     ON CONFLICT DO UPDATE SET accounts = accounts + 1, last_seen_at = max(last_seen_at, excluded.last_seen_at);
   END;
   CREATE TRIGGER address_seen AFTER UPDATE ON address_accounts BEGIN
     UPDATE addresses SET last_seen_at = max(last_seen_at, NEW.last_seen_at) WHERE address = NEW.address;
   END;
   CREATE TRIGGER address_left AFTER DELETE ON address_accounts BEGIN
     UPDATE addresses SET accounts = accounts - 1 WHERE address = OLD.address;
     DELETE FROM addresses WHERE address = OLD.address AND accounts = 0;
   END;
   INSERT INTO address_accounts (address, account_id, last_seen_at)
     SELECT address, account_id, max(at) FROM sign_ins GROUP BY address, account_id;
   CREATE TRIGGER signed_in AFTER INSERT ON sign_ins BEGIN
     INSERT INTO address_accounts (address, account_id, last_seen_at) VALUES (NEW.address, NEW.account_id, NEW.at)
     ON CONFLICT DO UPDATE SET last_seen_at = excluded.last_seen_at;
   END;
   CREATE INDEX sign_ins_by_time ON sign_ins (at);
   CREATE INDEX address_accounts_by_time ON address_accounts (last_seen_at);

   CREATE TABLE blocked_addresses (
     address TEXT PRIMARY KEY,
     at INTEGER NOT NULL,
     admin_id INTEGER NOT NULL REFERENCES accounts,
     reason TEXT NOT NULL,
     expires_at INTEGER
   );
   CREATE TABLE reward_address_bans (address TEXT PRIMARY KEY, at INTEGER NOT NULL);

   CREATE TABLE filter_words (
     id INTEGER PRIMARY KEY AUTOINCREMENT,
     list TEXT NOT NULL,
     word TEXT NOT NULL,
     word_key TEXT NOT NULL,
     UNIQUE (list, word_key)
   );
   CREATE TABLE chat_incidents (
     id INTEGER PRIMARY KEY AUTOINCREMENT,
     account_id INTEGER NOT NULL REFERENCES accounts,
     at INTEGER NOT NULL,
     channel TEXT NOT NULL,
     term TEXT NOT NULL,
     action TEXT NOT NULL,
     mute_seconds INTEGER NOT NULL,
     message TEXT NOT NULL
   );
   CREATE INDEX chat_incidents_by_account ON chat_incidents (account_id, id);
   CREATE INDEX chat_incidents_by_time ON chat_incidents (at);

   CREATE TABLE unstuck_reports (
     id INTEGER PRIMARY KEY AUTOINCREMENT,
     at INTEGER NOT NULL,
     account_id INTEGER NOT NULL REFERENCES accounts,
     name TEXT NOT NULL,
     outcome TEXT NOT NULL,
     reason TEXT NOT NULL,
     area TEXT NOT NULL,
     cell TEXT NOT NULL,
     place TEXT NOT NULL
   );
   CREATE INDEX unstuck_reports_by_time ON unstuck_reports (at, cell);

   CREATE TABLE population (at INTEGER PRIMARY KEY, players INTEGER NOT NULL);
   CREATE TABLE detection_versions (
     id INTEGER PRIMARY KEY AUTOINCREMENT,
     at INTEGER NOT NULL,
     admin_id INTEGER NOT NULL REFERENCES accounts,
     note TEXT NOT NULL,
     overrides TEXT NOT NULL
   );`,

  // The day's scores, kept by a trigger, so that its board is one index.
  `CREATE TABLE reward_scores (
     day TEXT NOT NULL,
     account_id INTEGER NOT NULL REFERENCES accounts,
     points INTEGER NOT NULL,
     reached_by INTEGER NOT NULL,
     PRIMARY KEY (day, account_id)
   );
   CREATE INDEX reward_board ON reward_scores (day, points DESC, reached_by);
   INSERT INTO reward_scores SELECT day, account_id, sum(points), max(id) FROM reward_events GROUP BY day, account_id;
   CREATE TRIGGER reward_scored AFTER INSERT ON reward_events BEGIN
     INSERT INTO reward_scores VALUES (NEW.day, NEW.account_id, NEW.points, NEW.id)
       ON CONFLICT DO UPDATE SET points = points + NEW.points, reached_by = NEW.id;
   END;`,

  // Links can be kept for an account that isn't marked as a streamer's.
  `ALTER TABLE accounts ADD is_streamer INTEGER NOT NULL DEFAULT 0;
   UPDATE accounts SET is_streamer = 1 WHERE streamer_links IS NOT NULL;`,

  // Boards for each realm, since the games' levels don't compare.
  `DROP INDEX players_board;
   CREATE INDEX players_board ON characters (realm, lifetime_xp DESC, level DESC, name_key, in_good_standing)
     WHERE in_good_standing;
   DROP INDEX deeds_board;
   CREATE INDEX deeds_board ON characters (realm, renown DESC, id, in_good_standing, most_renowned)
     WHERE in_good_standing AND most_renowned AND renown > 0;
   DROP INDEX guild_members;
   CREATE INDEX guild_members ON characters (guild_id, realm, in_good_standing, lifetime_xp, level)
     WHERE guild_id IS NOT NULL;
   DROP TRIGGER renown_changed;
   CREATE TRIGGER renown_changed AFTER UPDATE OF renown ON characters WHEN NEW.renown != OLD.renown BEGIN
     UPDATE characters SET most_renowned = id = (
       SELECT id FROM characters WHERE account_id = NEW.account_id AND realm = NEW.realm ORDER BY renown DESC, id LIMIT 1
     ) WHERE account_id = NEW.account_id AND realm = NEW.realm;
   END;
   DROP TRIGGER renowned_deleted;
   CREATE TRIGGER renowned_deleted AFTER DELETE ON characters WHEN OLD.most_renowned BEGIN
     UPDATE characters SET most_renowned = id = (
       SELECT id FROM characters WHERE account_id = OLD.account_id AND realm = OLD.realm ORDER BY renown DESC, id LIMIT 1
     ) WHERE account_id = OLD.account_id AND realm = OLD.realm;
   END;
   ${['arena_1v1', 'arena_2v2', 'battleground'].map(ladderIndex).join('')}`,

  // The ball game's winners.
  `ALTER TABLE characters ADD cup_wins INTEGER
     AS (iif(json_valid(saved), nullif(json_extract(saved, '$.vcupWins'), 0), NULL)) VIRTUAL;
   CREATE INDEX cup_winners ON characters (realm, cup_wins DESC, name_key)
     WHERE in_good_standing AND cup_wins IS NOT NULL;`,

  // Maps from the editor, and the models in them.
  `CREATE TABLE maps (
     id INTEGER PRIMARY KEY AUTOINCREMENT,
     account_id INTEGER NOT NULL REFERENCES accounts,
     name TEXT NOT NULL,
     doc TEXT NOT NULL,
     version INTEGER NOT NULL,
     is_public INTEGER NOT NULL DEFAULT 0,
     updated_at INTEGER NOT NULL
   );
   CREATE INDEX maps_of_account ON maps (account_id, updated_at DESC);
   CREATE INDEX public_maps ON maps (updated_at DESC, id DESC) WHERE is_public;
   CREATE TABLE map_asset_files (sha256 TEXT PRIMARY KEY, bytes BLOB NOT NULL);
   CREATE TABLE map_assets (
     id INTEGER PRIMARY KEY AUTOINCREMENT,
     account_id INTEGER NOT NULL REFERENCES accounts,
     sha256 TEXT NOT NULL REFERENCES map_asset_files,
     name TEXT NOT NULL,
     UNIQUE (account_id, sha256)
   );
   CREATE INDEX map_asset_holders ON map_assets (sha256);`,

  // What players have added, in bytes by table and owner; the owner -1 has the sum of all.
  `CREATE TABLE kept_bytes (
     kind TEXT NOT NULL,
     owner INTEGER NOT NULL,
     bytes INTEGER NOT NULL,
     PRIMARY KEY (kind, owner)
   ) WITHOUT ROWID;
   CREATE INDEX unstuck_reports_by_account ON unstuck_reports (account_id);`,
  countBytes('perf_reports', 'account_id', 1024, 'raw_summary'),
  countBytes('player_reports', 'reporter_account_id', 256, 'details'),
  countBytes('unstuck_reports', 'account_id', 128, 'area', 'place'),
  countBytes('chat_incidents', 'account_id', 128, 'message'),
  countBytes('sign_ins', 'account_id', 128),
  countBytes('guild_bank_journal', 'guild_id', 64, 'entry'),

  // What is large lies in files. Those that no row names are listed, to be removed.
  `CREATE TABLE loose_files (file TEXT PRIMARY KEY, since INTEGER NOT NULL DEFAULT (unixepoch())) WITHOUT ROWID`,
  keepInFiles('maps', 'doc'),
  keepInFiles('map_asset_files', 'bytes'),
  keepInFiles('cards', 'png'),
  keepInFiles('bug_reports', 'screenshot'),

  // What has run out is looked for whenever a new one is handed out.
  `DROP INDEX tokens_by_account;
   CREATE INDEX tokens_by_account ON tokens (account_id, expires_at);
   CREATE INDEX wallet_handoffs_by_time ON wallet_handoffs (expires_at);`,

  countBytes('bug_reports', 'account_id', 128, 'description', 'meta', 'byte_size'),
  countBytes('cards', 'character_id', 128, 'byte_size'),
  countBytes('maps', 'account_id', 128, 'byte_size'),
  countBytes('map_asset_files', null, 128, 'byte_size'),

  // The characters who are in a party, as JSON.
  `ALTER TABLE realms ADD grouped TEXT NOT NULL DEFAULT '[]';`,

  // Beside the rows that they belong to: those of characters are long, and would all be written anew.
  keepLooks('characters', 'character_looks'),
  keepLooks('guilds', 'guild_looks'),

  // Who lives in a household has a new long address each day.
  (db) => {
    db.exec('ALTER TABLE sign_ins ADD household TEXT');
    nameHouseholds(db, 'sign_ins');
    db.exec('CREATE INDEX sign_ins_by_household ON sign_ins (household)');
  },

  // Whose cards, maps and models make way. Nobody holds a model whose file has gone.
  `CREATE INDEX banned_accounts ON accounts (banned_at) WHERE banned_at IS NOT NULL;
   CREATE TRIGGER model_gone BEFORE DELETE ON map_asset_files BEGIN
     DELETE FROM map_assets WHERE sha256 = OLD.sha256;
   END;`,

  // A household is more than the half of a long address, and a block keeps out all of it.
  (db) => {
    db.exec('ALTER TABLE blocked_addresses ADD household TEXT');
    nameHouseholds(db, 'blocked_addresses');
    db.exec('CREATE INDEX blocked_households ON blocked_addresses (household)');
  },

  // Which accounts live together, and at which address each was last. Triggers count them in place of those of each address. A
  // ban from the daily contest is a household's.
  (db) => {
    db.exec(`DROP INDEX sign_ins_by_household;
      ALTER TABLE sign_ins DROP COLUMN household;
      CREATE TABLE homes (
        household TEXT NOT NULL,
        account_id INTEGER NOT NULL REFERENCES accounts,
        address TEXT NOT NULL,
        last_seen_at INTEGER NOT NULL,
        PRIMARY KEY (household, account_id)
      ) WITHOUT ROWID;
      INSERT INTO homes SELECT address, account_id, address, last_seen_at FROM address_accounts WHERE address NOT LIKE '%:%'`);
    const long = `SELECT address, account_id AS accountId, last_seen_at AS at FROM address_accounts
      WHERE address LIKE '%:%' ORDER BY last_seen_at`;
    const home = `INSERT INTO homes VALUES (?, ?, ?, ?)
      ON CONFLICT DO UPDATE SET address = excluded.address, last_seen_at = excluded.last_seen_at`;
    for (const { address, accountId, at } of db.all<{ address: string; accountId: number; at: number }>(long))
      db.run(home, householdOf(address), accountId, address, at);
    db.exec(`CREATE INDEX homes_of_account ON homes (account_id, last_seen_at);
      CREATE INDEX homes_by_time ON homes (last_seen_at);

      DROP TRIGGER address_joined;
      DROP TRIGGER address_seen;
      DROP TRIGGER address_left;
      DROP TABLE addresses;
      CREATE TABLE households (
        household TEXT PRIMARY KEY,
        address TEXT NOT NULL,
        accounts INTEGER NOT NULL,
        last_seen_at INTEGER NOT NULL
      );
      INSERT INTO households SELECT household, address, count(*), max(last_seen_at) FROM homes GROUP BY household;
      CREATE INDEX households_by_crowd ON households (accounts, household) WHERE accounts > 1;
      CREATE INDEX households_by_time ON households (last_seen_at, household) WHERE accounts > 1;
      CREATE TRIGGER household_joined AFTER INSERT ON homes BEGIN
        INSERT INTO households VALUES (NEW.household, NEW.address, 0, NEW.last_seen_at) ON CONFLICT DO NOTHING;
        UPDATE households SET accounts = accounts + 1 WHERE household = NEW.household;
        UPDATE households SET address = NEW.address, last_seen_at = NEW.last_seen_at
          WHERE household = NEW.household AND last_seen_at < NEW.last_seen_at;
      END;
      CREATE TRIGGER household_seen AFTER UPDATE ON homes BEGIN
        UPDATE households SET address = NEW.address, last_seen_at = NEW.last_seen_at
          WHERE household = NEW.household AND last_seen_at < NEW.last_seen_at;
      END;
      CREATE TRIGGER household_left AFTER DELETE ON homes BEGIN
        UPDATE households SET accounts = accounts - 1 WHERE household = OLD.household;
        DELETE FROM households WHERE household = OLD.household AND accounts = 0;
      END`);
    db.exec('ALTER TABLE reward_address_bans ADD household TEXT');
    nameHouseholds(db, 'reward_address_bans');
    db.exec('CREATE INDEX reward_banned_households ON reward_address_bans (household)');
  },

  // For which household counts what an owner has, and what each has in all: to add up thousands of accounts takes too long. It is
  // forgotten with the home.
  `CREATE TABLE household_bytes (
     kind TEXT NOT NULL,
     household TEXT NOT NULL,
     bytes INTEGER NOT NULL,
     PRIMARY KEY (kind, household)
   ) WITHOUT ROWID;
   CREATE TABLE kept_at (
     kind TEXT NOT NULL,
     owner INTEGER NOT NULL,
     household TEXT NOT NULL,
     account_id INTEGER NOT NULL,
     bytes INTEGER NOT NULL,
     PRIMARY KEY (kind, owner),
     FOREIGN KEY (household, account_id) REFERENCES homes ON DELETE CASCADE
   ) WITHOUT ROWID;
   CREATE INDEX kept_at_by_household ON kept_at (kind, household, bytes);
   CREATE INDEX kept_at_by_account ON kept_at (account_id);
   CREATE TRIGGER kept_bytes_changed AFTER UPDATE ON kept_bytes BEGIN
     UPDATE kept_at SET bytes = NEW.bytes WHERE kind = NEW.kind AND owner = NEW.owner;
   END;
   CREATE TRIGGER kept_at_added AFTER INSERT ON kept_at BEGIN ${countAtHome('NEW', '+')} END;
   CREATE TRIGGER kept_at_changed AFTER UPDATE ON kept_at BEGIN ${countAtHome('OLD', '-')} ${countAtHome('NEW', '+')} END;
   CREATE TRIGGER kept_at_gone AFTER DELETE ON kept_at BEGIN ${countAtHome('OLD', '-')} END;
   INSERT OR IGNORE INTO kept_at
     SELECT kind, owner, household, account_id, bytes FROM (
       SELECT *, CASE kind
         WHEN 'cards' THEN (SELECT account_id FROM characters WHERE id = owner)
         WHEN 'guild_bank_journal' THEN (SELECT account_id FROM characters WHERE guild_id = owner AND guild_rank = 'leader')
         ELSE owner END AS holder
       FROM kept_bytes WHERE owner > 0
     ) JOIN homes ON account_id = holder
     WHERE last_seen_at = (SELECT max(last_seen_at) FROM homes WHERE account_id = holder);`,
];

function countAtHome(row: 'OLD' | 'NEW', sign: '+' | '-'): string {
  return `INSERT INTO household_bytes VALUES (${row}.kind, ${row}.household, ${sign}${row}.bytes)
      ON CONFLICT DO UPDATE SET bytes = bytes + excluded.bytes;
    DELETE FROM household_bytes WHERE kind = ${row}.kind AND household = ${row}.household AND bytes = 0;`;
}

function nameHouseholds(db: Database, table: string): void {
  db.exec(`UPDATE ${table} SET household = address`);
  const long = `SELECT rowid AS id, address FROM ${table} WHERE address LIKE '%:%'`;
  for (const { id, address } of db.all<{ id: number; address: string }>(long))
    db.run(`UPDATE ${table} SET household = ? WHERE rowid = ?`, householdOf(address), id);
}

function ladderIndex(ladder: string): string {
  return `DROP INDEX ${ladder}_ladder;
    CREATE INDEX ${ladder}_ladder ON characters (realm, ${ladder}_rating DESC, name_key)
      WHERE in_good_standing AND ${ladder}_rating IS NOT NULL;`;
}

/**
 * Keeps the size of a table's rows in `kept_bytes`: `base` for each, the length of its long texts, and of its file.
 * `owner` is the column that says whose a row is; nobody's are those of 0.
 */
function countBytes(table: string, owner: string | null, base: number, ...columns: string[]): string {
  const bytesIn = (column: string) => (column.endsWith('byte_size') ? column : `coalesce(octet_length(${column}), 0)`);
  const ofRow = (row: string): [owner: string, size: string] => [
    owner ? `coalesce(${row}${owner}, 0)` : '0',
    [base, ...columns.map((column) => bytesIn(row + column))].join(' + '),
  ];
  const change = (row: string, sign: string) => {
    const [whose, size] = ofRow(row);
    return `INSERT INTO kept_bytes VALUES ('${table}', ${whose}, ${sign}(${size})), ('${table}', -1, ${sign}(${size}))
      ON CONFLICT DO UPDATE SET bytes = bytes + excluded.bytes;`;
  };
  const follow = (name: string, event: string, ...changes: string[]) =>
    `CREATE TRIGGER ${table}_${name} AFTER ${event} ON ${table} BEGIN ${changes.join(' ')} END;`;
  const [whose, size] = ofRow('');
  return `INSERT INTO kept_bytes SELECT '${table}', ${whose} AS whose, sum(${size}) FROM ${table} GROUP BY whose;
    INSERT INTO kept_bytes SELECT '${table}', -1, coalesce(sum(bytes), 0) FROM kept_bytes WHERE kind = '${table}';
    ${follow('added', 'INSERT', change('NEW.', '+'))}
    ${follow('gone', 'DELETE', change('OLD.', '-'))}
    ${columns.length > 0 ? follow('changed', `UPDATE OF ${columns.join()}`, change('OLD.', '-'), change('NEW.', '+')) : ''}`;
}

/** A column of bytes becomes `file` and `byte_size`. */
function keepInFiles(table: string, column: string) {
  const hold = 'DELETE FROM loose_files WHERE file = NEW.file;';
  const loosen = 'INSERT OR IGNORE INTO loose_files (file) SELECT OLD.file WHERE OLD.file IS NOT NULL;';
  return (db: Database, folder: string) => {
    moveToFiles(db, folder, table, column);
    db.exec(`CREATE TRIGGER ${table}_file_named AFTER INSERT ON ${table} BEGIN ${hold} END;
      CREATE TRIGGER ${table}_file_changed AFTER UPDATE OF file ON ${table} BEGIN ${loosen} ${hold} END;
      CREATE TRIGGER ${table}_file_gone AFTER DELETE ON ${table} BEGIN ${loosen} END`);
  };
}

function keepLooks(named: string, table: 'character_looks' | 'guild_looks') {
  return (db: Database) => {
    db.exec(`CREATE TABLE ${table} (id INTEGER PRIMARY KEY REFERENCES ${named} ON DELETE CASCADE, look TEXT NOT NULL);
      CREATE INDEX ${table}_by_look ON ${table} (look)`);
    for (const { id, name } of db.all<{ id: number; name: string }>(`SELECT id, name FROM ${named}`))
      db.run(`INSERT INTO ${table} VALUES (?, ?)`, id, nameLook(name));
  };
}

/** Who has fought in a contest, by rating, read out of what a character is saved as. */
function addLadder(ladder: string, field: string): string {
  const kept = (name: string) => `iif(json_valid(saved), coalesce(json_extract(saved, '$.${field}${name}'), 0), 0)`;
  const fought = `${kept('Wins')} + ${kept('Losses')} + ${kept('Draws')}`;
  return `ALTER TABLE characters ADD ${ladder}_rating INTEGER AS (iif(${fought} > 0, ${kept('Rating')}, NULL)) VIRTUAL;
    CREATE INDEX ${ladder}_ladder ON characters (${ladder}_rating DESC, name_key)
      WHERE in_good_standing AND ${ladder}_rating IS NOT NULL;`;
}

const stepsTaken = (db: Database): number => db.count('SELECT user_version AS count FROM pragma_user_version');

export const isOutdated = (db: Database): boolean => stepsTaken(db) < migrations.length;

/** `folder`: of the realm's data. */
export function migrate(db: Database, folder: string): void {
  db.transaction(() => {
    const taken = stepsTaken(db);
    if (taken > migrations.length) throw new Error('This data was written by a later version of the game.');
    for (const step of migrations.slice(taken)) typeof step === 'string' ? db.exec(step) : step(db, folder);
    if (taken < migrations.length) db.exec(`PRAGMA user_version = ${migrations.length}`);
  });
  const pages = (which: string) => db.count(`SELECT ${which} AS count FROM pragma_${which}`);
  if (pages('freelist_count') <= pages('page_count') / 2) return;
  try {
    db.exec('VACUUM');
  } catch {
    // Without room for it the file stays as large as it was, and fills its holes in time.
  }
}
