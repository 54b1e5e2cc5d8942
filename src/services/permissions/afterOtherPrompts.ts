import { jobQueue } from '@/services/jobQueue';

/**
 * For every permission that the rider is asked for. Android refuses a request that is made while
 * another one is open, and loses the answer to the open one: neither call would ever end.
 */
export const afterOtherPrompts = jobQueue();
