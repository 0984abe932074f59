// What the dev server must know of a realm beside it. Vite's config imports this, so it imports nothing of the game.
import { resolve } from 'node:path';
import { normalizePath, type ServerOptions } from 'vite';
import { DEFAULT_DATA_FOLDER, DEFAULT_REALM_PORT } from './defaults.ts';

/** Vite's own list, which a list of ours replaces. */
const ALWAYS_DENIED = ['.env', '.env.*', '*.{crt,pem,key,p12,pfx,cer,der}', '.npmrc', '.yarnrc.yml', '**/.git/**'];

/** The realm's paths are handed on, so that all has one origin; its data is neither served nor watched. */
export function besideRealm(
  target = `http://127.0.0.1:${DEFAULT_REALM_PORT}`,
  dataFolder = DEFAULT_DATA_FOLDER,
): Required<Pick<ServerOptions, 'proxy' | 'fs' | 'watch'>> {
  const data = `${normalizePath(resolve(dataFolder)).replace(/[()[\]{}*?!+@|]/g, '\\$&')}/**`;
  return {
    // `Host` stays the page's own: by it the realm knows its own origin. By `xfwd` it is told from where each page calls.
    proxy: {
      '^/(api|admin/api|c|p|desktop-updates)/': { target, changeOrigin: false, xfwd: true },
      '^/ws$': { target, changeOrigin: false, xfwd: true, ws: true },
    },
    fs: { deny: [...ALWAYS_DENIED, data, 'realm.sqlite*'] },
    watch: { ignored: [data] },
  };
}
