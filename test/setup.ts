// Real requests and whole screens take long on a busy machine.
jest.setTimeout(20_000);
require('@testing-library/dom').configure({ asyncUtilTimeout: 5000 });

jest.mock('@legendapp/list/react-native', () => require('./listMock'));
jest.mock('react-native-gesture-handler', () => ({
  ...jest.requireActual('react-native-gesture-handler'),
  Pressable: require('react-native-web').Pressable,
}));
// Jest cannot require the PDF library, and jsdom cannot draw pages.
jest.mock('../src/platform/pdfPage', () => ({ PdfFirstPage: () => null, PdfDocument: () => null }));

// jsdom has no layout, so every element gets the size of a phone's screen.
for (const [side, size] of [
  ['Width', 390],
  ['Height', 844],
] as const)
  for (const kind of ['client', 'offset'])
    Object.defineProperty(HTMLElement.prototype, kind + side, { configurable: true, get: () => size });

const contentRect = { width: 390, height: 844 };
window.ResizeObserver = class implements ResizeObserver {
  private report: ResizeObserverCallback | null;
  constructor(report: ResizeObserverCallback) {
    this.report = report;
  }
  observe(target: Element) {
    queueMicrotask(() => this.report?.([{ target, contentRect } as unknown as ResizeObserverEntry], this));
  }
  unobserve() {}
  disconnect() {
    this.report = null;
  }
};
window.matchMedia ??= () =>
  ({
    matches: false,
    addListener() {},
    removeListener() {},
    addEventListener() {},
    removeEventListener() {},
  }) as unknown as MediaQueryList;

// jsdom's `addEventListener` does not accept Node's `AbortSignal`.
const listen = EventTarget.prototype.addEventListener;
EventTarget.prototype.addEventListener = function addEventListener(type, listener, options) {
  if (typeof options !== 'object' || !options.signal) return listen.call(this, type, listener, options);
  const { signal, ...others } = options;
  signal.addEventListener('abort', () => this.removeEventListener(type, listener, others));
  listen.call(this, type, listener, others);
};

// jsdom's requests do not accept Node's `FormData`, so send its bytes as a browser would.
const sendBody = XMLHttpRequest.prototype.send;
XMLHttpRequest.prototype.send = function send(body) {
  // After a lost connection jsdom's timer continues and keeps the process alive. Setting a new time-out ends it.
  this.addEventListener('error', () => {
    this.timeout = 0;
  });
  if (!(body instanceof FormData)) return sendBody.call(this, body);
  const written = new Response(body);
  void written.arrayBuffer().then((bytes) => {
    this.setRequestHeader('Content-Type', written.headers.get('Content-Type') ?? '');
    sendBody.call(this, new Uint8Array(bytes));
  });
};

// The app draws nothing until its texts have loaded, and screens that load later also wait for the search library.
beforeAll(() =>
  Promise.all([
    require('../src/i18n/i18n').i18n.changeLocale('en'),
    require('../src/core/helpers/fuzzySearch').loadFuzzySearch(),
  ]),
);
