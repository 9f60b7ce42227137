// Phones need no help.
export {};
