import type { StartRentalParams } from '@/rental/routes';
import type { getProcedureClient } from '@/services/procedures';

/** The benefit that the chosen membership gives in the unit's system. Fails when it cannot be known. */
export async function findPerk(
  client: ReturnType<typeof getProcedureClient>,
  { membership_id, system_id }: StartRentalParams,
) {
  if (!membership_id) return undefined;
  const { data } = await client.membership.query({ query: { membership_id, limit: 1 } });
  const [membership] = data ?? [];
  if (!membership) throw new Error(`There is no membership ${membership_id}`);

  const perk = membership.perks?.find(
    ({ system_uuid, archived_on }) => system_uuid === system_id && !archived_on,
  );
  return perk?.uuid ?? undefined;
}
