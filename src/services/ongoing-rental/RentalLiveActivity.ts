import { format } from 'date-fns/format';

import { translate } from '@/localisation';
import { formatReturnDateAndTime } from '@/services/format/formatReturnDateAndTime';
import { notifications } from '@/services/push/notifications';

import type { LiveActivityParams } from './rentalParams';

const channel = { id: 'ongoing-rental', name: 'Ongoing Rental', isQuiet: true };
const ID_PREFIX = 'ongoing-rental-';

/** The notification of a rental. Its id contains the rental's, so that a later run of the app finds it. */
export const RentalLiveActivity = {
  async start(params: LiveActivityParams) {
    if (!(await notifications.isAllowed())) return { refusal: 'Notifications are not enabled' };
    await notifications.createChannel(channel);
    return { id: await notifications.show(contentOf(params)) };
  },

  /** Replaces the notification, or shows it again if the rider has swiped it away. */
  update: (params: LiveActivityParams) => RentalLiveActivity.start(params),

  stop: (rentalId: string) => notifications.remove(ID_PREFIX + rentalId),

  async shownRentalIds() {
    const ids = await notifications.shownIds();
    return ids.filter(id => id.startsWith(ID_PREFIX)).map(id => id.slice(ID_PREFIX.length));
  },
};

function contentOf(params: LiveActivityParams) {
  const { rentalId, deviceType, deviceNumber, startTime, returnTime } = params;
  const started = `${translate('startedat').trim()} ${format(startTime, 'h:mm a')}`;
  return {
    id: ID_PREFIX + rentalId,
    title: `${deviceType} ${deviceNumber}`,
    body: `${formatReturnDateAndTime(returnTime.toISOString())}\n${started}`,
    data: { route: `/rentalDetails/active/${encodeURIComponent(rentalId)}` },
    channelId: channel.id,
    isLasting: true,
  };
}
