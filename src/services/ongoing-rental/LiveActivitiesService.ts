import { Analytics } from '@/services/analytics';
import { createJobQueue } from '@/services/createJobQueue';
import type { Rental } from '@/services/records';

import {
  checkLiveActivitySupport,
  trackFailure,
  trackIfStale,
  trackProcessingError,
  trackRefusedStart,
  trackStartAttempt,
  trackUnreadableRental,
} from './liveActivityEvents';
import { RentalLiveActivity } from './RentalLiveActivity';
import { convertRentalToParams, hasKnownEnd, type LiveActivityParams } from './rentalParams';

const UPDATE_INTERVAL_MS = 30_000;

type Activity = {
  activityId: string;
  lastUpdate: Date;
  params: LiveActivityParams;
  refreshTimer: ReturnType<typeof setInterval>;
};

/** Keeps one notification for each running rental with a known end. */
class LiveActivitiesService {
  private activities = new Map<string, Activity>();
  /**
   * Runs one job at a time. Otherwise a delayed update could bring back the notification of an ended
   * rental.
   */
  private enqueue = createJobQueue();

  /** Adds, updates and removes notifications until they match these rentals. */
  syncWithActiveRentals(rentals: readonly Rental[]) {
    return this.enqueue(() => this.sync(rentals));
  }

  /** Removes the notifications that this run of the app has posted. */
  cleanup() {
    return this.enqueue(async () => {
      void Analytics.track('Live Activity Stop All', { count: this.activities.size });
      for (const rentalId of this.activities.keys()) await this.stop(rentalId, 'manual_stop');
    });
  }

  private async sync(allRentals: readonly Rental[]) {
    // Includes notifications from an earlier run of the app.
    const onPhone = await RentalLiveActivity.shownRentalIds().catch(() => []);
    const shown = new Set([...this.activities.keys(), ...onPhone]);
    if (!allRentals.length && !shown.size) return;
    if (!checkLiveActivitySupport()) return;
    const rentals = allRentals.filter(hasKnownEnd);
    const running = new Set(rentals.map(({ id }) => id));

    for (const rentalId of shown) {
      if (running.has(rentalId)) continue;
      const event = { action: 'stopping_inactive', rental_id: rentalId } as const;
      void Analytics.track('Live Activity Cleanup', event);
      await this.stop(rentalId, 'sync_cleanup');
    }

    for (const rental of rentals) {
      try {
        const activity = this.activities.get(rental.id);
        await (activity ? this.update(activity, rental) : this.start(rental));
      } catch (error) {
        trackProcessingError(rental.id, error);
      }
    }
  }

  private async start(rental: Rental) {
    const params = convertRentalToParams(rental);
    if (!params) return trackUnreadableRental(rental);
    const { rentalId } = params;
    trackStartAttempt(params);

    const result = await RentalLiveActivity.start(params).catch((error: unknown) => ({ error }));
    if ('error' in result) {
      return trackFailure('Live Activity Start Exception', { rental_id: rentalId }, result.error);
    }
    if (result.refusal !== undefined) return trackRefusedStart(rentalId, result.refusal);

    const refreshTimer = setInterval(() => {
      void this.enqueue(() => this.refresh(rentalId));
    }, UPDATE_INTERVAL_MS);
    const activityId = result.id;
    this.activities.set(rentalId, { activityId, params, refreshTimer, lastUpdate: new Date() });
    const event = { rental_id: rentalId, activity_id: activityId };
    void Analytics.track('Live Activity Start Success', event);
  }

  private async update(activity: Activity, rental: Rental) {
    const { activityId, lastUpdate } = activity;
    const rentalId = rental.id;
    trackIfStale(rentalId, activityId, lastUpdate);

    const params = convertRentalToParams(rental);
    if (!params) return trackUnreadableRental(rental, activityId);
    activity.params = params;

    const ids = { rental_id: rentalId, activity_id: activityId };
    const result = await RentalLiveActivity.update(params).catch((error: unknown) => ({ error }));
    if ('error' in result) {
      return trackFailure('Live Activity Update Exception', ids, result.error);
    }
    activity.lastUpdate = new Date();
    if (result.refusal === undefined) return;

    void Analytics.track('Live Activity Update Failed', { ...ids, error_message: result.refusal });
    await this.stop(rentalId, 'error');
    await this.start(rental);
  }

  private async refresh(rentalId: string) {
    const activity = this.activities.get(rentalId);
    if (!activity) return;
    try {
      // If the phone refuses the update, this still resolves, and the next sync starts a new notification.
      await RentalLiveActivity.update(activity.params);
      activity.lastUpdate = new Date();
    } catch (error) {
      const ids = { rental_id: rentalId, activity_id: activity.activityId };
      trackFailure('Live Activity Interval Update Failed', ids, error);
    }
  }

  private async stop(rentalId: string, reason: 'sync_cleanup' | 'error' | 'manual_stop') {
    const activity = this.activities.get(rentalId);
    clearInterval(activity?.refreshTimer);
    this.activities.delete(rentalId);

    const event = { rental_id: rentalId, activity_id: activity?.activityId, reason };
    void Analytics.track('Live Activity Stop Attempt', event);
    try {
      await RentalLiveActivity.stop(rentalId);
    } catch (error) {
      trackFailure('Live Activity Stop Exception', event, error);
    }
  }
}

export const liveActivitiesService = new LiveActivitiesService();
