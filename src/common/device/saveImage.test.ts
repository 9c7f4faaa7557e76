/*
 * Checks saving pictures from the line, from another server and from data links. A real local
 * server records the requests, so the test can see which headers left the app. The photo library
 * is mocked, and the toasts are replaced by entries in a shared list that is emptied before each
 * test.
 */
import { startRecordingServer } from '@testing/recordingServer';
import { setCurrent } from '@/core/line/currentLine';
import { AppToast } from '@/core/overlay/AppToast';
import { savePhoto } from '@/platform/photos';
import { saveImage } from './saveImage';

jest.mock('@/platform/photos', () => ({ savePhoto: jest.fn() }));
// The line's address is fixed to its usual ports; the test's server stands behind it.
jest.mock('@/platform/line', () => ({
  // Cuts the closing slash, so that a path such as "/qr.png" can follow with its own.
  fileBase: ({ currentPreUrl }: { currentPreUrl: string }) => currentPreUrl.replace(/\/$/, ''),
}));

let server: Awaited<ReturnType<typeof startRecordingServer>>;
const told: string[] = [];

beforeAll(async () => {
  server = await startRecordingServer();
  server.answer = (request, response) => {
    // "/page" answers with status 200 but as HTML, so the content type alone must give it away.
    if (request.url === '/page') response.writeHead(200, { 'Content-Type': 'text/html' }).end('<html>');
    else response.writeHead(200, { 'Content-Type': 'image/png' }).end('png');
  };
  const currentPreUrl = `http://127.0.0.1:${server.port}/`;
  setCurrent({ currentIP: '127.0.0.1', currentHost: 'site.example', currentPreUrl }, false);
  jest.spyOn(AppToast, 'success').mockImplementation(() => told.push('success'));
  jest.spyOn(AppToast, 'error').mockImplementation(() => told.push('error'));
});

afterAll(() => server.stop());

beforeEach(() => {
  told.length = 0;
  server.requests.length = 0;
  jest.mocked(savePhoto).mockReset().mockResolvedValue();
});

it('saves a picture of the line, and gives nothing of the line to other servers', async () => {
  const headers = { userToken: 'secret' };
  expect(await saveImage('/qr.png', headers)).toBe(true);
  // The same server under another name: localhost isn't the line's address, so neither the line's
  // host nor the caller's token may go along.
  expect(await saveImage(`http://localhost:${server.port}/qr.png`, headers)).toBe(true);
  const [line, outside] = server.requests.map((request) => request.headers);
  expect(line).toMatchObject({ host: 'site.example', usertoken: 'secret' });
  expect(outside?.host).toBe(`localhost:${server.port}`);
  expect(outside).not.toHaveProperty('usertoken');
  // The name is made of digits, and its ending comes from the content type image/png.
  expect(savePhoto).toHaveBeenCalledWith(
    new Uint8Array(Buffer.from('png')),
    expect.stringMatching(/^\d+\.png$/),
  );
  expect(told).toEqual(['success', 'success']);
});

// In turn: a page instead of a picture, an address expected to give no answer, a data link without
// content, and one that isn't an image. Each has to fail before the library is reached.
it.each(['/page', 'http://127.0.0.1:1/gone.png', 'data:image/png;base64,', 'data:text/html;base64,aGk='])(
  'tells that %s could not be saved',
  async (image) => {
    expect(await saveImage(image)).toBe(false);
    expect(savePhoto).not.toHaveBeenCalled();
    expect(told).toEqual(['error']);
  },
);

it('saves a data link as it is, and tells when the library refuses it', async () => {
  // The refusal holds for one call, so the same link succeeds the second time.
  jest.mocked(savePhoto).mockRejectedValueOnce(new Error('refused'));
  expect(await saveImage('data:image/png;base64,aGk=')).toBe(false);
  expect(await saveImage('data:image/png;base64,aGk=')).toBe(true);
  expect(savePhoto).toHaveBeenLastCalledWith(
    new Uint8Array(Buffer.from('hi')),
    expect.stringMatching(/png$/),
  );
  expect(told).toEqual(['error', 'success']);
});
