const { Worker } = require('node:worker_threads');

/** Runs in another thread, because an endless loop in the watched one would also stop its timers. */
const WATCH = `
  const { Session } = require('node:inspector');
  const { parentPort } = require('node:worker_threads');
  const session = new Session();
  session.connectToMainThread();
  let timer;
  parentPort.on('message', (limit) => {
    clearTimeout(timer);
    if (limit) timer = setTimeout(tell, limit);
  });
  function tell() {
    parentPort.postMessage('late');
    // Work that is only slow can still react to the message. An endless loop cannot, so end it by force.
    timer = setTimeout(() => session.post('Runtime.terminateExecution'), 1000);
  }
`;

/** Ends work that takes too long, even an endless loop. */
module.exports = class Watchdog {
  worker = new Worker(WATCH, { eval: true });

  async watch(limit, work) {
    const late = new Promise((_, reject) => {
      this.worker.once('message', () => reject(new Error(`It has not ended after ${limit / 1000} s`)));
    });
    this.worker.postMessage(limit);
    try {
      // An endless loop must not begin before `late` has somebody who hears of it.
      return await Promise.race([Promise.resolve().then(work), late]);
    } finally {
      this.worker.postMessage(0);
      this.worker.removeAllListeners('message');
    }
  }

  stop() {
    return this.worker.terminate();
  }
};
