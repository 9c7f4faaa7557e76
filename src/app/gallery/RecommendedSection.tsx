import RecommendGamePage from '@/features/games/recommended/RecommendGamePage';
import { SiteScreen } from './SiteScreen';

/** The games that the site recommends. */
export default function RecommendedSection() {
  return (
    <SiteScreen>
      <RecommendGamePage />
    </SiteScreen>
  );
}
