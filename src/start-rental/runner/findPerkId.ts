import { activePerks } from '../choices/unitRules';
import type { StartRun } from './startRun.types';

/** The id of the perk that the chosen membership gives in the unit's system. */
export async function findPerkId(run: StartRun) {
  const { membership_id, system_id } = run.params;
  if (!membership_id) return undefined;
  const perks = activePerks(await findMembership(run));
  const perk = perks.find(({ system_uuid }) => system_uuid === system_id);
  return perk?.uuid ?? undefined;
}

async function findMembership({ params, services: { client } }: StartRun) {
  const { membership_id, user_id, system_id } = params;
  const query = { membership_id, limit: 1 };
  const sold = await client.membership.query({ query }).catch(() => undefined);
  if (sold?.data?.[0]) return sold.data[0];
  // The membership may no longer be sold, or the request has failed: the rider's own list has it, too.
  const { data: held } = await client.userMembership.query({
    query: { ...query, user_id, system_id, status: 'active' },
  });
  return held?.[0]?.membership;
}
