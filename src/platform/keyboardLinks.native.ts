// Phones press links as they do everything else.
export {};
