import BettingRecordPage from '@/features/records/betting/BettingRecordPage';
import { SiteScreen } from './SiteScreen';

/** The member's bets, as many as the site has. */
export default function BettingSection() {
  return (
    <SiteScreen>
      <BettingRecordPage />
    </SiteScreen>
  );
}
