import type { ProcedureAnswers } from '../context';

export type QueriesNamed<Name extends keyof ProcedureAnswers['queries']> = Pick<
  ProcedureAnswers['queries'],
  Name
>;

export type MutationsNamed<Name extends keyof ProcedureAnswers['mutations']> = Pick<
  ProcedureAnswers['mutations'],
  Name
>;
