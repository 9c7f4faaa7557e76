/*
 * Renders one total of each kind: a count that stays as it is, a sum with separators and two
 * decimals, and a missing sum shown as dashes.
 */
import { render, screen } from '@testing-library/react-native';
import { t } from '@/core/i18n/i18n';
import { CombinedTotalBar } from './CombinedTotalBar';

it('shows counts as they come and everything else as money', async () => {
  const label = t('view.local.bettingRecord.bettingSeveral');
  await render(
    <CombinedTotalBar data={[{ label, value: 12 }, { label: 'Won', value: 1234.5 }, { label: 'Lost' }]} />,
  );
  for (const text of ['12', '1,234.50', '---']) expect(screen.getByText(text)).toBeOnTheScreen();
});
