// This file is plain JavaScript, because it also installs the packages that the other tools need.
const { spawn } = require('node:child_process');

/** @type {Set<import('node:child_process').ChildProcess>} */
const running = new Set();

// Each program has its own process group, so that the processes it has started can be stopped with it.
const hasGroups = process.platform !== 'win32';
let isStopping = false;

/**
 * @param {import('node:child_process').ChildProcess} child
 * @param {NodeJS.Signals} signal
 */
function stop({ pid }, signal) {
  if (pid) process.kill(hasGroups ? -pid : pid, signal);
}

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
  process.once(signal, () => {
    if (running.size === 0) process.exit(1);
    isStopping = true;
    for (const child of running) stop(child, signal);
    // npm can keep installing for a long time after the signal.
    setTimeout(() => running.forEach((child) => stop(child, 'SIGKILL')), 2000);
  });
}

// npm only sends signals to the shell that started this process, so stop when that shell has exited.
const parent = process.ppid;
const watch = setInterval(() => {
  if (process.ppid === parent) return;
  clearInterval(watch);
  process.kill(process.pid, 'SIGTERM');
}, 250).unref();

/**
 * Runs a program from a package, such as 'expo/bin/cli', and waits until it ends.
 *
 * @param {string} program
 * @param {string[]} args
 * @param {{ env?: Record<string, string>, live?: boolean | 'plain', minutes?: number }} [options]
 * `live` prints the output immediately instead of returning it. 'plain' does the same, but the program sees no
 * terminal. The program is stopped after `minutes`.
 * @returns {Promise<{ succeeded: boolean, output: string }>}
 */
function runProgram(program, args, { env, live, minutes } = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(process.execPath, [require.resolve(program), ...args], {
      env: { ...process.env, ...env },
      detached: hasGroups,
      stdio: live === true ? ['ignore', 'inherit', 'inherit'] : ['ignore', 'pipe', 'pipe'],
    });
    running.add(child);
    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream?.setEncoding('utf8').on('data', (text) => {
        if (live) process.stdout.write(text);
        else output += text;
      });
    }
    const limit =
      minutes &&
      setTimeout(() => {
        output += `\nStopped after ${minutes} minutes.`;
        stop(child, 'SIGTERM');
      }, minutes * 60_000);
    child.on('error', reject);
    child.on('close', (status) => {
      clearTimeout(limit);
      running.delete(child);
      if (isStopping && running.size === 0) process.exit(1);
      if (!isStopping) resolve({ succeeded: status === 0, output });
    });
  });
}

/**
 * @param {string[]} args
 * @param {{ live?: boolean, minutes?: number }} [options]
 */
function runNpm(args, options) {
  const npm = process.env.npm_execpath;
  if (!npm) throw new Error('Run this with npm, such as "npm start" or "npm test".');
  return runProgram(npm, args, options);
}

module.exports = { runNpm, runProgram };
