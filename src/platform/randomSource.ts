// Browsers have `crypto` built in.
