// The phone preset gives tests network functions that reach no real server. Here they do.
const PhoneEnvironment = require('jest-expo/src/preset/nativeEnvironment.js');
const NodeXhr = require('./testing/nodeXhr.js');

module.exports = class extends PhoneEnvironment {
  async setup() {
    await super.setup();
    this.global.nodeNet = { XMLHttpRequest: NodeXhr, fetch: globalThis.fetch, Response: globalThis.Response };
  }
};
