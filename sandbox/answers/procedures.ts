import type { ProcedureAnswers } from '../context';
import { accountMutations, accountQueries } from './account';
import { fleetQueries } from './fleet';
import { legalQueries } from './legal';
import { membershipMutations, membershipQueries } from './memberships';
import { paymentMutations, paymentQueries } from './payments';
import { photoMutations } from './photos';
import { rentalMutations, rentalQueries } from './rentals';
import { startRental } from './startRental';
import { unlockingMutations } from './unlocking';
import { withCheckedInput } from './withCheckedInput';

export const procedures: ProcedureAnswers = {
  queries: withCheckedInput({
    ...accountQueries,
    ...rentalQueries,
    ...fleetQueries,
    ...paymentQueries,
    ...membershipQueries,
    ...legalQueries,
  }),
  mutations: withCheckedInput({
    ...accountMutations,
    startRental,
    ...rentalMutations,
    ...photoMutations,
    ...unlockingMutations,
    ...paymentMutations,
    ...membershipMutations,
  }),
};
