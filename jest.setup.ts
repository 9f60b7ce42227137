// jsdom has no layout: nothing changes its size, and no media query matches.
globalThis.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

globalThis.matchMedia ??= (media) =>
  Object.assign(new EventTarget(), {
    media,
    matches: false,
    onchange: null,
    addListener: () => {},
    removeListener: () => {},
  });

// Screens answer later while every core is busy; what never comes still fails.
if (typeof document !== 'undefined') {
  require('./jest.styles');
  require('@testing-library/dom').configure({ asyncUtilTimeout: 20_000 });

  // jsdom keeps the timeout of a failed request running, and Jest would wait for it before it exits.
  const { send } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.send = function (body) {
    this.addEventListener('loadend', () => {
      this.timeout = 0;
    });
    send.call(this, body);
  };
}
