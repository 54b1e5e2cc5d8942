import { useAppTranslation } from '@/localisation';
import { Notice } from '@/shell/components/Notice';

import { SectionTitle } from './SectionTitle';
import { RentalHistoryListSkeleton } from './skeletons';
import type { HomeRentals } from './useHomeRentals';

/** The title of the ended rentals, and what takes their place while they load or if they fail to. */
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
    // If the running rentals are missing too, `ActiveRentals` already says so.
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
