export type * from './hardware';
export * from './memberships';
export type * from './payments';
export type * from './rentals';
export type * from './riders';
export type * from './fromServer';
export type * from './stations';
export type * from './systems';
