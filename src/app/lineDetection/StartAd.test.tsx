/*
 * Checks that an advertisement fetched from a bare address carries the site's name in its `host`
 * header.
 */
import { render, screen } from '@testing-library/react-native';
import { startTranslations } from '@/core/i18n/i18n';
import { setCurrent } from '@/core/line/currentLine';
import { StartAd } from './StartAd';

it('names the site to a line that has only an address', async () => {
  await startTranslations('zh-CN');
  const currentPreUrl = 'http://203.0.113.7:8787/';
  // Set before the render, because `StartAd` works out its source once, when it is first drawn.
  setCurrent({ currentIP: '203.0.113.7', currentHost: 'site.example', currentPreUrl }, true);
  await render(<StartAd picture={`${currentPreUrl}ad.webp`} countdown={3} onSkip={jest.fn()} />);
  const [picture] = screen.root?.queryAll(({ type }) => type === 'Image') ?? [];
  // `flat` lets the source be one object or a list.
  expect([picture?.props.source].flat()).toMatchObject([{ headers: { host: 'site.example' } }]);
});
