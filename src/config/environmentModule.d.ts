/** Written for each build by `configs/environment.js`; the bundler and the test runner resolve it. */
declare module 'build-environment' {
  const environment: import('./environment').Environment;
  export default environment;
}
