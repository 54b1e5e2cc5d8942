import { useAppTranslation } from '@/localisation';
import { Notice } from '@/shell/components/Notice';

import { SectionTitle } from './SectionTitle';
import { RentalHistoryListSkeleton } from './skeletons';
import type { HomeRentals } from './useHomeRentals';

/** The title above the rental history. Below it, a skeleton while the history loads, or why that failed. */
export function HistoryHeader({ home }: { home: HomeRentals }) {
  const { ts } = useAppTranslation();
  const { active, history, totalEnded } = home;

  if (history.state === 'loading') {
    return (
      <>
        <SectionTitle>{ts('dashboard.livedLoading')}</SectionTitle>
        <RentalHistoryListSkeleton count={5} />
      </>
    );
  }
  if (history.state === 'failed') {
    // If the active rentals could not be loaded either, `ActiveRentals` already says so.
    if (active.state !== 'known') return null;
    return (
      <>
        <SectionTitle>{ts('dashboard.livedLoading')}</SectionTitle>
        <Notice text={history.reason} onRetry={home.tryAgain} />
      </>
    );
  }
  if (!history.rentals.length) return null;
  return (
    <SectionTitle>
      {totalEnded === undefined
        ? ts('dashboard.livedLoading')
        : ts('dashboard.lived', { count: totalEnded })}
    </SectionTitle>
  );
}
