import { translate } from '@/localisation';
import { formatCents, timeForHumans } from '@/services/format';
import type { Perk } from '@/services/records';
import { settings } from '@/services/settings';

/** "1 hour free bike share & 10% off kayaks": what a membership gives, in one line. */
export function generatePerksDescription(
  membershipId: string | undefined,
  perks: readonly Perk[] | null | undefined,
) {
  if (membershipId === settings.VEXO_ID) return translate('vexoMembershipPerksDescription');

  const systems = new Map<string, string[]>();
  for (const perk of perks ?? []) {
    if (perk.archived_on) continue;
    const system = perk.system_name || 'Services';
    systems.set(system, [...(systems.get(system) ?? []), describe(perk, system.toLowerCase())]);
  }
  const phrases = [...systems.values()].flat();
  const last = phrases.pop();
  return [phrases.join(', '), last].filter(Boolean).join(' & ');
}

function describe(perk: Perk, system: string) {
  const { free_time, discount, money_off, currency_code, waive_base_rate } = perk;
  if (free_time && free_time > 0) return `${timeForHumans(free_time)} free ${system}`;
  if (discount && discount > 0) return `${discount}% off ${system}`;
  if (money_off && money_off > 0) return `${formatCents(money_off, currency_code)} off ${system}`;
  return waive_base_rate ? `Waived base rate for ${system}` : `Access to ${system}`;
}
