import { type ClientRequest, request } from 'node:http';
import { DeviceEventEmitter } from 'react-native';

type Headers = Readonly<Record<string, string>>;

/** Texts only: the journey sends no files. */
interface Body {
  readonly string?: string;
}

/** Read now: a request may end after the test. */
const emitter = DeviceEventEmitter;

const running = new Map<number, ClientRequest>();

/** Sends a request and tells the toolkit's `XMLHttpRequest` what becomes of it, as phones do. */
const send = (id: number, method: string, url: string, headers: Headers, body: Body) => {
  const tell = (event: string, ...details: readonly unknown[]) => {
    if (running.has(id)) {
      emitter.emit(event, [id, ...details]);
    }
  };
  const end = (failure?: string) => {
    tell('didCompleteNetworkResponse', failure, false);
    running.delete(id);
  };
  const sent = request(url, { agent: false, method, headers }, async (response) => {
    const parts = await response.setEncoding('utf8').toArray();
    tell('didReceiveNetworkResponse', response.statusCode, response.headers, url);
    tell('didReceiveNetworkData', parts.join(''));
    end();
  });
  sent.on('error', ({ message }) => end(message));
  running.set(id, sent);
  sent.end(body.string);
};

const abortRequest = (id: number) => {
  running.get(id)?.destroy();
  running.delete(id);
};

export const androidNetworking = {
  abortRequest,
  sendRequest: (
    method: string,
    url: string,
    id: number,
    headers: readonly (readonly [string, string])[],
    body: Body,
  ) => send(id, method, url, Object.fromEntries(headers), body),
};

interface IosRequest {
  readonly method: string;
  readonly url: string;
  readonly headers: Headers;
  readonly data: Body;
}

let lastId = 0;

export const iosNetworking = {
  abortRequest,
  sendRequest: ({ method, url, headers, data }: IosRequest, takeId: (id: number) => void) => {
    lastId += 1;
    takeId(lastId);
    send(lastId, method, url, headers, data);
  },
};
