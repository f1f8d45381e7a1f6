// Runs a tool from this folder, such as `node tools/run.js start`. Installs the packages first if necessary.
const { readFileSync } = require('node:fs');
const { join } = require('node:path');

const { runNpm } = require('./program');

process.chdir(join(__dirname, '..'));

function packagesIn(lockFile) {
  try {
    return JSON.parse(readFileSync(lockFile, 'utf8')).packages;
  } catch {
    return {};
  }
}

/** After an installation, npm writes a list of the installed packages to `node_modules`. */
function packagesAreInstalled() {
  const installed = packagesIn('node_modules/.package-lock.json');
  return Object.entries(packagesIn('package-lock.json')).every(([path, wanted]) => {
    if (path === '') return true;
    const found = installed[path];
    return found ? found.version === wanted.version && found.integrity === wanted.integrity : wanted.optional;
  });
}

async function run([tool, ...args]) {
  if (!packagesAreInstalled()) {
    console.log('Installing the packages (about a minute)…');
    const quietly = ['--no-audit', '--no-fund', '--loglevel=error'];
    // Install all packages in the lock file, even if npm's settings on this machine exclude some.
    const whole = ['--include=dev', '--no-legacy-peer-deps'];
    const { succeeded } = await runNpm(['ci', ...whole, ...quietly], { live: true });
    if (!succeeded) throw new Error('The packages could not be installed.');
  }
  await import('tsx');
  await require(`./${tool}.ts`).main(args);
}

run(process.argv.slice(2)).catch((error) => {
  console.error(error.message);
  process.exitCode = 1;
});
