// Every browser knows them.
export {};
