const { spawn } = require('node:child_process');
const { once } = require('node:events');

/** The journeys have a local service of their own, at any free port. */
module.exports = async () => {
  const args = ['--import', 'tsx', '--import', './e2e/sameTime.ts', 'service/main.ts'];
  const service = spawn(process.execPath, args, {
    env: { ...process.env, PORT: '0' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  process.once('exit', () => service.kill());
  const [greeting] = await once(service.stdout, 'data');
  process.env.EXPO_PUBLIC_API_URL = /http\S+/.exec(greeting)[0];
  process.env.EXPO_PUBLIC_CHAT_API_URL = process.env.EXPO_PUBLIC_API_URL;
};
