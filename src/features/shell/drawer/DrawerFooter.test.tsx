/*
 * Presses the footer's service button as a visitor and checks that customer service is pushed
 * once, as a page with isBack set.
 */
import { fakeCatalogue } from '@testing/fakeCatalogue';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { loadLanguage, startTranslations } from '@/core/i18n/i18n';
import { navigation } from '@/core/navigation/navigation';
import { DrawerFooter } from './DrawerFooter';

it('opens customer service where it has a way back', async () => {
  await startTranslations('zh-CN');
  await loadLanguage('zh-CN');
  const push = jest.spyOn(navigation, 'push').mockReturnValue();
  const data = { isInlay: true, customerUrl: 'https://s/' };
  fakeCatalogue({ other: { getCustomerService: { code: '0', data } } });
  await render(<DrawerFooter isLogin={false} />);
  await fireEvent.press(screen.getByText('客服'));
  // The press doesn't wait for the service's answer. This empty async act lets the pending
  // promises run, or push would be checked too early.
  await act(async () => {});
  expect(push.mock.calls).toEqual([['customerServicePage', { isBack: true }]]);
});
