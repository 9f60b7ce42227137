import { parseArgs } from 'node:util';
import { startBackend } from './server';
import { developmentPassword, readyCustomers } from './world/readyCustomers';
import { connectionsOf } from './world/timetable/connections';

const main = async () => {
  const { values } = parseArgs({ options: { port: { type: 'string', default: '4010' } } });
  const port = Number(values.port);
  if (!Number.isInteger(port) || port < 0 || port > 65535) {
    throw new Error(`"${values.port}" is not a port number.`);
  }
  const backend = await startBackend({ port });
  // Builds the timetable now, so that the first search does not wait for it.
  connectionsOf('weekday');
  console.log(`The local back end answers at ${backend.url}`);
  console.log(`Sign in as ${readyCustomers.map(({ email }) => email).join(', ')}`);
  console.log(`with the password ${developmentPassword}`);

  const end = () => backend.close();
  process.once('SIGINT', end);
  process.once('SIGTERM', end);
};

main().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
