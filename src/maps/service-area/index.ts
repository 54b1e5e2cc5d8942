export { LocationCheckMap } from './LocationCheckMap';
export { ServiceArea } from './ServiceArea';
