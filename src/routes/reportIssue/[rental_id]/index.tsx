export { HullCheckScreen as default } from '@/return/hull-check/HullCheckScreen';
