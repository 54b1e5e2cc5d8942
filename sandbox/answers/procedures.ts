import type { ProcedureAnswers } from '../context';
import { accountMutations, accountQueries } from './account';
import { checkFields } from './checkFields';
import { fleetQueries } from './fleet';
import { legalQueries } from './legal';
import { membershipMutations, membershipQueries } from './memberships';
import { paymentMutations, paymentQueries } from './payments';
import { photoMutations } from './photos';
import { rentalMutations, rentalQueries } from './rentals';
import { startRental } from './startRental';
import { unlockingMutations } from './unlocking';

/** The platform's remote procedures. */
export const procedures: ProcedureAnswers = {
  queries: checkFields({
    ...accountQueries,
    ...rentalQueries,
    ...fleetQueries,
    ...paymentQueries,
    ...membershipQueries,
    ...legalQueries,
  }),
  mutations: checkFields({
    ...accountMutations,
    startRental,
    ...rentalMutations,
    ...photoMutations,
    ...unlockingMutations,
    ...paymentMutations,
    ...membershipMutations,
  }),
};
