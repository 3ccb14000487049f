import './prepare.js';
import { spawn } from 'node:child_process';

// The backend first: the app asks it for something as soon as it opens.
const children = [
  ['tsx', 'watch', '--clear-screen=false', 'backend/main.ts'],
  ['vite', '--clearScreen', 'false'],
].map(([command, ...args]) =>
  spawn(`node_modules/.bin/${command}`, args, { stdio: 'inherit', shell: process.platform === 'win32' }),
);

function stop(code) {
  for (const child of children) child.kill();
  process.exit(code);
}
for (const child of children) child.on('exit', (code) => stop(code ?? 1));
process.on('SIGINT', () => stop(0));
process.on('SIGTERM', () => stop(0));
