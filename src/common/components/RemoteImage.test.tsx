import { fireEvent, render, screen } from '@testing-library/react-native';
import { setCurrent } from '@/core/line/currentLine';
import { settings } from '@/platform/settings';
import { RemoteImage } from './RemoteImage';

beforeAll(() => {
  settings.hostSignKey = 'key';
  setCurrent(
    {
      currentIP: '203.0.113.7',
      currentPort: '8989',
      currentHost: 'site.example',
      currentPreUrl: 'https://203.0.113.7:8989/',
    },
    false,
  );
});

const picture = () => screen.getByLabelText('picture');
const shown = () => picture().props.source[0];

it('tells the line which site is meant, and nobody else', async () => {
  await render(<RemoteImage uri="/files/a.png" accessibilityLabel="picture" />);
  expect(shown()).toEqual({
    uri: 'http://203.0.113.7:8787/files/a.png',
    headers: { host: 'site.example', sig: expect.any(String) },
  });
  await screen.rerender(<RemoteImage uri="https://cdn.example/a.png" accessibilityLabel="picture" />);
  expect(shown()).toEqual({ uri: 'https://cdn.example/a.png', headers: {} });
});

it('shows the default picture for one that fails or is missing, and tries the next address', async () => {
  await render(<RemoteImage uri="/gone.png" accessibilityLabel="picture" />);
  await fireEvent(picture(), 'error', { nativeEvent: { error: 'gone' } });
  const fallback = { testUri: expect.stringContaining('image_placeholder.png') };
  expect(shown()).toEqual(fallback);
  await screen.rerender(<RemoteImage uri="/next.png" accessibilityLabel="picture" />);
  expect(shown().uri).toContain('/next.png');
  await screen.rerender(<RemoteImage accessibilityLabel="picture" />);
  expect(shown()).toEqual(fallback);
});
