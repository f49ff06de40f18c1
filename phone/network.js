/** The native halves of React Native's `XMLHttpRequest` and `WebSocket`, over Node's own. */
const { Buffer } = require('node:buffer');
const http = require('node:http');
const WebSocket = jest.requireActual('ws');
const { Platform } = require('react-native');
const { default: NativeModules } = require('react-native/Libraries/BatchedBridge/NativeModules');
const { default: events } = require('react-native/Libraries/EventEmitter/RCTDeviceEventEmitter');

const emit = (name, ...values) => events.emit(name, ...values);
/** As in the browser's journeys, each has a company of its own. */
const ofJourney = () => (globalThis.journeyId ? { 'X-Journey': globalThis.journeyId } : {});

function toBody({ string, base64, formData }, headers) {
  if (string !== undefined) return string;
  if (base64 !== undefined) return Buffer.from(base64, 'base64');
  if (!formData) return undefined;
  const border = 'border';
  headers['content-type'] = `multipart/form-data; boundary=${border}`;
  const parts = formData.map(({ headers: own, string: text, uri }) => {
    const lines = (Array.isArray(own) ? own : Object.entries(own)).map((line) => line.join(': '));
    return `--${border}\r\n${lines.join('\r\n')}\r\n\r\n${text ?? `bytes of ${uri}`}\r\n`;
  });
  return `${parts.join('')}--${border}--\r\n`;
}

const running = new Map();
let lastId = 0;

function ask(id, { method, url, headers, data, responseType, timeout }) {
  const sent = Object.fromEntries(
    Object.entries({ ...headers, ...ofJourney() }).map(([name, value]) => [
      name.toLowerCase(),
      value,
    ]),
  );
  const body = toBody(data, sent);
  const request = http.request(
    url,
    { method, headers: sent, timeout: timeout || undefined },
    (response) => {
      const chunks = [];
      response.on('data', (chunk) => chunks.push(chunk));
      response.on('end', () => {
        if (!running.delete(id)) return;
        emit('didReceiveNetworkResponse', [id, response.statusCode, response.headers, url]);
        const bytes = Buffer.concat(chunks);
        emit('didReceiveNetworkData', [
          id,
          bytes.toString(responseType === 'text' ? 'utf8' : 'base64'),
        ]);
        emit('didCompleteNetworkResponse', [id, null, false]);
      });
    },
  );
  request.on('error', ({ message }) => {
    if (running.delete(id)) emit('didCompleteNetworkResponse', [id, message, false]);
  });
  running.set(id, request);
  request.end(body);
}

const sendAsIphone = (request, tellId) => {
  const id = ++lastId;
  tellId(id);
  ask(id, request);
};
const sendAsAndroid = (method, url, id, headers, data, responseType, _incremental, timeout) =>
  ask(id, { method, url, headers: Object.fromEntries(headers), data, responseType, timeout });

Object.assign(NativeModules.Networking, {
  sendRequest: Platform.OS === 'ios' ? sendAsIphone : sendAsAndroid,
  abortRequest(id) {
    const request = running.get(id);
    running.delete(id);
    request?.destroy();
  },
  clearCookies: (done) => done(true),
});

const sockets = new Map();

Object.assign(NativeModules.WebSocketModule, {
  connect(url, protocols, { headers }, id) {
    const socket = new WebSocket(url, protocols ?? [], { headers: { ...headers, ...ofJourney() } });
    sockets.set(id, socket);
    socket.on('open', () => emit('websocketOpen', { id, protocol: socket.protocol }));
    socket.on('message', (data, isBinary) =>
      emit('websocketMessage', {
        id,
        type: isBinary ? 'binary' : 'text',
        data: data.toString(isBinary ? 'base64' : 'utf8'),
      }),
    );
    socket.on('close', (code, reason) =>
      emit('websocketClosed', { id, code, reason: reason.toString() }),
    );
    socket.on('error', ({ message }) => emit('websocketFailed', { id, message }));
  },
  send: (text, id) => sockets.get(id)?.send(text),
  sendBinary: (text, id) => sockets.get(id)?.send(Buffer.from(text, 'base64')),
  ping: (id) => sockets.get(id)?.ping(),
  close: (code, reason, id) => sockets.get(id)?.close(code, reason),
});
