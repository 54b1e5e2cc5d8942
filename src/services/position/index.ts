export { position } from './position';
export type { Position, PositionAccuracy } from './position.types';
