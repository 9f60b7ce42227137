// Only browsers need this module.
export {};
