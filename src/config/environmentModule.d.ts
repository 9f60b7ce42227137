/** `configs/environment.js` generates this module for each build. */
declare module 'build-environment' {
  const environment: import('./environment').Environment;
  export default environment;
}
