/** The states that a request goes through in native code, the same on both systems. */
(host, { call }, { expo, SharedObject }) => {
  /** One request. The classes below give the app access to it, as on a phone. */
  class Exchange {
    state = 'new';
    waiting = [];
    body = [];
    answer = { status: -1, statusText: '', headers: [] };

    enter(state, error) {
      this.state = state;
      this.error = error ?? this.error;
      this.waiting = this.waiting.filter((isDone) => !isDone());
    }
    /** Resolves when the request reaches one of these states, and rejects if that is 'failed'. */
    reach(...states) {
      return new Promise((resolve, reject) => {
        const isDone = () => {
          if (!states.includes(this.state)) return false;
          if (this.state === 'failed') reject(this.error);
          else resolve();
          return true;
        };
        if (!isDone()) this.waiting.push(isDone);
      });
    }
    async wholeBody() {
      await this.reach('complete', 'failed');
      return host.joined(this.body);
    }
    on = {
      answer: (answer) => {
        if (this.state !== 'started') return;
        this.answer = JSON.parse(answer);
        this.enter('answered');
      },
      data: (data) => this.body.push(data),
      end: () => this.enter('complete'),
      error: (message) => {
        if (!['failed', 'complete'].includes(this.state)) this.enter('failed', new Error(message));
      },
    };
  }

  class NativeResponse extends SharedObject {
    exchange = new Exchange();

    async arrayBuffer() {
      return new Uint8Array(await this.exchange.wholeBody()).buffer;
    }
    async text() {
      return host.textOf(await this.exchange.wholeBody());
    }
    get status() {
      return this.exchange.answer.status;
    }
    get statusText() {
      return this.exchange.answer.statusText;
    }
    get url() {
      return this.exchange.url;
    }
    get _rawHeaders() {
      return this.exchange.answer.headers;
    }
    get redirected() {
      return false;
    }
    get bodyUsed() {
      return false;
    }
  }

  class NativeRequest extends SharedObject {
    constructor(response) {
      super();
      this.response = response;
    }
    async start(url, { method, headers }, body) {
      const { exchange } = this.response;
      exchange.url = url;
      exchange.enter('started');
      this.stop = host.network.send({ url, method, headers, body }, (event, value) => {
        call(exchange.on[event], value);
        if (event === 'end' || event === 'error') this.response.emit('readyForJSFinalization');
      });
      await exchange.reach('answered', 'failed');
    }
    async cancel() {
      this.response.exchange.enter('failed', new Error('The request has been canceled'));
      this.stop?.();
    }
  }

  expo.ExpoFetchModule = { NativeResponse, NativeRequest };
};
