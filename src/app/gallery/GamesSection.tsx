/*
 * Shows the game page inside a `SiteScreen`, which is handed `chooseProvider` as its `prepare`
 * step.
 */
import ElectronicGamePage from '@/features/games/lobby/ElectronicGamePage';
import { chooseProvider } from './chooseProvider';
import { SiteScreen } from './SiteScreen';

/** The games of one provider. */
export default function GamesSection() {
  return (
    <SiteScreen prepare={chooseProvider}>
      <ElectronicGamePage />
    </SiteScreen>
  );
}
