const Browser = require('./browserEnvironment');

/** jsdom in a time zone with daylight saving time. A test itself cannot change the time zone of its process. */
module.exports = class BerlinEnvironment extends Browser {
  async setup() {
    this.zone = process.env.TZ;
    process.env.TZ = 'Europe/Berlin';
    await super.setup();
  }

  async teardown() {
    if (this.zone === undefined) delete process.env.TZ;
    else process.env.TZ = this.zone;
    await super.teardown();
  }
};
