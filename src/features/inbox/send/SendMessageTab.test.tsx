/*
 * Tests the tab for writing to the site against a fake catalogue of answers. The cases cover a
 * setup that fails and is asked for again, the order of the checks, what stays in the form after a
 * failed send, and the captcha after a successful one. The small helpers fill in and press things
 * as a member would, and press waits for the lobby after each tap.
 */
import { fakeCatalogue } from '@testing/fakeCatalogue';
import { testLobby } from '@testing/testLobby';
import { fireEvent, screen } from '@testing-library/react-native';
import { SendMessageTab } from './SendMessageTab';

const lobby = testLobby();
const type = { advisoryType: 'money', advisoryName: 'Money' };

async function open(setAddNoticeSite: (params: object) => unknown, isOpenCaptcha = false) {
  const setup = { advisoryTypeList: [type], isOpenCaptcha, captcha_value: '/mobile-api/code.html?t=1' };
  fakeCatalogue({ message: { getNoticeSiteType: { code: '0', data: setup }, setAddNoticeSite } });
  await lobby.open(<SendMessageTab selected={2} />);
  await lobby.wait();
}
const write = async (title: string, content: string) => {
  await fireEvent.changeText(screen.getByLabelText('标题：'), title);
  await fireEvent.changeText(screen.getByLabelText('请输入内容'), content);
};
const press = async (text: string) => {
  await fireEvent.press(screen.getByText(text));
  await lobby.wait();
};
const choose = async () => {
  await press('请选择');
  await press('确定');
};

it('offers to ask again when it can’t know what members may write about', async () => {
  // Code 0 without data is a failure, too: the view has nothing to build its form from.
  fakeCatalogue({ message: { getNoticeSiteType: { code: '0' } } });
  await lobby.open(<SendMessageTab selected={2} />);
  await lobby.wait();
  expect(screen.queryByText('发送')).toBeNull();
  fakeCatalogue({ message: { getNoticeSiteType: { code: '0', data: { advisoryTypeList: [type] } } } });
  await fireEvent.press(screen.getByRole('button'));
  await lobby.wait();
  screen.getByText('发送');
});

it('says what is missing, one thing at a time', async () => {
  const send = jest.fn();
  await open(send, true);
  const told = async (text: RegExp) => {
    await press('发送');
    expect(screen.queryAllByText(text).length).toBeGreaterThan(0);
    // Gives the toast time to go, so that the next step can't find the text of this one.
    await lobby.wait(4000);
  };
  await told(/消息类型/);
  await choose();
  await write('', '');
  await told(/标题不能为空/);
  await write('abc', 'x');
  await told(/标题长度/);
  // Four spaces are long enough for a title, because lengths are taken without trimming. The check
  // of the content is therefore the next to fail.
  await write('    ', '');
  await told(/内容不能为空/);
  // Nine characters are one short of the least. The ten written after this get past the check and
  // on to the code.
  await write('    ', '123456789');
  await told(/内容长度/);
  await write('    ', '1234567890');
  await told(/验证码/);
  expect(send).not.toHaveBeenCalled();
});

it('keeps what was written until the site has it', async () => {
  // One answer for each press: none at all, a refusal, then a success. Only the last may empty the
  // title.
  const answers = [undefined, { code: '9', message: 'closed' }, { code: '0', data: { msg: 'thanks' } }];
  const send = jest.fn(() => answers.shift());
  await open(send);
  await choose();
  await write(' lost ', 'where is my money?');
  const title = () => screen.getByLabelText('标题：').props.value;
  for (const kept of [' lost ', ' lost ', '']) {
    await press('发送');
    expect(title()).toBe(kept);
    await lobby.wait(5000);
  }
  // The title goes out with its spaces, and the code is empty because the setup asked for no
  // captcha.
  expect(send).toHaveBeenLastCalledWith({
    'result.advisoryType': 'money',
    'result.advisoryTitle': ' lost ',
    'result.advisoryContent': 'where is my money?',
    code: '',
  });
});

it('has a picture for the next message, too, when the site names no new one', async () => {
  // This answer keeps the captcha on but brings no path, so the field is still there only if the
  // path from the setup is used again.
  await open(() => ({ code: '0', data: { msg: 'thanks', isOpenCaptcha: true } }), true);
  await choose();
  await write('title', 'where is my money?');
  await fireEvent.changeText(screen.getByPlaceholderText('请输入验证码'), '1234');
  await press('发送');
  expect(screen.getByPlaceholderText('请输入验证码').props.value).toBe('');
});
