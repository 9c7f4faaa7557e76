// The phone's XMLHttpRequest over Node's sockets, as far as the app uses it: tests reach real local servers
// with the headers they set, Host and Cookie included.
const http = require('node:http');
const https = require('node:https');

module.exports = class NodeXhr {
  constructor() {
    this.status = 0;
    this.responseURL = '';
    this.timeout = 0;
    this.responseType = '';
    this.headers = {};
  }

  open(method, url) {
    this.method = method;
    this.url = url;
  }

  setRequestHeader(name, value) {
    this.headers[name] = value;
  }

  getAllResponseHeaders() {
    return Object.entries(this.answered ?? {})
      .map(([name, value]) => `${name}: ${[].concat(value).join(', ')}\r\n`)
      .join('');
  }

  send(body) {
    const end = (event) => {
      clearTimeout(this.timer);
      if (this.ended) return;
      this.ended = true;
      this[event]?.();
      this.onloadend?.();
    };
    if (this.timeout > 0) {
      this.timer = setTimeout(() => {
        end('ontimeout');
        this.request?.destroy();
      }, this.timeout);
    }
    const headers = { ...this.headers, ...(body ? { 'Content-Length': Buffer.byteLength(body) } : {}) };
    const client = this.url.startsWith('https:') ? https : http;
    this.request = client.request(this.url, { method: this.method, headers, agent: false }, (answer) => {
      const chunks = [];
      answer.on('data', (chunk) => chunks.push(chunk));
      answer.on('error', () => end('onerror'));
      answer.on('aborted', () => end('onerror'));
      answer.on('end', () => {
        const whole = Buffer.concat(chunks);
        this.status = answer.statusCode;
        this.answered = answer.headers;
        this.responseURL = this.url;
        this.response =
          this.responseType === 'arraybuffer'
            ? whole.buffer.slice(whole.byteOffset, whole.byteOffset + whole.length)
            : whole.toString('utf8');
        end('onload');
      });
    });
    this.request.on('error', () => end('onerror'));
    this.request.end(body);
  }

  abort() {
    clearTimeout(this.timer);
    this.ended = true;
    this.request?.destroy();
  }
};
