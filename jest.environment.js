const PhoneEnvironment = require('jest-expo/src/preset/nativeEnvironment.js');
const NodeXhr = require('./testing/nodeXhr.js');

module.exports = class extends PhoneEnvironment {
  timers = new Set();

  async setup() {
    await super.setup();
    const { setTimeout } = this.global;
    this.global.setTimeout = (...given) => {
      const timer = setTimeout(...given);
      this.timers.add(timer);
      return timer;
    };
    // The phone preset gives tests network functions that reach no real server. Here they do.
    this.global.nodeNet = { XMLHttpRequest: NodeXhr, fetch: globalThis.fetch, Response: globalThis.Response };
  }

  /** A toast that a test leaves up would keep the process waiting for its end. */
  async teardown() {
    for (const timer of this.timers) clearTimeout(timer);
    await super.teardown();
  }
};
