export type * from './hardware';
export * from './memberships';
export type * from './payments';
export type * from './rentals';
export type * from './riders';
export type * from './sent';
export type * from './stations';
export type * from './systems';
