import { createService } from './createService';
import { createSite } from './createSite';

const { PORT = '4100', SITE, SITE_PORT = '4200' } = process.env;

const service = createService();
const site = SITE ? createSite(SITE) : undefined;

async function start() {
  // Phones on the same network reach the service, too.
  const address = await service.listen({ port: Number(PORT), host: '0.0.0.0' });
  console.log(`The service answers at ${address}`);
  await site?.listen({ port: Number(SITE_PORT), host: 'localhost' });
  if (site) console.log(`The app is at http://localhost:${SITE_PORT}`);
}

async function stop() {
  await Promise.all([service.close(), site?.close()]);
}

start().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, () => void stop());
