// The application folder: manifest with its stamp, the shell, the pages, the icon and the libraries that an installed app
// needs. `npm run desktop:stage` writes it; the runtime, the stand-in and the packer all take it as it is.
import {
  copyFileSync,
  existsSync,
  linkSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { dirname, extname, join, resolve } from 'node:path';
import { type Plugin, rolldown } from 'rolldown';
import { DISTRIBUTIONS, resolveCrashSubmitUrl } from '../../desktop/desktopConfig';
import { PACKAGE_NAME, PRODUCT_NAME, PRODUCTION_API_ORIGIN } from '../../desktop/identity';
import { isLoopback } from '../realm/settings';

/** What the shell reads from the manifest's `qelDesktop`. */
export interface BuildStamp {
  distribution?: string;
  apiOrigin?: string;
  loginOrigin?: string;
  crashSubmitUrl?: string;
  steamAppId?: string;
  epicProductId?: string;
  epicDeploymentId?: string;
  epicClientId?: string;
}

export interface StageOptions {
  out: string;
  /** The built game. */
  site: string;
  version?: string;
  stamp?: BuildStamp;
}

export const STAGED_APP = '.desktop/app';

/** Pages for the browser alone. In the app their addresses would show the game. */
const LEFT_OUT = new Set(['editor.html', 'wiki.html', 'admin.html', 'desktop-login.html']);
const LIBRARIES = ['electron-log', 'electron-updater'];

/** An update that comes by plain HTTP could be anybody's, and the window would block the game's own calls. */
export function checkedOrigin(text: string): string {
  const url = URL.canParse(text) ? new URL(text) : null;
  const isSafe = url?.protocol === 'https:' || (url?.protocol === 'http:' && isLoopback(url.hostname));
  if (!url || !isSafe)
    throw new Error(`${text} can't be the app's server: it must be an https address, or on this machine.`);
  return url.origin;
}

/** The adapter finds the shell beside it: the stand-in runs the very same file. */
const shellBeside: Plugin = {
  name: 'shell-beside',
  resolveId: (id) => (id === '../startShell' ? { id: './startShell.cjs', external: 'absolute' } : null),
};

/** Three files that need nothing but each other. A sandboxed page takes no second one for its bridge anyway. */
async function bundleShell(out: string): Promise<void> {
  const scripts = { startShell: 'startShell', main: 'electron/main', bridge: 'electron/bridgeScript' };
  for (const [name, file] of Object.entries(scripts)) {
    const bundle = await rolldown({
      input: { [name]: `desktop/${file}.ts` },
      platform: 'node',
      // The runtime is there where the app runs; merely resolving it elsewhere may download it.
      external: ['electron'],
      plugins: [shellBeside],
      logLevel: 'warn',
    });
    await bundle.write({ dir: out, format: 'cjs', entryFileNames: '[name].cjs' });
    await bundle.close();
  }
}

/** The bundler gives each file of `assets` a name that says what it is, and that whoever uses it must write. */
function assetsOf(site: string, pages: string[]): string[] {
  const all = new Set(readdirSync(join(site, 'assets')));
  const used = new Set<string>();
  const read = (file: string): void => {
    if (!['.html', '.js', '.css'].includes(extname(file))) return;
    for (const [name] of readFileSync(join(site, file), 'utf8').matchAll(/[\w.~-]+\.\w+/g)) {
      if (!all.has(name) || used.has(name)) continue;
      used.add(name);
      read(join('assets', name));
    }
  };
  pages.forEach(read);
  return [...used].map((name) => join('assets', name));
}

/** No second copy where the disk can do without. */
function place(from: string, to: string): void {
  mkdirSync(dirname(to), { recursive: true });
  try {
    linkSync(from, to);
  } catch {
    copyFileSync(from, to);
  }
}

function stagePages(site: string, out: string, apiOrigin: string): void {
  const pages = readdirSync(site).filter((name) => name.endsWith('.html') && !LEFT_OUT.has(name));
  const others = readdirSync(site, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile() && !entry.name.endsWith('.html'))
    .map((entry) => join(entry.parentPath, entry.name).slice(site.length + 1))
    // What a realm would give packed, a page on the disk reads plain.
    .filter((file) => !file.startsWith('assets') && !file.endsWith('.br'));
  for (const file of [...others, ...assetsOf(site, pages)]) place(join(site, file), join(out, file));
  const server = `<meta name="api-origin" content="${apiOrigin}">`;
  for (const page of pages) {
    const html = readFileSync(join(site, page), 'utf8');
    writeFileSync(join(out, page), html.replace(/<meta charset[^>]*>/, `$&${server}`));
  }
}

/** A library with all that it needs, each where Node will look for it. */
function stageLibraries(names: string[], out: string): void {
  const done = new Set<string>();
  const add = (name: string, neededBy: string): void => {
    const nested = join(neededBy, 'node_modules', name);
    const folder = existsSync(nested) ? nested : join('node_modules', name);
    if (done.has(folder)) return;
    done.add(folder);
    for (const entry of readdirSync(folder, { recursive: true, withFileTypes: true })) {
      const file = join(entry.parentPath, entry.name);
      if (entry.isFile() && !/\.(map|d\.ts|md)$/.test(file)) place(file, join(out, file));
    }
    const { dependencies = {} } = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));
    for (const dependency of Object.keys(dependencies)) add(dependency, folder);
  };
  for (const name of names) add(name, '.');
}

export async function stageApp({ out, site, version, stamp = {} }: StageOptions): Promise<string> {
  const folder = resolve(out);
  const apiOrigin = checkedOrigin(stamp.apiOrigin || PRODUCTION_API_ORIGIN);
  const qelDesktop = { distribution: 'website', ...stamp, apiOrigin };
  if (qelDesktop.loginOrigin) qelDesktop.loginOrigin = checkedOrigin(qelDesktop.loginOrigin);
  // The shell would take a name that it doesn't know for `website`, whose builds update themselves.
  if (!DISTRIBUTIONS.some((name) => name === qelDesktop.distribution))
    throw new Error(`${qelDesktop.distribution} is no distribution: it must be one of ${DISTRIBUTIONS.join(', ')}.`);
  if (stamp.crashSubmitUrl && !resolveCrashSubmitUrl({ packagedMetadata: { qelDesktop }, isPackaged: true }))
    throw new Error(`${stamp.crashSubmitUrl} can't take crash reports: it must be an https address.`);
  const libraries = qelDesktop.distribution === 'steam' ? [...LIBRARIES, 'steamworks.js'] : LIBRARIES;
  const own = JSON.parse(readFileSync('package.json', 'utf8'));
  const manifest = {
    name: PACKAGE_NAME,
    version: version ?? own.version,
    description: 'A small classic role-playing game',
    author: PRODUCT_NAME,
    main: 'shell/main.cjs',
    // The packer leaves out what isn't named here.
    dependencies: Object.fromEntries(libraries.map((name) => [name, own.devDependencies[name]])),
    qelDesktop,
  };
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(join(folder, 'dist'), { recursive: true });
  writeFileSync(join(folder, 'package.json'), `${JSON.stringify(manifest, null, 2)}\n`);
  await bundleShell(join(folder, 'shell'));
  stagePages(resolve(site), join(folder, 'dist'), apiOrigin);
  place(join(site, 'icon-512.png'), join(folder, 'build', 'icon.png'));
  stageLibraries(libraries, folder);
  return folder;
}
