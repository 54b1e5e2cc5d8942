export { HullCheckProvider, useHullCheck } from './HullCheckProvider';
