import { simulatedPhone } from '@/services/phone/simulatedPhone';

import type { Notifications } from './notifications.types';

let lastId = 0;
const delayed = new Map<string, ReturnType<typeof setTimeout>>();

export const notifications: Notifications = {
  isAllowed: async () => simulatedPhone.state.permissions.notifications === 'granted',
  askPermission: async () => simulatedPhone.askPermission('notifications') === 'granted',

  async createChannel({ id, name, description }) {
    const others = simulatedPhone.state.channels.filter(channel => channel.id !== id);
    simulatedPhone.script({ channels: [...others, { id, name, description }] });
  },

  async pushToken() {
    const { pushToken } = simulatedPhone.state;
    if (!pushToken) throw new Error('The push service gives no token');
    return pushToken;
  },

  onMessage: listener => simulatedPhone.on('pushReceived', listener),
  onTap: listener => simulatedPhone.on('notificationTapped', listener),

  async takeLaunchNotification() {
    const { startedBy } = simulatedPhone.state;
    if (!startedBy) return;
    simulatedPhone.script({ startedBy: null });
    return { ...startedBy, isFromServer: true };
  },

  async show({ id = `notice-${Date.now()}-${++lastId}`, data = {}, afterMs, ...content }) {
    const post = () => simulatedPhone.postNotification({ ...content, id, data });
    if (afterMs) delayed.set(id, setTimeout(post, afterMs));
    else post();
    return id;
  },

  async remove(id) {
    clearTimeout(delayed.get(id));
    simulatedPhone.removeNotification(id);
  },
  shownIds: async () => simulatedPhone.state.notifications.map(({ id }) => id),
};
