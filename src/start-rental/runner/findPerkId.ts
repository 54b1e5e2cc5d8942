import type { StartRentalParams } from '@/rental/routes';
import type { getProcedureClient } from '@/services/procedures';

import { activePerks } from '../choices/unitRules';

type Client = ReturnType<typeof getProcedureClient>;

/** Finds the perk that the chosen membership gives in the unit's system. Rejects without a network. */
export async function findPerkId(client: Client, params: StartRentalParams) {
  if (!params.membership_id) return undefined;
  const membership = await findMembership(client, params);
  const perk = activePerks(membership).find(({ system_uuid }) => system_uuid === params.system_id);
  return perk?.uuid ?? undefined;
}

async function findMembership(
  client: Client,
  { membership_id, user_id, system_id }: StartRentalParams,
) {
  const query = { membership_id, limit: 1 };
  const sold = await client.membership.query({ query }).catch(() => undefined);
  if (sold?.data?.[0]) return sold.data[0];
  // The membership may no longer be sold, or the request has failed: the rider's own copy will do.
  const { data: held } = await client.userMembership.query({
    query: { ...query, user_id, system_id, status: 'active' },
  });
  return held?.[0]?.membership;
}
