import { spawn } from 'node:child_process';

const hasGroups = process.platform !== 'win32';
const running = new Set();

/** Ends a command. If it leads a process group, all processes that it has started end, too. */
function end({ child, detached }) {
  if (!detached) child.kill();
  else
    try {
      process.kill(-child.pid);
    } catch {
      // It has ended by itself.
    }
}

process.on('exit', () => {
  for (const each of running) end(each);
});
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(130));

/** Starts a command and shows its output. When this process ends, the command is ended, too. */
export function start(command, args, { env = {}, ...options } = {}) {
  const child = spawn(command, args, {
    stdio: 'inherit',
    ...options,
    env: { ...process.env, ...env },
  });
  const entry = { child, detached: options.detached };
  running.add(entry);
  child.on('close', () => running.delete(entry));
  return child;
}

/** Starts a Node program. When it ends, this process ends with its exit code. */
export const startMain = (args, options) =>
  start(nodePath, args, options).on('exit', (code) => process.exit(code ?? 1));

/** Runs a command to its end and resolves with its exit code and what it printed. */
export const run = (command, args, options) =>
  new Promise((resolve) => {
    const child = start(command, args, {
      stdio: ['ignore', 'pipe', 'pipe'],
      detached: hasGroups,
      ...options,
    });
    let output = '';
    const collect = (text) => {
      output += text;
    };
    child.stdout.on('data', collect);
    child.stderr.on('data', collect);
    child.on('error', (error) => resolve({ code: 1, output: `${output}${error.message}\n` }));
    child.on('close', (code) => resolve({ code: code ?? 1, output }));
  });

/** Like `run`, but throws when the command fails. */
export async function must(command, args, options) {
  const { code, output } = await run(command, args, options);
  if (code !== 0) throw new Error(`${[command, ...args].join(' ')} failed:\n${output}`);
  return output;
}

/** Node's arguments to start each program without a shell. */
export const program = {
  expo: ['node_modules/expo/bin/cli'],
  serve: ['--import', 'tsx', 'backend/serve.ts'],
};
export const nodePath = process.execPath;
