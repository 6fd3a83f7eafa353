const Browser = require('./browserEnvironment');

/** A browser in a time zone whose clocks change. Only from out here does the process take up another zone. */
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
