import { connect, createServer } from 'node:net';
import { setTimeout as sleep } from 'node:timers/promises';
import { stop } from './stop.mjs';

const isFree = (port) =>
  new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, () => probe.close(() => resolve(true)));
  });

/** Returns the port from the environment variable, or the usual one. Ends the program if it is in use. */
export async function takePort(variable, usual) {
  const port = Number(process.env[variable] || usual);
  if (!Number.isInteger(port) || port < 1 || port > 65_535)
    stop(`${variable} is no port number: set it to one between 1 and 65535, or to nothing for ${usual}.`);
  if (!(await isFree(port)))
    stop(`Port ${port} is in use: end the program that uses it, or set ${variable} to another port.`);
  return port;
}

/** Waits until a server answers on this port. */
export async function untilAnswered(port) {
  const isAnswered = () =>
    new Promise((resolve) => {
      const probe = connect({ port, host: 'localhost' });
      probe.once('connect', () => {
        probe.end();
        resolve(true);
      });
      probe.once('error', () => resolve(false));
    });
  while (!(await isAnswered())) await sleep(200);
}
